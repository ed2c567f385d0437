/** Whether a table has something to show. A game's controller answers for itself. */
export const tableStatus = ({ view, pending }: { view: unknown; pending: boolean }) =>
  view ? 'ready' : pending ? 'loading' : 'unavailable'
