export interface SettingsMessages {}

export interface SettingsPushes {}
