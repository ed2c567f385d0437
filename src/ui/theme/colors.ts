/** A hex colour of three or six digits, made translucent. */
export function withAlpha(hex: string, alpha: number): string {
  const digits = hex.replace('#', '')
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
  const channels = [0, 2, 4].map(start => Number.parseInt(full.slice(start, start + 2), 16))
  return `rgba(${channels.join(', ')}, ${alpha})`
}

/** Gradient stops take a colour and its opacity apart. */
export function splitRgba(color: string): { color: string; opacity: number } {
  const body = /rgba?\(([^)]*)\)/.exec(color)?.[1]
  if (body === undefined) return { color, opacity: 1 }
  const [red, green, blue, alpha = 1] = body.split(',').map(Number.parseFloat)
  return { color: `rgb(${red}, ${green}, ${blue})`, opacity: Number.isFinite(alpha) ? alpha : 1 }
}
