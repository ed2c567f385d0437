import { enAudience } from './en/audience'
import { enCafeOrder } from './en/cafeOrder'
import { enCafesMap } from './en/cafesMap'
import { enChkobbaOpening } from './en/chkobbaOpening'
import { enGameErrors } from './en/gameErrors'
import { enGovernorates } from './en/governorates'
import { enHome } from './en/home'
import { enLandingPlayers } from './en/landingPlayers'
import { enMarketing } from './en/marketing'
import { enMatchmaking } from './en/matchmaking'
import { enMessagesPart1 } from './en/messagesPart1'
import { enMessagesPart2 } from './en/messagesPart2'
import { enNewsletter } from './en/newsletter'
import { enNotifications } from './en/notifications'
import { enPlatform } from './en/platform'
import { enPoints } from './en/points'
import { enPush } from './en/push'
import { enReactions } from './en/reactions'
import { enRoutesPart1 } from './en/routesPart1'
import { enRoutesPart2 } from './en/routesPart2'
import { enStore } from './en/store'
import { enSupportFollowup } from './en/supportFollowup'
import { enTheme } from './en/theme'
import { enWizard } from './en/wizard'

const texts = {
  ...enRoutesPart1,
  ...enRoutesPart2,
  ...enMessagesPart1,
  ...enMessagesPart2,
  ...enNotifications,
  ...enChkobbaOpening,
  ...enGameErrors,
  ...enPlatform,
  ...enSupportFollowup,
  ...enNewsletter,
  ...enTheme,
  ...enMarketing,
  ...enLandingPlayers,
  ...enAudience,
  ...enCafeOrder,
  ...enCafesMap,
  ...enGovernorates,
  ...enWizard,
  ...enPoints,
  ...enHome,
  ...enMatchmaking,
  ...enPush,
  ...enReactions,
  ...enStore,
}

/** The English edition names the keys; every other edition has to hold the same ones. */
export type MessageKey = keyof typeof texts
export type Edition = Readonly<Record<MessageKey, string>>

export const en: Edition = texts
