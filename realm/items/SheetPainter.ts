import { type ChildProcess, fork } from 'node:child_process';
import { Socket } from 'node:net';
import path from 'node:path';
import type { SheetDone, SheetOrder } from '../../art/catalogue/painter.ts';

interface Report extends SheetDone {
  /** Perhaps of another drawing. */
  hasDied?: true;
}

const SCRIPT = path.join(import.meta.dirname, '../../art/catalogue/painter.ts');
/** The painter draws with threads of its own; Node would give it four. */
const THREADS = '8';

/**
 * Has sheets drawn by a process that starts with the first order and goes when there are none for a while. A drawing
 * can take that process down; then all that were under way are drawn again, one by one, and only the one to blame fails.
 */
export class SheetPainter {
  #painter: ChildProcess | undefined;
  readonly #underWay = new Map<number, Promise<void>>();
  readonly #waiting = new Map<number, (report: Report) => void>();
  #oneByOne: Promise<unknown> = Promise.resolve();

  draw(order: SheetOrder): Promise<void> {
    const { id } = order;
    const drawing = this.#underWay.get(id) ?? this.#draw(order).finally(() => this.#underWay.delete(id));
    this.#underWay.set(id, drawing);
    return drawing;
  }

  async #draw(order: SheetOrder): Promise<void> {
    let report = await this.#send(order);
    if (report.hasDied) {
      const again = this.#oneByOne.then(() => this.#send(order));
      this.#oneByOne = again;
      report = await again;
    }
    if (report.error) throw new Error(`No sheet of item ${order.id}: ${report.error}`);
  }

  #send(order: SheetOrder): Promise<Report> {
    return new Promise((resolve) => {
      this.#waiting.set(order.id, resolve);
      this.#painter ??= this.#start();
      this.#painter.send(order);
    });
  }

  #start(): ChildProcess {
    const painter = fork(SCRIPT, {
      cwd: path.join(import.meta.dirname, '../..'),
      execArgv: ['--import', 'tsx'],
      stdio: ['ignore', 'ignore', 'pipe', 'ipc'],
      env: { ...process.env, UV_THREADPOOL_SIZE: THREADS },
    });
    let lastWords = '';
    painter.stderr?.on('data', (words) => (lastWords += String(words)));
    painter.on('message', (done: SheetDone) => this.#report(done));
    painter.on('exit', () => {
      this.#painter = undefined;
      const error = `the painter has died. ${lastWords}`;
      for (const id of this.#waiting.keys()) this.#report({ id, error, hasDied: true });
    });
    // The realm may end while the painter rests.
    painter.unref();
    painter.channel?.unref();
    if (painter.stderr instanceof Socket) painter.stderr.unref();
    return painter;
  }

  #report(report: Report): void {
    const take = this.#waiting.get(report.id);
    this.#waiting.delete(report.id);
    take?.(report);
  }
}
