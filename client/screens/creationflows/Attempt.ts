import type { ElementSet } from '../../framework/dom/ElementSet.ts';

/** How far something is: the browser's progress events and those of the phone look like this. */
export interface Progress {
  lengthComputable: boolean;
  loaded: number;
  total: number;
}

/** Why no picture came of it. */
export interface PictureFailure {
  /** Of the server's answer; 0 or nothing where none came. */
  status?: number;
  errorText?: string;
  /** Told in the picture's place, not in an alert. */
  isInline?: boolean;
}

/** One attempt to get a picture up. Once the player has gone back or begun anew nobody listens to it any more. */
export interface Attempt {
  isGivenUp(): boolean;
  /** The upload begins. */
  start(): void;
  progress(progress: Progress): void;
  succeed(pictureId: number): void;
  fail(failure: PictureFailure): void;
  /** Says how to stop the upload once it is given up. */
  stopWith(stop: () => void): void;
}

/** What the buttons of an image flow do with it. */
export interface ImageFlowSide {
  /** Announces the flow. */
  select(): void;
  /** Shows the picture that is there already, if one is. */
  reuse(): boolean;
  /** The picker was closed without a choice. */
  cancel(): void;
  /** `roomId` is the room that the picture will show. */
  begin(roomId?: number): Attempt;
  getCreateContext(): number;
  getToAccount(): number | undefined;
}

/** One kind of buttons: for browsers, for the phone app, or none for a picture that is there already. */
export interface PictureSource {
  readonly $element: ElementSet;
  destroy(): void;
}
