/*
 * Tunisian texts for finding, creating and joining a table, and for choosing a seat at it.
 */
import type { Edition } from '../en'

/**
 * The lock texts explain why another table can't be joined or opened: the seat in {room} stays
 * held until that table closes. The type check compares keys, not placeholders, so {room}, {game}
 * and {seat} must be kept by hand when a sentence is reworded.
 */
export const aebLobby = {
  'lobby.activeTableLockTitle': 'ارجع لطاولتك',
  'lobby.activeTableLockDescription':
    'بلاصتك مازالت محجوزة في {room} ({game}). ما تنجّمش تدخل لطاولة أخرى ولا تحل وحدة حتى تتسكّر هاذي.',
  'lobby.activeTableReturn': 'ارجع للطاولة',
  'lobby.title': 'العب أونلاين',
  'lobby.description': 'لوّج على طاولة، ولا حل وحدة للجماعة.',
  'lobby.playNow': 'العب توّا',
  'lobby.playNowDescription': 'اختار لعبة وقدّاش تحط. نقعّدوك مع اللي يستنّاو.',
  'lobby.game': 'اللعبة',
  'lobby.roomName': 'اسم الطاولة',
  'lobby.players': 'اللاعبين',
  'lobby.creating': 'قاعدين نحضّرو في الطاولة...',
  'lobby.privateTable': 'طاولة بريفي',
  'lobby.privateDescription': 'كود واحد، وجماعة وحدة.',
  'lobby.roomCode': 'كود الطاولة',
  'lobby.join': 'ادخل للطاولة',
  'lobby.signIn': 'ادخل بالكونت والعب',
  'lobby.signInCreateDescription': 'ادخل بالكونت باش تلقى طاولة ولا تحل وحدة لصحابك.',
  'lobby.invite': 'ادعي صحابك؛ واللي يخسر يخلّص القهاوي بالحق.',
  'lobby.seat': 'البلاصة {seat}',
  'lobby.sitHere': 'اقعد هنا',
  'lobby.seatTaken': 'سبقك واحد للبلاصة هاذي.',
} satisfies Partial<Edition>
