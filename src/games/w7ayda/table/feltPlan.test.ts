/*
 * Checks the felt's layout on several sizes by treating the piles, the seats and the reactions
 * button as boxes and testing each pair for overlap. A failure lists the names of the boxes that
 * collide.
 */
import { expect, test } from 'vitest'
import { EXPRESS_BUTTON } from '@/reactions/expressGeometry'
import { planFelt } from './feltPlan'

type Box = { name: string; x: number; y: number; width: number; height: number }

/** Rounded corners let boxes meet by this much where the things in them do not. */
const SLACK = 6
/** The direction chip is the widest thing in the middle. */
const CHIP_WIDTH = 148

/**
 * x and y are centres, so boxes overlap when the centres are nearer than half the summed sizes on
 * both axes, less the slack. Two plates 42 wide and 48 high collide below 36 across and 42 down.
 */
const overlap = (one: Box, other: Box) =>
  Math.abs(one.x - other.x) < (one.width + other.width) / 2 - SLACK &&
  Math.abs(one.y - other.y) < (one.height + other.height) / 2 - SLACK

test.each([
  { width: 320, height: 275 },
  { width: 375, height: 262 },
  { width: 360, height: 275 },
  { width: 360, height: 340 },
  { width: 390, height: 500 },
])('on a felt of $width × $height no plate lies on another, the piles or the button for reactions', felt => {
  // Going past five others also covers the change to compact plates.
  for (let count = 1; count <= 9; count++) {
    const { piles, ring, station } = planFelt(felt, count, 1)
    const button = { width: EXPRESS_BUTTON, height: EXPRESS_BUTTON }
    // The chip's width comes after the spread of the piles and replaces theirs.
    const boxes: Box[] = [
      { name: 'piles', ...ring.center, ...piles, width: CHIP_WIDTH },
      { name: 'button', x: felt.width / 2, y: felt.height - EXPRESS_BUTTON / 2, ...button },
      ...ring.seats.map((seat, index) => ({ name: `seat ${index}`, ...seat, ...station })),
    ]
    // Comparing each box only with those after it tests every pair once and no box with itself.
    const faults = boxes.flatMap((one, index) =>
      boxes.slice(index + 1).flatMap(other => (overlap(one, other) ? `${one.name} and ${other.name}` : [])),
    )
    expect(faults, `${count} others`).toEqual([])
  }
})
