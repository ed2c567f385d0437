import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useExpressPlacement } from '@/reactions/expressPlacement'

const MARGIN = 8

type Props = { placement?: 'top' | 'bottom'; children?: ReactNode }

/** Where notices stand on the stage. At the bottom they keep clear of the express button. */
export function TableNoticeRegion({ placement = 'top', children }: Props) {
  const { stageInset } = useExpressPlacement()
  const edge = placement === 'top' ? { top: MARGIN } : { bottom: MARGIN + stageInset }
  return <View style={[styles.region, edge]}>{children}</View>
}

const styles = StyleSheet.create({
  region: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 40,
    pointerEvents: 'box-none',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
  },
})
