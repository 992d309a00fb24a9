/*
 * Connects the messages about pets, and the address of their pictures, with the functions that do
 * the work. A request is checked against its takes, then answer passes its fields on together with
 * the player of the call, and the result is turned into the record that the client gets. Two
 * groups of handlers, one for keeping pets and one for trading them, are merged in the feature at
 * the end, which also brings the tables, the first pets and the regular work of the realm. Trading
 * goes through the general market, with the pet's id as the thing.
 */
import { ThingType } from '../../contract/market.ts';
import type { PetMessages } from '../../contract/pets.ts';
import type { PetTradeMessages } from '../../contract/petTrades.ts';
import { accountOf, findAccount } from '../accounts/accounts.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { flag, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { sendPicture } from '../framework/pictures/sendPicture.ts';
import type { Realm } from '../framework/Realm.ts';
import { refusal } from '../framework/Refusal.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { buy } from '../market/buy.ts';
import { addKind } from '../market/kinds.ts';
import { offer, offersFor, takeBack } from '../market/offers.ts';
import { adopt, rename, sayGoodbye } from './care.ts';
import { bringPets } from './firstPets.ts';
import { finishGame, gamesOf, startGame, wake, WAKING_PRICE } from './games.ts';
import { levelOf, PET_LEVELS } from './levels.ts';
import { beginDay, liveWithPets } from './life.ts';
import { findPet, ownPet, petRecord, petsOf, petTables, shownPet } from './pets.ts';
import { petTypes, pictureCalled, PICTURES } from './shop.ts';
import { fenbyKind, offeredPet } from './thing.ts';
import { claimTreats, treat, treatedToday } from './treats.ts';
import { walkWith } from './walking.ts';

const LONGEST_NAME = 15;
/** So old can a list of offers be, in seconds, that somebody looks at. */
const LONGEST_LOOK = 7200;
/**
 * Start and end of a game name the same three fields, because finishGame compares a power play
 * with the pet and game noted at the start.
 */
const play = { petId: whole, gameId: whole, pplay: flag };

/**
 * Requests say which pet is meant, but who acts is taken from the call, so knowing an id gives
 * nobody a right to the pet.
 */
const handlers: Handlers<PetMessages> = {
  'petsystem.get': {
    takes: {},
    withoutLogin: true,
    isKept: true,
    // The kinds have to be waited for, so this returns a function that builds the answer
    // afterwards; the other handlers here answer directly.
    async answer(_request, { now }) {
      const types = await petTypes(now);
      return () => ({ petLevels: PET_LEVELS, petTypes: types });
    },
  },
  'pets.get.treated.pets': {
    takes: {},
    answer: (_request, { store, player }) => ({
      treatedPetIds: treatedToday(store, player),
      buyoutPrice: WAKING_PRICE,
    }),
  },
  'pets.get.all': {
    takes: { accountId: whole },
    // Where the account is hidden from the player the list is simply empty, which looks the same
    // as having no pets.
    answer: ({ accountId }, { store, player }) => ({
      pets: isHidden(store, player, accountId) ? [] : petsOf(store, accountId).map((pet) => petRecord(store, pet)),
    }),
  },
  'pets.get.pet': {
    takes: { petId: whole },
    answer: ({ petId }, { store, player }) => ({ pet: petRecord(store, shownPet(store, player, petId)) }),
  },
  'pets.adopt.pet': {
    takes: { pet: whole },
    answer({ pet: kind }, call) {
      // In this request the field pet holds a kind, not an id. The id comes from adopt, and the
      // new row is read back for the answer.
      const pet = ownPet(call.store, call.player, adopt(call, call.player, kind));
      return { pet: petRecord(call.store, pet) };
    },
  },
  'pets.delete.pet': { takes: { petId: whole }, answer: ({ petId }, call) => sayGoodbye(call, call.player, petId) },
  'pets.follow.avatar': {
    takes: { petId: whole },
    answer({ petId }, call) {
      // Somebody who switches pets quickly sends several requests; one that has been overtaken
      // ends here and changes nothing.
      if (!call.isLatest('walking pet')) return;
      // An id of 0 means that no pet comes along.
      walkWith(call, call.player, petId === 0 ? undefined : ownPet(call.store, call.player, petId));
    },
  },
  'pets.rename.pet': {
    takes: { petId: whole, petName: stringUpTo(LONGEST_NAME) },
    answer({ petId, petName }, call) {
      const { name } = ownPet(call.store, call.player, petId);
      // The key contains the pet's id, so naming one pet doesn't overtake naming another. An
      // overtaken request answers with the name that is stored now.
      return { nameFiltered: call.isLatest(`name of pet ${petId}`) ? rename(call, call.player, petId, petName) : name };
    },
  },
  'pets.give.treat': {
    takes: { petId: whole, points: whole },
    // The points in the request are not passed on; treat gets only the pet's id.
    answer: ({ petId }, call) => treat(call, call.player, petId),
  },
  'pets.claim.treats': {
    takes: { petId: whole },
    answer: ({ petId }, call) => ({ points: claimTreats(call, call.player, petId) }),
  },
  'pets.levelup.request': {
    takes: { petId: whole },
    answer({ petId }, { store, player }) {
      // The level is worked out from the points: the third begins at 15 + 20 = 35 and the fourth
      // at 65, so 40 points mean the third.
      const { kind, points } = ownPet(store, player, petId);
      return { petPoints: points, petLevel: levelOf(kind, points) };
    },
  },
  'pet.game.buyout': {
    takes: { petId: whole, clientPrice: whole },
    // The client's price is only a proposal: wake refuses it below what the rest will cost five
    // seconds from now, above 50, or when the pet is awake.
    answer: ({ petId, clientPrice }, call) => wake(call, call.player, petId, clientPrice),
  },
  'pet.game.get.owned': {
    takes: {},
    // Lists all games, also one that the player may not start yet; that is checked when a game
    // starts and again when it ends.
    answer: (_request, { store, player }) => ({ ownedGames: gamesOf(store, player) }),
  },
  'pet.game.start': { takes: play, answer: (request, call) => startGame(call, call.player, request) },
  'pet.game.play': {
    takes: { ...play, score: whole },
    // Needs an earlier start. The score may be at most 40 plus 10 for each second since then, so
    // 340 after half a minute.
    answer: (request, call) => finishGame(call, call.player, request),
  },
};

const trades: Handlers<PetTradeMessages> = {
  'pets.item.sell': {
    takes: { uiid: whole, d: whole, s: whole },
    answer: ({ uiid, d, s }, call) => offer(call, call.player, ThingType.FENBY, uiid, { diamonds: d, sapphires: s }),
  },
  'pets.item.cancelsale': {
    takes: { uiid: whole },
    answer: ({ uiid }, call) => takeBack(call, call.player, ThingType.FENBY, uiid),
  },
  'pets.2ndhand.get': {
    takes: {},
    answer: (_request, call) => ({
      u: offersFor(call, call.player, ThingType.FENBY).map((offered) => offeredPet(call.store, offered)),
    }),
  },
  'pets.2ndhand.get.from': {
    takes: { aid: whole },
    answer({ aid }, call) {
      // An unknown account is refused here, before its name is read below.
      if (!findAccount(call.store, aid)) throw refusal();
      const offers = offersFor(call, call.player, ThingType.FENBY, aid);
      return { aid, n: accountOf(call.store, aid).name, t: offers.map((offered) => offeredPet(call.store, offered)) };
    },
  },
  'pets.2ndhand.item.buy': {
    takes: { i: whole, d: whole, s: whole, f: flag },
    answer({ i, d, s, f }, call) {
      // A pet sold three hours ago (10,800 seconds, more than 7,200) is looked for with its
      // present owner as the seller. One sold an hour ago may still stand in the buyer's list
      // under its former owner, so no seller is named; the same goes for a pet that doesn't exist.
      const pet = findPet(call.store, i);
      // Whoever still has a pet that was not sold lately has taken their offer back.
      const seller = pet && call.now - pet.sold > LONGEST_LOOK ? pet.owner : undefined;
      // Without a seller the key is left out altogether instead of being set to undefined.
      const thing = { type: ThingType.FENBY, thing: i, ...(seller !== undefined && { seller }) };
      buy(call, call.player, { things: [thing], shown: { diamonds: d, sapphires: s }, paysFee: f });
      // Read after the purchase, so the record shows the pet as it is now.
      return { pet: fenbyKind.recordOf(call.store, i) };
    },
  },
};

/** Sends the picture of a pet, which is painted when it is first asked for. */
async function sendPet(exchange: Exchange, realm: Realm): Promise<void> {
  // Only letters, digits, underscores and hyphens get through, so the name can't contain a slash
  // or a dot when it becomes part of the file's path below.
  const [, name = ''] = /^\/fenbys\/([\w-]+)\.png$/.exec(exchange.path) ?? [];
  const picture = await pictureCalled(name);
  if (!picture) throw new HttpError(404, 'There is no such pet');
  await sendPicture(exchange, realm, { module: 'pet', subject: picture, file: `pets/${name}.png` }, picture);
}

/** Fenbys: whom they live with, what they earn, and who takes them home. */
export const pets = {
  name: 'pets',
  steps: [(store) => store.exec(petTables), bringPets],
  handlers: { ...handlers, ...trades },
  addresses: { [PICTURES]: { get: sendPet } },
  beat: beginDay,
  life: liveWithPets,
} satisfies Feature;

// Runs once, when this module is loaded; the handlers above use the market with this kind of
// thing.
addKind(fenbyKind);
