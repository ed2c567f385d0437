import { WebView } from 'react-native-webview'

export type EmbeddedPageProps = {
  url: string
  /** Tells the page's server who shows it. A browser names the page's own site instead. */
  referrer: string
  /** Where the page may lead. A browser can't be asked, and keeps it inside its frame. */
  mayOpen: (url: string) => boolean
  onFailure: () => void
}

/** Somebody else's web page, only to be looked at. It learns nothing about the phone or the player. */
export const EmbeddedPage = ({ url, referrer, mayOpen, onFailure }: EmbeddedPageProps) => (
  <WebView
    source={{ uri: url, headers: { Referer: referrer } }}
    // What this list leaves out is not refused but handed to the system to open.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={request => mayOpen(request.url)}
    setSupportMultipleWindows={false}
    thirdPartyCookiesEnabled={false}
    sharedCookiesEnabled={false}
    geolocationEnabled={false}
    allowFileAccess={false}
    scrollEnabled={false}
    overScrollMode="never"
    bounces={false}
    textZoom={100}
    onError={onFailure}
    onHttpError={onFailure}
    onRenderProcessGone={onFailure}
    onContentProcessDidTerminate={onFailure}
  />
)
