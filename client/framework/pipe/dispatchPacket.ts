import { SystemErrorType } from '../../../contract/codes/startUp.ts';
import type { ErrorBody, ServerSignature } from '../../../contract/packets.ts';

import { pavrin } from '../pavrin.ts';
import { handleNotLoggedIn } from '../start/reload.ts';
import { Lumt } from '../texts/Lumt.ts';
import type { AnswerCache } from './AnswerCache.ts';
import { type OpenRequest, type PipeOwner, requestKey } from './listeners.ts';
import { reportPacketError } from './packetLog.ts';
import type { Pipe } from './Pipe.ts';

type Body = Record<string, unknown>;
type Asked = Pipe & { readonly answers: AnswerCache };

/** Names whose unheard answers are no surprise. */
const OFTEN_UNHEARD = new Set(['pipe.handshake', 'page.unload.subscriptions']);
/** Fields of a refusal that nobody can read. */
const MUTE = new Set(['errorType', 'isCustom', '_']);

/** Hands a packet to the global page's listeners, the current page's, and then to the request that it answers. */
export function dispatchPacket(pipe: Asked, signature: ServerSignature, body: Body): void {
  const { h: handle, r: answered, p: pageId } = signature;
  const pages = [pavrin.getGlobalPage(), pavrin.getPage()];
  for (const page of pages) callListeners(page, handle, body);

  const { errorType } = body;
  if (answered || errorType) {
    // A page that was left has emptied its list, so its late answers find nobody.
    const key = requestKey(handle, answered, pageId);
    const page = pages.find((one) => one.pipeListeners.has(key));
    const request = page?.pipeListeners.get(key) as OpenRequest | undefined;
    page?.pipeListeners.delete(key);
    if (errorType === SystemErrorType.ERROR_REQUEST_TIMEOUT) callOnError(request, handle, body);
    else if (errorType) handleError(request, handle, withWords(body as unknown as ErrorBody));
    else if (request && page) answer(pipe, page, request, signature, body);
    else if (!OFTEN_UNHEARD.has(handle)) {
      console.log(`Ignored response packet for handle '${handle}'. No listeners found. `);
    }
  }
}

/** One listener that fails keeps neither the others nor the request from their answer. */
function callListeners(page: PipeOwner, handle: string, body: Body): void {
  const listeners = page.pipeListeners.get(handle);
  if (!Array.isArray(listeners)) return;
  for (const listener of listeners.slice()) {
    try {
      listener(handle, body);
    } catch (error) {
      reportPacketError(handle, body, error);
    }
  }
}

function answer(pipe: Asked, page: PipeOwner, request: OpenRequest, { h, ctag }: ServerSignature, body: Body): void {
  const delivered = ctag === undefined ? body : pipe.answers.apply(h, ctag, body);
  if (delivered) request.onSuccess(h, delivered);
  // The server counts on an answer that this browser no longer has: without a tag it sends it whole.
  else pipe.doPipeRequest(page, h, request.jso, request.onSuccess, request.onError);
}

function callOnError(request: OpenRequest | undefined, handle: string, body: object): boolean {
  try {
    return request?.onError(handle, body) === true;
  } catch (error) {
    console.error(`Error in onError handler for handle: ${handle}`, error);
    return false;
  }
}

/** A refusal with neither words nor anything else to show gets some: whoever has pressed something hears that it is off. */
function withWords(body: ErrorBody): ErrorBody {
  const isMute = body.errorType === SystemErrorType.ERROR_CUSTOM && Object.keys(body).every((key) => MUTE.has(key));
  return isMute ? { ...body, errorText: Lumt.get(6900) } : body;
}

function handleError(request: OpenRequest | undefined, handle: string, body: ErrorBody): void {
  if (callOnError(request, handle, body)) return;
  if (body.errorType === SystemErrorType.ERROR_LOGIN_REQUIRED) {
    handleNotLoggedIn();
  } else if (!body.isCustom) {
    window.alert(`Received error response for handle '${handle}':\n\n${body.errorText}`);
  }
}
