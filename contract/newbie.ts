export interface NewbieMessages {}

export interface NewbiePushes {}
