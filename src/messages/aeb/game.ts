/*
 * Tunisian Arabic names, badges, taglines, player counts and difficulty levels of the four games.
 */
import type { Edition } from '../en'

/**
 * The player counts are plain text: 2 or 4 for chkobba, 2 to 4 for rami, 4 for belote and 2 to 10
 * for w7ayda. A new table size has to be written here by hand.
 */
export const aebGame = {
  'game.chkobba': 'شكبّة',
  'game.rami': 'رامي',
  'game.belote': 'بلوت',
  'game.w7ayda': 'وحيدا',
  'game.chkobbaBadge': 'كلاسيكيّة البلاد',
  'game.chkobbaTag': 'كول الطاولة ولوّج على السبعة الحيّة، بـ40 ورقة.',
  'game.ramiBadge': 'بالجوكر',
  'game.ramiTag': 'أربعطاش ورقة، تركيبات، سويتات وصبر.',
  'game.beloteBadge': 'كوانش برك · تبدا من 90',
  'game.beloteTag': 'مخّ وشريك، والأنونس هو اللي يحكم.',
  'game.w7aydaBadge': 'عركة ألوان في القهوة',
  'game.w7aydaTag': 'واتي الألوان، قول وحيدا، وشد صحابك قبل ما يقولوها.',
  'game.chkobbaPlayers': '2 ولا 4',
  'game.ramiPlayers': 'من 2 لـ4',
  'game.belotePlayers': '4',
  'game.w7aydaPlayers': 'من 2 لـ10',
  'game.easy': 'ساهل',
  'game.medium': 'متوسّط',
  'game.expert': 'معلّم',
} satisfies Partial<Edition>
