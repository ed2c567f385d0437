import { englishCopy, type RamiCopy } from './copy/english'
import { tunisianCopy } from './copy/tunisian'

export const ramiCopy = (locale: string): RamiCopy => (locale === 'aeb-TN' ? tunisianCopy : englishCopy)

/** The table's texts are English, like the rest of the application. */
export const { table: ramiTableCopy, presets: presetLabels, tafdhil: ramiTafdhilCopy } = ramiCopy('en')
