import { aebTN } from './aebTN'
import { en } from './en'
import type { Edition } from './en'
import type { Locale } from './formatMessage'

/** Every edition by its locale. Screens read `t` instead: importing this one loads the Tunisian texts too. */
export const dictionaries: Readonly<Record<Locale, Edition>> = { 'aeb-TN': aebTN, en }
