import type { AvatarGender } from '../../../contract/codes/items.ts';
import type { Avatar } from '../../players/avatars/Avatar.ts';
import type { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import type { Elements, ElementSet } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

interface LookPainter {
  /** Fills an element with a look, which is JSON text; `isTeskuLite` is whoever it belongs to. */
  getLookContent(
    $element: Elements,
    look: string,
    paintTarget?: AvatarPaintTarget | null,
    onPainted?: (() => void) | null,
    isTeskuLite?: boolean,
  ): void;
}

/** Who stands before the mirror, for a new look. */
export interface Outfit {
  avatar: Avatar;
  poseId: number;
  /** What they wear, in wearing order and without the pose. */
  uiids: readonly number[];
  /** The picture of the room behind them, where there is one. */
  room: HTMLCanvasElement | undefined;
  /** A photo flies from the figure into the book. */
  $figure: ElementSet;
  $book: ElementSet;
}

export interface LookBook {
  get(): LookPainter;
  /** Address of the picture behind a look, below the client's root. */
  getLookBgUrl(backgroundId: number | null, isTeskuLite?: boolean, gender?: AvatarGender): string;
  /** A level has brought more pages. */
  addLookBookPages(amount: number): void;
  /** Lets the player choose one of their looks, which comes back as JSON text. */
  openLookBookForMediaFlow(onChosen: (look: string) => void): void;
}

export const lookBook = slot<LookBook>();
