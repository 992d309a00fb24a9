import { formatAjaxError, httpJson } from '../../framework/http.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { getImageUploadUrl } from '../../players/image/imageUrls.ts';
import type { Attempt } from './Attempt.ts';

/** A picture that hasn't moved for so long, in ms, is stuck. On a slow line a large one takes longer than that in all. */
export const UPLOAD_PATIENCE = 20_000;

/** Sends a form with a picture, be it that of a room. */
export function uploadForm(attempt: Attempt, form: FormData, roomId?: number): void {
  if (attempt.isOver()) return;
  let patience: Timer | undefined;
  const end = () => stopTimer(patience);
  const wait = () => {
    end();
    patience = startTimeout(
      () => {
        stop();
        attempt.fail({});
      },
      UPLOAD_PATIENCE,
      true,
    );
  };
  const stop = httpJson(
    getImageUploadUrl(),
    {
      method: 'POST',
      body: form,
      withCredentials: true,
      onProgress: (progress) => {
        wait();
        attempt.progress(progress);
      },
    },
    (answer) => {
      end();
      attempt.succeed((answer as { id: number }).id, roomId);
    },
    (failure) => {
      end();
      console.warn(formatAjaxError(failure, 'picture'));
      attempt.fail(failure);
    },
  );
  wait();
  attempt.stopWith(() => {
    end();
    stop();
  });
}
