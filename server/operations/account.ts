/*
 * Answers the account requests that come before or just after a first login. Sign-up checks the
 * form, then creates an account or renews an unconfirmed one, and mails a code; resend and
 * recovery only mail. Bootstrap serves a signed-in player and returns the profile. State lives in
 * the `accounts` and `profiles` tables, which share their ids.
 */
import { z } from 'zod'
import { signupSchema } from '@/account/accountForms'
import { isMessageKey, t } from '@/messages'
import { createAccount, findAccount, isUsernameTaken, normalizeEmail } from '../accounts/accounts'
import { mail, mailCode } from '../accounts/mailbox'
import { hashPassword } from '../accounts/passwords'
import { ApiRefusal, operation } from '../state/call'

/**
 * Normalizing while the request is parsed means that each handler looks up and stores the address
 * in the same form.
 */
const address = { email: z.string().transform(normalizeEmail) }

/** Refuses what the application's own form refuses, with the same text. */
function checkSignup(form: unknown) {
  const { data, error } = signupSchema.safeParse(form)
  if (data) return data
  // Only the first issue is reported. If its message is a key, the refusal carries both the
  // translated text and the key; otherwise the message itself is the text.
  const reason = error.issues[0].message
  throw isMessageKey(reason)
    ? new ApiRefusal('INVALID_INPUT', t(reason), reason)
    : new ApiRefusal('INVALID_INPUT', reason)
}

/**
 * Sign-up and recovery by mail, and the profile of a new account. Nobody learns here which addresses have an
 * account: the answers are the same, only the mails differ.
 */
export const accountOperations = {
  'POST /auth/signup': operation(
    { ...address, username: z.string(), password: z.string() },
    ({ db }, form) => {
      const { email, username, password } = checkSignup(form)
      const account = findAccount(db, email)
      // Returning here leaves the password and username of a confirmed account untouched, whoever
      // filled in the form.
      if (account?.confirmed_at) {
        mail(db, email, {
          subject: 'You already have a Tarvelo account',
          body: 'Log in with this address, or ask for a new password.',
        })
        return {}
      }
      // An unconfirmed account already holds a username. Without this look at it, signing up again
      // with the same name would be refused as taken by oneself.
      const own =
        account && db.get<{ username: string }>('select username from profiles where id = $id', account)
      if (own?.username !== username && isUsernameTaken(db, username)) {
        throw new ApiRefusal(
          'USERNAME_TAKEN',
          'That username is already taken.',
          'profile.usernameTaken',
          409,
        )
      }
      // Signing up again before confirming replaces the password and both names, so the latest
      // form counts and the address keeps its one account.
      if (account) {
        db.run('update accounts set password = $password where id = $id', {
          id: account.id,
          password: hashPassword(password),
        })
        db.run('update profiles set username = $username, display_name = $username where id = $id', {
          id: account.id,
          username,
        })
      } else {
        createAccount(db, { email, username, password, confirmed: false })
      }
      mailCode(db, email, 'signup')
      return {}
    },
  ),

  'POST /auth/resend': operation(address, ({ db }, { email }) => {
    const account = findAccount(db, email)
    if (account && !account.confirmed_at) mailCode(db, email, 'signup')
    return {}
  }),

  'POST /auth/recover': operation(address, ({ db }, { email }) => {
    if (findAccount(db, email)) mailCode(db, email, 'recovery')
    return {}
  }),

  'POST /auth/bootstrap': operation({ fullName: z.string().optional() }, ({ db, player }, { fullName }) => {
    // The name is filled in only while the display name still equals the username. A player who
    // has a different one keeps it, however often this is called.
    if (fullName) {
      db.run('update profiles set display_name = $fullName where id = $id and display_name = username', {
        id: player.id,
        fullName,
      })
    }
    const profile = db.get<{ display_name: string; avatar_url: string | null }>(
      'select display_name, avatar_url from profiles where id = $id',
      { id: player.id },
    )!
    return { displayName: profile.display_name, avatarUrl: profile.avatar_url }
  }),
}
