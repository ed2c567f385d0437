import { useState } from 'react'
import type { z } from 'zod'
import { haptic } from '@/ui/feedback/haptic'
import { type FieldErrors, fieldErrors } from './accountForms'

/** Checks a form before anything is sent. `check` gives the clean record, or null and the refusals in `errors`. */
export function useFormCheck<Schema extends z.ZodType, Field extends string>(
  schema: Schema,
  fields: readonly Field[],
) {
  const [errors, setErrors] = useState<FieldErrors<Field>>({})

  const check = (record: z.input<Schema>): z.output<Schema> | null => {
    const { success, data, error } = schema.safeParse(record)
    setErrors(success ? {} : fieldErrors(error.issues, fields))
    if (!success) haptic('warning')
    return success ? data : null
  }

  return { errors, check }
}
