export interface PasswordMessages {}

export interface PasswordPushes {}
