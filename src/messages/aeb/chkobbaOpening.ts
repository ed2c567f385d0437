/*
 * Tunisian Arabic texts for keeping the first card or throwing it on the table.
 */
import type { Edition } from '../en'

/**
 * The placeholders differ: `{name}` while somebody is still thinking, `{player}` once the choice
 * is announced.
 */
export const aebChkobbaOpening = {
  'chkobba.openingDecideFirst': 'قرّر قبل شنوّة تعمل بورقتك الأولى.',
  'chkobba.openingDeciding': '{name} قاعد يخمّم في ورقتو الأولى…',
  'chkobba.openingKeep': 'خلّيها',
  'chkobba.openingKeptAnnouncement': '{player} خلّى ورقتو الأولى.',
  'chkobba.openingPrompt': 'ورقتك الأولى: تخلّيها ولا ترميها على الطاولة؟',
  'chkobba.openingThrow': 'ارميها',
  'chkobba.openingThrownAnnouncement': '{player} رمى ورقتو الأولى على الطاولة.',
  'chkobba.openingYourChoice': 'ورقتك الأولى: تخلّيها ولا ترميها؟',
} satisfies Partial<Edition>
