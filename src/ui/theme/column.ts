/** In a wide window and on a tablet, no screen, bar or sheet holds its content wider than this. */
export const COLUMN_WIDTH = 752

/** The style of that column. Its side padding lies inside it. */
export const column = { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' } as const
