import { z } from 'zod'

/** A field that may be left out. Servers write that as a missing field or as null; both read as `fallback`. */
export const orElse = <Field extends z.ZodType>(field: Field, fallback: unknown) =>
  z.preprocess(value => value ?? fallback, field)
