import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** What the encoder, a program in WebAssembly, offers. */
interface Core {
  /** How the last run ended; 0: well. */
  ret: number;
  /** Its own files, in memory. */
  FS: {
    writeFile(name: string, content: Uint8Array): void;
    readFile(name: string): Uint8Array;
    unlink(name: string): void;
  };
  exec(...options: string[]): number;
  setLogger(listener: (line: { message: string }) => void): void;
  reset(): void;
}

const require = createRequire(import.meta.url);

/** Runs the encoder. It blocks everything else, so it belongs into a process of its own. */
export class Encoder {
  readonly #core: Core;
  #log: string[] = [];

  static async load(): Promise<Encoder> {
    // It believes that it runs in a browser's worker.
    Object.assign(globalThis, { self: globalThis, location: { href: '' } });
    const create = require('@ffmpeg/core') as (options: { wasmBinary: Uint8Array }) => Promise<Core>;
    return new Encoder(await create({ wasmBinary: readFileSync(require.resolve('@ffmpeg/core/wasm')) }));
  }

  private constructor(core: Core) {
    this.#core = core;
    core.setLogger(({ message }) => this.#log.push(message));
  }

  write(name: string, content: Uint8Array): void {
    this.#core.FS.writeFile(name, content);
  }

  /** Takes a finished file out of its memory; nothing where there is none. */
  take(name: string): Uint8Array | undefined {
    try {
      const content = this.#core.FS.readFile(name);
      this.#core.FS.unlink(name);
      return content;
    } catch {
      return undefined;
    }
  }

  /** Returns whether it ended well, and what it has said meanwhile. */
  run(options: string[]): { isGood: boolean; log: string } {
    this.#log = [];
    this.#core.reset();
    this.#core.exec('-nostdin', '-hide_banner', ...options);
    return { isGood: this.#core.ret === 0, log: this.#log.join('\n') };
  }
}
