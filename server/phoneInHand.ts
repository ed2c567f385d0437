// The application has one client. A test with several phones puts this file in its place:
// vi.mock('@/core/backendClient', () => import('./phoneInHand'))

export let backendClient: unknown = null

/** Runs a request of the application on this phone. */
export async function on<Result>(phone: object, act: () => Promise<Result>): Promise<Result> {
  backendClient = phone
  return await act()
}
