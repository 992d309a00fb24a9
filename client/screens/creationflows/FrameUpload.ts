/*
 * Posts a file field and some hidden fields into an iframe and reads the server's answer from the
 * text of that frame. Each upload() begins a new attempt, fills in the fields, puts a new frame
 * beside the form and submits. The answer, the timer or giving up ends it, and each of these
 * removes the frame.
 */
import { $new } from '../../framework/dom/ElementSet.ts';
import { startTimeout, stopTimer } from '../../framework/pages/timers.ts';
import { getImageUploadUrl } from '../../players/image/imageUrls.ts';
import type { ImageFlowSide } from './Attempt.ts';
import { UPLOAD_PATIENCE } from './uploadForm.ts';

/**
 * The form's target and the frame's name must be the same, or the answer would open elsewhere.
 */
const TARGET = 'iframe_upload_target';

/** Sends a form into a hidden frame, which old browsers can do. Nothing is checked before; the server's answer decides. */
export class FrameUpload {
  readonly $form = $new('form');
  readonly #flow: ImageFlowSide;
  readonly #fields: Record<'taid' | 'referrerType' | 'imageDataUrl', HTMLInputElement>;
  #frame: HTMLIFrameElement | undefined;

  constructor(flow: ImageFlowSide, field: HTMLInputElement) {
    this.#flow = flow;
    this.$form.attr('method', 'post').attr('enctype', 'multipart/form-data').attr('target', TARGET);
    this.$form.append(field).hide();
    const hidden = (name: string) => {
      const input = document.createElement('input');
      Object.assign(input, { type: 'hidden', name });
      this.$form.append(input);
      return input;
    };
    this.#fields = {
      imageDataUrl: hidden('imageDataUrl'),
      taid: hidden('taid'),
      referrerType: hidden('referrerType'),
    };
  }

  upload(): void {
    const attempt = this.#flow.begin();
    this.#fields.taid.value = String(this.#flow.getToAccount() ?? 0);
    this.#fields.referrerType.value = String(this.#flow.getCreateContext());
    // A frame left from an earlier upload would bear the same name as the new one.
    this.#frame?.remove();
    const frame = document.createElement('iframe');
    this.#frame = frame;
    frame.name = TARGET;
    frame.hidden = true;
    // The frame has to be in the document before the submit, and after() needs the form itself to
    // have a parent.
    this.$form.attr('action', getImageUploadUrl()).after(frame);
    const timer = startTimeout(
      () => {
        frame.remove();
        attempt.fail({});
      },
      UPLOAD_PATIENCE,
      true,
    );
    const end = () => {
      stopTimer(timer);
      frame.remove();
    };
    // Giving up stops the timer as well, so it can't fire later.
    attempt.stopWith(end);
    frame.addEventListener('load', () => {
      const body = frame.contentDocument?.body.textContent ?? '';
      if (!body.trim()) return; // the empty page that a frame begins with
      end();
      // "ResponseCode=413;" fails with status 413; a text without such a code is read as JSON with
      // an id.
      const [, status] = /ResponseCode=(\d+);/.exec(body) ?? [];
      if (status) attempt.fail({ status: Number(status) });
      else attempt.take(body);
    });
    (this.$form.get() as HTMLFormElement).submit();
  }
}
