export interface ProfileMessages {}

export interface ProfilePushes {}
