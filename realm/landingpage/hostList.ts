import type { HostList } from '../../contract/landingpage.ts';
import type { Realm } from '../framework/Realm.ts';
import { clientOf } from '../framework/web/clientOf.ts';
import type { Exchange } from '../framework/web/Exchange.ts';

/** Flag code and name of each community, in its own language. */
const COMMUNITIES = {
  dk: 'Danmark',
  no: 'Norge',
  se: 'Sverige',
  fi: 'Suomi',
  pl: 'Polska',
  nl: 'Nederland',
  de: 'Deutschland',
  en: 'English',
  kr: '한국',
};

/** Lists the communities. On one machine they all live in this realm, under the name by which the client has reached it. */
export async function sendHostList(exchange: Exchange, realm: Realm): Promise<void> {
  const list: HostList = {
    hostList: Object.entries(COMMUNITIES).map(([c, text]) => ({ hostName: exchange.host, text, c })),
  };
  const altered = realm.meddler?.alters(clientOf(realm, exchange.request), exchange.path, list) ?? list;
  await exchange.sendJson(altered, { 'access-control-allow-origin': '*' }); // clients of any page may look where to go
}
