import './missingGlobals'
