export { SettingsRoute as default } from '@/services/settings/SettingsRoute'
