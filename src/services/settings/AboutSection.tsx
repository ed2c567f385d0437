/*
 * Lists the installed version and then a row per legal or contact page, each opening in the
 * browser at a path under `env.siteUrl`. Rows come from one constant table, and a failed opening
 * ends in a toast.
 */
import { Fragment } from 'react'
import { Linking } from 'react-native'
import { env } from '@/core/env'
import { t } from '@/messages'
import { installedApp } from '@/platform/installedApp'
import { ListRow } from '@/ui/controls/ListRow'
import { Text } from '@/ui/controls/Text'
import { toast } from '@/ui/feedback/toast'
import { siteHost } from '../siteHost'
import { LinkRow } from './LinkRow'
import { SettingsDivider } from './SettingsGroup'

/**
 * The titles are looked up once, when the module loads. Each path doubles as the React key of its
 * row, so paths must stay distinct.
 */
const links = [
  { icon: 'shield', title: t('legal.privacy'), path: '/privacy' },
  { icon: 'receipt', title: t('legal.terms'), path: '/terms' },
  { icon: 'alert', title: t('nav.reportIssue'), path: '/contact?audience=player&category=gameplay' },
] as const

/**
 * The path is appended as it stands, so it has to begin with a slash. A rejected opening is caught
 * here.
 */
function openSite(path: string) {
  Linking.openURL(env.siteUrl + path).catch(() =>
    toast.error(`${siteHost} could not be opened. Try again from your browser.`),
  )
}

export function AboutSection() {
  return (
    <>
      <ListRow
        icon="info"
        title="App version"
        trailing={
          <Text variant="number" tone="subtle">
            {installedApp.version ?? '0.1.0'}
          </Text>
        }
      />
      {links.map(({ icon, title, path }) => (
        <Fragment key={path}>
          <SettingsDivider />
          <LinkRow
            icon={icon}
            title={title}
            accessibilityLabel={`${title}, opens ${siteHost}`}
            onPress={() => openSite(path)}
          />
        </Fragment>
      ))}
    </>
  )
}
