import { t } from '@/messages'
import { tableSubtitle } from '@/model/points/tableStake'
import type { GameActionRequest } from '@/online/actions/gameAction'
import type { ReadyTable } from '@/online/onlineTable'
import { canManuallyControlSeat } from '@/online/seatControl'
import { useTransientMessage } from '@/online/useTransientMessage'
import { announce } from '@/ui/feedback/announce'
import type { BeloteAuctionAction } from '../auction'
import type { BeloteTableController } from '../table/tableActions'
import { buildBeloteTableView } from '../table/tableView'
import { useBeloteAuctionSelection } from '../table/useBeloteAuctionSelection'
import { useBeloteFeedback } from '../table/useBeloteFeedback'
import { useBeloteRoundRecap } from '../table/useBeloteRoundRecap'
import { useBeloteTrickHold } from '../table/useBeloteTrickHold'
import { beloteOnlineRequests } from './beloteOnlineAdapter'
import type { BeloteOnlineMatch } from './liveMatch'

/** Belote at an online table: the server judges, this shows its matches and sends the player's moves. */
export function useBeloteOnlineController(table: ReadyTable<BeloteOnlineMatch>): BeloteTableController {
  const { actions, room, seat, snapshot: match, viewer } = table
  const seatIndex = seat?.seatIndex ?? null
  const inControl = seat !== null && canManuallyControlSeat(seat)
  const [notice, showNotice] = useTransientMessage()

  const { bid, selection, ...setting } = useBeloteAuctionSelection({ match, seatIndex })
  const heldTrick = useBeloteTrickHold(match)
  const recap = useBeloteRoundRecap({ holding: heldTrick !== null, match })
  useBeloteFeedback({ localSeatIndex: seatIndex, match, room })

  const send = (request: (match: BeloteOnlineMatch) => GameActionRequest) => {
    if (match && inControl) actions.run(request(match))
  }
  const say = (action: BeloteAuctionAction) => send(match => beloteOnlineRequests.auction(match, action))

  function nextRound() {
    if (match?.phase !== 'round_complete') return
    if (inControl) {
      recap.close()
      send(beloteOnlineRequests.nextRound)
      return
    }
    const reason = t('table.botTakeControlFirst')
    showNotice(reason)
    announce(reason)
  }

  return {
    view:
      match &&
      buildBeloteTableView({
        auction: selection,
        heldTrick,
        localUserId: viewer.id,
        match,
        notice,
        pending: actions.pending,
        recapRound: recap.round,
        room,
        subtitle: tableSubtitle(room, viewer.id),
      }),
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: {
      ...setting,
      bid: () => bid && say(bid),
      pass: () => say({ kind: 'pass' }),
      contre: () => say({ kind: 'contre' }),
      surcontre: () => say({ kind: 'surcontre' }),
      acceptContre: () => say({ kind: 'accept' }),
      announceCapot: suit => say({ kind: 'bid', suit, value: 'capot' }),
      playCard: cardId => send(match => beloteOnlineRequests.play(match, cardId)),
      nextRound,
      closeRecap: recap.close,
      dismissError: () => actions.showError(null),
    },
  }
}
