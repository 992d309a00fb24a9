export interface CalendarMessages {}

export interface CalendarPushes {}
