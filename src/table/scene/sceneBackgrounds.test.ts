/*
 * Checks the exact style strings that the background builders produce, so a change in number
 * formatting or stop order fails here too. The cases go from single colours through single
 * gradients to whole layer stacks for a wooden and a painted top.
 */
import { expect, test } from 'vitest'
import { rgba } from './gradients'
import { CAFE_ROOM, lampBackground, matBody, topBackground } from './sceneBackgrounds'
import { tableDesign } from './tableDesigns'

// An alpha already in the colour is multiplied by the opacity: 0.3 times 0.55 gives 0.165.
test.each([
  { color: '#36354f', opacity: 1, text: 'rgba(54, 53, 79, 1)' },
  { color: '#abc', opacity: 0.5, text: 'rgba(170, 187, 204, 0.5)' },
  { color: 'rgb(12, 6, 2)', opacity: 0, text: 'rgba(12, 6, 2, 0)' },
  { color: 'rgba(255, 226, 170, 0.3)', opacity: 0.55, text: 'rgba(255, 226, 170, 0.165)' },
])('$color at $opacity', ({ color, opacity, text }) => {
  expect(rgba(color, opacity)).toBe(text)
})

test('light falls as gradients that style sheets understand', () => {
  expect(CAFE_ROOM.image).toBe(
    'radial-gradient(ellipse 90% 70% at 50% 40%, rgba(78, 48, 22, 0.5) 0%, rgba(78, 48, 22, 0) 75%)',
  )
  expect(lampBackground(0.55).image).toBe(
    'radial-gradient(ellipse 64.4% 53.2% at 50% 36%, rgba(255, 226, 170, 0.165) 0%, rgba(255, 226, 170, 0) 70%)',
  )
  const felt = matBody({ center: '#fff', edge: '#000', inner: { x: 10, y: 10, width: 200, height: 100 } })
  // Radii are 0.9 of 200 and 100; the centre is 10 + 100 across and 10 + 42 down.
  expect(felt.image).toContain('ellipse 180px 90px at 110px 52px')
})

test('wood is dimmed in the dark theme and a painted top is not', () => {
  const { top: wood } = tableDesign('chkobba')
  const vignette = topBackground(wood, false)
  expect(topBackground(wood, true)?.image).toMatch(/^linear-gradient\(180deg, rgba\(6, 3, 1, 0\.24\)/)
  expect(topBackground(wood, true)?.image).toContain(vignette?.image)
  // No layer here has its own position or size, so those keys are left out altogether.
  expect(vignette).not.toHaveProperty('size')

  const { top: painted } = tableDesign('belote')
  expect(topBackground(painted, true)).toEqual(topBackground(painted, false))
  expect(topBackground(painted, false)).toMatchObject({
    position: '0% 0%, left bottom, 0% 0%',
    repeat: 'no-repeat, repeat, no-repeat',
    size: '100% 100%, 22.627px 22.627px, 100% 100%',
  })

  // With no layer left the result is null, not an empty background.
  expect(topBackground({ ...wood, vignette: false }, false)).toBeNull()
})
