/**
 * English heading texts for setting the house rules of {game}.
 */
export const enCustomize = {
  'customize.eyebrow': 'Your table, your way',
  'customize.title': '{game} house rules',
  'customize.description': 'Set your house rules, then host a table. Everyone plays your way.',
}
