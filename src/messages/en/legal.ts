/**
 * English names of the privacy policy and the terms of service.
 */
export const enLegal = {
  'legal.privacy': 'Privacy Policy',
  'legal.terms': 'Terms of Service',
}
