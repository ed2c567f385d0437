import './missingGlobals'
import './rowDrag.web'
import './spaceKey.web'
