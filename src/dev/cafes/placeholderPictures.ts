/**
 * Makes pictures for the café previews as SVG data URIs, so that no image has to be fetched or
 * bundled. `picture` and `logo` write their shapes as markup, and `drawing` wraps and encodes
 * them.
 */
export const inks = {
  brick: '#8c2f20',
  ochre: '#c08a2d',
  olive: '#5f6c38',
  brown: '#33241a',
  yellow: '#e8bd62',
  blue: '#38678a',
  cream: '#fbf3e4',
  sand: '#f0dcac',
}

/**
 * Encoding is needed because a bare `#` would start a URL fragment and cut the picture off:
 * `#8c2f20` becomes `%238c2f20`. Size and viewBox share the same numbers, so shapes are drawn in
 * the picture's own pixels.
 */
const drawing = (width: number, height: number, shapes: string) =>
  `data:image/svg+xml;utf8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`,
  )}`

/** A steaming cup before two colours, in the place of a photo. */
export const picture = (from: string, to: string) =>
  drawing(
    400,
    300,
    `<linearGradient id="wash" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="400" height="300" fill="url(#wash)"/>
    <path d="M146 134h96v32a48 48 0 0 1-96 0z" fill="${inks.cream}" opacity=".9"/>
    <g fill="none" stroke="${inks.cream}">
      <path d="M242 148h8a17 17 0 0 1 0 34h-11" stroke-width="9" opacity=".9"/>
      <path d="M180 118q-10-10 0-20t0-20m28 40q-10-10 0-20t0-20" stroke-width="6" stroke-linecap="round" opacity=".7"/>
    </g>`,
  )

/**
 * Shapes are placed for a 96 by 96 square, so a new size means new coordinates too.
 */
export const logo = (background: string, foreground: string) =>
  drawing(
    96,
    96,
    `<rect width="96" height="96" fill="${background}"/>
    <circle cx="48" cy="48" r="30" fill="none" stroke="${foreground}" stroke-width="5"/>
    <path d="M34 39h24v9a12 12 0 0 1-24 0z" fill="${foreground}"/>
    <path d="M58 43h2a4.5 4.5 0 0 1 0 9h-3" fill="none" stroke="${foreground}" stroke-width="3"/>`,
  )

export const DEMO_CAFE_LOGO = logo(inks.olive, inks.sand)
