/*
 * Gathers what is known about the client and its device, posts it to the game server's `/session`
 * address and puts the reply to use before start-up goes on. In the iOS app the post waits until
 * the device id has been read; elsewhere it goes out at once. Only a reply whose `success` is
 * exactly true counts: its values go to the shared run state, analytics and `pavrin`, and
 * `onSuccess` follows when that is done. A refusal reaches `onError` as the reply itself, a failed
 * request as text.
 */
import type { SessionReply } from '../../../contract/landingpage.ts';
import type { LinkCommand } from '../../../contract/linkCommands.ts';
import { serverOrigin } from '../addresses.ts';
import { GameAnalytics } from '../analytics/GameAnalytics.ts';
import { AdvertisingIdentifierController } from '../device/AdvertisingIdentifierController.ts';
import { PushNotificationWrapper } from '../device/PushNotificationWrapper.ts';
import { BrowserSupport, withoutPageValues } from '../environment/BrowserSupport.ts';
import { formatAjaxError, httpJson } from '../http.ts';
import { pavrin } from '../pavrin.ts';
import { keep } from '../util/keep.ts';
import { CrashReportController } from './CrashReportController.ts';
import { type Description, describeClient, REPORT, SESSION_HEADERS } from './describeClient.ts';
import { keepDeviceId, readDeviceId } from './deviceId.ts';
import { runState } from './runState.ts';

const TIMEOUT = 30_000;
const CACHED_ASID = 'cached_asid';

/**
 * Both are called while the reply is being handled, before `onSuccess`, so neither can count on
 * what starts after it.
 */
export interface SessionNeeds {
  runCommand(command: LinkCommand): void;
  showGocode(gocode: string): void;
}

function describeDevice(): Description {
  const support = BrowserSupport.get();
  const { device } = window.deviceBridge ?? {};
  const about: Description = device
    ? {
        pg_model: device.model,
        pg_platform: support.isHuawei() ? 'Huawei' : device.platform,
        pg_os_version: device.version,
        pg_uuid: device.uuid,
      }
    : {};
  // A page opened from a file has no host name, so its whole address is sent instead.
  if (support.isBrowserClient()) about['browser_client_host'] = window.location.hostname || window.location.href;
  if (support.isDeviceApp() && support.isIos()) {
    // JSON drops undefined but keeps null, so the key is sent even when there is no token.
    about['push_token'] = PushNotificationWrapper.get().getIOSPushToken() ?? null;
    about['asid'] = AdvertisingIdentifierController.get().getAsid() ?? null;
    // Must be read before `rememberAsid` overwrites the entry, or the server would get the present
    // identifier twice.
    about['asid_local_storage'] = localStorage.getItem(CACHED_ASID);
  } else if (support.isDeviceApp() && support.isAndroid()) {
    about['push_token'] = PushNotificationWrapper.get().getGCMPushToken() ?? null;
    if (support.isHuawei()) about['hms'] = 1;
  }
  return about;
}

/**
 * Opens an HTTP session with the game server, on whose cookie the pipe relies.
 * `onError` gets the server's refusal, or the text of a failed request.
 */
export function createSession(
  hostName: string,
  needs: SessionNeeds,
  onSuccess: () => void,
  onError: (refusal: SessionReply | string) => void,
): void {
  const address = `${serverOrigin(hostName)}/session`;
  const send = (body: Description) => {
    httpJson(
      address,
      {
        method: 'POST',
        uncached: true,
        timeout: TIMEOUT,
        withCredentials: true,
        headers: SESSION_HEADERS,
        body: JSON.stringify(body),
      },
      (answer) => {
        // An empty answer becomes an object without `success` and so ends as a refusal instead of
        // throwing.
        const reply = (answer ?? {}) as SessionReply;
        if (reply.success !== true) {
          console.log('Error creating session: ', reply);
          onError(reply);
          return;
        }
        openSession(reply, needs);
        onSuccess();
      },
      (failure) => onError(formatAjaxError(failure, address)),
    );
  };

  const body = { ...describeClient(CrashReportController.get().didRecoverFromCrash()), ...describeDevice() };
  const support = BrowserSupport.get();
  if (!support.isDeviceApp() || !support.isIos()) {
    send(body);
    return;
  }
  readDeviceId((uid, isNew) => {
    // A new id is kept without waiting for the reply, so even after a refused session the next
    // start can send the same one.
    send({ ...body, uid });
    if (isNew) keepDeviceId(uid);
  });
}

function openSession(reply: SessionReply, needs: SessionNeeds): void {
  if (reply.evalAction) {
    try {
      needs.runCommand(reply.evalAction);
    } catch (error) {
      console.error('The action of the session reply failed', error); // start-up must not end with it
    }
  }
  if (reply.sid) runState.J_ID = reply.sid;
  if (reply.did) runState.DEVICE_ID = reply.did;
  if (reply.sessid && reply.realm) GameAnalytics.get().init(reply.sessid, reply.sessid, reply.realm);
  if (reply.preferHttps) pavrin.setPreferHttps();
  if (reply.gocode) needs.showGocode(reply.gocode);
  else if (withoutPageValues(window.location.href).includes('gocode')) needs.showGocode('TEST123');
  // The report is dropped only once a session is open; after a failed attempt it is still stored
  // and goes out with the next one.
  for (const key of REPORT) sessionStorage.removeItem(key);
  rememberAsid();
}

/** So that the next session can tell the server which identifier the phone had before. */
function rememberAsid(): void {
  const support = BrowserSupport.get();
  const asid = support.isDeviceApp() && support.isIos() ? AdvertisingIdentifierController.get().getAsid() : undefined;
  if (asid) keep(localStorage, CACHED_ASID, asid);
}
