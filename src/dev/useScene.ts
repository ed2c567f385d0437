import { useEffect } from 'react'
import { usePreviewParam } from './usePreviewParam'

/**
 * The scene that a parameter of the gallery's address names, if it is one of `ids`, and a way to open another.
 * For the gallery's journey, the document lists all of them in `data-scenes` and the open one in `data-scene`.
 */
export function useScene<Id extends string>(param: string, ids: readonly Id[]) {
  const [asked, open] = usePreviewParam(param)
  const listed = ids.map(id => `${param}=${id}`).join(' ')
  const scene = ids.find(id => id === asked)
  useEffect(() => {
    document.documentElement.dataset.scenes = listed
    document.documentElement.dataset.scene = scene ? `${param}=${scene}` : ''
  }, [listed, param, scene])
  return [scene, open] as const
}
