export interface NotificationMessages {}

export interface NotificationPushes {}
