import { ConsentType } from '../../contract/codes/accounts.ts';
import type { Store } from '../store.ts';

/** Query for those who have taken their consent back. Until there is a new one nobody else sees what they have shown. */
export const WITHDRAWN = `select player from consents where type = ${ConsentType.CONSENT_WITHDRAWN}`;

/** Condition for messages from before that. What somebody sends in Tesku Lite is for others to read. */
export const IS_WITHDRAWN = `exists (
  select 1 from consents where player = sender and type = ${ConsentType.CONSENT_WITHDRAWN} and given >= sent)`;

/** Whether what `owner` has written and shown is hidden from this viewer. */
export const isHidden = (store: Store, viewer: number, owner: number): boolean =>
  viewer !== owner && store.row(`select 1 where ? in (${WITHDRAWN})`, owner) !== undefined;
