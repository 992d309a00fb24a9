import type { Feature } from '../framework/Feature.ts';
import { clients } from './clients.ts';
import { sendHostList } from './hostList.ts';
import { landingPage } from './landingPage.ts';
import { keyTable } from './logins.ts';
import { openSession } from './session.ts';
import { sendTexts } from './textTable.ts';

/** The way into the world: session, texts, landing page. */
export const landingpage = {
  name: 'entry',
  steps: [(store) => store.exec(keyTable)],
  handlers: { ...landingPage, ...clients },
  addresses: {
    '/session': { post: openSession },
    '/hostlist': { get: sendHostList, post: sendHostList },
    '/lumt': { get: sendTexts },
  },
} satisfies Feature;
