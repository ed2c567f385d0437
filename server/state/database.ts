/*
 * Wraps one SQLite connection so that callers hand in and get back plain JavaScript values. SQL
 * comes with `$name` slots and a record of values: `toColumns` turns booleans and objects into
 * what SQLite can store, and `fromColumns` restores them by the declared type of each result
 * column. A statement is prepared once for each SQL text and then reused, so changing values
 * belong in slots, not in the text.
 */
import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'
import { tables } from './tables'

type Values = Record<string, unknown>

/** The state of the stand-in: one SQLite file, or memory for a test. */
export class Database {
  readonly #file: DatabaseSync
  readonly #statements = new Map<string, { statement: StatementSync; types: Map<string, string | null> }>()

  constructor(path: string) {
    this.#file = new DatabaseSync(path)
    // A lock held by another connection to the file is waited for up to 5000 ms before a statement
    // fails.
    this.#file.exec('pragma journal_mode = wal; pragma synchronous = normal; pragma busy_timeout = 5000')
    for (const name of Object.keys(tables)) this.#prepareTable(name)
  }

  all<Row extends object>(sql: string, values: Values = {}): Row[] {
    const { statement, types } = this.#statement(sql)
    return statement.all(toColumns(values)).map(row => fromColumns(row, types) as Row)
  }

  /**
   * Fetches every matching row and keeps the first, so a broad query should carry its own `limit`.
   */
  get<Row extends object>(sql: string, values: Values = {}): Row | undefined {
    return this.all<Row>(sql, values)[0]
  }

  /** Changes rows and tells how many. */
  run(sql: string, values: Values = {}): number {
    return Number(this.#statement(sql).statement.run(toColumns(values)).changes)
  }

  /** Adds a row; `conflict` says what happens to one with the same key, such as `do nothing`. */
  insert(table: string, row: Values, conflict = '') {
    // Column names go into the SQL text as they are, so they must be known ones; only values are
    // bound. `{id, name}` gives `(id,name) values ($id,$name)`.
    const names = Object.keys(row)
    const slots = names.map(name => `$${name}`)
    this.run(
      `insert into ${table} (${names}) values (${slots}) ${conflict && `on conflict ${conflict}`}`,
      row,
    )
  }

  /** Commits the work, or rolls it back when it throws. */
  transaction<Result>(work: () => Result): Result {
    // Inner work joins the transaction that is already open. If it throws and the outer work
    // catches that, the inner changes stay and commit with the rest. The work must be synchronous:
    // a promise would be committed before it settles.
    if (this.#file.isTransaction) return work()
    // Takes the write lock at once, so no other connection can write between this work's reads and
    // its writes.
    this.#file.exec('begin immediate')
    try {
      const result = work()
      this.#file.exec('commit')
      return result
    } catch (error) {
      this.#file.exec('rollback')
      throw error
    }
  }

  close() {
    this.#file.close()
  }

  #prepareTable(name: string) {
    const { columns, key } = tables[name]
    const declared = Object.entries(columns).map(([column, type]) => `${column} ${type}`)
    if (key) declared.push(`unique (${key})`)
    this.#file.exec(`create table if not exists ${name} (${declared})`)

    const existing = new Set(
      this.all<{ name: string }>(`select name from pragma_table_info('${name}')`).map(c => c.name),
    )
    for (const [column, type] of Object.entries(columns)) {
      // Only missing columns are added. One that the file already has keeps its old type and
      // default, whatever the list says now.
      if (!existing.has(column)) this.#file.exec(`alter table ${name} add column ${column} ${type}`)
    }
  }

  #statement(sql: string) {
    let prepared = this.#statements.get(sql)
    if (!prepared) {
      const statement = this.#file.prepare(sql)
      // A caller's record may hold more than one of its statements needs.
      statement.setAllowUnknownNamedParameters(true)
      // The declared type holds no constraints: `boolean not null default true` reports just
      // `boolean`. A computed column such as `count(*)` has the type null, so its value passes
      // through unconverted.
      prepared = { statement, types: new Map(statement.columns().map(column => [column.name, column.type])) }
      this.#statements.set(sql, prepared)
    }
    return prepared
  }
}

function toColumns(values: Values): Record<string, SQLInputValue> {
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => {
      if (typeof value === 'boolean') return [name, Number(value)]
      if (typeof value === 'object' && value !== null) return [name, JSON.stringify(value)]
      return [name, (value ?? null) as SQLInputValue]
    }),
  )
}

function fromColumns(row: Record<string, unknown>, types: Map<string, string | null>) {
  return Object.fromEntries(
    Object.entries(row).map(([name, value]) => {
      const type = types.get(name)?.toLowerCase()
      if (value !== null && type === 'boolean') return [name, value === 1]
      if (value !== null && type === 'json') return [name, JSON.parse(value as string)]
      return [name, value]
    }),
  )
}
