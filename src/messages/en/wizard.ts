/**
 * The English texts around a setup wizard's steps; {index} and {total} are filled in.
 */
export const enWizard = {
  'wizard.progress': 'Setup progress',
  'wizard.stepOf': 'Step {index} of {total}',
  'wizard.completed': 'Done',
  'wizard.current': 'Current step',
  'wizard.upcoming': 'Up next',
  'wizard.back': 'Back',
  'wizard.next': 'Next',
}
