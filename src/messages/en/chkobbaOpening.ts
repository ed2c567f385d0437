/**
 * English texts for keeping or throwing the first card in Chkobba. The keys start with `chkobba.`;
 * the announcements fill {player}, while the waiting text fills {name}.
 */
export const enChkobbaOpening = {
  'chkobba.openingDecideFirst': 'Decide on your opening card first.',
  'chkobba.openingDeciding': '{name} is deciding on their first card…',
  'chkobba.openingKeep': 'Keep it',
  'chkobba.openingKeptAnnouncement': '{player} kept their first card.',
  'chkobba.openingPrompt': 'Your first card: keep it or throw it on the table?',
  'chkobba.openingThrow': 'Throw it',
  'chkobba.openingThrownAnnouncement': '{player} threw their first card on the table.',
  'chkobba.openingYourChoice': 'Your first card: keep or throw?',
}
