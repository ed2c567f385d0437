/*
 * Tunisian Arabic names for what a café offers.
 */
import type { Edition } from '../en'

/**
 * The key endings keep their underscores, as in `air_conditioning`; a respelled one fails the
 * check against `Edition`. The same word serves for playing cards and for the bank card.
 */
export const aebCafeAmenity = {
  'cafeAmenity.wifi': 'Wi-Fi',
  'cafeAmenity.terrace': 'تيراس',
  'cafeAmenity.air_conditioning': 'كليماتيزور',
  'cafeAmenity.football_tv': 'الكورة في التلفزة',
  'cafeAmenity.chicha': 'شيشة',
  'cafeAmenity.card_games': 'كارطة',
  'cafeAmenity.board_games': 'ألعاب طاولة',
  'cafeAmenity.family_area': 'ركن للعايلات',
  'cafeAmenity.non_smoking': 'ركن من غير دخّان',
  'cafeAmenity.work_friendly': 'تواتي الخدمة (بريزات وهدوء)',
  'cafeAmenity.takeaway': 'تاخذ معاك',
  'cafeAmenity.parking': 'باركينڨ',
  'cafeAmenity.breakfast': 'فطور الصباح',
  'cafeAmenity.card_payment': 'الخلاص بالكارطة',
} satisfies Partial<Edition>
