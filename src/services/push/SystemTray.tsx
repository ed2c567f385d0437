/** A phone draws its banners and its notification settings itself. */
export const SystemTray = () => null
