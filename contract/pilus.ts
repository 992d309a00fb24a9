export interface PiluMessages {}

export interface PiluPushes {}
