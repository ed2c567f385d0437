import type { UseQueryResult } from '@tanstack/react-query'

/** Whether the last read failed. A query without data counts as new again while it is read anew; this holds on. */
export const hasFailed = ({
  dataUpdatedAt,
  errorUpdatedAt,
}: Pick<UseQueryResult, 'dataUpdatedAt' | 'errorUpdatedAt'>): boolean => errorUpdatedAt > dataUpdatedAt
