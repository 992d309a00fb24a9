import { figureOf } from '../../../contract/skeleton.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import { registerPainting } from '../../framework/lists/paintingPause.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { Utils } from '../../framework/util/Utils.ts';
import { Avatar } from './Avatar.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';
import { AvatarPainterMeter } from './AvatarPainterMeter.ts';
import { AvatarPaintJob, type OnPicture } from './AvatarPaintJob.ts';
import type { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { JobPainter } from './JobPainter.ts';
import type { PaintParams } from './PaintParams.ts';
import { PictureCache } from './PictureCache.ts';
import { isSwitchedOn } from './switches.ts';

/** A device that has not answered by then, whether it has a file, will not. */
const LONGEST_ATTEMPT = 10_000;

/**
 * Frames for which a picture that still loads holds up those behind it, which may be ready. With far fewer, the sheets of
 * a long list push each other out of memory before anybody is painted.
 */
const PATIENCE = 30;

/** Pictures behind the current one that are loading already. */
const PRELOADED = 4;

/**
 * Paints pictures of figures for everybody who wants one, one at a time, and never more than one in a frame:
 *
 *     AvatarPaintController.get().paintAvatar(AvatarPaintTarget.ACCOUNT_THUMBNAIL, avatar, (url) => ...);
 *
 * Equal requests share a picture, and the latest pictures are kept. Whatever goes wrong costs that one picture only.
 */
export class AvatarPaintController {
  static #instance: AvatarPaintController | undefined;

  #nextJobId = 1;
  readonly #queue = Utils.newQueue<AvatarPaintJob>();
  readonly #pictures = new PictureCache();
  #currentJob: AvatarPaintJob | null = null;
  #isPaused = false;
  #hits = 0;

  static get(): AvatarPaintController {
    AvatarPaintController.#instance ??= new AvatarPaintController();
    return AvatarPaintController.#instance;
  }

  private constructor() {
    registerPainting(this);
    if (!isSwitchedOn('meter')) return;
    new AvatarPainterMeter(() => ({
      waiting: this.getQueueSize(),
      asked: this.getTotalPainted(),
      bytes: JobPainter.bytes,
      isPaused: this.#isPaused,
    }));
  }

  // Requests

  /** Takes the avatar field of server records, too. The answer may come before this returns. */
  paintAvatar(
    target: AvatarPaintTarget,
    avatarOrString: Avatar | string,
    onSuccess: OnPicture,
    params?: PaintParams,
    onError?: () => void,
  ): number {
    const jobId = this.#nextJobId++;
    if (typeof avatarOrString !== 'string' && !(avatarOrString instanceof Avatar)) {
      throw new TypeError(`Can not paint avatar. avatarOrString=${String(avatarOrString)}`);
    }
    const avatar = avatarOrString === '' ? AvatarItemFactory.get().getRandomAvatar() : Avatar.parse(avatarOrString);
    this.#add(new AvatarPaintJob(jobId, target, avatar, onSuccess, params, onError));
    return jobId;
  }

  /** Shows one item, worn by somebody of the player's own gender. Nothing is painted when there is no such item. */
  paintItem(target: AvatarPaintTarget, aiid: number, onSuccess: OnPicture, params: PaintParams = {}): number | null {
    const jobId = this.#nextJobId++;
    const gender = figureOf(params.forcedGender ?? ClientContext.get().getClientData()?.getGender());
    const worn = AvatarItemFactory.get().getAiidsForItemDisplay(gender, aiid);
    if (!worn) return null;
    const mannequin = new Avatar(gender, Avatar.getRandomPoseId(), worn);
    this.#add(new AvatarPaintJob(jobId, target, mannequin, onSuccess, { ...params, zoomAiid: aiid }));
    return jobId;
  }

  /** Nothing is painted from now on, whoever asks for it. */
  addPause(_pauseId: string): void {
    this.#isPaused = true;
  }

  /** Painting goes on, whoever has paused it: a list that is gone must not hold it for ever. */
  removePause(_pauseId: string): void {
    this.#isPaused = false;
  }

  /** Without the one that is being painted. */
  getQueueSize(): number {
    return this.#queue.getLength();
  }

  getTotalPainted(): number {
    return this.#nextJobId - 1;
  }

  debug(): string {
    const hits = Math.round((this.#hits * 100) / this.#nextJobId);
    return `queue=${this.getQueueSize()}, ${this.#pictures.debug()}, cacheHits=${hits}%`;
  }

  // The queue

  #add(job: AvatarPaintJob): void {
    const equal = this.#pictures.find(job) ?? this.#findWaiting(job);
    if (equal) {
      this.#hits++;
      equal.coalesceJobs(job);
      return;
    }
    AvatarPainterMeter.log('Queued', job);
    if (job.getParams().important) this.#queue.addToQueueFront(job);
    else this.#queue.enqueue(job);
    if (!this.#currentJob) this.#startNextJob();
  }

  #findWaiting(job: AvatarPaintJob): AvatarPaintJob | undefined {
    let found: AvatarPaintJob | undefined;
    this.#queue.forEach((waiting) => {
      if (!found && waiting.equals(job)) found = waiting;
    });
    return found;
  }

  #startNextJob(): void {
    const job = this.#queue.dequeue();
    this.#currentJob = job;
    if (!job) return;
    this.#preload();
    if (job.getParams().important || isSwitchedOn('instant_paint')) this.#attempt(job);
    else requestAnimationFrame(() => this.#attempt(job));
  }

  #preload(): void {
    let waiting = 0;
    this.#queue.forEach((job) => {
      if (waiting++ >= PRELOADED) return;
      try {
        job.preloadItems();
      } catch (error) {
        AvatarPainterMeter.log('Nothing preloaded for', job, error); // its own attempt tells what is wrong
      }
    });
  }

  #attempt(job: AvatarPaintJob, frames = 0): void {
    if (this.#isPaused) {
      requestAnimationFrame(() => this.#attempt(job, frames));
      return;
    }
    let isAnswered = false;
    const answer = (next: () => void) => {
      if (isAnswered) return;
      isAnswered = true;
      next();
    };
    const drop = (error: unknown) =>
      answer(() => {
        console.error(`No picture for ${String(job)}:`, error);
        job.setFailed();
        this.#startNextJob();
      });
    const onPainted = (url: string | false, isWhole?: boolean) =>
      answer(() => {
        if (url) this.#finish(job, url, isWhole);
        else if (frames >= PATIENCE && !this.#queue.isEmpty()) this.#postpone(job);
        else requestAnimationFrame(() => this.#attempt(job, frames + 1));
      });
    job.getTarget().paintToImageUrl(job, onPainted, drop);
    if (!isAnswered) startTimeout(() => drop('The device does not answer'), LONGEST_ATTEMPT, true);
  }

  #postpone(job: AvatarPaintJob): void {
    this.#queue.enqueue(job);
    this.#startNextJob();
  }

  #finish(job: AvatarPaintJob, url: string, isWhole = true): void {
    if (isWhole && !job.getParams().noCache) this.#pictures.add(job, url.length);
    job.setResult(url);
    this.#startNextJob();
  }
}
