import type { Avatar } from './Avatar.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';
import { AvatarPainterMeter } from './AvatarPainterMeter.ts';
import type { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import type { PaintParams } from './PaintParams.ts';

export type OnPicture = (url: string) => void;

interface Waiting {
  onPicture: OnPicture;
  onError?: (() => void) | undefined;
}

/** One picture that somebody waits for, or several. */
export class AvatarPaintJob {
  readonly #jobId: number;
  readonly #target: AvatarPaintTarget;
  readonly #avatar: Avatar;
  readonly #waiting: Waiting[];
  readonly #params: PaintParams;
  readonly #hash: string;
  #result = '';

  constructor(
    jobId: number,
    target: AvatarPaintTarget,
    avatar: Avatar,
    onPicture: OnPicture,
    params: PaintParams = {},
    onError?: () => void,
  ) {
    this.#jobId = jobId;
    this.#target = target;
    this.#avatar = avatar;
    this.#waiting = [{ onPicture, onError }];
    this.#params = params;
    // Hashes name files, too.
    const figure = avatar.hash(!target.shouldDrawPet()).replaceAll('/', '=');
    this.#hash = `${target.getTargetId()}_${figure}${params.noCache ? `${Date.now()}${jobId}` : ''}`;
  }

  getJobId(): number {
    return this.#jobId;
  }

  getTarget(): AvatarPaintTarget {
    return this.#target;
  }

  getAvatar(): Avatar {
    return this.#avatar;
  }

  getParams(): PaintParams {
    return this.#params;
  }

  getResult(): string {
    return this.#result;
  }

  /** Equal for jobs that share a picture; of the parameters only `noCache` counts. */
  hash(): string {
    return this.#hash;
  }

  equals(other: AvatarPaintJob): boolean {
    return this.#hash === other.#hash;
  }

  /** Hands the picture to everybody who waits for it. */
  setResult(url: string): void {
    this.#result = url;
    this.#tell(({ onPicture }) => onPicture(url));
  }

  /** There will be no picture. */
  setFailed(): void {
    this.#tell(({ onError }) => onError?.());
  }

  /** Answers an equal job with this one's picture, now or when it is painted. */
  coalesceJobs(newJob: AvatarPaintJob): void {
    AvatarPainterMeter.log('Joined', newJob);
    if (this.#result) newJob.setResult(this.#result);
    else this.#waiting.push(...newJob.#waiting);
  }

  /** Starts to load what the painting will need. */
  preloadItems(): void {
    for (const aiid of this.#avatar.getItemIds()) {
      const item = AvatarItemFactory.get().getItem(aiid);
      if (item && item.getPaintableImage() === null) AvatarPainterMeter.log('Preloading', aiid);
    }
    if (this.#target.shouldDrawPet()) this.#avatar.getAvatarPet()?.getPetVisual()?.getImageNonBlocking();
  }

  #tell(tell: (waiting: Waiting) => void): void {
    for (const waiting of this.#waiting.splice(0)) {
      try {
        tell(waiting);
      } catch (error) {
        console.error(error); // the others still get theirs, and painting goes on
      }
    }
  }

  toString(): string {
    const params = Object.entries(this.#params).filter(([, value]) => value);
    const size = `${this.#target.getWidth()}x${this.#target.getHeight()}`;
    return [`${this.#hash};${size}`, ...params.map(([name, value]) => `${name}=${JSON.stringify(value)}`)].join(',');
  }
}
