/** A browser reports an error when a page vibrates that nobody has touched yet. */
export const mayVibrate = () => navigator.userActivation?.hasBeenActive ?? true
