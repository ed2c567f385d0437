import { z } from 'zod'

/** A list without the items that this version can't read: one of them must not hide the others. */
export const readableItems = <Item extends z.ZodType>(item: Item) =>
  z.array(item.nullable().catch(null)).transform(items => items.filter(read => read !== null))
