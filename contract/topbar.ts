export interface TopbarMessages {}

export interface TopbarPushes {}
