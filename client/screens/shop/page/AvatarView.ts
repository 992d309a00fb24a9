/*
 * Paints the player's figure on a canvas and keeps it current. Changes of the layers, of the
 * account and of the colours of watched items all lead to `#plan`, which gathers them into one
 * microtask and a single `#paint`. The first paint with something to wear also starts the face
 * animator, which then paints on the same canvas by itself. Whoever makes the view has to call
 * `destroy`, or the animator runs on and the account keeps its reference.
 */
import { AccountViewUpdateType } from '../../../../contract/codes/accounts.ts';
import { DressUpUpdateType } from '../../../../contract/codes/items.ts';
import { $, $new, type Elements, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { View } from '../../../framework/util/Views.ts';
import type { AccountView } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Avatar } from '../../../players/avatars/Avatar.ts';
import { AvatarFaceAnimator } from '../../../players/avatars/AvatarFaceAnimator.ts';
import { AvatarPaintCanvas } from '../../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import type { DressUpItemCollection } from '../../../players/items/DressUpItemCollection.ts';
import type { DressUpItemLayering } from '../../../players/items/DressUpItemLayering.ts';
import { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';
import { pets } from '../../pets/slot.ts';

/** The player's figure before the mirror, alive: it wears what lies in the layers, and its pet sits beside it. */
export class AvatarView implements AccountView {
  readonly $element = $new('div', 'dressUp-view-mainArea-avatar');
  readonly #layering: DressUpItemLayering;
  readonly #canvas: AvatarPaintCanvas;
  readonly #changesPose: boolean;
  /** Lies over the pet. */
  readonly #$pet = $new('button', 'dressUp-view-mainArea-avatar-petbox hidden').attr('aria-label', Lumt.get(6134));
  readonly #$loading = $new('span', 'dressUp-view-mainArea-avatar-loading loading loading-large');
  /**
   * Made by the first paint that finds something in the layers, and kept until the end.
   */
  #face: AvatarFaceAnimator | undefined;
  /** A change is to be painted. One that replaces something comes in two steps, and is painted once. */
  #isPlanned = false;
  /**
   * A paint planned just before `destroy` still gets its turn afterwards; this keeps it from
   * painting and from starting a face that nobody would stop.
   */
  #isClosed = false;

  constructor($container: ElementSet, layering: DressUpItemLayering, changesPose: boolean) {
    this.#layering = layering;
    this.#changesPose = changesPose;
    // A small layout on a slow device gets half the width and half the height, a quarter of the
    // pixels to paint.
    const isSlow = LayoutTarget.w320.isActive() && BrowserSupport.get().isDeviceEstimatedAsGfxSlow();
    this.#canvas = new AvatarPaintCanvas(AvatarPaintTarget[isSlow ? 'IMG300x350' : 'IMG600x700']);
    const $canvas = $(this.#canvas.getHtmlCanvasElement()).addClass('dressUp-view-mainArea-avatar-canvas');
    this.$element.append([...$canvas, ...this.#$pet, ...this.#$loading]).appendTo($container);
    layering.addView(() => this.#plan());
    ClientContext.get().getAccount().addView(this);
    this.#$pet.on('click', () => {
      // Looked up at the press, as the pet may have changed since the view was made.
      const petId = ClientContext.get().getAccount().getAvatarPetId();
      if (petId) pets.current?.openPet(petId);
    });
    // Without this the figure would wait for the first change before it appears.
    this.#plan();
  }

  updateView(type: AccountViewUpdateType): void {
    if (type === AccountViewUpdateType.AVATAR_UPDATE || type === AccountViewUpdateType.DATA_UPDATE) this.#plan();
  }

  $getInactiveView(): Elements {
    return this.$element.isInDom() ? null : this.$element;
  }

  /** Paints the figure anew when one of these gets another colour. */
  watch(items: DressUpItemCollection<ShopAvatarItemData>): void {
    // One view serves all items, so that the very object that was added can be taken off again.
    const view: View<DressUpUpdateType> = {
      updateView: (type) => {
        if (type === DressUpUpdateType.DATA_UPDATE) this.#plan();
      },
      $getInactiveView: () => this.$getInactiveView(),
    };
    items.addView({
      updateAdded: (item) => item.addView(view),
      updateRemoved: (item) => item.removeView(view),
      updateReplaced: (old) => old.removeView(view),
    });
  }

  /** The figure as it stands there. */
  getAvatarData(): Avatar {
    const account = ClientContext.get().getAccount();
    const items = this.#layering.getCollection();
    // The last pose in the layers wins: with pose 5, a shirt and pose 9 the figure takes pose 9.
    // Without any pose it takes the lowest pose id.
    const pose = items.findLast((item) => item.isPose())?.getAvatarItemId() ?? Avatar.poseMinId;
    // Poses are left out, as the pose is passed on its own. A shop item counts in the colour
    // chosen at the moment, anything else under its own id, and the order of the layers is kept.
    const aiids = items
      .filter((item) => !item.isPose())
      .map((item) => (item instanceof ShopAvatarItemData ? item.getSelectedColorAiid() : item.getAvatarItemId()));
    return new Avatar(account.getGender(), pose, aiids, account.getAvatarPet());
  }

  destroy(): void {
    this.#isClosed = true;
    this.#face?.stop();
    ClientContext.get().getAccount().removeView(this);
  }

  #plan(): void {
    if (this.#isPlanned) return;
    this.#isPlanned = true;
    queueMicrotask(() => {
      // Cleared before painting, so that a change arriving during the paint plans another one
      // instead of being lost.
      this.#isPlanned = false;
      if (!this.#isClosed) this.#paint();
    });
  }

  #paint(): void {
    const isWalkingPet = ClientContext.get().getAccount().getAvatarPetId() !== null;
    this.#$pet.toggleClass('hidden', !isWalkingPet);
    this.#$loading.removeClass('hidden');
    // Leaves the loading sign up and the face unmade; the next change of the layers tries again.
    if (this.#layering.getCollection().length === 0) return; // what is worn is still on its way
    const avatar = this.getAvatarData();
    this.#canvas.setAvatar(avatar).paint({}, () => this.#$loading.addClass('hidden'));
    // Later paints only hand the canvas a new avatar. A second animator would paint over the first
    // on the same canvas.
    if (this.#face) return;
    this.#face = new AvatarFaceAnimator(avatar, (face) => this.#canvas.paint(face), {
      noPoseAnim: !this.#changesPose,
    });
    this.#face.start();
  }
}
