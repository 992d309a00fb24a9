import { withoutPageValues } from '../environment/BrowserSupport.ts';

export const SELECT_HOST = 'selecthost';

/** Whether the player wants to pick a community, where the page's own server would be taken. */
export const wantsToPickHost = (): boolean =>
  sessionStorage.getItem(SELECT_HOST) !== null || withoutPageValues(window.location.href).includes(SELECT_HOST);
