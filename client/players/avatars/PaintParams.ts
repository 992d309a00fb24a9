import type { AvatarGender } from '../../../contract/codes/items.ts';

/** The face, which `AvatarFaceAnimator` moves. */
export type Face = {
  /** Where the eyes look, in radians; absent means straight ahead. */
  eyeAngle?: number;
  closedEyes?: boolean;
  /** Piece of the mouth, 102 to 108. */
  lipsId?: number;
  /** In place of the figure's own pose. */
  forcePoseId?: number;
};

/** How a figure is painted. */
export type PaintParams = Face & {
  /** Of whoever shows a single item. */
  forcedGender?: AvatarGender;
  /** Asleep. */
  offline?: boolean;
  /** A pose of its own, as text. */
  animationDataString?: string;
  /** The item that fills the picture, where the target shows items. */
  zoomAiid?: number;
  noPetLevelStar?: boolean;
  /** Fills the picture behind the figure; then the picture carries our logo, too. */
  backgroundImg?: HTMLImageElement;
  /** Leaves out backgrounds that the figure wears. */
  hideBgItems?: boolean;
  /** Paints what can be painted although something is wrong, and outlines the item that fills the picture. */
  debug?: boolean;
  /** Before all others, and kept on the device. */
  important?: boolean;
  /** Painted anew, whatever is there already. */
  noCache?: boolean;
};
