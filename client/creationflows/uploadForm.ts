/*
 * Posts a form and reports to an `Attempt`: the start, the progress, then the new picture's id or
 * a failure.
 */
import { formatAjaxError, httpJson } from '../framework/http.ts';
import { getImageUploadUrl } from '../image/imageUrls.ts';
import type { Attempt } from './Attempt.ts';

/** Pictures that take longer than this, in ms, are stuck. */
export const UPLOAD_PATIENCE = 20_000;

/** Sends a form with a picture. */
export function uploadForm(attempt: Attempt, form: FormData): void {
  attempt.start();
  const stop = httpJson(
    getImageUploadUrl(),
    {
      method: 'POST',
      body: form,
      timeout: UPLOAD_PATIENCE,
      withCredentials: true,
      onProgress: (progress) => attempt.progress(progress),
    },
    (answer) => attempt.succeed((answer as { id: number }).id),
    (failure) => {
      // A timeout is reported as inline, without status or text; other failures carry both.
      if (failure.statusWord === 'timeout') attempt.fail({ isInline: true });
      else attempt.fail({ status: failure.status, errorText: formatAjaxError(failure) });
    },
  );
  // `stop` exists only once the request is made, so the attempt receives it last.
  attempt.stopWith(stop);
}
