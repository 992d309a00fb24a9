import { HttpError } from '../framework/web/Exchange.ts';

const LINE = '\r\n';
/** More than any form of ours has: a body can hold millions, and all others would wait while they are read. */
const MOST_FIELDS = 20;

/**
 * The fields of a form with files, as browsers and phones send it. Files are pieces of the body, which can be large:
 * nothing is copied, and nobody else has to wait while it is read.
 */
export class UploadForm {
  readonly #texts = new Map<string, string>();
  readonly #files = new Map<string, Buffer>();

  constructor(body: Buffer, contentType: string) {
    const [, quoted, plain] = /boundary=(?:"([^"]+)"|([^\s;]+))/i.exec(contentType) ?? [];
    const border = `--${quoted ?? plain}`;
    let at = body.indexOf(border);
    if (at < 0) throw new HttpError(400, 'This is no form');
    at += border.length;
    for (let fields = 0; body.toString('latin1', at, at + 2) !== '--'; fields++) {
      if (fields === MOST_FIELDS) throw new HttpError(400, 'This form has too many fields');
      const content = body.indexOf(LINE + LINE, at) + 2 * LINE.length;
      const end = body.indexOf(LINE + border, content);
      if (content < 2 * LINE.length || end < 0) throw new HttpError(400, 'This form is cut off');
      this.#add(body.toString('utf8', at, content), body.subarray(content, end));
      at = end + LINE.length + border.length;
    }
  }

  text(name: string): string | undefined {
    return this.#texts.get(name);
  }

  file(name: string): Buffer | undefined {
    return this.#files.get(name);
  }

  #add(head: string, content: Buffer): void {
    const [, name] = /;\s*name="([^"]*)"/i.exec(head) ?? [];
    if (name === undefined) return;
    if (/;\s*filename\*?=/i.test(head)) this.#files.set(name, content);
    else this.#texts.set(name, content.toString());
  }
}
