// Plain JavaScript, because the bundler's configuration reads it too, on whichever Node.js a native build finds.

/** @typedef {{ test: (value: string) => boolean, form: string, optional?: boolean }} Rule */

const isAddress = (/** @type {string} */ value) => URL.canParse(value) && /^https?:/.test(value)

/** @type {Rule} */
const browserAddress = {
  test: value => value === 'same-origin' || isAddress(value),
  form: 'an address such as https://example.test, or same-origin',
}

/** @type {Rule} A phone has no page whose origin it could take. */
const phoneAddress = {
  test: isAddress,
  form: 'an address such as https://example.test in a build for phones',
}

/** @type {(address: Rule) => Record<string, Rule>} */
const rulesWith = address => ({
  EXPO_PUBLIC_BACKEND_URL: address,
  EXPO_PUBLIC_BACKEND_KEY: { test: value => /^[\w.-]+$/.test(value), form: 'the client key of the backend' },
  EXPO_PUBLIC_SITE_URL: address,
  EXPO_PUBLIC_API_URL: address,
  EXPO_PUBLIC_STREET_MAP_URL: { ...address, optional: true },
  EXPO_PUBLIC_MAPS_URL: { ...address, optional: true },
  EXPO_PUBLIC_DISTRIBUTION: { test: value => ['apk', 'play'].includes(value), form: 'apk or play' },
})

/**
 * What is wrong with the build settings, in one line, or null.
 * @param {Record<string, string | undefined>} settings
 * @param {{ mode: string, platform: string }} build
 */
function findSettingsFault(settings, { mode, platform }) {
  const rules = rulesWith(platform === 'web' ? browserAddress : phoneAddress)
  for (const [name, { test, form, optional }] of Object.entries(rules)) {
    const value = settings[name]?.trim()
    if (!value && !optional) return `The build setting ${name} is missing. Set it in .env.${mode}: ${form}.`
    if (value && !test(value)) return `The build setting ${name} is "${value}". It must be ${form}.`
  }
  return null
}

/** @type {(...args: Parameters<typeof findSettingsFault>) => void} Ends the command, without a call stack. */
function stopAtSettingsFault(settings, build) {
  const fault = findSettingsFault(settings, build)
  if (!fault) return
  console.error(fault)
  process.exit(1)
}

module.exports = { findSettingsFault, stopAtSettingsFault }
