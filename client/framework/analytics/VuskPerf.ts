import { $, $new } from '../dom/ElementSet.ts';

const MOST_FRAMES = 100;
const FRAMES_A_TEXT = 10;

/** For developers: shows in a corner how long the client takes from one animation frame to the next. */
export class VuskPerf {
  static #instance: VuskPerf | undefined;

  readonly #$box = $new('div').attr('id', 'fpsmeter');
  #times: number[] = [];
  #frames = 0;
  #lastFrame = 0;
  #frame = 0;
  #running = false;
  #repaints = false;

  static get(): VuskPerf {
    VuskPerf.#instance ??= new VuskPerf();
    return VuskPerf.#instance;
  }

  start(): void {
    $('#pavrin_content').prepend(this.#$box);
    this.#times = [];
    this.#frames = 0;
    this.#lastFrame = Date.now();
    this.#running = true;
    this.#nextFrame();
  }

  stop(): void {
    this.#running = false;
    this.#$box.remove();
  }

  /** Lays out the whole content anew in each frame, to see what that costs. */
  enableRepaints(): void {
    this.#repaints = true;
  }

  disableRepaints(): void {
    this.#repaints = false;
  }

  #measure(): void {
    const now = Date.now();
    const time = now - this.#lastFrame;
    this.#lastFrame = now;
    this.#times = [...this.#times, time].slice(-MOST_FRAMES);
    if (this.#frames++ % FRAMES_A_TEXT === 0) {
      const mean = this.#times.reduce((sum, one) => sum + one, 0) / this.#times.length;
      this.#$box.text(`paint: ${time.toFixed(2)} (${mean.toFixed(2)})`);
    }
    if (this.#repaints)
      $('#pavrin_content')
        .hide()
        .each((content) => content.getBoundingClientRect())
        .show();
    if (this.#running) this.#nextFrame();
  }

  #nextFrame(): void {
    cancelAnimationFrame(this.#frame);
    this.#frame = requestAnimationFrame(() => this.#measure());
  }
}
