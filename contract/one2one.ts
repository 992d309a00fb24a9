export interface ChatMessages {}

export interface ChatPushes {}
