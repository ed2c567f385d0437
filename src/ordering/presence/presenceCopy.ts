/*
 * Holds the guest's texts for each reason that ordering is closed, with the café's name filled in.
 * presenceCopy picks one by kind, and PresenceBanner draws its title, body and buttons from it.
 */
import type { Absence, Presence } from './presence'

/**
 * settings is present only where the phone's settings may help, as with a denied permission or an
 * imprecise location.
 */
type Copy = { title: string; body: string; action: string; settings?: true }

/**
 * The Record type demands a text for every Absence, so a new kind fails to compile until it has
 * one here.
 */
const copies = (cafe: string): Record<Absence, Copy> => ({
  explain: {
    title: `Ordering is for guests at ${cafe}`,
    body: `When you order, Tarvelo checks your location to make sure you are at ${cafe}. The menu stays open for everyone.`,
    action: 'Share my location',
  },
  denied: {
    title: 'Location is off for Tarvelo',
    body: "Allow location in your phone's settings so we can see you are at the café. You can still browse the menu.",
    action: 'Check again',
    settings: true,
  },
  services_off: {
    title: 'Turn on location (GPS)',
    body: 'Turn on location (GPS) so we can see you are at the café, then check again.',
    action: 'Turn on location',
  },
  imprecise: {
    title: 'We cannot see exactly where you are',
    body: 'Turn on precise location (GPS) and try again. Being near a window or the door helps.',
    action: 'Check again',
    settings: true,
  },
  outside: {
    title: `You can order once you are at ${cafe}`,
    body: 'The menu is open to browse. Ordering opens as soon as you are at the café.',
    action: 'Check again',
  },
  failed: {
    title: 'We could not check where you are',
    body: 'Check your connection and try again.',
    action: 'Check again',
  },
})

/**
 * Ruling out these two kinds leaves only an Absence, which is what makes the lookup valid.
 */
export const presenceCopy = (kind: Presence['kind'], cafe: string): Copy | null =>
  kind === 'checking' || kind === 'open' ? null : copies(cafe)[kind]
