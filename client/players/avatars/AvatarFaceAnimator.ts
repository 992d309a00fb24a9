import { lessMotion } from '../../framework/environment/lessMotion.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import type { Avatar } from './Avatar.ts';
import type { Face } from './PaintParams.ts';

const LOOK_PERIOD = 3000;
const LOOKS_ASIDE = 0.15;

const BLINK_LASTS = 150;
const BLINK_AFTER = 500;
const BLINK_SPREAD = 3500;

/** Pieces of the mouth. */
const RESTING = [102, 103];
const TALKING = [104, 105, 106];
const TALKS = 0.2;
const REST_LASTS = 2000;
const REST_SPREAD = 1500;
const TALK_LASTS = 817;

const POSES = [1, 2, 3, 4, 5];
const FIRST_POSE_AFTER = 4000;
const POSE_LASTS = 5000;
const POSE_SPREAD = 4000;

const oneOf = <Item>(items: readonly Item[]): Item => items[Math.floor(Math.random() * items.length)] as Item;

/**
 * Makes a painted figure live: it looks around, blinks, moves its mouth and changes its pose. It paints nothing itself,
 * but tells its owner the face whenever that has changed. The owner must stop it.
 */
export class AvatarFaceAnimator {
  /** Whether boys talk, too. */
  static readonly BOY_MOUTHS_ANIMATED: boolean = true;

  readonly #onChange: (face: Face) => void;
  readonly #changesPose: boolean;
  /** Always the same record. */
  readonly #face: Face = {};
  #nextLook = 0;
  #nextBlink: number | undefined;
  #eyesOpenAt = 0;
  #nextMouth = 0;
  #nextPose = 0;
  #hasMovingMouth = true;
  #isUpdated = true;
  #isRunning = false;
  #frame = 0;
  #timer: Timer | undefined;

  constructor(avatar: Avatar, onChange: (face: Face) => void, config: { noPoseAnim?: boolean } = {}) {
    this.#onChange = onChange;
    this.#changesPose = !config.noPoseAnim;
    this.avatarUpdated(avatar);
  }

  start(): void {
    if (this.#isRunning) return;
    this.#isRunning = true;
    this.#nextPose = Date.now() + FIRST_POSE_AFTER;
    this.#planStep();
  }

  stop(): void {
    this.#isRunning = false;
    cancelAnimationFrame(this.#frame);
    stopTimer(this.#timer);
  }

  /** The figure has changed its pose or gender: it is painted anew, with its mouth at rest. */
  avatarUpdated(avatar: Avatar): void {
    this.#hasMovingMouth = avatar.isGirl() || AvatarFaceAnimator.BOY_MOUTHS_ANIMATED;
    delete this.#face.lipsId;
    this.#isUpdated = true;
  }

  /** One step; true when the figure is to be painted anew. */
  nextFrame(): boolean {
    const now = Date.now();
    const changes = [this.#isUpdated, this.#look(now), this.#blink(now), this.#moveMouth(now), this.#changePose(now)];
    this.#isUpdated = false;
    return changes.includes(true);
  }

  #planStep(): void {
    this.#frame = requestAnimationFrame(() => {
      // After the frame's own work; pages that come and go do not end it.
      this.#timer = startTimeout(() => this.#step(), 0, true);
    });
  }

  #step(): void {
    if (this.nextFrame()) this.#onChange(this.#face);
    if (this.#isRunning) this.#planStep();
  }

  /** Mostly straight ahead. */
  #look(now: number): boolean {
    if (now <= this.#nextLook) return false;
    this.#nextLook = now + LOOK_PERIOD;
    const before = this.#face.eyeAngle;
    if (Math.random() < LOOKS_ASIDE) this.#face.eyeAngle = Math.random() * 2 * Math.PI;
    else delete this.#face.eyeAngle;
    return this.#face.eyeAngle !== before;
  }

  #blink(now: number): boolean {
    if (this.#face.closedEyes) {
      if (now <= this.#eyesOpenAt) return false;
      delete this.#face.closedEyes;
      return true;
    }
    this.#nextBlink ??= now + BLINK_AFTER + Math.round(Math.random() * BLINK_SPREAD);
    if (now <= this.#nextBlink) return false;
    this.#nextBlink = undefined;
    this.#eyesOpenAt = now + BLINK_LASTS;
    this.#face.closedEyes = true;
    return true;
  }

  /** Says a word now and then. */
  #moveMouth(now: number): boolean {
    if (!this.#hasMovingMouth || now <= this.#nextMouth) return false;
    const before = this.#face.lipsId;
    const talks = Math.random() <= TALKS && !TALKING.includes(before ?? 0);
    this.#face.lipsId = oneOf(talks ? TALKING : RESTING);
    this.#nextMouth = now + (talks ? TALK_LASTS : REST_LASTS + Math.random() * REST_SPREAD);
    return this.#face.lipsId !== before;
  }

  #changePose(now: number): boolean {
    if (!this.#changesPose || lessMotion.matches || now <= this.#nextPose) return false;
    const before = this.#face.forcePoseId;
    this.#face.forcePoseId = oneOf(POSES);
    this.#nextPose = now + POSE_LASTS + Math.random() * POSE_SPREAD;
    return this.#face.forcePoseId !== before;
  }
}
