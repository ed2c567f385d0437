/** Takes a view away from the screen reader, and in the browser from the keyboard and the pointer too. */
export const inertWhen = (away: boolean) => ({ 'aria-hidden': away, inert: away })
