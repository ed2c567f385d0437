import { toast } from '@/ui/feedback/toast'

/** What every button of a preview does. */
export const previewOnly = () => void toast.info('Preview only: nothing was sent.')
