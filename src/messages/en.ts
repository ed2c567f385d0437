/*
 * Merges the English fragments into one flat object and derives from it the types that the other
 * editions are checked against. Control runs from the texts to the types: a key added to a
 * fragment spread here joins `MessageKey`, then `Edition`, and the Tunisian edition stops
 * compiling until it has that key too.
 */
import { enAudience } from './en/audience'
import { enAuth } from './en/auth'
import { enBanner } from './en/banner'
import { enBelote } from './en/belote'
import { enBrand } from './en/brand'
import { enCafe } from './en/cafe'
import { enCafeAmenity } from './en/cafeAmenity'
import { enCafeKind } from './en/cafeKind'
import { enCafes } from './en/cafes'
import { enChamps } from './en/champs'
import { enChkobba } from './en/chkobba'
import { enChooser } from './en/chooser'
import { enCommon } from './en/common'
import { enCustomize } from './en/customize'
import { enError } from './en/error'
import { enFooter } from './en/footer'
import { enFriends } from './en/friends'
import { enGame } from './en/game'
import { enGames } from './en/games'
import { enGovernorate } from './en/governorate'
import { enHome } from './en/home'
import { enLanding } from './en/landing'
import { enLanguage } from './en/language'
import { enLaunch } from './en/launch'
import { enLegal } from './en/legal'
import { enLoading } from './en/loading'
import { enLobby } from './en/lobby'
import { enMatch } from './en/match'
import { enMatchmaking } from './en/matchmaking'
import { enNav } from './en/nav'
import { enNewsletter } from './en/newsletter'
import { enNotFound } from './en/notFound'
import { enPhoto } from './en/photo'
import { enPlatform } from './en/platform'
import { enPoints } from './en/points'
import { enProfile } from './en/profile'
import { enPush } from './en/push'
import { enRami } from './en/rami'
import { enReactions } from './en/reactions'
import { enRegion } from './en/region'
import { enRouteError } from './en/routeError'
import { enRules } from './en/rules'
import { enSettings } from './en/settings'
import { enStore } from './en/store'
import { enTable } from './en/table'
import { enTheme } from './en/theme'
import { enW7ayda } from './en/w7ayda'
import { enWizard } from './en/wizard'

/**
 * Left without a type annotation so that TypeScript infers the exact keys. Annotating it as
 * `Edition` would be circular, and a general string record would lose the list of keys. When two
 * fragments share a key, the later spread silently wins.
 */
const texts = {
  ...enAudience,
  ...enAuth,
  ...enBanner,
  ...enBelote,
  ...enBrand,
  ...enCafe,
  ...enCafeAmenity,
  ...enCafeKind,
  ...enCafes,
  ...enChamps,
  ...enChkobba,
  ...enChooser,
  ...enCommon,
  ...enCustomize,
  ...enError,
  ...enFooter,
  ...enFriends,
  ...enGame,
  ...enGames,
  ...enGovernorate,
  ...enHome,
  ...enLanding,
  ...enLanguage,
  ...enLaunch,
  ...enLegal,
  ...enLoading,
  ...enLobby,
  ...enMatch,
  ...enMatchmaking,
  ...enNav,
  ...enNewsletter,
  ...enNotFound,
  ...enPhoto,
  ...enPlatform,
  ...enPoints,
  ...enProfile,
  ...enPush,
  ...enRami,
  ...enReactions,
  ...enRegion,
  ...enRouteError,
  ...enRules,
  ...enSettings,
  ...enStore,
  ...enTable,
  ...enTheme,
  ...enW7ayda,
  ...enWizard,
}

/** The English edition names the keys; every other edition has to hold the same ones. */
export type MessageKey = keyof typeof texts
/**
 * Values are plain `string`, so a translation is free to differ from the English wording. For the
 * same reason a placeholder such as {game} that is missing from one edition goes unnoticed by the
 * compiler. `Readonly` blocks assignments at compile time but freezes nothing at run time.
 */
export type Edition = Readonly<Record<MessageKey, string>>

/**
 * The same object as `texts`, not a copy, seen through the type that both editions share.
 */
export const en: Edition = texts
