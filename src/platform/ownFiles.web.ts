/**
 * A browser loads a screen's code and pictures when they are first shown. Once they all lie in its cache, a
 * player who loses the network can still sit down with the bots.
 */
export async function fetchOwnFiles() {
  if (__DEV__) return
  try {
    const files: string[] = await (await fetch('/files.json')).json()
    // One after the other, so that the player's own requests never wait.
    for (const file of files) await (await fetch(file, { priority: 'low' })).blob()
  } catch {
    // What is missing is loaded when it is needed.
  }
}
