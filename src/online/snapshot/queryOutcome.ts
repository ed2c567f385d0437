import type { UseQueryResult } from '@tanstack/react-query'

/** Whether the last read failed. Unlike `isError`, it stays true while a query without data is refetched. */
export const hasFailed = ({
  dataUpdatedAt,
  errorUpdatedAt,
}: Pick<UseQueryResult, 'dataUpdatedAt' | 'errorUpdatedAt'>): boolean => errorUpdatedAt > dataUpdatedAt
