import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SectionList } from 'react-native'

type Menu = {
  /** The section asked for, which may lie outside the menu. */
  wanted: number
  sectionCount: number
  /** Height of what stands above the first section: as measured (0 until then), and as guessed before. */
  measuredTop: number
  estimatedTop: number
}

/** Opens a menu at one of its sections, and corrects the scroll offset once the header is measured. */
export function useOpeningSection(list: RefObject<Pick<SectionList, 'scrollToLocation'> | null>, menu: Menu) {
  const { measuredTop, estimatedTop } = menu
  const [sectionIndex] = useState(() => Math.min(Math.max(0, menu.wanted || 0), menu.sectionCount - 1))
  const [opened, setOpened] = useState(sectionIndex <= 0)
  const correctable = useRef(!opened)

  const correct = useEffectEvent((top: number) => {
    if (!correctable.current || top === 0) return
    correctable.current = false
    if (top !== estimatedTop) {
      list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: false })
    }
  })
  useEffect(() => correct(measuredTop), [measuredTop])

  return {
    /** Cleared after opening: in a browser the list renders no rows above its `initialScrollIndex`. */
    startsAt: opened ? undefined : sectionIndex,
    markOpened: () => setOpened(true),
    /** The guest scrolls; from now on nothing moves the list. */
    letGo: () => {
      correctable.current = false
    },
  }
}
