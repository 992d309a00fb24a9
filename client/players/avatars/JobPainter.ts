import type { AssetCacheFileSystem } from '../../framework/assets/AssetCacheFileSystem.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { AvatarPaintCanvas } from './AvatarPaintCanvas.ts';
import { AvatarPainterMeter } from './AvatarPainterMeter.ts';
import type { AvatarPaintJob } from './AvatarPaintJob.ts';
import type { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { nameSheets } from './nameSheets.ts';
import { isSwitchedOn } from './switches.ts';

/** The address of a picture, and whether nothing was missing from it; or false while something is still loading. */
export type OnPainted = (url: string | false, isWhole?: boolean) => void;

const PNG_DATA = 'data:image/png;base64,';

/**
 * Paints the jobs of one target on a canvas that is never shown. Pictures that are needed at once, such as those of the
 * guides, stay on the device, and are not painted again at the next visit.
 */
export class JobPainter {
  /** Of all pictures so far. */
  static bytes = 0;

  readonly #canvas: AvatarPaintCanvas;
  /** The one whose figure the canvas holds. */
  #job: AvatarPaintJob | undefined;

  constructor(target: AvatarPaintTarget) {
    this.#canvas = new AvatarPaintCanvas(target);
  }

  /** One attempt; exactly one of the callbacks answers. */
  paint(job: AvatarPaintJob, onPainted: OnPainted, onError: (error: unknown) => void): void {
    const attempt = (files?: AssetCacheFileSystem, path = '') => {
      const began = performance.now();
      try {
        if (this.#paintTo(job)) this.#export(onPainted, files, path, began);
        else onPainted(false);
      } catch (error) {
        onError(error);
      }
    };
    const files = this.#isKept(job) ? AssetLoader.get().getFileSystem() : null;
    if (!files) {
      attempt();
      return;
    }
    try {
      const path = `/avatars/${job.hash()}_${nameSheets(job.getAvatar())}`;
      files.getFileUrlIfExists(path, (url) => {
        if (url) onPainted(url, true);
        else attempt(files, path);
      });
    } catch (error) {
      onError(error);
    }
  }

  /** An account's own picture may change while its address stays. */
  #isKept(job: AvatarPaintJob): boolean {
    const isWanted = job.getParams().important || isSwitchedOn('avatar_fs_cache');
    return isWanted && !job.getAvatar().getAvatarCustom();
  }

  #paintTo(job: AvatarPaintJob): boolean {
    if (this.#job !== job) {
      this.#canvas.setAvatar(job.getAvatar());
      this.#job = job;
    }
    return this.#canvas.tryPaint(job.getParams());
  }

  #export(onPainted: OnPainted, files: AssetCacheFileSystem | undefined, path: string, began: number): void {
    const painted = performance.now();
    const picture = this.#canvas.getHtmlCanvasElement().toDataURL();
    const bytes = Math.floor((picture.length * 3) / 4);
    JobPainter.bytes += bytes;
    const times = [painted - began, performance.now() - painted].map((time) => `${time.toFixed(1)} ms`).join(', ');
    const size = `${this.#canvas.getWidth()}x${this.#canvas.getHeight()}`;
    AvatarPainterMeter.log(`AVATAR:  ${times} on ${size}  ${Math.floor(bytes / 1024)} KB`);

    const isWhole = !this.#canvas.hasFailedPictures();
    if (!files || this.#canvas.getLastError() !== null || !picture.startsWith(PNG_DATA)) {
      onPainted(picture, isWhole);
      return;
    }
    files.saveAssetBase64(
      path,
      picture.slice(PNG_DATA.length),
      (url) => onPainted(url, isWhole),
      (error) => {
        console.log(`Unable to save ${picture.length} avatar dataUrl to '${path}'`, error);
        onPainted(picture, isWhole);
      },
    );
  }
}
