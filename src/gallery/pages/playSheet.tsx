/*
 * Holds the play sheet open and feeds it from local state, so its choices come straight back as
 * props.
 */
import { useState } from 'react'
import { PlaySheetView } from '@/matchmaking/playSheet/PlaySheetView'

const nothing = () => {}

/** Where the stake is put down: `?page=playSheet&balance=650`. */
export default function PlaySheetPage() {
  const [players, setPlayers] = useState(4)
  // The chosen stake doubles as a switch: 1000 leaves the sheet pending, 200 shows the error, and
  // other stakes do neither.
  const [stake, setStake] = useState<number | null>(null)
  // A missing balance must stay null, because `Number(null)` would turn it into 0.
  const balance = new URLSearchParams(window.location.search).get('balance')
  return (
    <PlaySheetView
      visible
      game="w7ayda"
      balance={balance === null ? null : Number(balance)}
      players={players}
      onPlayersChange={setPlayers}
      onPlay={setStake}
      pending={stake === 1000}
      error={stake === 200 ? 'You are already at a table. Go back to it or leave it first.' : null}
      search={null}
      onClose={nothing}
      onEarnMore={nothing}
    />
  )
}
