import { type ChildProcess, fork } from 'node:child_process';
import { Socket } from 'node:net';
import path from 'node:path';
import type { PictureDone, PictureOrder } from '../../../art/painter.ts';
import { forDrawing } from '../../../art/threads.ts';

interface Report extends PictureDone {
  /** Perhaps of another drawing. */
  hasDied?: true;
}

/** So many ms after the last order nobody waits for pictures any more, nor will right away. */
const CALM = 20_000;

const ROOT = path.join(import.meta.dirname, '../../..');

/**
 * Has pictures painted by a process that starts with the first order and goes when there are none for a while. A drawing
 * can take that process down; then all that were under way are drawn again, one by one, and only the one to blame fails.
 */
export class Painter {
  #process: ChildProcess | undefined;
  /** Both by the file that an order is for. */
  readonly #underWay = new Map<string, Promise<void>>();
  readonly #waiting = new Map<string, (report: Report) => void>();
  #oneByOne: Promise<unknown> = Promise.resolve();
  /** In ms; whoever opens a realm will come in soon. */
  #lastOrder = performance.now();

  /** Whether players wait for pictures, or are about to: what has time doesn't take the processors from them. */
  isWanted(): boolean {
    return this.#underWay.size > 0 || performance.now() - this.#lastOrder < CALM;
  }

  /** Ends when the picture is kept in its file. */
  paint(order: PictureOrder): Promise<void> {
    const { file } = order;
    this.#lastOrder = performance.now();
    const painting = this.#underWay.get(file) ?? this.#paint(order).finally(() => this.#underWay.delete(file));
    this.#underWay.set(file, painting);
    return painting;
  }

  async #paint(order: PictureOrder): Promise<void> {
    let report = await this.#send(order);
    if (report.hasDied) {
      const again = this.#oneByOne.then(() => this.#send(order));
      this.#oneByOne = again;
      report = await again;
    }
    if (report.error) throw new Error(`No picture ${order.file}: ${report.error}`);
  }

  #send(order: PictureOrder): Promise<Report> {
    return new Promise((resolve) => {
      this.#waiting.set(order.file, resolve);
      this.#process ??= this.#start();
      this.#process.send(order);
    });
  }

  #start(): ChildProcess {
    const painter = fork(path.join(ROOT, 'art/painter.ts'), {
      cwd: ROOT,
      execArgv: ['--import', 'tsx'],
      stdio: ['ignore', 'ignore', 'pipe', 'ipc'],
      env: forDrawing,
    });
    let lastWords = '';
    painter.stderr?.on('data', (words) => (lastWords += String(words)));
    painter.on('message', (done: PictureDone) => this.#report(done));
    const end = () => {
      if (this.#process !== painter) return; // that was heard before
      this.#process = undefined;
      const error = `the painter has died. ${lastWords}`;
      for (const file of this.#waiting.keys()) this.#report({ file, error, hasDied: true });
    };
    // An order that is sent while it goes to rest is an error, and then it exits.
    painter.on('error', end).on('exit', end);
    // The realm may end while the painter rests.
    painter.unref();
    painter.channel?.unref();
    if (painter.stderr instanceof Socket) painter.stderr.unref();
    return painter;
  }

  #report(report: Report): void {
    const take = this.#waiting.get(report.file);
    this.#waiting.delete(report.file);
    take?.(report);
  }
}
