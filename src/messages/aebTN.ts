/*
 * Builds the whole Tunisian edition by spreading one fragment per subject into a single flat
 * object. The checks work in two halves: a fragment closed with `satisfies Partial<Edition>` can't
 * hold a key that English lacks, and the `Edition` annotation here rejects a key that no fragment
 * supplies. `Edition` is imported as a type only, so that import adds no English text at run time.
 */
import { aebAudience } from './aeb/audience'
import { aebAuth } from './aeb/auth'
import { aebBanner } from './aeb/banner'
import { aebBelote } from './aeb/belote'
import { aebBrand } from './aeb/brand'
import { aebCafe } from './aeb/cafe'
import { aebCafeAmenity } from './aeb/cafeAmenity'
import { aebCafeKind } from './aeb/cafeKind'
import { aebCafes } from './aeb/cafes'
import { aebChamps } from './aeb/champs'
import { aebChkobba } from './aeb/chkobba'
import { aebChooser } from './aeb/chooser'
import { aebCommon } from './aeb/common'
import { aebCustomize } from './aeb/customize'
import { aebError } from './aeb/error'
import { aebFooter } from './aeb/footer'
import { aebFriends } from './aeb/friends'
import { aebGame } from './aeb/game'
import { aebGames } from './aeb/games'
import { aebGovernorate } from './aeb/governorate'
import { aebHome } from './aeb/home'
import { aebLanding } from './aeb/landing'
import { aebLanguage } from './aeb/language'
import { aebLaunch } from './aeb/launch'
import { aebLegal } from './aeb/legal'
import { aebLoading } from './aeb/loading'
import { aebLobby } from './aeb/lobby'
import { aebMatch } from './aeb/match'
import { aebMatchmaking } from './aeb/matchmaking'
import { aebNav } from './aeb/nav'
import { aebNewsletter } from './aeb/newsletter'
import { aebNotFound } from './aeb/notFound'
import { aebPhoto } from './aeb/photo'
import { aebPlatform } from './aeb/platform'
import { aebPoints } from './aeb/points'
import { aebProfile } from './aeb/profile'
import { aebPush } from './aeb/push'
import { aebRami } from './aeb/rami'
import { aebReactions } from './aeb/reactions'
import { aebRegion } from './aeb/region'
import { aebRouteError } from './aeb/routeError'
import { aebRules } from './aeb/rules'
import { aebSettings } from './aeb/settings'
import { aebStore } from './aeb/store'
import { aebTable } from './aeb/table'
import { aebTheme } from './aeb/theme'
import { aebW7ayda } from './aeb/w7ayda'
import { aebWizard } from './aeb/wizard'
import type { Edition } from './en'

/**
 * A new fragment needs both its import and a spread here, since the import alone adds no texts. If
 * two fragments hold the same key, the later spread wins and the compiler doesn't report it, so
 * keep a key in one fragment. TypeScript doesn't look for surplus keys in spread objects either,
 * which is why the fragments check their own. `satisfies` also keeps their keys required;
 * annotated as `Partial<Edition>`, they would be optional and couldn't fill an `Edition`.
 */
export const aebTN: Edition = {
  ...aebAudience,
  ...aebAuth,
  ...aebBanner,
  ...aebBelote,
  ...aebBrand,
  ...aebCafe,
  ...aebCafeAmenity,
  ...aebCafeKind,
  ...aebCafes,
  ...aebChamps,
  ...aebChkobba,
  ...aebChooser,
  ...aebCommon,
  ...aebCustomize,
  ...aebError,
  ...aebFooter,
  ...aebFriends,
  ...aebGame,
  ...aebGames,
  ...aebGovernorate,
  ...aebHome,
  ...aebLanding,
  ...aebLanguage,
  ...aebLaunch,
  ...aebLegal,
  ...aebLoading,
  ...aebLobby,
  ...aebMatch,
  ...aebMatchmaking,
  ...aebNav,
  ...aebNewsletter,
  ...aebNotFound,
  ...aebPhoto,
  ...aebPlatform,
  ...aebPoints,
  ...aebProfile,
  ...aebPush,
  ...aebRami,
  ...aebReactions,
  ...aebRegion,
  ...aebRouteError,
  ...aebRules,
  ...aebSettings,
  ...aebStore,
  ...aebTable,
  ...aebTheme,
  ...aebW7ayda,
  ...aebWizard,
}
