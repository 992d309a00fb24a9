export interface MainMenuMessages {}

export interface MainMenuPushes {}
