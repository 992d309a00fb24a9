import { uncachedAddress } from '../http.ts';
import { isOwnOrigin, parseRelativeUrl } from './pageAddresses.ts';

/** Fetches a file that a page file includes. The page needs it in one piece, so this waits for the answer. */
export function includeFile(url: string): { status: number; text: string } {
  const request = new XMLHttpRequest();
  try {
    request.open('GET', uncachedAddress(parseRelativeUrl(url)), false);
    request.setRequestHeader('X-Pavrin', 'fjor_include');
    request.send();
  } catch (error) {
    console.log(error);
    return { status: 0, text: '' };
  }
  if (!isOwnOrigin(request.responseURL || url)) return { status: 403, text: '' };
  return { status: request.status, text: request.responseText };
}
