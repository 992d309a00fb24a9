/*
 * Decides whether a closed socket ends this run of the client or is left to the transport's own
 * recovery. The close code and the JSON in its reason lead to a reload, an end message or nothing,
 * and the returned boolean tells the transport which it was. Reload orders leave their time in
 * sessionStorage, which outlasts a reload, so that a loop is noticed.
 */
import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import { CLOSE_COOKIE_MISSING, type CloseReason } from '../../../contract/packets.ts';
import { showAlert } from '../dialogs/showAlert.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { pavrin } from '../pavrin.ts';
import { build } from '../start/build.ts';
import { reloadAppWithReason } from '../start/reload.ts';
import { Lumt } from '../texts/Lumt.ts';
import { keep } from '../util/keep.ts';
import type { TransportOwner } from './Transport.ts';
import { WITHOUT_WEBSOCKET } from './withoutWebsocket.ts';

const KEY = 'lastAutoReload';
/** Two ordered reloads this close together are a loop. */
const LOOP = 10_000;

type Pipe = Pick<TransportOwner, '_shutDownBeforeReload'>;

/** Does what the server asks for by closing the socket. False where it asks for nothing: an ordinary close. */
export function handleServerClose(pipe: Pipe, { code, reason }: CloseEvent): boolean {
  if (code === AppReloadReason.SERVER_WEBSESSION_CREATE_EXCEPTION) {
    reloadAppWithReason(code);
    return true;
  }
  // Codes from 4000 up are free for applications, so only their reason is read as JSON.
  const wish = code >= 4000 ? readReason(reason) : {};
  if (wish.autoReload) {
    reloadOnOrder(pipe, code, wish);
    return true;
  }
  if (wish.shutdownLumt) {
    pavrin.shutDownWithEndMsg(wish.shutdownLumt);
    return true;
  }
  return false;
}

function readReason(reason: string): CloseReason {
  try {
    // The text `null` parses without an error, so it needs its own fallback before fields are
    // read.
    return (JSON.parse(reason || '{}') ?? {}) as CloseReason;
  } catch {
    console.log(`Unreadable close reason: ${reason}`);
    return {};
  }
}

function reloadOnOrder(pipe: Pipe, code: number, { reloadMsg }: CloseReason): void {
  const now = Date.now();
  // Without an earlier order the gap is infinite and the reload goes ahead. After one at 50,000
  // ms, another at 57,000 is only 7,000 later and does not reload at once.
  const last = Number(sessionStorage.getItem(KEY) ?? Number.NEGATIVE_INFINITY);
  keep(sessionStorage, KEY, now);
  pipe._shutDownBeforeReload();
  if (now - last > LOOP) {
    reloadAppWithReason(code);
    return;
  }
  const support = BrowserSupport.get();
  if (support.isDeviceApp() && support.isAndroid() && code === CLOSE_COOKIE_MISSING) {
    // Stored before the reload, because `_connect` looks for it at the next start and then opens
    // no socket.
    keep(localStorage, WITHOUT_WEBSOCKET, 'true');
    reloadAppWithReason(code, 'Browser WS does not support cookies');
    return;
  }
  const message =
    (reloadMsg || Lumt.get(support.isChrome() ? 2618 : 1516)) +
    (build.isDebugTarget ? `\n${code}` : '') +
    (code === CLOSE_COOKIE_MISSING ? '' : ` (code ${code})`);
  showAlert(message, Lumt.get(1215), Lumt.get(1214), () => reloadAppWithReason(code, 'reloadMsg'));
}
