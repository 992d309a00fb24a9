import { Mat3 } from '../../../contract/Mat3.ts';
import type { Account } from '../accounts/Account.ts';
import { $, $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { pets } from '../../screens/pets/slot.ts';
import type { AvatarPaintJob } from './AvatarPaintJob.ts';
import { AVATAR_BASE_X, AVATAR_BASE_X_WITH_PET, AVATAR_BASE_Y } from './frame.ts';
import { JobPainter, type OnPainted } from './JobPainter.ts';

/** `pet`: the figure and its pet. `silhouette`: all black. `zoom`: one item fills the picture. */
export type PaintMode = 'pet' | 'silhouette' | 'zoom' | null;

// Figures look left in their own frame; a negative scale turns them round.

const facing = (scale: number, x: number, y: number): Mat3 => new Mat3().scale(scale, Math.abs(scale)).translate(x, y);

const standing = (scale: number): Mat3 => facing(-scale, -AVATAR_BASE_X, AVATAR_BASE_Y);
const besidePet = (scale: number): Mat3 => facing(-scale, -AVATAR_BASE_X_WITH_PET, AVATAR_BASE_Y);

/** For pictures that show a part of the figure: its feet stand on this pixel, which may lie outside. */
const around = (x: number, y: number, scale: number): Mat3 => new Mat3().translate(x, y).scale(-scale, scale);

/**
 * A kind of picture of a figure: its size, and what of the figure is seen where. Pictures are kept under the id, so an
 * id never changes its meaning.
 */
export class AvatarPaintTarget {
  static readonly #usedIds = new Set<number>();

  // Figures with their pets
  static readonly IMG600x700 = new AvatarPaintTarget(31, 600, 700, besidePet(1), 'pet');
  static readonly IMG600x700_LOOKLEFT = new AvatarPaintTarget(32, 600, 700, facing(1, 330, 652), 'pet');
  static readonly IMG300x350 = new AvatarPaintTarget(30, 300, 350, besidePet(0.5), 'pet');
  static readonly IMG516x602 = new AvatarPaintTarget(33, 516, 602, besidePet(0.86), 'pet');
  static readonly IMG270x314 = new AvatarPaintTarget(34, 270, 314, besidePet(0.45), 'pet');

  // Shop and wardrobe
  /** From the ankles to the hair. */
  static readonly DRESSUP_ITEM_SILHOUETTE = new AvatarPaintTarget(40, 248, 248, around(122, 280, 0.46), 'silhouette');
  static readonly DRESSUP_ITEM_SILHOUETTE_W320 = new AvatarPaintTarget(
    41,
    126,
    124,
    around(50, 115, 0.2),
    'silhouette',
  );
  static readonly DRESSUP_ITEM_ZOOM = new AvatarPaintTarget(42, 244, 294, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_ZOOM_W320 = new AvatarPaintTarget(43, 100, 120, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_ZOOM_NEW = new AvatarPaintTarget(44, 248, 248, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_ZOOM_NEW_W320 = new AvatarPaintTarget(45, 126, 124, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_GIFT = new AvatarPaintTarget(46, 510, 616, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_GIFT_W320 = new AvatarPaintTarget(47, 200, 240, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_LEVEL_REWARD = new AvatarPaintTarget(48, 146, 146, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_LEVEL_REWARD_W320 = new AvatarPaintTarget(49, 110, 110, facing(-1, 0, 0), 'zoom');

  // Friends and thumbnails
  static readonly FRIEND_BAR = new AvatarPaintTarget(11, 242, 246, around(121, 336, 0.566), null, true);
  static readonly FRIEND_BAR_LO = new AvatarPaintTarget(10, 121, 123, around(60.5, 168, 0.283), null, true);
  static readonly FRIEND_BAR_W320 = new AvatarPaintTarget(12, 174, 170, around(87, 250, 0.42), null, true);
  static readonly FRIEND_BAR_W320_LO = new AvatarPaintTarget(13, 87, 85, around(43.5, 125, 0.21), null, true);
  static readonly ACCOUNT_THUMBNAIL = new AvatarPaintTarget(20, 136, 136, around(63, 207, 0.35), null, true);

  // Sign-up and celebrations
  static readonly IMG700x1250 = new AvatarPaintTarget(50, 700, 1250, facing(-2, -180, 622));
  static readonly IMG700x1250_LOOKLEFT = new AvatarPaintTarget(51, 700, 1250, facing(2, 180, 622));
  static readonly IMG315x562 = new AvatarPaintTarget(52, 315, 562, facing(-0.9, -180, 622));
  static readonly IMG315x562_LOOKLEFT = new AvatarPaintTarget(53, 315, 562, facing(0.9, 180, 622));
  static readonly IMG800x932 = new AvatarPaintTarget(54, 800, 932, standing(4 / 3));
  static readonly IMG378x441 = new AvatarPaintTarget(55, 378, 441, standing(0.63));

  // Guides
  static readonly IMG700x818 = new AvatarPaintTarget(73, 700, 818, standing(1.167), 'pet');
  static readonly IMG366x427 = new AvatarPaintTarget(74, 366, 427, standing(0.63), 'pet');
  static readonly IMG672x784 = new AvatarPaintTarget(60, 672, 784, standing(1.12), 'pet');
  static readonly IMG456x532 = new AvatarPaintTarget(61, 456, 532, standing(0.76), 'pet');

  // Looks
  static readonly IMG1200x1400 = new AvatarPaintTarget(71, 1200, 1400, besidePet(2), 'pet');
  static readonly IMG410x480 = new AvatarPaintTarget(70, 410, 480, besidePet(0.684), 'pet');
  static readonly IMG247x288 = new AvatarPaintTarget(72, 247, 288, besidePet(0.411), 'pet');

  // Rooms and the store
  static readonly ROOM = new AvatarPaintTarget(75, 258, 301, standing(0.43));
  static readonly DRESSUP_ITEM_ZOOM_PRICEPOINT = new AvatarPaintTarget(76, 160, 160, facing(-1, 0, 0), 'zoom');
  static readonly DRESSUP_ITEM_ZOOM_PRICEPOINT_LARGE = new AvatarPaintTarget(77, 180, 180, facing(-1, 0, 0), 'zoom');

  readonly sceneMatrix: Mat3;
  readonly mode: PaintMode;
  readonly #targetId: number;
  readonly #width: number;
  readonly #height: number;
  readonly #isMugshotType: boolean;
  #painter: JobPainter | undefined;

  /** With `isMugshotType`, accounts that show a picture in place of a figure show that of their face. */
  constructor(
    targetId: number,
    width: number,
    height: number,
    sceneMatrix: Mat3,
    mode: PaintMode = null,
    isMugshotType = false,
  ) {
    if (AvatarPaintTarget.#usedIds.has(targetId)) throw new Error('AvatarPaintTarget ID conflict');
    AvatarPaintTarget.#usedIds.add(targetId);
    this.#targetId = targetId;
    this.#width = width;
    this.#height = height;
    this.sceneMatrix = sceneMatrix;
    this.mode = mode;
    this.#isMugshotType = isMugshotType;
  }

  getTargetId(): number {
    return this.#targetId;
  }

  getWidth(): number {
    return this.#width;
  }

  getHeight(): number {
    return this.#height;
  }

  isMugshotType(): boolean {
    return this.#isMugshotType;
  }

  shouldDrawPet(): boolean {
    return this.mode === 'pet';
  }

  isLookLeft(): boolean {
    return this.sceneMatrix.a > 0;
  }

  /**
   * Lays a button over the pet in a picture of this kind, if there is one, in place of an earlier button. Without sizes it
   * covers the lower half on the pet's side.
   */
  insertOptionalPetClickBox(account: Account, element: Elements, x = 0, y = 0, width = 0, height = 0): void {
    $(element).find('.avatar_pet_click_box').remove();
    const petId = account.getAvatarPetId();
    if (!petId) return;
    const box = $new('button', `avatar_pet_click_box${this.isLookLeft() ? ' lookleft' : ''}`);
    box.attr('aria-label', 'Fenby'); // what pets are called, in every language
    if (x) box.css({ left: x, right: 'auto' });
    if (y) box.css({ top: y, bottom: 'auto' });
    if (width) box.css({ width });
    if (height) box.css({ height });
    box.on('click', (event) => {
      event.stopPropagation(); // the figure has an action of its own
      pets.current?.openPet(petId);
    });
    $(element).append(box);
  }

  /** Makes one attempt to paint a job on a canvas that is never shown; exactly one of the callbacks answers. */
  paintToImageUrl(job: AvatarPaintJob, onPainted: OnPainted, onError: (error: unknown) => void): void {
    this.#painter ??= new JobPainter(this);
    this.#painter.paint(job, onPainted, onError);
  }
}
