/*
 * Joins the figure classes to the interface that the framework declares. The creating calls return
 * a new object each time, while painting goes through the shared controller, which is handed the
 * target and the callback.
 */
import { $, type Elements } from '../framework/dom/ElementSet.ts';
import type { Avatars } from '../framework/ports.ts';
import { Avatar } from './Avatar.ts';
import { AvatarFaceAnimator } from './AvatarFaceAnimator.ts';
import { AvatarPaintCanvas } from './AvatarPaintCanvas.ts';
import { AvatarPaintController } from './AvatarPaintController.ts';
import type { OnPicture } from './AvatarPaintJob.ts';
import { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { AvatarPet } from './AvatarPet.ts';
import type { PaintParams } from './PaintParams.ts';

/** What the framework uses of figures. */
export const avatars: Avatars = {
  targets: AvatarPaintTarget,
  parseJson: (text, suppressErrorAlert) => Avatar.parseJson(text, suppressErrorAlert),
  createAvatar: (gender, poseId, itemIds, pet: AvatarPet | null) => new Avatar(gender, poseId, itemIds, pet),
  createPet: (petTypeId, petPoints, petId) => new AvatarPet(petTypeId, petPoints, petId),
  paintAvatar(target: AvatarPaintTarget, avatar: Avatar, onSuccess: OnPicture, params?: PaintParams) {
    // The controller is fetched at each call, so loading this module does not yet ask for it.
    AvatarPaintController.get().paintAvatar(target, avatar, onSuccess, params);
  },
  paintItem(target: AvatarPaintTarget, itemId: number, onSuccess: OnPicture) {
    AvatarPaintController.get().paintItem(target, itemId, onSuccess);
  },
  // The cast is not checked at run time: `canvas` must hold a canvas element, since an empty set
  // or another element would go unnoticed here.
  createCanvas: (target: AvatarPaintTarget, canvas: Elements) =>
    new AvatarPaintCanvas(target, $(canvas).get() as HTMLCanvasElement),
  createFaceAnimator: (avatar: Avatar, onChange) => new AvatarFaceAnimator(avatar, onChange),
};
