/*
 * Brings the client up in a page without a server, for the scenes to build on. setStage replaces
 * the page's request method with a lookup in a table of answers, lays out the containers, loads
 * templates, realm texts, assets and clothes, and then logs a made-up player in. Callers add or
 * replace answers by message name and override fields of the player. The shared outfits object and
 * the topbar slot are filled on the way, so code that reads them has to wait for setStage.
 */
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../client/players/accounts/ClientContext.ts';
import { ClientData } from '../../../client/players/accounts/ClientData.ts';
import { fillWardrobe } from '../../../client/players/avatars/testing/fillWardrobe.ts';
import { AssetLoader } from '../../../client/framework/assets/AssetLoader.ts';
import { AudioClip } from '../../../client/framework/audio/AudioClip.ts';
import { Dimensions } from '../../../client/framework/Dimensions.ts';
import { $new } from '../../../client/framework/dom/ElementSet.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { Page } from '../../../client/framework/pages/Page.ts';
import { Pavrin } from '../../../client/framework/pages/Pavrin.ts';
import { installPavrin, pavrin } from '../../../client/framework/pavrin.ts';
import { RealmUtil } from '../../../client/framework/util/RealmUtil.ts';
import { accountRecord, playerRecord } from '../../../client/testing/records.ts';
import { topbar, type Topbar } from '../../../client/screens/topbar/slot.ts';
import type { ClientDataRecord } from '../../../contract/accounts.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import { GUIDES } from '../../../realm/accounts/guides.ts';
import { LEVEL_REWARDS, LEVELS, rewardsUpTo } from '../../../realm/levels/levels.ts';
import { prepare } from './prepare.ts';

/** Answers of a server that isn't there, by message name. */
export type Answers = Record<string, (request: never) => object>;

/** Avatar strings of people who are dressed from the catalogue. */
interface Outfits {
  girls: string[];
  boys: string[];
  marel: string;
  toben: string;
}

/** There once the stage is set. */
export const outfits = {} as Outfits;

async function dressEverybody(): Promise<void> {
  const items = (await (await fetch('/items.json')).json()) as { all: string; outfits: Outfits };
  // Fills the exported object in place. Modules that imported outfits hold that same object and
  // see the lists from now on.
  Object.assign(outfits, items.outfits);
  fillWardrobe(items.all);
}

/** The counters, as far as the stage needs them. */
function createTopbar(): Topbar {
  const counters = $new('div', 'stage-counters card').html(
    '<i class="icon icon-diamond"></i><b class="diamonds">100</b><i class="icon icon-sapphire"></i><b class="sapphires">10</b>',
  );
  // The counter's text is the stored amount: adding 12 to the first 100 writes 112, and a negative
  // amount takes away.
  const add = (name: string) => (amount: number) => {
    const counter = counters.find(`.${name}`);
    counter.text(Number(counter.text()) + amount);
  };
  // Names not listed here give a function that does nothing, so calls to the rest of the topbar go
  // through. A member read as a plain value would also come back as a function.
  const bar = new Proxy(
    {
      clientDataAddDiamonds: add('diamonds'),
      clientDataAddSapphires: add('sapphires'),
      getCurrencyElement: () => counters,
      floatingTopbarIsOpen: () => true,
      // Calls back at once, as there is no running update to wait for.
      _addOnEndPointsUpdatingCallback: (callback: () => void) => callback(),
    } as Record<string, unknown>,
    { get: (target, name) => target[String(name)] ?? (() => undefined) },
  );
  return bar as unknown as Topbar;
}

/**
 * Built on request, since the avatars of the two are not there until dressEverybody has run.
 */
const guides = () => [
  accountRecord(GUIDES.marel, { name: 'Marel', avatar: outfits.marel, type: 4 }),
  accountRecord(GUIDES.toben, { name: 'Toben', avatar: outfits.toben, type: 5 }),
];

/** A player on level 12, logged in to nobody. */
const player: ClientDataRecord = {
  ...playerRecord,
  account: accountRecord(50, { name: 'Signe', level: 12 }),
  points: LEVELS[11]?.requiredPoints ?? 0,
  levels: LEVELS,
  levelRewards: LEVEL_REWARDS,
  levelRewardBits: writeLevelRewardBits(rewardsUpTo(12)),
};

/** Sets the client up without a server: its page shell, texts, templates and a player who is logged in. */
export async function setStage(answers: Answers = {}, more: Partial<ClientDataRecord> = {}): Promise<ClientData> {
  await prepare();
  AudioClip.setMuteStatus(true);
  topbar.current = createTopbar();
  // Given answers come last and replace a default as a whole. A caller with its own 'account.get'
  // therefore no longer gets the guides unless it returns them too.
  const all: Answers = {
    'realmData.get': () => ({ realmName: 'EN', langCode: 'en', ...GUIDES, serverTime: Date.now() }),
    'account.get': ({ accountIds }: { accountIds: number[] }) => ({
      accounts: guides().filter(({ accountId }) => accountIds.includes(accountId)),
    }),
    ...answers,
  };
  // Done on the prototype and before Pavrin is created, so requests sent while it starts are
  // already answered from the table.
  Object.assign(Page.prototype, {
    addPipeListener: () => undefined,
    pipeRequest(handle: string, request: never, onSuccess: (handle: string, answer: object) => void) {
      // The timer keeps the answer asynchronous, so the caller has finished its own step before
      // onSuccess runs. A message without an entry gets an empty object.
      setTimeout(() => onSuccess(handle, all[handle]?.(request) ?? {}), 0);
    },
  });
  // Drops whatever the body held. The two template areas are the targets of the loads below, frame
  // is where the scenes draw, and overlayContainer is in place before OverlayController.init.
  document.body.innerHTML = `<div id="pavrin_content"><div id="templates" class="templateArea"></div>
    <div id="overlayTemplates" class="templateArea"></div><div id="frame"></div><div id="overlayContainer"></div></div>`;
  installPavrin(new Pavrin());
  const load = (url: string, target: string) =>
    new Promise<void>((resolve) => pavrin.loadHTML(url, target, () => resolve()));
  await load('/templates/templates.fjor', '#templates');
  await load('/templates/overlayTemplates.fjor', '#overlayTemplates');
  await new Promise<void>((resolve) => RealmUtil.init(resolve, () => undefined));
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  // Comes before the client data is set, so that clothes are known by the time a player exists.
  await dressEverybody();
  AccountDataStore.init(() => undefined);
  Dimensions.init();
  OverlayController.init();
  // Fields in more win over those of the player, who has the points of LEVELS[11], the twelfth
  // entry, to match level 12.
  const clientData = new ClientData({ ...player, ...more });
  ClientContext.get().setClientData(clientData);
  return clientData;
}

/**
 * Takes fractions too: 0.5 waits 500 milliseconds.
 */
export const seconds = (amount: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, amount * 1000));
