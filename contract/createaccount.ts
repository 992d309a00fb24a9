export interface SignUpMessages {}

export interface SignUpPushes {}
