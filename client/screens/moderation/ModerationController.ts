import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { late } from '../../framework/start/late.ts';
import { moderation } from './slot.ts';

/** Gives moderators the way to their form. Nobody else ever fetches it. */
export class ModerationController {
  static init(this: void, onSuccess: () => void): void {
    if (ClientContext.get().getAccount().hasModeratorPermissions()) {
      moderation.current = {
        openOverlay: late(
          () => import('./form/ModerationForm.ts'),
          ({ ModerationForm }, accountId: number) => new ModerationForm(accountId).open(),
        ),
      };
    }
    onSuccess();
  }
}
