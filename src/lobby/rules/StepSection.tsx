/*
 * Draws a marked section with an icon tile as its mark and passes the other props on unchanged.
 */
import type { IconName } from '@/ui/controls/Icon'
import { IconTile } from '@/ui/controls/IconTile'
import { MarkedSection, type SectionProps } from '@/ui/controls/MarkedSection'

export const StepSection = ({ icon, ...section }: SectionProps & { icon: IconName }) => (
  <MarkedSection {...section} mark={<IconTile icon={icon} />} />
)
