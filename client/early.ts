import type { SessionReply } from '../contract/landingpage.ts';
import type { Early } from './framework/early.ts';
import { BrowserSupport, withoutPageValues } from './framework/environment/BrowserSupport.ts';
import { socketAddress } from './framework/pipe/sessionQuery.ts';
import { WITHOUT_WEBSOCKET } from './framework/pipe/withoutWebsocket.ts';
import { describeClient, SESSION_HEADERS } from './framework/start/describeClient.ts';
import { wantsToPickHost } from './framework/start/hostWish.ts';
import { framePage } from './framework/start/framePage.ts';
import { styleSheets } from './framework/start/styleSheets.ts';
import { LOGIN_KEY } from './framework/util/loginKey.ts';

// The build writes this script into the browser's page: what the start needs in any case is on its way before the client
// itself has come. `framework/early.ts` hands it out.

const early: Early = { requests: {} };
window.early = early;

function send(method: string, path: string, headers: Record<string, string> = {}, body?: string): XMLHttpRequest {
  const request = new XMLHttpRequest();
  request.open(method, method === 'POST' ? `${path}?_=${Date.now()}` : path);
  if (method === 'GET') request.setRequestHeader('Cache-Control', 'max-age=0'); // kept files come again only when changed
  for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
  request.send(body);
  early.requests[`${method} ${path}`] = request;
  return request;
}

/** The client opens its line as soon as it has a session. */
function openLine(reply: string): void {
  const { success, sid } = JSON.parse(reply) as SessionReply;
  if (success !== true || !sid || localStorage.getItem(WITHOUT_WEBSOCKET)) return;
  if (!withoutPageValues(window.location.href).includes('comet'))
    early.socket = new WebSocket(socketAddress(window.location.host, sid));
}

if (BrowserSupport.get().supportsLocalStorage() && !wantsToPickHost()) {
  const session = send('POST', '/session', SESSION_HEADERS, JSON.stringify(describeClient(false)));
  session.addEventListener('load', () => {
    if (session.status === 200) openLine(session.responseText);
  });
}
for (const { address: href } of styleSheets()) {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'style', href });
  document.head.append(link);
}
for (const page of ['/framework/outerframe.fjor', '/landingpage/landingpage.fjor'])
  send('GET', page, { 'X-Pavrin': 'html' });
send('GET', '/lumt?id=0');
for (const name of ['overlayTemplates', 'templates']) send('GET', `/templates/${name}.fjor`, { 'X-Pavrin': 'html' });
// Whoever was here before is logged in by this key, and most come back to their own wall.
if (localStorage.getItem(LOGIN_KEY)) {
  send('GET', `/framework/${framePage()}.fjor`, { 'X-Pavrin': 'html' });
  send('GET', '/walls/wallm.fjor', { 'X-Pavrin': 'content' });
}
