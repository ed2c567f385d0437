/*
 * Speaks the client library's channel protocol over WebSockets. Each socket's frames go through
 * one switch that joins, leaves, renews rights or announces presence, and the open channels sit in
 * one set that serves both for finding a subscription and for fanning out events. Rights are
 * worked out at the join and again when a new token arrives, not for each broadcast. Server code
 * sends through send; clients can announce only their presence.
 */
import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Sessions } from '../accounts/sessions'
import type { Faults } from '../http/faults'
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import { topicRights } from './topics'

/** A frame as the client library sends and reads it. */
type Frame = [joinRef: string | null, ref: string | null, topic: string, event: string, payload: Payload]
type Payload = Record<string, unknown>

/** One client's subscription to one topic. */
type Channel = {
  socket: WebSocket
  topic: string
  joinRef: string | null
  /**
   * Kept from the last check of the token, so announcing doesn't ask the database again.
   */
  mayAnnounce: boolean
  /**
   * Null when the client didn't ask for presence; such a channel neither announces nor receives
   * it.
   */
  presenceKey: string | null
  presence: Payload | null
}

const PREFIX = 'realtime:'

/** The hosted backend's realtime service: private WebSocket channels on which only the server broadcasts. */
export class Realtime {
  readonly #db: Database
  readonly #sessions: Sessions
  readonly #faults: Faults
  readonly #server = new WebSocketServer({ noServer: true })
  readonly #channels = new Set<Channel>()
  /**
   * Numbers both the presence keys made up here and each phx_ref, so no number is used twice.
   */
  #presenceCount = 0

  constructor(db: Database, sessions: Sessions, faults: Faults) {
    this.#db = db
    this.#sessions = sessions
    this.#faults = faults
  }

  accept(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const url = URL.parse(request.url!, 'http://localhost')
    // An unparsable URL ends here, because reading its search parameters would throw.
    if (!url) return void socket.destroy()
    const clientKey = url.searchParams.get('apikey')
    this.#server.handleUpgrade(request, socket, head, client => {
      client.on('message', data => {
        try {
          this.#receive(client, clientKey, JSON.parse(String(data)))
        } catch (error) {
          // What can't be parsed is quoted in the error, and may hold a token.
          if (!(error instanceof SyntaxError)) console.error(error)
          // Any failure while handling a frame ends the connection, and the close handler then
          // clears its channels.
          client.terminate()
        }
      })
      client.on('error', () => client.terminate())
      client.on('close', () => {
        // Walks a copy, so #leave can delete from the set meanwhile. Others on the topic see the
        // player's presence go.
        for (const channel of this.#channelsOf(client)) this.#leave(channel)
      })
    })
  }

  send(broadcasts: Call['broadcasts']) {
    for (const { topic, event, payload } of broadcasts) {
      this.#tell(topic, 'broadcast', { type: 'broadcast', event, payload: payload as Payload })
    }
  }

  cutConnections() {
    for (const client of this.#server.clients) client.terminate()
  }

  #receive(socket: WebSocket, clientKey: string | null, [joinRef, ref, name, event, payload]: Frame) {
    // With this fault on, even heartbeats stay unanswered.
    if (this.#faults.isOn('realtime-silent')) return
    const reply = (status: 'ok' | 'error', response: Payload = {}) =>
      write(socket, [joinRef, ref, name, 'phx_reply', { status, response }])
    if (event === 'heartbeat') return reply('ok')

    // Clients prefix each topic; rights and channels use the bare name, and #tell puts the prefix
    // back.
    const topic = name.slice(PREFIX.length)
    const channel = this.#channelsOf(socket).find(open => open.topic === topic)
    switch (event) {
      case 'phx_join': {
        if (this.#faults.isOn('realtime-unanswered')) return
        const rights = this.#rights(topic, payload.access_token, clientKey)
        if (!rights.join || this.#faults.isOn('realtime-refused')) {
          return reply('error', { reason: 'You may not read from this topic.' })
        }
        // Joining again replaces the old subscription, or this socket would receive each event on
        // the topic twice.
        if (channel) this.#leave(channel)
        const { presence } = payload.config as { presence?: { enabled?: boolean; key?: string } }
        // A client that wants presence but gives no key, or an empty one, gets the next number as
        // its key.
        const presenceKey = presence?.enabled ? presence.key || String(++this.#presenceCount) : null
        this.#channels.add({
          socket,
          topic,
          joinRef,
          mayAnnounce: rights.announce,
          presenceKey,
          presence: null,
        })
        reply('ok')
        // Sent after the ok. The new channel has announced nothing yet, so it isn't part of this
        // state, but others already there are.
        if (presenceKey) write(socket, [joinRef, null, name, 'presence_state', this.#presenceOf(topic)])
        return
      }
      case 'phx_leave':
        if (channel) this.#leave(channel)
        return reply('ok')
      case 'access_token': {
        if (!channel) return
        const rights = this.#rights(topic, payload.access_token, clientKey)
        // A renewed token keeps the subscription and only updates the right to announce.
        if (rights.join) return void (channel.mayAnnounce = rights.announce)
        this.#leave(channel)
        // Uses the joinRef stored at the join, which ties the close to that subscription.
        return write(socket, [channel.joinRef, null, name, 'phx_close', {}])
      }
      case 'presence':
        if (!channel?.presenceKey || !channel.mayAnnounce) return reply('error', { reason: 'Not yours.' })
        // Any presence event other than track clears the entry.
        this.#announce(channel, payload.event === 'track' ? (payload.payload as Payload) : null)
        return reply('ok')
      default:
        return reply('error', { reason: `Not on this server: the event ${event}.` })
    }
  }

  #rights(topic: string, token: unknown, clientKey: string | null) {
    // No token, or just the client key, means a guest, who may still join open topics. A token
    // that belongs to no player gets no rights, not even there.
    if (typeof token !== 'string' || token === clientKey) return topicRights(this.#db, topic, null)
    const player = this.#sessions.playerOf(token)
    return player ? topicRights(this.#db, topic, player) : { join: false, announce: false }
  }

  /** Sets or clears the presence of the channel's player. */
  #announce(channel: Channel, payload: Payload | null) {
    const before = channel.presence
    // Nothing was announced and nothing is now, so there is no diff to send.
    if (!before && !payload) return
    channel.presence = payload && { ...payload, phx_ref: String(++this.#presenceCount) }
    // A first track gives a join and no leave, a changed one gives both under the same key, and
    // clearing gives only a leave.
    const entry = (presence: Payload | null) =>
      presence ? { [channel.presenceKey!]: { metas: [presence] } } : {}
    this.#tell(
      channel.topic,
      'presence_diff',
      { joins: entry(channel.presence), leaves: entry(before) },
      true,
    )
  }

  #presenceOf(topic: string) {
    const state: Record<string, { metas: Payload[] }> = {}
    for (const channel of this.#channels) {
      if (channel.topic !== topic || !channel.presence) continue
      const entry = (state[channel.presenceKey!] ??= { metas: [] })
      // One player on two phones shares a key, so both entries are listed under it.
      entry.metas.push(channel.presence)
    }
    return state
  }

  #leave(channel: Channel) {
    // Deleted before the announcement, so the channel that leaves isn't sent its own diff.
    this.#channels.delete(channel)
    this.#announce(channel, null)
  }

  #tell(topic: string, event: string, payload: Payload, onlyPresence = false) {
    if (this.#faults.isOn('realtime-silent')) return
    for (const channel of this.#channels) {
      // Broadcasts go to all channels of the topic, presence diffs only to those that asked for
      // presence.
      if (channel.topic !== topic || (onlyPresence && !channel.presenceKey)) continue
      // Both refs are null because the frame answers no request of the client.
      write(channel.socket, [null, null, PREFIX + topic, event, payload])
    }
  }

  #channelsOf(socket: WebSocket) {
    return [...this.#channels].filter(channel => channel.socket === socket)
  }
}

const write = (socket: WebSocket, frame: Frame) => socket.send(JSON.stringify(frame))
