import { englishCopy, type UnoCopy } from './english'
import { tunisianCopy } from './tunisian'

export const unoCopy = (locale: string): UnoCopy => (locale === 'aeb-TN' ? tunisianCopy : englishCopy)

/** The table's texts are English, like the rest of the application. */
export const w7aydaCopy = unoCopy('en')
