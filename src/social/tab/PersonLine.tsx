/*
 * Draws a person as an avatar, a name with an optional second line, and whatever element the
 * caller puts at the end.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/ui/controls/Avatar'
import { Text } from '@/ui/controls/Text'
import type { SocialProfile } from '../socialSnapshot'

type Props = {
  profile: Pick<SocialProfile, 'displayName' | 'avatarColor'>
  subtitle?: string
  /** Left out, no presence dot is drawn. */
  online?: boolean
  trailing?: ReactElement
}

/**
 * An empty subtitle becomes null, since a bare string outside a Text element can fail in React
 * Native. The middle column may shrink below its content, so a long name is cut to one line
 * instead of pushing the trailing element out.
 */
export function PersonLine({ profile: { displayName, avatarColor }, subtitle, online, trailing }: Props) {
  return (
    <View style={styles.line}>
      <Avatar name={displayName} color={avatarColor} online={online} />
      <View style={styles.texts}>
        <Text variant="subheading" numberOfLines={1}>
          {displayName}
        </Text>
        {subtitle ? (
          <Text variant="small" tone="subtle" numberOfLines={1}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {trailing}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
})
