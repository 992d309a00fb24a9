import { insertMarkup } from '../dom/markup.ts';
import { plainText } from '../dom/plainText.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { addCallbackOnOpeningStartpage } from '../start/startPage.ts';
import { user } from '../start/user.ts';
import { stampAddresses } from '../util/trackingPixel.ts';

/** Seconds after the start page has opened, and markup. */
export type BannerTag = [seconds: number, markup: string];

/** What is written in one go is inserted in one go. */
const INSERT_DELAY = 100;

const EXTERNAL_SCRIPT = /<script\b[^>]*?\bsrc\s*=\s*(["'])(.*?)\1[^>]*>([\s\S]*?)<\/script>/i;

/**
 * Inserts the realm's banners into the running page. Their scripts write into the document as if it were still loading,
 * which would erase the page now: what they write is caught, and goes in step by step, one external script at a time.
 */
export class BannerController {
  static #instance: BannerController | undefined;

  #buffer = '';
  #nextStep: Timer | undefined;
  #waitingForScript = false;
  #scripts = 0;

  static init(bannerTags?: BannerTag[]): void {
    BannerController.#instance = new BannerController(bannerTags);
  }

  static get(): BannerController {
    if (!BannerController.#instance) throw new Error('BannerController called before it was initialized');
    return BannerController.#instance;
  }

  private constructor(bannerTags: BannerTag[] | undefined) {
    document.write = (...texts: unknown[]) => this.#write(texts.join(''));
    document.writeln = (...texts: unknown[]) => this.#write(`${texts.join('')}\n`);
    if (!bannerTags) return;
    addCallbackOnOpeningStartpage(() => {
      for (const tag of bannerTags) this.#schedule(tag);
    });
  }

  #schedule([seconds, markup]: BannerTag): void {
    const delay = seconds * 1000;
    const text = stampAddresses(markup, Date.now() + delay);
    const insert = () => {
      if (user.current) this.#write(text);
      else console.log('A banner is dropped: nobody is logged in');
    };
    startTimeout(insert, delay, true);
  }

  #write(text: string): void {
    this.#buffer += text;
    this.#planStep();
  }

  #planStep(): void {
    if (this.#waitingForScript || !this.#buffer) return;
    stopTimer(this.#nextStep);
    this.#nextStep = startTimeout(() => this.#insert(), INSERT_DELAY, true);
  }

  #insert(): void {
    let text = this.#buffer;
    this.#buffer = '';
    const script = EXTERNAL_SCRIPT.exec(text);
    if (script) {
      // What the script writes has to come after what stands behind it now.
      this.#buffer = text.slice(script.index + script[0].length);
      text = text.slice(0, script.index);
      this.#load(plainText(script[2] ?? ''), script[3] ?? ''); // "&amp;" in markup is "&" in an address
    }
    const content = document.createElement('div');
    insertMarkup(content, text);
    document.body.append(...content.childNodes);
    this.#planStep();
  }

  #load(address: string, code: string): void {
    const number = ++this.#scripts;
    const script = document.createElement('script');
    const goOn = () => {
      this.#waitingForScript = false;
      this.#planStep();
    };
    script.onload = () => {
      console.log(`Loaded script ${number} ${address}`);
      goOn();
    };
    script.onerror = goOn;
    script.text = code;
    script.src = address;
    this.#waitingForScript = true;
    document.head.append(script);
  }
}
