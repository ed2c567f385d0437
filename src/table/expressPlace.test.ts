/*
 * Checks where the express button comes to stand and how much room is kept free for it at the foot
 * of the stage. Each row spreads its changes over one upright phone layout, so a row names only
 * what differs from it. Both results are distances measured upwards, while the boxes count y
 * downwards.
 */
import { expect, test } from 'vitest'
import { placeExpress } from './expressPlace'

/**
 * The dock starts at 700 in a scene 800 high, so a button with nothing to avoid stands at 800 -
 * 700 + 8 = 108.
 */
const phone = {
  align: 'center' as const,
  shown: true,
  avoid: [],
  scene: { x: 0, y: 0, width: 400, height: 800 },
  stage: { x: 0, y: 0, width: 400, height: 700 },
  dock: { x: 0, y: 700, width: 400, height: 100 },
  safeAreaBottom: 0,
}
const hand = { x: 100, y: 560, width: 200, height: 140 }
/**
 * The edges of a button 78 wide in the middle of 400: 200 - 39 and 200 + 39.
 */
const column = { left: 161, right: 239 }

test.each([
  { why: 'over the dock', table: {}, bottom: 108, stageInset: 70 },
  {
    why: 'over a hand that starts at 560: from 498 to 552',
    table: { avoid: [hand] },
    bottom: 248,
    stageInset: 210,
  },
  {
    why: 'a seat that just touches the column counts',
    table: { avoid: [{ ...hand, x: column.left - 50, width: 50 }] },
    bottom: 248,
    stageInset: 210,
  },
  {
    why: 'one beside the column does not, nor does an empty box',
    table: {
      avoid: [
        { ...hand, x: column.right + 1 },
        { ...hand, height: 0 },
      ],
    },
    bottom: 108,
    stageInset: 70,
  },
  { why: 'never above the scene', table: { avoid: [{ ...hand, y: 4 }] }, bottom: 746, stageInset: 708 },
  { why: 'at the foot of a table without a dock', table: { dock: null }, bottom: 18, stageInset: 0 },
  {
    why: 'over the home bar until the scene is measured',
    table: { scene: null, safeAreaBottom: 34 },
    bottom: 42,
    stageInset: 0,
  },
  {
    why: 'at the side it is in nobody’s way',
    table: { align: 'end' as const, avoid: [hand] },
    bottom: 18,
    stageInset: 0,
  },
  {
    why: 'in the middle of a dock beside the stage, where it covers nothing of the stage',
    table: {
      scene: { x: 0, y: 0, width: 840, height: 330 },
      stage: { x: 0, y: 0, width: 500, height: 330 },
      dock: { x: 500, y: 100, width: 340, height: 230 },
      avoid: [
        { x: 380, y: 20, width: 100, height: 60 },
        { x: 570, y: 190, width: 200, height: 130 },
      ],
    },
    bottom: 148,
    stageInset: 0,
  },
  {
    why: 'without a button nothing need rise',
    table: { shown: false, avoid: [hand] },
    bottom: 248,
    stageInset: 0,
  },
])('the express button: $why', ({ table, bottom, stageInset }) => {
  // Spreads `table` last, so a row's null replaces the phone's box.
  expect(placeExpress({ ...phone, ...table })).toMatchObject({ bottom, stageInset })
})
