/*
 * Tunisian labels for a step-by-step setup. With {index} 2 and {total} 5, `wizard.stepOf` reads
 * "الخطوة 2 من 5".
 */
import type { Edition } from '../en'

export const aebWizard = {
  'wizard.progress': 'وين وصلنا في التحضير',
  'wizard.stepOf': 'الخطوة {index} من {total}',
  'wizard.completed': 'كملت',
  'wizard.current': 'الخطوة هاذي',
  'wizard.upcoming': 'مازالت',
  'wizard.back': 'ارجع',
  'wizard.next': 'اللي بعدها',
} satisfies Partial<Edition>
