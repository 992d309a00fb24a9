import type { Flag } from './accounts.ts';
import type { Ignored, Nothing } from './message.ts';

export interface NoticeMessages {
  /** A pop-up was closed (`t` its trigger), or with `t` 2 and an `id` is asked for. */
  'account.overlay.check': { request: { t: number; id?: number }; answer: Ignored };
  'friendfinder.reminder.dontshow': { request: Nothing; answer: Ignored };
}

export interface NoticePushes {
  /** A pop-up of the server: its trigger and its markup. */
  'show.popup': { p: 'fixedsize' | 'fullsize'; h: string; t: number };
  'show.ff.reminder': { s: Flag };
}
