import { AvatarFaceAnimator } from '../../players/avatars/AvatarFaceAnimator.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part } from '../../framework/pages/template.ts';
import type { CollectionView } from '../../players/items/DressUpItemCollection.ts';
import type { NewbieItemData } from './NewbieItemData.ts';
import type { Outfit } from './Outfit.ts';

/**
 * The new figure, alive: it blinks, looks about and changes its pose. Only while it is shown: each page of sign-up has
 * one, and to paint those that nobody sees would make every change of clothes slow.
 */
export class NewbieAvatarView implements CollectionView<NewbieItemData> {
  readonly #outfit: Outfit;
  readonly #canvas: AvatarPaintCanvas;
  readonly #$loading = $new('span', 'createaccount-painting loading');
  #face: AvatarFaceAnimator | undefined;
  #isShown = false;
  /** A change is to be painted; one that replaces something comes in two steps, and is painted once. */
  #isPlanned = false;

  constructor(outfit: Outfit, $container: ElementSet) {
    this.#outfit = outfit;
    const target = AvatarPaintTarget[LayoutTarget.w320.isActive() ? 'IMG378x441' : 'IMG800x932'];
    this.#canvas = new AvatarPaintCanvas(target, part($container, 'canvas').get() as HTMLCanvasElement);
    $container.append(this.#$loading);
    outfit.worn.addView(this);
  }

  updateAdded(): void {
    this.#plan();
  }

  updateRemoved(): void {
    this.#plan();
  }

  updateReset(): void {
    this.#plan();
  }

  show(): void {
    this.#isShown = true;
    this.#plan();
  }

  hide(): void {
    this.#isShown = false;
    this.#face?.stop();
  }

  destroy(): void {
    this.hide();
    this.#outfit.worn.removeView(this);
  }

  #plan(): void {
    if (this.#isPlanned || !this.#isShown) return;
    this.#isPlanned = true;
    queueMicrotask(() => {
      this.#isPlanned = false;
      if (this.#isShown && !this.#outfit.worn.isEmpty()) this.#paint();
    });
  }

  #paint(): void {
    const avatar = this.#outfit.getAvatar();
    this.#$loading.show();
    this.#canvas.setAvatar(avatar).paint({}, () => {
      this.#$loading.hide();
      if (this.#isShown) this.#animate();
    });
  }

  #animate(): void {
    this.#face ??= new AvatarFaceAnimator(this.#outfit.getAvatar(), (face) => this.#canvas.paint(face));
    this.#face.start();
  }
}
