import { aebAudience } from './aeb/audience'
import { aebCafeOrder } from './aeb/cafeOrder'
import { aebCafesMap } from './aeb/cafesMap'
import { aebChkobbaOpening } from './aeb/chkobbaOpening'
import { aebGameErrors } from './aeb/gameErrors'
import { aebGovernorates } from './aeb/governorates'
import { aebHome } from './aeb/home'
import { aebLandingPlayers } from './aeb/landingPlayers'
import { aebMarketing } from './aeb/marketing'
import { aebMatchmaking } from './aeb/matchmaking'
import { aebMessagesPart1 } from './aeb/messagesPart1'
import { aebMessagesPart2 } from './aeb/messagesPart2'
import { aebNewsletter } from './aeb/newsletter'
import { aebNotifications } from './aeb/notifications'
import { aebPlatform } from './aeb/platform'
import { aebPoints } from './aeb/points'
import { aebPush } from './aeb/push'
import { aebReactions } from './aeb/reactions'
import { aebRoutesPart1 } from './aeb/routesPart1'
import { aebRoutesPart2 } from './aeb/routesPart2'
import { aebStore } from './aeb/store'
import { aebSupportFollowup } from './aeb/supportFollowup'
import { aebTheme } from './aeb/theme'
import { aebWizard } from './aeb/wizard'
import type { Edition } from './en'

export const aebTN: Edition = {
  ...aebRoutesPart1,
  ...aebRoutesPart2,
  ...aebMessagesPart1,
  ...aebMessagesPart2,
  ...aebNotifications,
  ...aebChkobbaOpening,
  ...aebGameErrors,
  ...aebPlatform,
  ...aebSupportFollowup,
  ...aebNewsletter,
  ...aebTheme,
  ...aebMarketing,
  ...aebLandingPlayers,
  ...aebAudience,
  ...aebCafeOrder,
  ...aebCafesMap,
  ...aebGovernorates,
  ...aebWizard,
  ...aebPoints,
  ...aebHome,
  ...aebMatchmaking,
  ...aebPush,
  ...aebReactions,
  ...aebStore,
}
