/*
 * Shows the legal sentence under the sign-in form, with its two links opening pages of the site in
 * the in-app browser. The prefix is a text of its own, while links and joining words are separate
 * items of a wrapping row.
 */
import { openBrowserAsync } from 'expo-web-browser'
import { Pressable, StyleSheet, View } from 'react-native'
import { env } from '@/core/env'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'

/** One sentence with two links in it. */
export function LegalLine() {
  return (
    <View>
      <Text variant="caption" tone="subtle" align="center" style={styles.prefix}>
        {t('auth.legalPrefix')}
      </Text>
      <View style={styles.links}>
        <LegalLink label={t('legal.terms')} path="/terms" />
        <Text variant="caption" tone="subtle">
          {` ${t('auth.legalAnd')} `}
        </Text>
        <LegalLink label={t('legal.privacy')} path="/privacy" />
        <Text variant="caption" tone="subtle">
          .
        </Text>
      </View>
    </View>
  )
}

/**
 * A `Pressable` around the text lets the link take the minimum height of 44 while the label keeps
 * its caption size.
 */
function LegalLink({ label, path }: { label: string; path: string }) {
  const open = () => {
    haptic('selection')
    // The two parts are joined without a separator, so `path` has to bring its leading slash. If
    // the browser can't be opened, the rejection is dropped and the tap ends quietly.
    openBrowserAsync(env.siteUrl + path).catch(() => {})
  }
  return (
    <Pressable
      accessibilityRole="link"
      onPress={open}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text variant="caption" tone="red" style={styles.label}>
        {label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // Keeps a last lone word off a line of its own.
  prefix: { alignSelf: 'center', maxWidth: 290 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    // The links are taller than their line, to be easy to hit.
    marginTop: -8,
  },
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  label: { fontFamily: fonts.bodyBold, textDecorationLine: 'underline' },
})
