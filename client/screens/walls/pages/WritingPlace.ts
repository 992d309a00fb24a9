/*
 * Puts a writing field into the wall's placeholder and takes it away again, one at a time. Opening
 * clears what is there, then builds the field and, except on the narrow layout, the player's own
 * figure beside it. Closing undoes both, and also happens when the page closes.
 */
import type { WallContext } from '../../../../contract/codes/walls.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { AccountAvatarView } from '../../../players/accounts/AccountAvatarView.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import type { OnPost } from '../../composer/Composer.ts';
import { createPostField } from '../../composer/createFields.ts';
import type { PostField } from '../../composer/PostField.ts';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../../framework/pavrin.ts';

/** Where the player writes at the top of a wall, standing beside the field as authors stand beside their posts. */
export class WritingPlace {
  readonly #$place = $('#wallInputFieldPlaceholder');
  #field: PostField | undefined;
  #figure: AccountAvatarView | undefined;

  constructor() {
    pavrin.getPage().addOnCloseFunction(() => this.close());
  }

  /** `owner` is the player whose wall it is, where that is somebody else. */
  open(wall: WallContext, onPost: OnPost, owner?: Account): void {
    this.close();
    this.#field = createPostField(onPost, wall, owner);
    const $area = $new('div', 'create_post_area').append(this.#field.getHtml$()).appendTo(this.#$place);
    if (LayoutTarget.w320.isActive()) return;
    const $figure = $new('div', 'walls-post-avatar');
    // Each prepend goes to the front, so the order becomes cloud, figure, field.
    $area.prepend($figure).prepend($new('div', 'walls-post-avatar-cloud'));
    this.#figure = new AccountAvatarView(ClientContext.get().getAccount(), AvatarPaintTarget.IMG600x700, $figure);
  }

  /**
   * May be called repeatedly, as what isn't there is skipped. The figure's view and the field are
   * ended before the place is emptied of their elements.
   */
  close(): void {
    this.#figure?.closeView();
    this.#figure = undefined;
    this.#field?.destroy();
    this.#field = undefined;
    this.#$place.empty();
  }
}
