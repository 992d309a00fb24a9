import type { PasswordRecoveryState } from './codes/accounts.ts';
import type { Ignored, Nothing } from './message.ts';

/** Name and figure of somebody, and nothing else: strangers read it, too. */
export interface FoundAccount {
  accountId: number;
  name: string;
  /** JSON text, as in account records. */
  avatar: string;
}

export interface PasswordMessages {
  'password.getResetCode': {
    /** Nothing asks how far the recovery is; otherwise one of these takes it further. */
    request: { name?: string; email?: string; code?: string };
    answer: { state: PasswordRecoveryState; accountName?: string; options?: string[] };
  };
  'account.name.forgot': { request: { name: string }; answer: { suggestions: FoundAccount[] } };
  'password.resetPassword': { request: { password: string }; answer: { state: PasswordRecoveryState } };
  /** Forgets how far the recovery was. */
  'password.resetFlow': { request: Nothing; answer: Ignored };
  'account.check.password': { request: { password: string }; answer: Ignored };
  'account.delete': { request: { password: string }; answer: Ignored };
  'account.change.password': {
    request: { password: string; newpassword: string };
    answer: Ignored;
    /** What is wrong with the old or the new password, in words. */
    refusal: { oldpass: string; newpass: string };
  };
}

export interface PasswordPushes {
  'pwRecovery.stateUpdated': { state: PasswordRecoveryState; accountName?: string };
}
