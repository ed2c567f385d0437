import { PRODUCT_DOMAIN } from '@/account/accountForms'
import { firstParam, type RouteParam } from '@/core/routeParam'

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i
const ORDER_LINK = /^(?:https?:\/\/)?([^/?#@\s]+?)(?::\d+)?\/order\/([^/?#\s]+)\/*(?:[?#]\S*)?$/i

export const isUuid = (value: unknown): value is string => typeof value === 'string' && UUID.test(value)

const asToken = (value: unknown) => (isUuid(value) ? value.toLowerCase() : null)

/** The table that the order route names. */
export const readTableTokenParam = (param: RouteParam) => asToken(firstParam(param))

/** The table that a QR code names: by its bare token, or by a link to its order page on our own site. */
export function parseTableToken(scanned: string): string | null {
  const text = scanned.trim()
  const link = ORDER_LINK.exec(text)
  if (!link) return asToken(text)
  const [, host, token] = link
  return `.${host.toLowerCase()}`.endsWith(`.${PRODUCT_DOMAIN}`) ? asToken(token) : null
}
