/*
 * Tests the two steps from the site's answer to a prompt: first the verdict on an installed build,
 * then whether that verdict is shown at this moment.
 */
import { expect, test } from 'vitest'
import { isBusyRoute, parseAppRelease, updatePrompt, type UpdatePromptInput, updateVerdict } from './release'

const latest = { version: '1.4.0', versionCode: 45, url: '' }

// A minimum of '42' counts as a number, and one of 'x' falls back to 0 without hiding the latest
// release. A latest release without a url, or with a version of 25 characters where 24 is the
// limit, is dropped, while a minimum beside it still counts.
test.each([
  { android: { latest, minVersionCode: '42' }, installed: 41, verdict: 'required' },
  { android: { latest, minVersionCode: 42 }, installed: 42, verdict: 'available' },
  { android: { latest }, installed: 45, verdict: 'none' },
  {
    android: { latest: { ...latest, versionCode: '45' }, minVersionCode: 'x' },
    installed: 1,
    verdict: 'available',
  },
  {
    android: { latest: { ...latest, url: undefined }, minVersionCode: 42 },
    installed: 41,
    verdict: 'required',
  },
  { android: { latest: { ...latest, version: 'v'.repeat(25) } }, installed: 41, verdict: 'none' },
  { android: { latest, minVersionCode: 42 }, installed: null, verdict: 'none' },
])('build $installed and $android: $verdict', ({ android, installed, verdict }) => {
  expect(updateVerdict(parseAppRelease({ android }), installed).kind).toBe(verdict)
})

const atLeisure: UpdatePromptInput = {
  platform: 'android',
  verdict: { kind: 'available', latest },
  turnedAway: false,
  leaseHeld: true,
  active: true,
  busy: isBusyRoute('(tabs)/home'),
  laterVersionCode: null,
  openedVersionCode: null,
  requested: false,
}

// Each row changes only what it names in atLeisure, which by itself offers build 45. Postponing 44
// does not hold back 45, and requested overrides a postponement but not a download already opened.
test.each<[Partial<UpdatePromptInput>, string | undefined]>([
  [{ laterVersionCode: 44 }, 'available'],
  [{ laterVersionCode: 45 }, undefined],
  [{ laterVersionCode: 45, requested: true }, 'available'],
  [{ openedVersionCode: 45, requested: true }, undefined],
  [{ busy: isBusyRoute('table/[game]/[code]') }, undefined],
  [{ verdict: { kind: 'required' }, busy: true, active: false }, 'required'],
  [{ verdict: { kind: 'none' }, turnedAway: true }, 'required'],
  [{ turnedAway: true, leaseHeld: false }, undefined],
  [{ platform: 'ios' }, undefined],
])('the prompt with %o is %s', (change, prompt) => {
  expect(updatePrompt({ ...atLeisure, ...change })?.kind).toBe(prompt)
})
