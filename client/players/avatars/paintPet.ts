import { petLevelStar } from './appPictures.ts';
import type { AvatarPet } from './AvatarPet.ts';
import { AVATAR_PET_SCALE } from './frame.ts';
import { outlinePet } from './safeFrame.ts';

/** The star stands at the upper right corner of the pet's picture, with the level in its middle. */
const STAR_INSET = 60;
const STAR_SIZE = 160;
const STAR_TOP = -76;
const STAR_LEFT = -84;
const STAR_LEFT_FLIPPED = -76;
const LEVEL_FONT = "800 70px 'Baloo 2'";

let isFontSettled: boolean | undefined;

/** Whether a pet's level can be painted, as well as it will ever be. */
export function isLevelStarSettled(): boolean {
  if (isFontSettled === undefined) {
    isFontSettled = false;
    const settle = () => {
      isFontSettled = true;
    };
    document.fonts.load(LEVEL_FONT).then(settle, settle);
  }
  return petLevelStar.isSettled() && isFontSettled;
}

/** The context's frame is that of the figure beside whom the pet walks. Pets look the same way in most pictures. */
export function paintPet(
  context: CanvasRenderingContext2D,
  pet: AvatarPet,
  { isLookLeft, hasStar }: { isLookLeft: boolean; hasStar: boolean },
): void {
  const visual = pet.getPetVisual();
  const picture = visual?.getImageNonBlocking();
  if (!visual || !picture) return;
  const sprite = visual.getSprite();
  const { sx, sy, sw, dx, dy } = sprite;
  context.save();
  context.translate(-dx, dy);
  context.scale(-AVATAR_PET_SCALE, AVATAR_PET_SCALE);
  context.drawImage(picture, sx, sy);
  outlinePet(context, sprite);
  if (hasStar) {
    context.translate(sx + sw - STAR_INSET, sy - STAR_INSET);
    if (isLookLeft) context.scale(-1, 1); // or the number would be read backwards
    paintStar(context, isLookLeft ? STAR_LEFT_FLIPPED : STAR_LEFT, pet.getPetLevel()?.getLevelNumber());
  }
  context.restore();
}

function paintStar(context: CanvasRenderingContext2D, left: number, level: number | undefined): void {
  const star = petLevelStar.getImage();
  if (star) context.drawImage(star, left, STAR_TOP, STAR_SIZE, STAR_SIZE);
  context.fillStyle = 'white';
  context.font = LEVEL_FONT;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillText(String(level ?? ''), 0, 0);
}
