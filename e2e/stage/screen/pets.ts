/*
 * Builds pets from short descriptions and shows them as cells, in overlays and in games. The
 * answers of the server come first, then the helpers that make records, then the scenes. Most
 * scenes start from a clean screen; the last four form two pairs, in which the second plays on in
 * the game the first has opened.
 */
import { ClientContext } from '../../../client/players/accounts/ClientContext.ts';
import { AvatarPet } from '../../../client/players/avatars/AvatarPet.ts';
import { $ } from '../../../client/framework/dom/ElementSet.ts';
import { type PageBar, pageBar } from '../../../client/framework/bars.ts';
import { FeatureUsageTracker } from '../../../client/framework/util/FeatureUsageTracker.ts';
import { topbar } from '../../../client/screens/topbar/slot.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { PetItemView } from '../../../client/screens/pets/cell/PetItemView.ts';
import { openPet } from '../../../client/screens/pets/openPet.ts';
import { PetItemData, type PartialPetRecord } from '../../../client/screens/pets/PetItemData.ts';
import { PetGameFinished } from '../../../client/screens/pets/petgames/PetGameFinished.ts';
import { PetGameOverlayController } from '../../../client/screens/pets/petgames/PetGameOverlayController.ts';
import { playPetGame } from '../../../client/screens/pets/petgames/playPetGame.ts';
import { openTradeOverview } from '../../../client/players/market/openTradeOverview.ts';
import { ThingType } from '../../../contract/market.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { PetItemViewType } from '../../../contract/codes/pets.ts';
import { NEWBIE_PET, PetGame, type PetRecord } from '../../../contract/pets.ts';
import { PET_LEVELS } from '../../../realm/pets/levels.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';
import { bringPets, petAnswers } from './withPets.ts';

/** Every state of a pet, wherever one can meet it, and their games stopped on the way. */
const NOAH = 60;
/**
 * In seconds, like now and the other times in the records.
 */
const MINUTE = 60;
const now = Math.floor(Date.now() / 1000);

/**
 * An offer that starts now and runs for 60 * 60 = 3600 seconds. The price is spread last, so it
 * could also replace the times.
 */
const onOffer = (price: Partial<PetRecord>) => ({ isForSale: true, inTs: now, toTs: now + 60 * MINUTE, ...price });
/**
 * Level n sits at index n - 1: pointsAt(7, 6) is what PET_LEVELS[6] requires, plus 6. A level
 * outside the table counts as 0 plus the rest.
 */
const pointsAt = (level: number, more = 0) => (PET_LEVELS[level - 1]?.requiredPoints ?? 0) + more;

// The answers from petAnswers are spread first, so one named again below replaces them. The list
// of offers is declared further down, which works because it is read only when the request comes;
// it must not come before that line has run. A claim of treats adds the pet's id to the points of
// level 6, so pet 44 ends 44 above it.
await setStage({
  ...(await petAnswers()),
  'account.get': ({ accountIds }: { accountIds: number[] }) => ({
    accounts: accountIds.map((id) => accountRecord(id, { name: 'Noah', level: 31, avatar: outfits.boys[0] ?? '' })),
  }),
  'pet.game.get.owned': () => ({
    ownedGames: [
      { gameId: PetGame.MEMORY_DOORS, titleLumt: 5701, highScore: 64 },
      { gameId: PetGame.BIRD_CATCH, titleLumt: 5702, highScore: 48 },
    ],
  }),
  'pets.2ndhand.get.from': () => ({ aid: NOAH, n: 'Noah', t: offers.map((offer) => ({ ...offer, said: NOAH })) }),
  'pets.claim.treats': ({ petId }: { petId: number }) => ({ points: pointsAt(6, petId) }),
  'pets.levelup.request': () => ({ petPoints: pointsAt(7, 6), petLevel: PET_LEVELS[6] }),
});
await bringPets();
FeatureUsageTracker.init(() => undefined);
// Takes what topbar.current holds at this moment; a bar put there later would not reach pageBar.
// The cast by way of unknown switches off the type check between the two.
pageBar.current = topbar.current as unknown as PageBar;

const offers = [
  { uiid: 42, petId: 42, petTypeId: 42, petPoints: pointsAt(8), ...onOffer({ diamonds: 4500, sapphires: 0 }) },
  { uiid: 1, petId: 1, petTypeId: 1, petPoints: pointsAt(14), ...onOffer({ diamonds: 0, sapphires: 20 }) },
];
const me = ClientContext.get().getAccountId();
const store = { addItemToUpdateJob: () => undefined };

/**
 * An own pet that is not for sale, 12 points into its level. Whatever is passed in more wins over
 * these values, the owner included. The type doubles as the id, so two pets of one type share an
 * id.
 */
function pet(petTypeId: number, level: number, more: Partial<PetRecord> = {}): PetItemData {
  const record: PetRecord = {
    petId: petTypeId,
    petName: '',
    ownerAccountId: me,
    petTypeId,
    petPoints: pointsAt(level, 12),
    unclaimedPoints: 0,
    lastPlayedTS: 0,
    isForSale: false,
    diamonds: 0,
    sapphires: 0,
    inTs: 0,
    toTs: 0,
    ...more,
  };
  return new PetItemData(record, store);
}

const inShop = (petTypeId: number): PetItemData => {
  // A pet nobody owns yet: no id, no owner, no points and, unlike pet, no store.
  const record: PartialPetRecord = { petTypeId, petName: '', petPoints: 0 };
  return new PetItemData(record);
};

/**
 * Satisfies the views without a real menu behind them; the calls change nothing.
 */
const menu = {
  isInEditMode: () => false,
  hideMenu: () => undefined,
  insertPetItem: () => 1,
  petAdopted: () => undefined,
  updateMyPetList: () => undefined,
};

/**
 * Draws fifteen cells: seven pets in different states and eight from the shop. The avatar gets pet
 * 35 before the views are made, the same number as Rusty's in the list.
 */
function showCells(): void {
  const { PET_VIEW, PET_VIEW_VISITOR, PET_VIEW_SHOP } = PetItemViewType;
  const used = pet(21, 11);
  used.setInUse(4);
  ClientContext.get()
    .getAccount()
    .updateAvatarPet(new AvatarPet(35, pointsAt(6), 35));
  const cells: [PetItemData, PetItemViewType][] = [
    [inShop(NEWBIE_PET), PET_VIEW],
    [pet(NEWBIE_PET, 3, { petName: 'Pepper' }), PET_VIEW],
    [pet(35, 6, { petName: 'Rusty' }), PET_VIEW],
    [pet(44, 2, { unclaimedPoints: 18 }), PET_VIEW],
    [used, PET_VIEW],
    [pet(1, 14, { ownerAccountId: NOAH, petName: 'Wide Wilhelmina' }), PET_VIEW_VISITOR],
    [pet(42, 8, { ownerAccountId: NOAH, ...onOffer({ diamonds: 4500 }) }), PET_VIEW_VISITOR],
    ...[21, 54, 12, 34, 52, 26, 1, 13].map((type) => [inShop(type), PET_VIEW_SHOP] as [PetItemData, PetItemViewType]),
  ];
  // Emptied first, so the scene can be shown again without doubling the cells.
  const $page = $('#frame').empty().css({ display: 'flex', 'flex-wrap': 'wrap', gap: 12, padding: 12 });
  for (const [data, role] of cells) $page.append(new PetItemView(data, role, menu).getHtml$());
}

/**
 * Looks in both sorts of overlay and searches anew at each call, as the buttons exist only while
 * an overlay is open.
 */
const button = (name: string) => $(`.openOverlay ${name}, .vCenteredOverlay ${name}`);
const press = (name: string) => button(name).trigger('click');
/**
 * Makes a new pet each time, so points given in one scene do not carry over into the next.
 */
const rusty = () => pet(35, 6, { petName: 'Rusty' });

/** As one who knows the way: opens doors, or catches what looks out. */
function touch(name: string, ...places: number[]): void {
  // Places count from 0 in the order of the document, and each must exist, since the cast hides a
  // missing one. The event is pointerdown, not a click.
  const $all = $(`.game-land ${name}`);
  for (const place of places) $($all.get(place) as HTMLElement).trigger('pointerdown');
}

openInTurn({
  cells: showCells,
  own: () => openPet({ pet: rusty(), menu }),
  treated: () => openPet({ pet: pet(44, 6, { unclaimedPoints: 30 }) }),
  // Last played 300 * 60 = 18000 seconds ago, which is five hours.
  resting: () => openPet({ pet: pet(21, 11, { lastPlayedTS: now - 300 * MINUTE }) }),
  newbie: () => openPet({ pet: pet(NEWBIE_PET, 5, { petName: 'Pepper' }) }),
  selling: () => openPet({ pet: pet(1, 14, onOffer({ sapphires: 20 })) }),
  async price() {
    openPet({ pet: pet(1, 14) });
    // The button can be pressed only once the overlay has brought it in.
    await pause(900);
    press('.fenby-button-sell-item');
  },
  visited: () => openPet({ pet: pet(26, 3, { ownerAccountId: NOAH, petName: 'Bo' }) }),
  async given() {
    openPet({ pet: pet(13, 9, { ownerAccountId: NOAH }) });
    await pause(900);
    press('.pet-overlay-item-treat-button');
  },
  offered: () => openPet({ pet: pet(42, 8, { ownerAccountId: NOAH, ...onOffer({ diamonds: 4500 }) }) }),
  shop: () => openPet({ pet: inShop(54), menu, isInShop: true }),
  shopsapphire: () => openPet({ pet: inShop(32), menu, isInShop: true }),
  trades: () => openTradeOverview(NOAH, ThingType.FENBY),
  games: () => new PetGameOverlayController(rusty(), false),
  powerplay: () => new PetGameOverlayController(rusty(), true),
  doorsintro: () => playPetGame(PetGame.MEMORY_DOORS, { pet: rusty(), highScore: 64, isPowerPlay: false }),
  birdsintro: () => playPetGame(PetGame.BIRD_CATCH, { pet: rusty(), highScore: 48, isPowerPlay: false }),
  async record() {
    // 72 lies above the 64 used elsewhere as the high score; the 24 in results stays below it.
    PetGameFinished.show(72, 64, PetGame.MEMORY_DOORS, rusty(), false);
    await pause(900);
  },
  async results() {
    const data = rusty();
    // Given before the overlay is made, with the same 24, so the pet it receives already has these
    // points.
    data.giveGamePoints(24);
    PetGameFinished.show(24, 64, PetGame.MEMORY_DOORS, data, true);
    await pause(900);
  },
});

// Has to come after openInTurn, which puts a new object into window.scenes and would drop these.
// They are added unwrapped because the wrapper closes all overlays, and doorspicked and
// birdscaught need the game left open. So the two that open a game do the closing themselves.
Object.assign(window.scenes ?? {}, {
  async doorsopen() {
    OverlayController.get().closeAll();
    await pause(900);
    playPetGame(PetGame.MEMORY_DOORS, { pet: rusty(), highScore: 64, isPowerPlay: false });
    // The intermission needs its time to appear before its button can be pressed.
    await pause(2500);
    press('.pet-game-intermission-button');
    await pause(1800);
  },
  async doorspicked() {
    await pause(4500);
    touch('.game1-sprite', 0, 1);
    await pause(900);
  },
  async birdstip() {
    OverlayController.get().closeAll();
    await pause(900);
    playPetGame(PetGame.BIRD_CATCH, { pet: rusty(), highScore: 48, isPowerPlay: false });
    await pause(2500);
    press('.pet-game-intermission-button');
    await pause(1800);
  },
  async birdscaught() {
    // Touches nine places at once, and again 1.2 seconds later, when others may be looking out.
    touch('.dailyGiftGame-mole', 0, 1, 2, 3, 4, 5, 6, 7, 8);
    await pause(1200);
    touch('.dailyGiftGame-mole', 0, 1, 2, 3, 4, 5, 6, 7, 8);
    await pause(5000);
  },
});
