/** Whether a table has a match to show, is loading one, or has none. */
export const tableStatus = ({ view, pending }: { view: unknown; pending: boolean }) =>
  view ? 'ready' : pending ? 'loading' : 'unavailable'
