export interface ConsentMessages {}

export interface ConsentPushes {}
