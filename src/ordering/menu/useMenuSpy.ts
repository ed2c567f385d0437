/*
 * Feeds the list's reports into a spy that the category bar listens to, and sends the bar's
 * choices back as scrolls. Reports come from two sides: cells becoming viewable, and the place
 * where the list comes to rest. The spy lives as long as the component, while the jump and rest
 * handlers read the current sections and layout.
 */
import { type RefObject, useState } from 'react'
import type { SectionList } from 'react-native'
import { announce } from '@/ui/feedback/announce'
import { useTheme } from '@/ui/theme/theme'
import type { RestingPlace } from './listTouch'
import { atListEnd, firstViewableKey, jumpPlan } from './menuJump'
import { sectionLabel } from './menuLabels'
import type { MenuLayout } from './menuLayout'
import type { MenuSection } from './menuSections'
import { createMenuSpy } from './menuSpy'

type CellReport = { viewableItems: Parameters<typeof firstViewableKey>[0] }

/** Connects the menu's list to the category bar (a scroll spy). */
export function useMenuSpy(
  list: RefObject<Pick<SectionList, 'scrollToLocation'> | null>,
  sections: readonly MenuSection[],
  layout: MenuLayout,
  { viewportHeight, lead }: { viewportHeight: RefObject<number>; lead: () => number },
) {
  const { reduceMotion } = useTheme()

  // Made once: the list throws when `onViewableItemsChanged` changes.
  const [{ spy, onViewableItemsChanged }] = useState(() => {
    // The sections only seed the spy here; the handler depends on nothing but the spy, so keeping
    // it forever is harmless.
    const spy = createMenuSpy(sections[0]?.key ?? null)
    return {
      spy,
      onViewableItemsChanged: ({ viewableItems }: CellReport) => spy.seen(firstViewableKey(viewableItems)),
    }
  })

  return {
    spy,
    onViewableItemsChanged,
    // The top is tested first, since a list too short to scroll is at its top and its end at once.
    onSettled: (place: RestingPlace) => {
      // A tall header fills a low screen, and then the list reports no section at all.
      if (place.offset <= 0) spy.seen(sections[0]?.key ?? null)
      else if (atListEnd(place.offset, place.viewportHeight, place.contentHeight)) {
        spy.reachEnd(sections.at(-1)?.key ?? null)
      }
    },
    jumpTo: (sectionIndex: number) => {
      const plan = jumpPlan(sections, layout, sectionIndex, {
        active: spy.getActive(),
        viewportHeight: viewportHeight.current,
        reduceMotion,
      })
      if (!plan) return
      // Held before the scroll starts, so that sections passed on the way don't light up.
      spy.jump(plan.key)
      // `cellLayout` lets the first cell begin earlier by `lead`; the negative offset scrolls that
      // much further to make up for it.
      const viewOffset = sectionIndex === 0 ? -lead() : 0
      list.current?.scrollToLocation({ ...plan.location, viewOffset, animated: plan.animated })
      announce(sectionLabel(sections[sectionIndex]))
    },
  }
}
