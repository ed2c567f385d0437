const ARABIC = String.raw`\u0620-\u065f\u066e-\u06d3\u0750-\u077f\ufb50-\ufdff\ufe70-\ufefc`

/** Latin letters, the dot that parts the facts of a line, and the end of a line. */
const ENDS_A_RUN = String.raw`A-Za-z\u00c0-\u024f·\n`

const arabicRun = new RegExp(`([${ARABIC}](?:[^${ENDS_A_RUN}]*[${ARABIC}])?)`)
const arabicOnly = new RegExp(`^[${ARABIC}][^${ENDS_A_RUN}]*$`)

/** Cuts a text so that every second piece is Arabic, with the spaces, digits and signs between its words. */
export const splitAtArabic = (text: string) => text.split(arabicRun)

export const hasArabic = (text: string) => arabicRun.test(text)

export const isAllArabic = (text: string) => arabicOnly.test(text)
