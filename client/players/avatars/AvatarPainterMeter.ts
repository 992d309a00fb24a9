import { $new } from '../../framework/dom/ElementSet.ts';
import { startInterval } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';

const PERIOD = 100;

export interface PaintFigures {
  waiting: number;
  asked: number;
  /** Of all pictures painted so far. */
  bytes: number;
  isPaused: boolean;
}

/** For developers: a strip at the lower edge that tells how painting goes on, and a log of it. */
export class AvatarPainterMeter {
  static #current: AvatarPainterMeter | undefined;

  readonly #$strip = $new('div').css({
    position: 'fixed',
    left: 0,
    bottom: 0,
    width: 400,
    height: 18,
    'z-index': 99_999,
    background: 'white',
    font: '12px/18px sans-serif',
  });
  /** Pictures with an address of their own, whose loading the meter has seen begin, and end. */
  #loading = 0;
  #loaded = 0;
  #loadedLocally = 0;

  constructor(figures: () => PaintFigures) {
    AvatarPainterMeter.#current = this;
    this.#$strip.appendTo(document.body);
    startInterval(() => this.#show(figures()), PERIOD, pavrin.getGlobalPage());
  }

  static log(...words: unknown[]): void {
    if (AvatarPainterMeter.#current) console.log(...words.map(String));
  }

  static countLoading(): void {
    if (AvatarPainterMeter.#current) AvatarPainterMeter.#current.#loading++;
  }

  static countLoaded(name: string, address: string): void {
    const meter = AvatarPainterMeter.#current;
    if (!meter) return;
    const isLocal = address.includes('assets/');
    meter.#loaded++;
    if (isLocal) meter.#loadedLocally++;
    console.log(`  Found asset ${isLocal ? 'LOCALLY' : 'NON-LOCALLY'}   ${name}   ${address}`);
  }

  #show({ waiting, asked, bytes, isPaused }: PaintFigures): void {
    const pictures = `loading=${this.#loading}/${this.#loaded} (locally=${this.#loadedLocally})`;
    const size = `${Math.round(bytes / 1024)} KB`;
    this.#$strip.text(`Painting=${waiting}/${asked}, ${pictures}, ${size}${isPaused ? ' paused' : ''}`);
  }
}
