/*
 * Checks how route parameters are read into a café: trimming, repeated values, blanks and age.
 */
import { expect, test, vi } from 'vitest'
import { readCafeAttribution } from './cafeAttribution'

vi.mock('expo-router', () => ({ router: {} }))

/**
 * Route parameters are strings, hence String. Against the two-hour limit of 7,200,000 ms, 1.9
 * hours is 6,840,000 and still counts, while 2.1 hours is 7,560,000 and doesn't.
 */
const hoursAgo = (hours: number) => String(Date.now() - hours * 3_600_000)

test.each([
  { params: { cafeId: ' c1 ', cafeTableId: '' }, cafe: { cafeId: 'c1' } },
  { params: { cafeId: ['c1', 'c2'], cafeTableId: 't9' }, cafe: { cafeId: 'c1', cafeTableId: 't9' } },
  { params: { cafeId: '  ', cafeTableId: 't9' }, cafe: null },
  { params: { cafeId: 'c1', cafeSince: hoursAgo(1.9) }, cafe: { cafeId: 'c1' } },
  { params: { cafeId: 'c1', cafeSince: hoursAgo(2.1) }, cafe: null },
  { params: {}, cafe: null },
])('the route parameters $params name $cafe', ({ params, cafe }) => {
  expect(readCafeAttribution(params)).toEqual(cafe)
})
