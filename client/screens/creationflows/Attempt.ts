import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { attempt } from '../../framework/util/attempt.ts';

/** How far something is: the browser's progress events and those of the phone look like this. */
export interface Progress {
  lengthComputable: boolean;
  loaded: number;
  total: number;
}

/** Why no picture came of it. */
export interface PictureFailure {
  /** Of the server's answer; 0 or nothing where none came. */
  status?: number | undefined;
  /** Else the status says it, or only that it didn't get through. */
  text?: TextId;
}

interface Outcomes {
  moved(percent: number): void;
  /** `roomId` is the room that the picture shows; 0: none. */
  arrived(pictureId: number, roomId: number): void;
  failed(failure: PictureFailure): void;
  /** The player has thought better of it. */
  cancelled(): void;
}

/**
 * One picture on its way, from the choice to its one end: asked about, painted, sent. Once it has ended, or the player has
 * begun anew, nobody listens to it any more.
 */
export class Attempt {
  readonly #outcomes: Outcomes;
  #isOver = false;
  #stop: (() => void) | undefined;

  constructor(outcomes: Outcomes) {
    this.#outcomes = outcomes;
  }

  isOver(): boolean {
    return this.#isOver;
  }

  /** Says how to stop what runs now. */
  stopWith(stop: () => void): void {
    this.#stop = stop;
  }

  progress({ lengthComputable, loaded, total }: Progress): void {
    if (!this.#isOver && lengthComputable && total > 0) this.#outcomes.moved(Math.round((loaded * 100) / total));
  }

  succeed(pictureId: number, roomId = 0): void {
    if (this.#end()) this.#outcomes.arrived(pictureId, roomId);
  }

  /** Reads the server's answer where it comes as text. */
  take(answer: string): void {
    const id = attempt(() => (JSON.parse(answer) as { id?: number }).id);
    if (id) this.succeed(id);
    else this.fail({});
  }

  fail(failure: PictureFailure): void {
    if (this.#end()) this.#outcomes.failed(failure);
  }

  cancel(): void {
    if (this.#end()) this.#outcomes.cancelled();
  }

  /** Stops it without a word. */
  giveUp(): void {
    if (this.#end()) this.#stop?.();
  }

  #end(): boolean {
    const isFirst = !this.#isOver;
    this.#isOver = true;
    return isFirst;
  }
}

/** What the buttons of an image flow do with it. */
export interface ImageFlowSide {
  /** Announces the flow. */
  select(): void;
  /** Shows the picture that is there already, if one is. */
  reuse(): boolean;
  /** The picker was closed without a choice. */
  cancel(): void;
  /** Something is chosen: from now on one sees that a picture is on its way. */
  begin(): Attempt;
  getCreateContext(): number;
  getToAccount(): number | undefined;
}

/** One kind of buttons: for browsers, for the phone app, or for a picture that is there already. */
export interface PictureSource {
  readonly $element: ElementSet;
  destroy(): void;
}
