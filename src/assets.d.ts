/** What an import of a packaged file gives: a reference for image views and audio players. */
declare module '*.png' {
  const picture: number
  export default picture
}
declare module '*.webp' {
  const picture: number
  export default picture
}
declare module '*.wav' {
  const sound: number
  export default sound
}
declare module '*.mp3' {
  const sound: number
  export default sound
}
