export type RouteParam = string | string[] | null | undefined

/** A link that names a parameter twice gives a list: the first counts. */
export const firstParam = <T extends RouteParam>(value: T) =>
  (Array.isArray(value) ? value[0] : value) as Exclude<T, string[]> | undefined
