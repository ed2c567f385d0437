export type Locale = 'aeb-TN' | 'en'
export type MessageValues = Readonly<Record<string, string | number>>

// {name}, or {name|singular|plural}. Any other brace is plain text.
const placeholder = /\{(\w+)(?:\|([^|{}]*)\|([^|{}]*))?\}/g

/** Fills a template in. A placeholder without a value stays as written, so that its absence is seen. */
export function formatMessage(template: string, values?: MessageValues, locale: Locale = 'en'): string {
  if (!values) return template
  return template.replace(placeholder, (written, name: string, singular?: string, plural?: string) => {
    if (!Object.hasOwn(values, name)) return written
    const value = values[name]
    if (singular === undefined || plural === undefined) return String(value)
    return isSingular(countOf(value), locale) ? singular : plural
  })
}

/** Tunisian says 3 coffees but 11 coffee, and starts over with every hundred: 103 coffees, 111 coffee. */
function isSingular(count: number | null, locale: Locale): boolean {
  if (count === null) return false
  if (count === 1 || locale !== 'aeb-TN') return count === 1
  const rest = count % 100
  return count > 10 && (rest < 2 || rest > 10)
}

const ignoredInCounts = /[\s\p{Cf},.\u066C]/gu
const arabicDigits = /[\u0660-\u0669\u06F0-\u06F9]/g

/** Callers hand most numbers over already grouped, as "1,500"; null when the value counts nothing. */
function countOf(value: string | number): number | null {
  if (typeof value === 'number') return Number.isInteger(value) ? Math.abs(value) : null
  const plain = value
    .replace(ignoredInCounts, '')
    .replace(arabicDigits, digit => String(digit.charCodeAt(0) % 16))
  const digits = /^[+\-\u2212]?0*(\d+)$/.exec(plain)?.[1]
  if (digits === undefined) return null
  // Past 15 digits a number loses its last ones, which are those that the plural rules ask for.
  return digits.length > 15 ? 100 + Number(digits.slice(-2)) : Number(digits)
}
