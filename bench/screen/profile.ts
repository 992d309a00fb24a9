/// <reference types="vite/client" />
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { AccountDataStore } from '../../client/players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../client/players/accounts/ClientContext.ts';
import { ClientData } from '../../client/players/accounts/ClientData.ts';
import { AvatarPaintController } from '../../client/players/avatars/AvatarPaintController.ts';
import { AssetLoader } from '../../client/framework/assets/AssetLoader.ts';
import { $new } from '../../client/framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../client/framework/environment/LayoutTarget.ts';
import { Page } from '../../client/framework/pages/Page.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { setTemplates } from '../../client/framework/pages/template.ts';
import { installPavrin, pavrin } from '../../client/framework/pavrin.ts';
import { Lumt } from '../../client/framework/texts/Lumt.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import markup from '../../client/screens/profile/Profile.template.fjor?raw';
import { ProfileController } from '../../client/screens/profile/ProfileController.ts';
import { accountRecord, playerRecord } from '../../client/testing/records.ts';
import type { ProfileAnswer } from '../../contract/profile.ts';
import { describe, type Description, draw } from './inReact.ts';

/**
 * The account whose profile is shown when no other is named.
 */
const OWN = 1;

/**
 * Apart from the account's id, each profile gets the same content, so the walls differ little in
 * what has to be built.
 */
const answer = (accountId: number): ProfileAnswer => ({
  wallAccount: accountRecord(accountId),
  profile: { accountId, img0: 1, img1: 2, img2: 3, img3: 4, text: 'I love kites, my hare and drawing. #kites' },
  blockMask: 0,
  friendCount: 64,
  badges: [33, 61, 31, 62, 34, 68].map((id) => [id, 1, 1_700_000_000]),
  achievements: {},
});

/** A client whose server answers at once and whose figures stay unpainted. */
async function setUp(): Promise<void> {
  const answers: Record<string, (request: { accountId: number }) => object> = {
    'realmData.get': () => ({ realmName: 'EN', serverTime: Date.now() }),
    'profile.get': ({ accountId }) => answer(accountId),
  };
  // Requests are answered within the call itself, so a profile that asks while it is being built
  // has its data inside the timed span.
  Object.assign(Page.prototype, {
    addPipeListener: () => undefined,
    pipeRequest(handle: string, request: never, onSuccess?: (handle: string, body: object) => void) {
      onSuccess?.(handle, answers[handle]?.(request) ?? {});
    },
  });
  Object.assign(Lumt, { get: (id: number) => `Text ${id}` });
  Object.assign(AvatarPaintController, { get: () => ({ paintAvatar: () => undefined }) });
  LayoutTarget.store('w768');
  // The container in here is the one that place looks up; both contenders build into it.
  document.body.innerHTML = `<div id="pavrin_content"><div id="frame"><div class="cloth">
    <div class="profile-container"></div></div></div><div id="overlayContainer"></div></div>`;
  installPavrin(new Pavrin());
  setTemplates($new('div').html(markup.replaceAll(/<fjor:[^>]*>/g, '')));
  RealmUtil.init(
    () => undefined,
    () => undefined,
  );
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  AccountDataStore.init(() => undefined);
  ClientContext.get().setClientData(new ClientData(playerRecord));
}

/**
 * Looked up at each call, because setUp replaces the whole body. It must have run before this is
 * used.
 */
const place = (): HTMLElement => document.querySelector('.profile-container') as HTMLElement;

/**
 * Empty until start has described a finished profile; react draws from it.
 */
let described: Description = '';
let root: Root | undefined;

/** Leaves the profile before, as on the way from one wall to the next. */
function leave(): void {
  // The page is unloaded first, then React's root. React takes out its own nodes, so it has to be
  // unmounted before the container is emptied, or it would look for children that are gone.
  pavrin.getPage().doUnload();
  root?.unmount();
  root = undefined;
  place().replaceChildren();
}

/** Until it is laid out, in ms. */
function timeOf(build: () => void): number {
  leave();
  // Asking for the size makes the browser lay out what leave has changed, so that this work is not
  // charged to the build that follows.
  place().getBoundingClientRect();
  const began = performance.now();
  build();
  // Makes the browser lay out the new elements before the clock is read; otherwise that would
  // happen later and go uncounted.
  place().getBoundingClientRect();
  return performance.now() - began;
}

const ours = (accountId = OWN): number =>
  timeOf(() => {
    // The constructor is all that is called, so the building it does is what gets timed.
    new ProfileController(accountId);
  });

const react = (): number =>
  timeOf(() => {
    // Kept outside the function so that the next leave can unmount it.
    root = createRoot(place());
    // Without flushSync, render would only schedule the work and the clock would stop too early.
    // Making React's elements from the description is part of the time.
    flushSync(() => root?.render(draw(described)));
  });

const CONTENDERS = { ours, react };

Object.assign(globalThis, {
  measurements: {
    async start(): Promise<void> {
      await setUp();
      // Shows a profile once so that there is something to describe: React is later given the very
      // elements that the client built. Buttons get a click handler in the description.
      ours();
      described = describe(place().firstElementChild as Element, 'button');
    },

    /** ms for ten profiles, one after the other. */
    showTen(contender: keyof typeof CONTENDERS): number {
      let time = 0;
      // Clearing away the profile before is left out of the sum, since timeOf starts its clock
      // after that.
      for (let i = 0; i < 10; i++) time += CONTENDERS[contender]();
      return time;
    },

    visit(from: number, to: number): void {
      // The end is not included: from 0 to 3 shows the accounts 100, 101 and 102. Each visit goes
      // to another account, unlike showTen, which repeats one.
      for (let account = from; account < to; account++) ours(100 + account);
    },
  },
});
