import { type Exchange, HttpError } from '../framework/web/Exchange.ts';

/** Sends the system's browser on to another site, and to nothing but a site. */
export function redirect(exchange: Exchange): void {
  const address = exchange.query.get('url') ?? '';
  if (!URL.canParse(address) || !/^https?:$/.test(new URL(address).protocol)) {
    throw new HttpError(400, 'Only web addresses can be opened');
  }
  exchange.redirect(new URL(address).href);
}
