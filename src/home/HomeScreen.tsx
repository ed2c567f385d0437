import { useLocalSearchParams } from 'expo-router'
import { StyleSheet } from 'react-native'
import { useAuth } from '@/core/auth'
import { GameCard } from '@/lobby/GameCard'
import { readCafeAttribution } from '@/lobby/cafeAttribution'
import { t } from '@/messages'
import { gameCatalog } from '@/model/games'
import { usePracticePlayer } from '@/practice/usePracticePlayer'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Text } from '@/ui/controls/Text'
import { FeltFrame } from '@/ui/felt/FeltFrame'
import { FeltIdentity } from '@/ui/felt/FeltIdentity'
import { FeltHeadRow } from '@/ui/felt/foldingParts'
import { TabSwipe } from '@/ui/shell/TabSwipe'

export function HomeScreen() {
  const signedIn = useAuth().user !== null
  const cafe = readCafeAttribution(useLocalSearchParams())
  return (
    <TabSwipe tab="home">
      <FeltFrame head={<HomeHead signedIn={signedIn} />} body={<HomeBody />}>
        <SectionHeading label={t('home.games')} />
        {gameCatalog.map(game => (
          <GameCard key={game.id} game={game} signedIn={signedIn} cafe={cafe} />
        ))}
      </FeltFrame>
    </TabSwipe>
  )
}

function HomeHead({ signedIn }: { signedIn: boolean }) {
  const { displayName, avatarColor, avatarUrl } = usePracticePlayer()
  return (
    <FeltHeadRow
      start={
        <FeltIdentity
          signedIn={signedIn}
          name={displayName}
          avatarColor={avatarColor}
          avatarUrl={avatarUrl}
          eyebrow={t('brand.tagline')}
          title={signedIn ? t('home.greeting', { name: displayName }) : t('home.greetingGuest')}
        />
      }
    />
  )
}

function HomeBody() {
  return (
    <Text variant="heading" tone="cream" align="center" style={styles.question}>
      {t('home.question')}
    </Text>
  )
}

const styles = StyleSheet.create({ question: { paddingVertical: 16 } })
