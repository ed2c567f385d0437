import type { Edition } from '../en'

export const aebWizard = {
  'wizard.progress': 'وين وصلنا في التحضير',
  'wizard.stepOf': 'الخطوة {index} من {total}',
  'wizard.completed': 'كملت',
  'wizard.current': 'الخطوة هاذي',
  'wizard.upcoming': 'مازالت',
  'wizard.back': 'ارجع',
  'wizard.next': 'اللي بعدها',
  'launch.step.length': 'طول الطرح',
  'launch.step.lengthDescription':
    'قدّاش تحبّو تقعدو على الطاولة هاذي؟ الباقي الكل مرتّب، وتنجّم تبدا من هنا طول.',
  'launch.step.table': 'حضّر الطاولة',
  'launch.step.rules': 'قوانين داركم',
  'launch.startNow': 'ابدا توّا',
  'launch.startNowHint': 'ابدا توّا بالاختيارات هاذم',
  'launch.moreOptions': 'اختيارات أخرى',
  'launch.length.quick': 'طرح سريع',
  'launch.length.points': '{target} {target|نقطة|نقاط}',
  'launch.length.minutes': 'تقريبا {minutes} دقيقة',
  'launch.length.minutesFew': 'تقريبا {minutes} دقايق',
  'launch.length.pointsDescription': 'نزيدو أدوار حتى واحد يوصل لـ{target}، {duration}.',
  'launch.length.quickChkobba': 'تفريقة وحدة بالكارطة الكل تحكم، {duration}.',
  'launch.length.quickRami': 'يد وحدة، واللي يسكّر الأول ياخذ الطرح، {duration}.',
  'launch.length.quickBelote': 'تفريقة وحدة، والسكور الأكبر ياخذها، {duration}.',
  'launch.length.quickW7ayda': 'يد وحدة: فرّغ ورقك ووفات، {duration}.',
  'launch.length.tie': 'كان تعادلتو، نعاودو نفرّقو برك. الطرح السريع ديما فيه رابح.',
} satisfies Partial<Edition>
