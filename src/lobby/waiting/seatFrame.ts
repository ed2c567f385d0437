import { StyleSheet } from 'react-native'
import { radii } from '@/ui/theme/palettes'

/** Taken or empty, every chair takes the same room. */
export const seatFrame = StyleSheet.create({
  cell: {
    flexGrow: 1,
    minHeight: 124,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: radii.xl,
  },
})
