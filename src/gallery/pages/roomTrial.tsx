/*
 * Runs the room hooks together and prints what they return as one line of JSON. The room query and
 * the realtime hook feed each other: the query takes the connection status, and realtime takes the
 * room that the query found.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { backendClient } from '@/core/backendClient'
import { AuthProvider, useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import { QueryClientProvider } from '@tanstack/react-query'
import { useGamePoints } from '@/model/points/useGamePoints'
import { useActiveRoom } from '@/model/rooms/useActiveRoom'
import { useRoomByCode } from '@/model/rooms/useRoomByCode'
import { useRoomOnScreen } from '@/model/rooms/useRoomOnScreen'
import { useRoomOperations } from '@/model/rooms/useRoomOperations'
import { useRoomRealtime } from '@/model/rooms/useRoomRealtime'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'

/**
 * Counts runs of the function, not finished screens, so a pass that React repeats after `setLive`
 * counts too.
 */
let renders = 0

export default function Trial() {
  return <QueryClientProvider client={queryClient}><AuthProvider onUser={() => {}}><RoomTrial /></AuthProvider></QueryClientProvider>
}

function RoomTrial() {
  const { user } = useAuth()
  const active = useActiveRoom()
  const points = useGamePoints()
  // Nothing on the page changes the code; it is set through `trial.setCode` on the global object.
  const [code, setCode] = useState('')
  const [live, setLive] = useState<'connecting' | 'live' | 'offline'>('connecting')
  const room = useRoomByCode(code, live)
  // Starts as 'no' so that a null from `onRoomDeleted` can be told from no call at all.
  const [deleted, setDeleted] = useState<string | null>('no')
  const realtime = useRoomRealtime({ room: room.data, userId: user?.id, displayName: 'Amira', onRoomDeleted: setDeleted })
  // Setting state while rendering makes React run the component again at once. The comparison is
  // what ends the loop.
  if (live !== realtime.status) setLive(realtime.status)
  useRoomOnScreen(code)
  const operations = useRoomOperations()
  // Assigned at each render, so `operations` is the latest one.
  Object.assign(globalThis, { trial: { backendClient, setCode, operations } })
  const state = {
    renders: ++renders, user: user?.email, points: points.data?.balance, active: active.data, deleted,
    status: realtime.status, online: [...realtime.onlineUserIds].length, screen: roomOnScreen(),
    room: room.data && { status: room.data.status, seats: room.data.seats.map(seat => seat.displayName) },
  }
  return <View><Text testID="state">{JSON.stringify(state)}</Text></View>
}
