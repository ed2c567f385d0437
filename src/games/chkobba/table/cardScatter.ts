type ChkobbaCardScatter = { offsetX: number; offsetY: number; rotation: number }

/** How far a card lies off its place. It depends on the card alone, so that all players see the same table. */
export function getChkobbaCardScatter(cardId: string): ChkobbaCardScatter {
  let hash = 17
  for (const letter of cardId) hash = (Math.imul(hash, 31) + letter.charCodeAt(0)) | 0
  hash = Math.abs(hash)
  return {
    rotation: (hash % 11) - 5,
    offsetX: ((Math.floor(hash / 11) % 5) - 2) * 0.75,
    offsetY: ((Math.floor(hash / 55) % 5) - 2) * 0.6,
  }
}
