/*
 * Turns the query strings of the data interface into SQL over the listed tables. `readTable`
 * checks the names it is asked for, joins the `readable` condition of each table involved to the
 * caller's filters, and binds the filter values as slots. `upsertRow` writes one row, which must
 * belong to the caller. Syntax that the parsers do not know throws `Unsupported`, while a write
 * without the right to it throws `Refusal`.
 */
import type { Player } from '../accounts/sessions'
import { Refusal } from './call'
import type { Database } from './database'
import { tables } from './tables'

/** Asked for something that this server does not have. */
export class Unsupported extends Error {}

type Services = { db: Database; player: Player | null }
type Selection = { columns: string[]; embedded: { table: string; columns: string[] }[] }

/**
 * Any other key in the query of a read is taken for a filter on a column.
 */
const settings = new Set(['select', 'order', 'limit', 'columns', 'on_conflict'])

/** Reads rows as `select=id,name&code=eq.KAHWA&order=id.asc&limit=1` asks for them. */
export function readTable(name: string, query: URLSearchParams, headers: Headers, { db, player }: Services) {
  const { readable, embeds } = tableNamed(name)
  if (!readable) throw new Unsupported(`the table ${name}`)
  if (headers.get('accept')?.includes('object+json')) throw new Unsupported('a read of exactly one row')

  const { columns, embedded } = parseSelection(query.get('select') ?? '*', name)
  const fields = columns.map(column => `${name}.${knownColumn(name, column)} as "${column}"`)
  const joins: string[] = []
  const conditions = [readable]
  for (const { table, columns: inner } of embedded) {
    if (!embeds?.[table]) throw new Unsupported(`${table} embedded in ${name}`)
    joins.push(`join ${table} on ${table}.id = ${name}.${embeds[table]}`)
    // The embedded table keeps its own rule beside that of the outer one. A table named in
    // `embeds` therefore needs a `readable` too, or the text `undefined` would end up in the SQL.
    conditions.push(tableNamed(table).readable!)
    fields.push(...inner.map(column => `${table}.${knownColumn(table, column)} as "${table}.${column}"`))
  }

  // For a guest this is bound as null, which makes both `$player is not null` and `user_id =
  // $player` fail: the answer is an empty list, not a refusal.
  const values: Record<string, unknown> = { player: player?.id }
  for (const [key, filter] of query) {
    if (settings.has(key)) continue
    const [table, column] = key.includes('.') ? key.split('.') : [name, key]
    if (table !== name && !embedded.some(other => other.table === table))
      throw new Unsupported(`the filter ${key}`)
    const type = tables[table].columns[knownColumn(table, column)]
    const slots = parseFilter(filter).map(value => {
      // `player` already fills one place, so the slots are `value1`, `value2` and so on, unique
      // across all filters.
      const slot = `value${Object.keys(values).length}`
      // Booleans are stored as 1 and 0, so the word has to be converted. Other values stay text,
      // which SQLite converts itself when it compares them with an integer column.
      values[slot] = type.startsWith('boolean') ? value === 'true' : value
      return `$${slot}`
    })
    // `in.()` yields no slots, and SQLite takes the empty list as matching no row.
    conditions.push(`${table}.${column} in (${slots})`)
  }

  const sql = `select ${fields} from ${name} ${joins.join(' ')} where ${conditions.join(' and ')}
    ${parseOrder(name, query.get('order'))} limit $limit`
  return db
    .all<Record<string, unknown>>(sql, { ...values, limit: Number(query.get('limit') ?? 1000) })
    .map(nest)
}

/** Writes the caller's own row: columns that are not sent keep their value. */
export function upsertRow(name: string, query: URLSearchParams, body: unknown, { db, player }: Services) {
  const { owner } = tableNamed(name)
  if (!owner || query.get('on_conflict') !== owner) throw new Unsupported(`a write to the table ${name}`)
  // A list of one row is unwrapped. A longer one stays an array, whose first key `0` then fails as
  // an unknown column.
  const row = (Array.isArray(body) && body.length === 1 ? body[0] : body) as Record<string, unknown>
  const columns = Object.keys(row).map(column => knownColumn(name, column))
  if (!player) throw new Refusal('UNAUTHORIZED')
  // A row that leaves out its owner is refused here as well, since undefined equals no id.
  if (row[owner] !== player.id) throw new Refusal('FORBIDDEN')
  // Only the columns that were sent appear here: `{user_id, theme}` updates those two. When there
  // is no row yet, the others take their defaults.
  const changes = columns.map(column => `${column} = excluded.${column}`)
  db.insert(name, row, `(${owner}) do update set ${changes}`)
}

function tableNamed(name: string) {
  // Own keys only: `constructor` would otherwise be found on the prototype and pass as a table.
  if (!Object.hasOwn(tables, name)) throw new Unsupported(`the table ${name}`)
  return tables[name]
}

/** Names come from outside and end up in SQL, so only the ones in the list of tables pass. */
function knownColumn(table: string, column: string) {
  if (!Object.hasOwn(tables[table].columns, column)) throw new Unsupported(`the column ${table}.${column}`)
  return column
}

/** Parts `id, code, rooms!inner(id, name)` into the table's own columns and the embedded rows. */
function parseSelection(text: string, table: string): Selection {
  const embedded: Selection['embedded'] = []
  const own = text
    .replace(/\s/g, '')
    .replace(/,?(\w+)!inner\(([^)]*)\)/g, (_, name: string, columns: string) => {
      embedded.push({ table: name, columns: columns.split(',') })
      return ''
    })
  // `rooms!inner(id),code` leaves `,code` once the embedded part is cut out; the filter drops the
  // empty piece before the comma. With nothing but embedded parts, the table's own list is empty.
  return {
    columns: own === '*' ? Object.keys(tables[table].columns) : own.split(',').filter(Boolean),
    embedded,
  }
}

/** The values that `eq.KAHWA` or `in.(waiting,"playing")` lets through. */
function parseFilter(filter: string): string[] {
  if (filter.startsWith('eq.')) return [filter.slice(3)]
  const list = /^in\.\((.*)\)$/.exec(filter)?.[1]
  if (list === undefined) throw new Unsupported(`the filter ${filter}`)
  // Quoted values are tried first, so a comma inside quotes does not split: `waiting,"a,b"` gives
  // `waiting` and `a,b`. A backslash in quotes is dropped and the character after it kept.
  return [...list.matchAll(/"((?:[^"\\]|\\.)*)"|([^,]+)/g)].map(
    ([, quoted, plain]) => plain ?? quoted.replace(/\\(.)/g, '$1'),
  )
}

function parseOrder(table: string, order: string | null) {
  if (!order) return ''
  const [column, direction = 'asc', ...rest] = order.split('.')
  // The direction goes into the SQL text, so just these two words pass. A second column is refused
  // too: `a.asc,b.desc` splits into `a`, `asc,b` and `desc`.
  if (!['asc', 'desc'].includes(direction) || rest.length > 0) throw new Unsupported(`the order ${order}`)
  return `order by ${table}.${knownColumn(table, column)} ${direction}`
}

/** Folds `{"rooms.id": 1}` into `{rooms: {id: 1}}`. */
function nest(row: Record<string, unknown>) {
  const nested: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(row)) {
    const [table, column] = name.split('.')
    // Spreading undefined adds nothing, so the first column of a table starts its object and later
    // ones extend it.
    if (column) nested[table] = { ...(nested[table] as object), [column]: value }
    else nested[name] = value
  }
  return nested
}
