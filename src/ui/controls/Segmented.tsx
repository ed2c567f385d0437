/*
 * Draws a strip of equally wide segments, each with its label and, if given, an icon and a count.
 * The caller holds the chosen value and gets the new one through onChange.
 */
import { useTheme } from '@/ui/theme/theme'
import { Icon, type IconName } from './Icon'
import { TabCount, TabWell, WellTab, WellTabLabel } from './TabStrip'

/**
 * The value doubles as the React key, so it must be unique among the options. A count of 0 is
 * treated like none: neither drawn nor spoken.
 */
export type Segment<Value extends string> = { value: Value; label: string; icon?: IconName; count?: number }

type Props<Value extends string> = {
  options: readonly Segment<Value>[]
  value: Value
  onChange: (value: Value) => void
  accessibilityLabel: string
}

export function Segmented<Value extends string>({
  options,
  value,
  onChange,
  accessibilityLabel,
}: Props<Value>) {
  const { colors } = useTheme()
  return (
    <TabWell accessibilityLabel={accessibilityLabel}>
      {options.map(option => {
        const selected = option.value === value
        const color = selected ? colors.foreground : colors.subtle
        // A basis of 0 with equal flexGrow makes the segments the same width, however long their
        // labels are. The hitSlop adds 2 above and below, which brings the minimum height of 40 to
        // a touch height of 44.
        return (
          <WellTab
            key={option.value}
            selected={selected}
            accessibilityLabel={option.count ? `${option.label}, ${option.count}` : option.label}
            onSelect={() => onChange(option.value)}
            hitSlop={{ top: 2, bottom: 2 }}
            style={() => ({ flexGrow: 1, flexBasis: 0, minHeight: 40, paddingHorizontal: 8 })}
          >
            {option.icon && <Icon name={option.icon} size={16} color={color} />}
            <WellTabLabel color={color}>{option.label}</WellTabLabel>
            {option.count ? <TabCount count={option.count} most={99} /> : null}
          </WellTab>
        )
      })}
    </TabWell>
  )
}
