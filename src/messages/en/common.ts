/**
 * English texts shared across screens, mostly button labels. Rewording one changes it wherever its
 * key is used.
 */
export const enCommon = {
  'common.fidelityPoints': 'fidelity points',
  'common.errorRef': 'Error ref: {ref}',
  'common.back': 'Back',
  'common.cancel': 'Cancel',
  'common.close': 'Close',
  'common.confirm': 'Confirm',
  'common.continue': 'Continue',
  'common.loading': 'Loading...',
  'common.retry': 'Try again',
  'common.signInToContinue': 'Sign in to continue',
  'common.working': 'Working...',
}
