/** Under these names bots take the free seats of a quick match. */
export const personas = [
  { name: 'Rania Zouari', avatarColor: 'bg-gold' },
  { name: 'Walid Mansour', avatarColor: 'bg-blue' },
  { name: 'Chiraz', avatarColor: 'bg-red' },
  { name: 'Anis B.', avatarColor: 'bg-olive' },
  { name: 'Dorra Kammoun', avatarColor: 'bg-red' },
  { name: 'Fethi Lahmar', avatarColor: 'bg-olive' },
  { name: 'Wafa', avatarColor: 'bg-blue' },
  { name: 'Hichem Jlassi', avatarColor: 'bg-gold' },
  { name: 'Olfa Saidi', avatarColor: 'bg-olive' },
  { name: 'Lotfi 7ouma', avatarColor: 'bg-red' },
  { name: 'Meriem T.', avatarColor: 'bg-gold' },
  { name: 'Zied Hammami', avatarColor: 'bg-blue' },
]
