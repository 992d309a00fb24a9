export interface FriendBarMessages {}

export interface FriendBarPushes {}
