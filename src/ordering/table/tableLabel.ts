import { t } from '@/messages'

/** Most cafés number their tables; some name them. */
export function formatTableLabel(label: string): string {
  const trimmed = label.trim()
  return /^\d+$/.test(trimmed) ? t('cafe.tableLabel', { label: trimmed }) : trimmed || label
}
