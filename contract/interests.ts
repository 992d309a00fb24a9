export interface InterestMessages {}

export interface InterestPushes {}
