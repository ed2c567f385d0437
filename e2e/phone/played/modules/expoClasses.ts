import type { Callback } from '../scriptThread'

/** What every Expo module and shared object is. Libraries copy and wrap these, so the methods are bound fields. */
export class EventEmitter {
  #listeners: { event: string; listener: Callback }[] = []

  addListener = (event: string, listener: Callback) => {
    this.#listeners.push({ event, listener })
    return { remove: () => this.removeListener(event, listener) }
  }

  removeListener = (event: string, listener: Callback) => {
    this.#listeners = this.#listeners.filter(known => known.event !== event || known.listener !== listener)
  }

  removeAllListeners = (event: string) => {
    this.#listeners = this.#listeners.filter(known => known.event !== event)
  }

  emit = (event: string, ...args: unknown[]) => {
    for (const known of this.#listeners.filter(known => known.event === event)) known.listener(...args)
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}
