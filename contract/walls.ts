export interface WallMessages {}

export interface WallPushes {}
