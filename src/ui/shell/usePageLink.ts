import { useIsFocused, useLocalSearchParams, useNavigation } from 'expo-router'
import { useEffect, useEffectEvent } from 'react'
import { firstParam } from '@/core/routeParam'

/**
 * Follows a link to one of a tab's pages, such as `/store?tab=gifts`, and then empties the parameter: left in the
 * address, it would make the next link to the same page look like no change.
 */
export function usePageLink(open: (page: string) => void) {
  const page = firstParam(useLocalSearchParams().tab)
  const navigation = useNavigation<{ setParams: (params: { tab: string }) => void }>()
  const focused = useIsFocused()
  const follow = useEffectEvent(open)

  useEffect(() => {
    if (!focused || !page) return
    follow(page)
    // When the link has started the application, the navigator takes no parameters until it is mounted itself.
    const timer = setTimeout(() => navigation.setParams({ tab: '' }))
    return () => clearTimeout(timer)
  }, [focused, page, navigation])
}
