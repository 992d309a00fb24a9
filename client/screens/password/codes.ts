/**
 * Number codes for ways of recovering and verifying, each a constant object with a type of the
 * same name.
 */
export const PasswordRecoveryOption = {
  NONE_AVAILABLE: 0,
  TRUSTED_DEVICE: 1,
  TRUSTED_IP: 2,
  SMS: 3,
  EMAIL: 4,
  EMAIL_PARENT: 5,
} as const;
export type PasswordRecoveryOption = (typeof PasswordRecoveryOption)[keyof typeof PasswordRecoveryOption];

export const VerificationType = {
  SELECT: 0,
  SMS: 1,
  EMAIL: 2,
} as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];
