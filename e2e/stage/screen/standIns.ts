import { type Look, figure } from '../../../art/figure/figure.ts';
import { CAST } from '../../../art/figure/cast.ts';
import { picture } from '../../../art/base/svg.ts';
import { AudioClip } from '../../../client/framework/audio/AudioClip.ts';
import { $, $new, type Elements } from '../../../client/framework/dom/ElementSet.ts';
import { AccountDataStore } from '../../../client/framework/accounts/AccountDataStore.ts';
import { ClientData } from '../../../client/framework/accounts/ClientData.ts';
import { AssetLoader } from '../../../client/framework/assets/AssetLoader.ts';
import { Dimensions } from '../../../client/framework/Dimensions.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { Page } from '../../../client/framework/pages/Page.ts';
import { Pavrin } from '../../../client/framework/pages/Pavrin.ts';
import { installPavrin, pavrin } from '../../../client/framework/pavrin.ts';
import { type Avatar, type Avatars, ports, type Topbar } from '../../../client/framework/ports.ts';
import { ClientContext } from '../../../client/framework/start/ClientContext.ts';
import { RealmUtil } from '../../../client/framework/util/RealmUtil.ts';
import type { ClientDataRecord } from '../../../contract/accounts.ts';
import { accountRecord, playerRecord } from '../../../client/framework/testing/records.ts';
import { PetCategory } from '../../../contract/codes/pets.ts';
import { GUIDES } from '../../../realm/accounts/guides.ts';
import { LEVEL_REWARDS, LEVELS } from '../../../realm/levels/levels.ts';
import { prepare } from './prepare.ts';

/** Answers of a server that isn't there, by message name. */
export type Answers = Record<string, (request: never) => object>;

const LOOKS: Record<string, Look> = CAST;

/** On this stage the avatar text of an account is the name of a figure. */
const avatarOf = (name: string): Avatar => ({
  getPoseId: () => 1,
  getItemIds: () => [],
  getAvatarPet: () =>
    name === 'toben' ? { getPetId: () => 1, getPetType: () => ({ getPetCategory: () => PetCategory.DOGS }) } : null,
  getAvatarCustom: () => null,
  getAvatarJson: () => name,
  equals: (other) => other.getAvatarJson() === name,
});

/** Figures drawn from their art, as the painter will one day draw them from their sheets. */
const painted = (avatar: Avatar, width: number, height: number, x: number, y: number, scale: number): string => {
  const look = LOOKS[avatar.getAvatarJson()] ?? CAST.marel;
  const art = `<g transform="translate(${x} ${y}) scale(${scale})">${figure(look)}</g>`;
  return `data:image/svg+xml,${encodeURIComponent(picture(width, height, art))}`;
};

const PORTRAIT = [136, 136, 66, 228, 0.37] as const;
const LARGE = [800, 932, 400, 869, 1.33] as const;

const avatars = {
  parseJson: avatarOf,
  targets: {} as Avatars['targets'],
  paintAvatar: (_target, avatar, onSuccess) => onSuccess(painted(avatar, ...PORTRAIT)),
  createCanvas(_target, canvas: Elements) {
    let avatar = avatarOf('marel');
    const surface = $(canvas).get() as HTMLCanvasElement;
    Object.assign(surface, { width: 800, height: 932 });
    return {
      setAvatar: (wanted: Avatar) => void (avatar = wanted),
      paint() {
        const image = new Image();
        image.onload = () => surface.getContext('2d')?.drawImage(image, 0, 0);
        image.src = painted(avatar, ...LARGE);
      },
    };
  },
  createFaceAnimator: () => ({ start: () => undefined, stop: () => undefined }),
} satisfies Partial<Avatars> as unknown as Avatars;

/** The counters, as far as the stage needs them. */
function createTopbar(): Topbar {
  const counters = $new('div', 'stage-counters card').html(
    '<i class="icon icon-diamond"></i><b class="diamonds">100</b><i class="icon icon-sapphire"></i><b class="sapphires">10</b>',
  );
  const add = (name: string) => (amount: number) => {
    const counter = counters.find(`.${name}`);
    counter.text(Number(counter.text()) + amount);
  };
  const bar = new Proxy(
    {
      clientDataAddDiamonds: add('diamonds'),
      clientDataAddSapphires: add('sapphires'),
      getCurrencyElement: () => counters,
      floatingTopbarIsOpen: () => true,
      _addOnEndPointsUpdatingCallback: (callback: () => void) => callback(),
    } as Record<string, unknown>,
    { get: (target, name) => target[String(name)] ?? (() => undefined) },
  );
  return { init: (onSuccess) => onSuccess(), isInitialised: () => true, get: () => bar as ReturnType<Topbar['get']> };
}

const guides = [
  accountRecord(GUIDES.marel, { name: 'Marel', avatar: 'marel', type: 4 }),
  accountRecord(GUIDES.toben, { name: 'Toben', avatar: 'toben', type: 5 }),
];

/** A player on level 12, logged in to nobody. */
const player: ClientDataRecord = {
  ...playerRecord,
  account: accountRecord(50, { name: 'Signe', level: 12 }),
  points: LEVELS[11]?.requiredPoints ?? 0,
  levels: LEVELS,
  levelRewards: LEVEL_REWARDS,
};

/** Sets the client up without a server: its page shell, texts, templates and a player who is logged in. */
export async function setStage(answers: Answers = {}): Promise<ClientData> {
  await prepare();
  AudioClip.setMuteStatus(true);
  Object.assign(ports, { avatars, topbar: createTopbar(), linkTargets: {} });
  const all: Answers = {
    'realmData.get': () => ({ realmName: 'EN', ...GUIDES, serverTime: Date.now() }),
    'account.get': ({ accountIds }: { accountIds: number[] }) => ({
      accounts: guides.filter(({ accountId }) => accountIds.includes(accountId)),
    }),
    ...answers,
  };
  Object.assign(Page.prototype, {
    addPipeListener: () => undefined,
    pipeRequest(handle: string, request: never, onSuccess: (handle: string, answer: object) => void) {
      setTimeout(() => onSuccess(handle, all[handle]?.(request) ?? {}), 0);
    },
  });
  document.body.innerHTML = `<div id="pavrin_content"><div id="templates" class="templateArea"></div>
    <div id="overlayTemplates" class="templateArea"></div><div id="frame"></div><div id="overlayContainer"></div></div>`;
  installPavrin(new Pavrin());
  const load = (url: string, target: string) =>
    new Promise<void>((resolve) => pavrin.loadHTML(url, target, () => resolve()));
  await load('/templates/templates.fjor', '#templates');
  await load('/templates/overlayTemplates.fjor', '#overlayTemplates');
  await new Promise<void>((resolve) => RealmUtil.init(resolve, () => undefined));
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  AccountDataStore.init(() => undefined);
  Dimensions.init();
  OverlayController.init();
  const clientData = new ClientData(player);
  ClientContext.get().setClientData(clientData);
  return clientData;
}

export const seconds = (amount: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, amount * 1000));
