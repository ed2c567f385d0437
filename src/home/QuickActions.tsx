/*
 * Draws a row of shortcuts from a fixed list, each of which gives a haptic tick and navigates to
 * its route. The first entry is drawn in the primary colours, so the order of the list decides
 * which one stands out.
 */
import { router } from 'expo-router'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { cardShadow } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'

/**
 * The route doubles as the React key and must differ between entries. The const assertion keeps
 * routes, icons and titles as literal types, which lets the compiler check them where they are
 * used.
 */
const actions = [
  { route: '/lobby', icon: 'zap', title: 'home.actionTables' },
  { route: '/friends', icon: 'user', title: 'home.actionFriends' },
  { route: '/champs', icon: 'trophy', title: 'home.actionChamps' },
  { route: '/cafes', icon: 'coffee', title: 'home.actionCafes' },
] as const

export function QuickActions() {
  return (
    <View role="group" accessibilityLabel={t('home.quickActions')} style={styles.row}>
      {actions.map((action, index) => (
        <QuickAction key={action.route} {...action} primary={index === 0} />
      ))}
    </View>
  )
}

function QuickAction({ route, icon, title, primary }: (typeof actions)[number] & { primary: boolean }) {
  const { name: theme, colors } = useTheme()
  // Both looks set a border colour because the tile has a border in either case; the primary one
  // matches its fill, so its border does not show.
  const look = primary
    ? { backgroundColor: colors.primaryButton, borderColor: colors.primaryButton }
    : { backgroundColor: colors.card, borderColor: colors.line }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(title)}
      onPress={() => {
        haptic('selection')
        router.navigate(route)
      }}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <View style={[styles.tile, look, { boxShadow: cardShadow(theme) }]}>
        <Icon name={icon} size={22} color={primary ? colors.primaryForeground : colors.red} />
      </View>
      <Text variant="label" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.caption}>
        {t(title)}
      </Text>
    </Pressable>
  )
}

/**
 * With flex 1 and a minimum width of 0, the four actions share the row equally and a long caption
 * is cut instead of widening its column. The scale limit of 1.2 holds the 13 point caption to 15.6
 * at most.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  action: { flex: 1, minWidth: 0, alignItems: 'center', gap: 6 },
  pressed: { transform: [{ scale: 0.96 }] },
  tile: {
    width: 58,
    height: 58,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { fontSize: 13 },
})
