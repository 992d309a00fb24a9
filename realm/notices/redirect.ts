import { type Exchange, HttpError } from '../framework/web/Exchange.ts';

/** What a phone's browser may be sent to: a site, or a page of an app store. */
const OUTSIDE = /^(https?|market|itms-apps):$/;

/** Sends the system's browser on to where a link of the phone app leads. */
export function redirect(exchange: Exchange): void {
  const address = exchange.query.get('url') ?? '';
  if (!URL.canParse(address) || !OUTSIDE.test(new URL(address).protocol)) {
    throw new HttpError(400, 'Only sites and app stores can be opened');
  }
  exchange.redirect(new URL(address).href);
}
