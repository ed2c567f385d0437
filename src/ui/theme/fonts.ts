/** Faces by role. They come with the package: see `app.config.ts` for phones, `public/fonts/` for browsers. */
export const fonts = {
  headingBold: 'Baloo2-Bold',
  heading: 'Baloo2-ExtraBold',
  body: 'Geist-Regular',
  bodyMedium: 'Geist-Medium',
  bodySemi: 'Geist-SemiBold',
  bodyBold: 'Geist-Bold',
  bodyHeavy: 'Geist-ExtraBold',
} as const
