/** "same-origin" stands for the page's own address, so that one build serves every host name and port. */
export const resolveOrigin = (setting: string) =>
  setting === 'same-origin' ? window.location.origin : setting
