import { useEffect } from 'react'
import { usePreviewParam } from './usePreviewParam'

/**
 * The scene that a parameter of the gallery's address names, if it is one of `ids`, and a way to open another.
 * The document lists all of them in `data-scenes`, from where the gallery's journey opens each.
 */
export function useScene<Id extends string>(param: string, ids: readonly Id[]) {
  const [asked, open] = usePreviewParam(param)
  const listed = ids.map(id => `${param}=${id}`).join(' ')
  useEffect(() => {
    document.documentElement.dataset.scenes = listed
  }, [listed])
  return [ids.find(id => id === asked), open] as const
}
