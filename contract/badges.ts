export interface BadgeMessages {}

export interface BadgePushes {}
