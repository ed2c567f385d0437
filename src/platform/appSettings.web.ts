import { browserTray } from './browserTray'

/** A page can't open the browser's settings: a sheet stands in for the phone's. */
export const openAppSettings = () => browserTray.setState({ settingsOpen: true })
