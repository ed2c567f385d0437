/*
 * Feeds one set of home data to both the head and the body of the frame, and passes refreshing and
 * children on unchanged.
 */
import type { ReactNode } from 'react'
import { FeltFrame } from '@/ui/felt/FeltFrame'
import { HomeBody } from './HomeBody'
import { HomeHead } from './HomeHead'
import type { HomeTop } from './homeTop'

type Props = { top: HomeTop; refreshing?: boolean; onRefresh?: () => void; children: ReactNode }

export function HomeFrame({ top, ...frame }: Props) {
  return <FeltFrame head={<HomeHead {...top} />} body={<HomeBody {...top} />} {...frame} />
}
