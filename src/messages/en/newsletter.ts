/**
 * English texts for stopping the newsletter or turning it back on. Both current states name the
 * {email} concerned, and each choice has its own button, hint and confirmation. The opt-out hint
 * limits the choice to the newsletter: sign-in codes, password resets and support replies are
 * still promised, so the mail sending has to agree with it.
 */
export const enNewsletter = {
  'newsletter.eyebrow': 'Newsletter',
  'newsletter.unsubscribeTitle': 'News from the café',
  'newsletter.unsubscribeDescription': 'Choose whether our newsletter keeps coming to your inbox.',
  'newsletter.stillSubscribed':
    'The newsletter is going to {email}. Stop it whenever you like, and you can turn it back on from this same link.',
  'newsletter.alreadyUnsubscribed': '{email} is no longer receiving the newsletter.',
  'newsletter.optOut': 'Stop the newsletter',
  'newsletter.optOutHint':
    'You will still get the emails your account needs: sign-in codes, password resets and replies from support.',
  'newsletter.optIn': 'Subscribe again',
  'newsletter.optInHint': 'Changed your mind? We kept your chair.',
  'newsletter.optOutDone': 'Done, the newsletter stops here.',
  'newsletter.optInDone': 'Welcome back, the newsletter is on again.',
  'newsletter.actionFailed': 'We could not save that choice. Try again.',
  'newsletter.unknownToken':
    'This link is no longer valid: it was already used, or its account is closed. Use the link in your latest newsletter.',
}
