import { hashKey, useMutation, type UseMutationOptions } from '@tanstack/react-query'
import { useState } from 'react'

/**
 * `useMutation`, but a call joins the same one that still runs, which keeps its callbacks: taps that queued up on a
 * busy phone all arrive before the button is drawn as disabled.
 */
export function useSingleMutation<Result, Input = void>(options: UseMutationOptions<Result, Error, Input>) {
  const mutation = useMutation(options)
  const [running] = useState(() => new Map<string, Promise<Result>>())

  const mutateAsync: typeof mutation.mutateAsync = (...call) => {
    const key = hashKey([call[0]])
    const same = running.get(key)
    if (same) return same
    const request = mutation.mutateAsync(...call).finally(() => running.delete(key))
    running.set(key, request)
    return request
  }
  const mutate: typeof mutation.mutate = (...call) => {
    mutateAsync(...call).catch(() => {})
  }
  return { ...mutation, mutate, mutateAsync }
}
