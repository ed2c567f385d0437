import { type ReactNode, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { queryClient } from '@/core/queryClient'
import { useTheme } from '@/ui/theme/theme'
import { socialKeys } from '../socialKeys'

/** A page of the friends tab. Pulling it down reads everything about friends again. */
export function SocialPage({ children }: { children: ReactNode }) {
  const { colors } = useTheme()
  const [refreshing, setRefreshing] = useState(false)
  const refresh = async () => {
    setRefreshing(true)
    await queryClient.refetchQueries({ queryKey: socialKeys.all, type: 'active' })
    setRefreshing(false)
  }
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={refresh}
          tintColor={colors.gold}
          colors={[colors.gold]}
        />
      }
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 24 },
})
