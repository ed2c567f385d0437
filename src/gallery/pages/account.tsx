/*
 * Lays out the parts of the sign-in and session screens as samples, with fixed texts and handlers
 * that do nothing. Only the one-time code is live: its state belongs to the page and feeds two
 * fields. The other states, such as notices and leases, are written in as props, so each can be
 * seen without an account or a server.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { AuthIntro } from '@/account/AuthIntro'
import { CodeField } from '@/account/CodeField'
import { EveningLights } from '@/account/EveningLights'
import { LegalLine } from '@/account/LegalLine'
import { Notice } from '@/account/Notice'
import { OAuthButtons } from '@/account/OAuthButtons'
import { OrDivider } from '@/account/OrDivider'
import { SessionStateScreen } from '@/account/SessionStateScreen'
import { TextLink } from '@/account/TextLink'
import { Sample, Samples } from '../Samples'

/**
 * Fills the required handlers; pressing a provider, the link or a retry has no effect from this
 * page.
 */
const nothing = () => {}

export default function AccountPage() {
  // Both code fields share this value, so typing in one changes the other. It starts with four
  // digits to show a part-filled field. The error of the second is a fixed text and stays, however
  // many digits are typed.
  const [code, setCode] = useState('4821')
  // The session screens at the end stand in boxes of 480 and 640, because a scrolling page has no
  // bounded height for them to fill.
  return (
    <Samples title="At the door">
      <Sample name="Intro under the lights">
        <View>
          <EveningLights top={0} />
          <AuthIntro
            icon="key"
            title="A title"
            description="What happens on this screen, in a line or two."
          />
        </View>
      </Sample>
      <Sample name="Notices">
        <Notice notice={{ tone: 'danger', message: 'Email or password is not correct.' }} />
        <Notice notice={{ tone: 'success', message: 'A new verification code is on its way.' }} />
        <Notice
          notice={{ tone: 'info', message: 'A long notice takes as many lines as it needs to be read.' }}
        />
      </Sample>
      <Sample name="One-time code">
        <CodeField value={code} onChangeText={setCode} />
        <CodeField value={code} onChangeText={setCode} error="Six digits at least" />
      </Sample>
      <Sample name="Providers, links and the small print">
        <OAuthButtons onNotice={nothing} />
        <OrDivider />
        <TextLink label="A link" onPress={nothing} />
        <LegalLine />
      </Sample>
      <Sample name="Replaced by another phone">
        <View style={{ height: 480 }}>
          <SessionStateScreen lease={{ kind: 'inactive' }} onRetry={nothing} />
        </View>
      </Sample>
      <Sample name="Waiting for a review">
        <View style={{ height: 640 }}>
          <SessionStateScreen lease={{ kind: 'review', requested: false }} onRetry={nothing} />
        </View>
      </Sample>
    </Samples>
  )
}
