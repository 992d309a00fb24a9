import { figureOf } from '../../../contract/skeleton.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { downloadLogo } from './appPictures.ts';
import { Avatar } from './Avatar.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';
import type { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { AvatarProcessor } from './AvatarProcessor.ts';
import { paintError } from './paintError.ts';
import type { PaintParams } from './PaintParams.ts';
import { isLevelStarSettled, paintPet } from './paintPet.ts';
import { outlinePicture } from './safeFrame.ts';
import { outlineZoom, type Zoom, zoomOnItem } from './zoomOnItem.ts';

/** Below this scale sheets shrink to less than half their size: their outlines would break up without smoothing. */
const SMOOTHED_BELOW = 0.9;

const FALLBACK_POSE = 4;
const ITEM_GONE_LUMT = 2609;

/**
 * Paints one figure, or one item on a figure that shows it, into one canvas, as often as its face moves. What it needs
 * may still be loading: until then the canvas keeps the picture that it has.
 */
export class AvatarPaintCanvas {
  readonly #target: AvatarPaintTarget;
  readonly #canvas: HTMLCanvasElement;
  readonly #context: CanvasRenderingContext2D;
  #avatar: Avatar | undefined;
  #aiid: number | undefined;
  #processor: AvatarProcessor | undefined;
  #zoom: Zoom | undefined;
  #lastError: string | null = null;
  #hasFailedPictures = false;
  /** The newest painting that waits for its pictures, and who waits for it. */
  #waiting: PaintParams | undefined;
  #callbacks: (() => void)[] = [];
  #nextFrame = 0;

  constructor(target: AvatarPaintTarget, canvas = document.createElement('canvas')) {
    this.#target = target;
    this.#canvas = canvas;
    canvas.width = target.getWidth();
    canvas.height = target.getHeight();
    const context = canvas.getContext('2d');
    if (!context) throw new Error('This browser has no canvas to paint on');
    this.#context = context;
  }

  getWidth(): number {
    return this.#target.getWidth();
  }

  getHeight(): number {
    return this.#target.getHeight();
  }

  getTarget(): AvatarPaintTarget {
    return this.#target;
  }

  getHtmlCanvasElement(): HTMLCanvasElement {
    return this.#canvas;
  }

  getCanvasContext(): CanvasRenderingContext2D {
    return this.#context;
  }

  /** What the last painting has written in place of the figure. */
  getLastError(): string | null {
    return this.#lastError;
  }

  /** Whether another attempt may succeed where the last one has not. */
  hasFailedPictures(): boolean {
    return this.#hasFailedPictures;
  }

  /** Some web views of Android show a canvas anew only when its size is set. */
  resetDimensions(): void {
    this.#canvas.width = this.#target.getWidth();
  }

  setAvatar(avatar: Avatar): this {
    this.#processor = avatar.getAvatarCustom() ? undefined : new AvatarProcessor(avatar);
    this.#avatar = avatar;
    this.#zoom = undefined;
    this.#lastError = null;
    return this;
  }

  /** Shows one item; who wears it is chosen at the first painting. */
  setItem(aiid: number): this {
    this.#aiid = aiid;
    this.#avatar = undefined;
    this.#processor = undefined;
    this.#zoom = undefined;
    this.#lastError = null;
    return this;
  }

  // Painting

  /** Paints now, or as soon as everything is there; where several paintings wait, the newest is made, and all are told. */
  paint(params: PaintParams = {}, onSuccess?: () => void): boolean {
    if (onSuccess) this.#callbacks.push(onSuccess);
    return this.#attempt(params);
  }

  #attempt(params: PaintParams): boolean {
    const callbacks = this.#callbacks;
    this.#callbacks = [];
    this.#waiting = undefined; // also when the attempt throws: there is no other one then
    if (this.tryPaint(params)) {
      for (const callback of callbacks) callback();
      return true;
    }
    this.#callbacks = callbacks;
    this.#waiting = params;
    if (!this.#nextFrame) {
      this.#nextFrame = requestAnimationFrame(() => {
        this.#nextFrame = 0;
        if (this.#waiting) this.#attempt(this.#waiting);
      });
    }
    return false;
  }

  /** False while something is still loading; nothing has changed then. */
  tryPaint(params: PaintParams = {}): boolean {
    this.#avatar ??= this.#makeMannequin(params);
    const status = this.getAllImagesStatus();
    if (status === false || !this.#hasOrnaments(params)) return false;

    this.#hasFailedPictures = typeof status === 'string';
    const error = typeof status === 'string' ? status : (this.#processor?.error ?? null);
    this.#lastError = error;
    const context = this.#context;
    const { width, height } = this.#canvas;
    context.clearRect(0, 0, width, height);
    const custom = this.#avatar.getAvatarCustom();
    if (!custom && params.backgroundImg?.complete) context.drawImage(params.backgroundImg, 0, 0, width, height);
    outlinePicture(context);

    context.save();
    this.#target.sceneMatrix.setTransformContext(context);
    if (error) paintError(context, error);
    if (custom && !error) {
      custom.paintCustomAvatar(context, this.#target.isLookLeft(), this.#target.isMugshotType());
    } else if (this.#processor && (!error || params.debug)) {
      this.#paintFigure(this.#avatar, this.#processor, params);
    }
    context.restore();

    const logo = downloadLogo.getImage();
    if (!custom && params.backgroundImg && logo) context.drawImage(logo, width - logo.width, 0);
    return true;
  }

  /** True once all is there that the next painting needs; a text names what has failed. */
  getAllImagesStatus(): boolean | string {
    const custom = this.#avatar?.getAvatarCustom();
    if (custom) return custom.getAllImagesStatus();
    const visual = this.#petVisual();
    const pet = visual?.getImageNonBlocking();
    const figure = this.#processor?.getAllImagesStatus() ?? false; // also starts to load while the pet is awaited
    if (visual && pet === false) return `p${visual.hash}`;
    return visual && !pet ? false : figure;
  }

  #petVisual() {
    return this.#target.shouldDrawPet() ? (this.#avatar?.getAvatarPet()?.getPetVisual() ?? null) : null;
  }

  /** Star and logo are waited for, but a picture can do without them. */
  #hasOrnaments({ noPetLevelStar, backgroundImg }: PaintParams): boolean {
    const needsStar = !noPetLevelStar && this.#petVisual() !== null;
    return (!needsStar || isLevelStarSettled()) && (!backgroundImg || downloadLogo.isSettled());
  }

  #makeMannequin({ forcedGender }: PaintParams): Avatar {
    const gender = figureOf(forcedGender ?? ClientContext.get().getClientData()?.getGender());
    const aiids = AvatarItemFactory.get().getAiidsForItemDisplay(gender, this.#aiid);
    if (!aiids) throw new Error(`${Lumt.get(ITEM_GONE_LUMT)} [aiid=${this.#aiid}]`);
    const mannequin = new Avatar(gender, Avatar.getRandomPoseId(), aiids);
    this.#processor = new AvatarProcessor(mannequin);
    return mannequin;
  }

  #paintFigure(avatar: Avatar, processor: AvatarProcessor, params: PaintParams): void {
    const context = this.#context;
    const pose = choosePose(avatar, params);
    const { mode, sceneMatrix } = this.#target;
    if (mode === 'zoom' && this.#zoom?.pose !== pose) {
      this.#zoom = zoomOnItem(params.zoomAiid ?? this.#aiid, this.#target, pose, processor.figure);
    }
    const scene = this.#zoom?.matrix ?? sceneMatrix;
    scene.setTransformContext(context);
    if (Math.abs(scene.a) < SMOOTHED_BELOW) context.imageSmoothingQuality = 'high';
    processor.paint(context, pose, params);
    const pet = this.#lastError === null && this.#petVisual() ? avatar.getAvatarPet() : null;
    if (pet) paintPet(context, pet, { isLookLeft: this.#target.isLookLeft(), hasStar: !params.noPetLevelStar });
    if (mode === 'silhouette') {
      context.resetTransform();
      context.globalCompositeOperation = 'source-atop';
      context.fillStyle = 'black';
      context.fillRect(0, 0, this.#canvas.width, this.#canvas.height);
    }
    if (params.debug && this.#zoom) outlineZoom(context, this.#zoom);
  }
}

function choosePose(avatar: Avatar, { animationDataString, offline, forcePoseId }: PaintParams): string {
  if (animationDataString) return animationDataString;
  const poses = Avatar.poseAnimationData[figureOf(avatar.getGender())];
  const wanted = offline ? Avatar.poseSleeping : forcePoseId || avatar.getPoseId();
  const pose = poses[wanted];
  if (pose) return pose;
  const who = `pose id ${avatar.getPoseId()} for gender ${avatar.getGender()}`;
  console.warn(`Warning: ${who} not found. Offline=${offline}`);
  return poses[FALLBACK_POSE] ?? '';
}
