/*
 * Turns one menu item and its place in the layout into a row of the list. MenuRow gathers names,
 * label, description and the optional stepper into one RowView, then hands it to a card, a board
 * row or a leader row, depending on kind. The height comes in with the props and does not follow
 * the content, so the cells drawn here clip what does not fit and their texts have a fixed number
 * of lines.
 */
import { StyleSheet, View } from 'react-native'
import type { MenuItem } from '@/cafes/menuItem'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { MenuCard } from './MenuCard'
import { itemNames } from './menuItemNames'
import { itemHasDetails, rowLabel } from './menuLabels'
import { MENU_METRICS, type menuRowProps, rowContent } from './menuLayout'
import { MenuPointsChips } from './MenuPoints'
import { MenuRowControl, type StepItem } from './MenuRowControl'
import { MenuThumb } from './MenuThumb'
import { CameraMark, DetailsArea, MenuLeader, MenuPrice, PriceLine } from './rowElements'
import type { RowView } from './rowView'

/**
 * All but the two callbacks is derived from menuRowProps, so this type follows that function's
 * return value.
 */
type Props = ReturnType<typeof menuRowProps> & {
  /** Left out, nothing can be ordered. */
  onStep?: StepItem
  /**
   * Reached just for items that itemHasDetails accepts; the others get a row without onOpen.
   */
  onOpen: (item: MenuItem) => void
}

export function MenuRow({ kind, item, quantity, onStep, onOpen, ...look }: Props) {
  const { primary, secondary } = itemNames(item, 'en')
  // The spread of look stands before the computed fields, so that these win over any of the same
  // name. onOpen stays undefined for an item without details, and control stays undefined without
  // onStep, which leaves a row that can be read but not ordered from.
  const view: RowView = {
    item,
    ...look,
    inCart: quantity > 0,
    name: primary,
    secondName: secondary,
    description: rowContent(item).description,
    label: rowLabel(item, quantity),
    onOpen: itemHasDetails(item) ? () => onOpen(item) : undefined,
    control: onStep && <MenuRowControl item={item} name={primary} quantity={quantity} onStep={onStep} />,
  }
  // Any kind but card and board falls through to LeaderRow, where pictured decides whether a
  // thumbnail is drawn. LeaderRow does not read control, so onStep has no effect on those rows.
  if (kind === 'card') return <MenuCard {...view} />
  if (kind === 'board') return <BoardRow {...view} />
  return <LeaderRow {...view} pictured={kind === 'leaderTile'} />
}

/** A row without a picture, with its stepper. */
function BoardRow({ pointsBelow, secondNameBelow, ...view }: RowView) {
  // secondNameBelow moves the second name from the end of the name's line to a line of its own.
  // The control column lies outside DetailsArea, so a tap on the stepper does not open the
  // details, and it keeps its width even when control is undefined.
  const { item, height, inCart, name, secondName, description, label, onOpen, control } = view
  const { colors } = useTheme()
  return (
    <View style={[styles.cell, { height }]}>
      <Rule />
      <View style={[styles.board, inCart && { backgroundColor: withAlpha(colors.goldSoft, 0.5) }]}>
        <DetailsArea label={label} onOpen={onOpen} style={styles.texts}>
          <View style={styles.line}>
            <Text variant="subheading" numberOfLines={1} style={styles.boardName}>
              {name}
            </Text>
            {item.imageUrl ? <CameraMark /> : null}
            {secondName && !secondNameBelow && (
              <Text variant="small" tone="subtle" align="right" numberOfLines={1} style={styles.boardSecond}>
                {secondName}
              </Text>
            )}
          </View>
          {secondNameBelow && (
            <Text variant="small" tone="subtle" align="left" numberOfLines={1}>
              {secondName}
            </Text>
          )}
          <PriceLine item={item} pointsBelow={pointsBelow} style={styles.lower} />
          <Description text={description} />
        </DetailsArea>
        <View style={styles.control}>{control}</View>
      </View>
    </View>
  )
}

/** A line of a printed menu: name, dots, price. */
function LeaderRow({ pictured, ...view }: RowView & { pictured: boolean }) {
  // Unpictured, an item with an image gets the camera mark; pictured, MenuThumb is drawn even when
  // imageUrl is null, as it then shows an initial. The text of the second line fills the width
  // even when secondName is null, which keeps the chips at the far end.
  const { item, height, tone, name, secondName, description, label, onOpen } = view
  return (
    <View style={[styles.cell, { height }]}>
      <Rule />
      <DetailsArea label={label} onOpen={onOpen} style={styles.leader}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text variant="subheading" numberOfLines={1} style={styles.shrink}>
              {name}
            </Text>
            {item.imageUrl && !pictured ? <CameraMark /> : null}
            <MenuLeader />
            <MenuPrice price={item.priceMillimes} />
          </View>
          {(secondName || rowContent(item).points) && (
            <View style={[styles.line, styles.lower]}>
              <Text variant="small" tone="subtle" align="left" numberOfLines={1} style={styles.fill}>
                {secondName}
              </Text>
              <MenuPointsChips earn={item.fidelityPoints} cost={item.fidelityPointsCost} />
            </View>
          )}
          <Description text={description} />
        </View>
        {pictured && (
          <MenuThumb uri={item.imageUrl} name={name} tone={tone} size={MENU_METRICS.smallTile} radius={14} />
        )}
      </DetailsArea>
    </View>
  )
}

/**
 * A null or empty text renders nothing at all, so the margin above it goes too.
 */
const Description = ({ text }: { text: string | null }) =>
  text ? (
    <Text prose variant="small" tone="subtle" numberOfLines={2} style={styles.lower}>
      {text}
    </Text>
  ) : null

/**
 * Placed absolutely at the bottom of the cell, so the line takes no part of the height given to
 * the row.
 */
function Rule() {
  const { colors } = useTheme()
  return <View style={[styles.rule, { backgroundColor: colors.line }]} />
}

const { inset, rowPadding, boardColumnGap, control, tight } = MENU_METRICS

/** How far the highlight of a row in the cart reaches beyond its text. */
const HALO = 8

/**
 * In board the negative margin and the equal padding cancel out: the highlight reaches 8 further
 * on both sides while the text stays at inset, in line with the rule. minWidth 0 lets a text
 * column become narrower than its content, so long names are cut instead of pushing the control or
 * thumbnail out. When a board line is too narrow, the second name's shrink factor of 2 makes it
 * give way sooner than the name with 1.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: inset, overflow: 'hidden' },
  rule: {
    position: 'absolute',
    bottom: 0,
    left: inset,
    right: inset,
    height: StyleSheet.hairlineWidth,
  },
  board: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: boardColumnGap,
    marginHorizontal: -HALO,
    paddingHorizontal: HALO,
    paddingVertical: rowPadding,
    borderRadius: 12,
  },
  leader: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: rowPadding },
  texts: { flex: 1, minWidth: 0, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lower: { marginTop: tight },
  boardName: { flexShrink: 1 },
  boardSecond: { flexGrow: 1, flexShrink: 2, marginLeft: 6 },
  control: { width: control, alignItems: 'flex-end', justifyContent: 'center' },
  shrink: { flexShrink: 1 },
  fill: { flex: 1, minWidth: 0 },
})
