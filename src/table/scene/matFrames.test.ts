/*
 * Checks the rectangles for scene, wood and mat with plain numbers and no rendering. Each case in
 * the table feeds a content rectangle and a set of frames to one game's function and compares the
 * mat that comes out.
 */
import { expect, test } from 'vitest'
import type { Rect } from '@/ui/rect'
import { beloteMatFrame, chkobbaMatFrame, type MatFrame, ramiMatFrame } from './matFrames'
import { sceneFrames } from './sceneFrames'

const rect = (x: number, y: number, width: number, height: number): Rect => ({ x, y, width, height })
/**
 * The stage is as high as the scene unless a third number makes it shorter. The assertion holds
 * because the tests pass sizes above zero.
 */
const table = (width: number, height: number, stageHeight = height) =>
  sceneFrames(rect(0, 0, width, height), rect(0, 0, width, stageHeight))!

test('there are no frames before scene and stage have been measured', () => {
  expect(sceneFrames(rect(0, 0, 400, 800), null)).toBeNull()
  expect(sceneFrames(rect(0, 0, 0, 0), rect(0, 0, 0, 0))).toBeNull()
  // An unmeasured stage gives null, but a stage measured as empty doesn't: the wood is still laid,
  // 4 inside the scene on each side.
  expect(sceneFrames(rect(0, 0, 400, 800), rect(0, 0, 0, 0))?.wood).toEqual(rect(4, 4, 392, 792))
})

/**
 * Binds the number of players, so that chkobba fits the same signature as the other games.
 */
const chkobbaFor =
  (players: number): MatFrame =>
  (content, frames) =>
    chkobbaMatFrame(content, frames, players)

/**
 * The stage ends at 700, 100 above the scene's end. The rami mat reaches exactly that far, 296 +
 * 404, while on the full stage it stops at 790, 6 short of the wood's end.
 */
const phone = table(400, 800, 700)
// For four players the mat adds 12 at each side, so 100 becomes 88 and a width of 200 becomes 224.
// For two it adds 6. Both add 12 above and 8 below. On the wood, which runs from 4 to 396, a mat
// that is too wide is cut to 10 up to 390.
test.each<{ why: string; frame: MatFrame; frames?: typeof phone; content: Rect; mat: Rect | null }>([
  {
    why: 'chkobba for four hugs the cards',
    frame: chkobbaFor(4),
    content: rect(100, 200, 200, 100),
    mat: rect(88, 188, 224, 120),
  },
  {
    why: 'chkobba for two is narrower',
    frame: chkobbaFor(2),
    content: rect(100, 200, 200, 100),
    mat: rect(94, 188, 212, 120),
  },
  {
    why: 'a mat stays on the wood',
    frame: chkobbaFor(4),
    content: rect(-50, 200, 500, 100),
    mat: rect(10, 188, 380, 120),
  },
  {
    why: 'content without height gets no mat',
    frame: chkobbaFor(4),
    content: rect(100, 200, 200, 0),
    mat: null,
  },
  {
    why: 'belote stays square on a wide table',
    frame: beloteMatFrame,
    frames: table(1008, 700),
    content: rect(54, 100, 900, 200),
    mat: rect(216, 92, 576, 212),
  },
  {
    why: 'rami runs on to the end of the stage',
    frame: ramiMatFrame,
    content: rect(60, 300, 280, 90),
    mat: rect(10, 296, 380, 404),
  },
  {
    why: 'rami without a dock ends on the wood',
    frame: ramiMatFrame,
    frames: table(400, 800),
    content: rect(60, 300, 280, 90),
    mat: rect(10, 296, 380, 494),
  },
])('$why', ({ frame, frames = phone, content, mat }) => {
  // Null is compared like a rectangle, so the case without a mat needs no test of its own.
  expect(frame(content, frames)).toEqual(mat)
})
