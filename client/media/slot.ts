import type { UserVideo } from '../../contract/media.ts';
import { slot } from '../framework/slot.ts';

export interface VideoPicker {
  /** Lets the player choose a film; whoever closes the picker without a choice is not heard of. */
  open(onChosen: (video: UserVideo) => void): void;
}

export const videoPicker = slot<VideoPicker>();
