import './missingGlobals'
import './spaceKey.web'
