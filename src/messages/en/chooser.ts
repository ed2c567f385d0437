/**
 * English texts of the page that asks visitors whether they come to play or run a café. The player
 * and owner sides have matching sets of eyebrow, title, text and button, so a change to one set
 * usually needs its counterpart.
 */
export const enChooser = {
  'chooser.title': 'Here to play, or running a café?',
  'chooser.lead': 'Each side has its own space, and you can switch at any time.',
  'chooser.playerEyebrow': 'For players',
  'chooser.playerTitle': "I'm here to play",
  'chooser.playerText': 'Chkobba, Rami, Belote and W7ayda with your crew, online or at a café near you.',
  'chooser.playerCta': 'Take a seat',
  'chooser.ownerEyebrow': 'For cafés',
  'chooser.ownerTitle': 'I run a café',
  'chooser.ownerText':
    'A QR menu, orders straight from the table and a page for your café, with an introductory offer to start.',
  'chooser.ownerCta': 'Explore Tarvelo Coffee',
  'chooser.footerLabel': 'More about Tarvelo',
}
