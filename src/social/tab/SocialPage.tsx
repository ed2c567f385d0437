/*
 * Puts a page's content into a scroller whose pull gesture refetches the social queries.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { queryClient } from '@/core/queryClient'
import { usePullToRefresh } from '@/ui/feedback/usePullToRefresh'
import { socialKeys } from '../socialKeys'

/**
 * Keys match by their beginning, and "active" leaves out queries that no mounted component uses.
 */
const refresh = () => queryClient.refetchQueries({ queryKey: socialKeys.all, type: 'active' })

/** A page of the friends tab. Pulling it down reads everything about friends again. */
export function SocialPage({ children }: { children: ReactNode }) {
  // With "handled", a button in the page reacts to the first tap while the keyboard is open.
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      refreshControl={usePullToRefresh(refresh)}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 24 },
})
