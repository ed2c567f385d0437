/*
 * Checks the texts and bar shares for a rated café and for one without ratings.
 */
import { expect, test } from 'vitest'
import { ratingBars, ratingSummary } from './ratingSummary'

test('the most frequent rating fills its bar', () => {
  // Counts start at one star, so the 3 at the end belongs to five stars. Divided by that highest
  // count, the shares are 3/3, 0/3, 1/3, 0/3 and 0/3.
  const ratings = { totalReviews: 4, averageStars: 4.25, counts: [0, 0, 1, 0, 3] }
  expect(ratingSummary(ratings).label).toBe('4.3 out of 5 stars, 4 reviews')
  expect(ratingBars(ratings).map(bar => bar.share)).toEqual([1, 0, 1 / 3, 0, 0])
  expect(ratingBars(ratings)[2].label).toBe('1 person rated 3 stars')
})

test('a café that nobody has rated has empty bars and no number', () => {
  const ratings = { totalReviews: 0, averageStars: null, counts: [0, 0, 0, 0, 0] }
  expect(ratingSummary(ratings)).toMatchObject({ average: '-', label: 'No reviews yet' })
  expect(ratingBars(ratings).map(bar => bar.share)).toEqual([0, 0, 0, 0, 0])
})
