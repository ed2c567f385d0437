/** Arabic letters that people write one for the other. */
const letterVariants: Record<string, string> = { أ: 'ا', إ: 'ا', آ: 'ا', ٱ: 'ا', ة: 'ه', ى: 'ي', ڨ: 'ق' }

/** A word without its case, its accents, its Arabic vowel marks and the strokes that stretch it. */
export const normalizeChatToken = (word: string) =>
  word
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[أإآٱةىڨ]/g, letter => letterVariants[letter])
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u064b-\u0652\u0670]|\u0640/g, '')

const inLatinLetters = `
  zebi zeby zebbi zab zabb zabi zok zokk zokom zokomok zabour zabbour nik nayek nayak nik3ek nikomok nayka
  mnayek mnayak mnayka manyouk manyouka tnayek tnaket 9a7ba 9ahba ka7ba kahba qahba 9a7ab 9o7b miboun mibouna
  mwabna ta77an ta7an tahhan 3asba 3asb 3ossba sorm sormek terma termtek 5ra khra`

const inArabicLetters = `
  زبي زب زك زبور نيك نايك منيك منيوك منيوكة قحبة قحاب ميبون طحان عصبة صرم ترمة خرا شرموطة شرموط كس`

const inFrenchAndEnglish = `
  pute putain salope salaud connard connasse enculé pédé nique niquer merde couille couilles batard fdp ntm
  fuck fucker fucking motherfucker shit bitch asshole cunt dick pussy whore slut bastard faggot nigger wanker stfu
  twat`

const BLOCKED_CHAT_WORDS = new Set(
  [inLatinLetters, inArabicLetters, inFrenchAndEnglish]
    .flatMap(list => list.trim().split(/\s+/))
    .map(normalizeChatToken),
)

const unstretch = (word: string) => word.replace(/(.)\1+/gu, '$1')

/** For words that are stretched: these have lost the letters that stand twice in the word itself. */
const UNSTRETCHED_CHAT_WORDS = new Set([...BLOCKED_CHAT_WORDS].map(unstretch))

/** Blocked as they stand, but with a letter doubled they are somebody's name. */
const REPEAT_EXEMPT_CHAT_WORDS = new Set(['nik'])

function isBlocked(word: string) {
  const unstretched = unstretch(word)
  // "Fagot" is a harmless word: only a letter that stands three times in a row tells that one is stretched.
  const blocked = /(.)\1\1/u.test(word) ? UNSTRETCHED_CHAT_WORDS : BLOCKED_CHAT_WORDS
  return (
    BLOCKED_CHAT_WORDS.has(word) || (blocked.has(unstretched) && !REPEAT_EXEMPT_CHAT_WORDS.has(unstretched))
  )
}

/** Looks at whole words only, so that no harmless word is blocked for what it happens to hold. */
export const containsBlockedChatWord = (text: string) =>
  text.split(/[^\p{L}\p{M}\p{N}]+/u).some(word => isBlocked(normalizeChatToken(word)))
