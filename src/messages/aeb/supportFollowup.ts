/*
 * Tunisian texts for following a support request: its status, the messages exchanged and the reply
 * form.
 */
import type { Edition } from '../en'

/**
 * The keys start with `platform.`, not with the file's name. The status labels end in `new`,
 * `in_progress` and `resolved`; a key put together from a status finds its label only if the
 * spelling matches exactly, underscore included.
 */
export const aebSupportFollowup = {
  'platform.contactFollowupCta': 'تبّع طلبك',
  'platform.contactFollowupHint': 'بعثنالك إيمايل تأكيد فيه اللينك باش تتبّع طلبك.',
  'platform.followupTitle': 'طلب المساعدة متاعك',
  'platform.followupDescription': 'شوف وين وصل، اقرا أجوبتنا وزيد اللي نسيتو.',
  'platform.followupStatusLabel': 'وين وصل',
  'platform.followupStatus.new': 'وصلنا',
  'platform.followupStatus.in_progress': 'قاعدين نخدمو عليه',
  'platform.followupStatus.resolved': 'تحل',
  'platform.followupSubmitted': 'تبعث نهار {date}',
  'platform.followupYourMessage': 'طلبك',
  'platform.followupMessages': 'الميساجات',
  'platform.followupNoMessages': 'مازال ما جاوبناش. نجاوبوك هنا وبالإيمايل.',
  'platform.followupFromTeam': 'فريق Tarvelo',
  'platform.followupFromYou': 'إنت',
  'platform.followupReplyLabel': 'جوابك',
  'platform.followupReplyPlaceholder': 'زيد تفصيلة ولا جاوب على سؤالنا…',
  'platform.followupReplySend': 'ابعث الجواب',
  'platform.followupReplySent': 'جوابك وصل.',
  'platform.followupReplyFailed': 'ما نجّمناش نبعثو جوابك. عاود جرّب.',
} satisfies Partial<Edition>
