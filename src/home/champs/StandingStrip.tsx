/*
 * Shows the viewer's rank and points in a strip below the podium. The kind of standing decides
 * each cell: a figure when it is known, a placeholder while it is not, or a button towards earning
 * points when there is no rank. Labels and routes follow the board on show.
 */
import { router } from 'expo-router'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { FeltGoldPill, FeltStrip, FeltStripCell, FeltStripDivider } from '@/ui/felt/FeltStrip'
import { StripFigure, StripPlaceholder } from '../StripFigure'
import { WON_THIS_WEEK } from './champsTexts'
import type { ChampsTopView } from './champsView'
import { standingPoints } from './standing'

const RANK = 'Your rank'

/**
 * Keyed by board: the week sends viewers to play, all time to the daily claim.
 */
const waysOntoBoard = {
  week: { label: 'Play now', icon: 'cards', route: '/home' },
  all: { label: t('points.earnMore'), icon: 'coins', route: '/daily-claim' },
} as const

type Props = Pick<ChampsTopView, 'board' | 'standing' | 'balanceFailed'>

export function StandingStrip({ board, standing, balanceFailed }: Props) {
  // Null stands for points not known. They show as a placeholder until the request fails, then as
  // an ellipsis, so a failure does not look like endless loading.
  const points = standingPoints(standing)
  const label = board === 'week' ? WON_THIS_WEEK : t('points.gamePoints')
  const value = points === null ? '…' : formatPoints(points)
  const rankCell = <RankCell board={board} standing={standing} />
  // An unlisted viewer may have won points that the full board does not tell, so there is no
  // figure to show.
  if (standing.kind === 'unlisted') return <FeltStrip>{rankCell}</FeltStrip>
  return (
    <FeltStrip>
      {rankCell}
      <FeltStripDivider />
      <FeltStripCell label={label} accessibilityLabel={`${label}: ${value}`}>
        {points === null && !balanceFailed ? (
          <StripPlaceholder width={64} />
        ) : (
          <StripFigure icon="cards" value={value} />
        )}
      </FeltStripCell>
    </FeltStrip>
  )
}

function RankCell({ board, standing }: Omit<Props, 'balanceFailed'>) {
  if (standing.kind === 'outside' || standing.kind === 'unlisted' || standing.kind === 'empty') {
    const { label, icon, route } = waysOntoBoard[board]
    return (
      <FeltStripCell
        label={RANK}
        accessibilityLabel={`${RANK}: not ranked yet. ${label}`}
        onPress={() => router.navigate(route)}
      >
        <FeltGoldPill icon={icon} label={label} />
      </FeltStripCell>
    )
  }
  // What is left is a rank, or a standing whose board has not been read; the latter waits with a
  // placeholder.
  const rank = standing.kind === 'ranked' ? standing.rank : null
  return (
    <FeltStripCell label={RANK} accessibilityLabel={`${RANK}: ${rank ?? '…'}`}>
      {rank === null ? <StripPlaceholder width={56} /> : <StripFigure icon="trophy" value={`#${rank}`} />}
    </FeltStripCell>
  )
}
