import { Achievements } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import { ThingType } from '../../contract/market.ts';
import { NEWBIE_PET } from '../../contract/pets.ts';
import { type OfferedPet, PET_PRICE_LEAST } from '../../contract/petTrades.ts';
import { countForBadge } from '../badges/badges.ts';
import { tellAll, tellEveryPlayer } from '../framework/tellAll.ts';
import type { Kind, Offer } from '../market/kinds.ts';
import { offerOf } from '../market/offers.ts';
import { clearRoom } from '../rooms/savedRooms.ts';
import type { Store } from '../store.ts';
import { levelOf } from './levels.ts';
import { countPets, findPet, petRecord, type PetRow, takeIn } from './pets.ts';
import { ARTICLES } from './shop.ts';
import { showWalked } from './walking.ts';

const DAY = 86_400;
/**
 * A grown pet is worth more than a new one: so many diamonds for each level, but for no more levels than it has lived
 * days with whoever sells it. Nobody gets rich by one game with each pet of the shop.
 */
const WORTH_OF_A_LEVEL = 400;

function petOf(store: Store, id: number): PetRow {
  const pet = findPet(store, id);
  if (!pet) throw new Error(`There is no pet ${id}`);
  return pet;
}

/** Pets as the market knows them. */
export const fenbyKind: Kind<typeof ThingType.FENBY> = {
  type: ThingType.FENBY,
  make: takeIn,
  recordOf: (store, id) => petRecord(store, petOf(store, id)),
  ownerOf: (store, id) => findPet(store, id)?.owner,
  /** Name, points and treats move along. */
  move(turn, id, owner) {
    const { owner: seller } = petOf(turn.store, id);
    turn.store.run('update pets set owner = ?, moved_in = ?, sold = ? where id = ?', owner, turn.now, turn.now, id);
    showWalked(turn, seller);
    clearRoom(turn, seller);
    countForBadge(turn, seller, Achievements.FENBYS, -1);
    countPets(turn, owner, 1);
  },
  /** The first one belongs to its child. */
  refusesSale: (store, id) => (petOf(store, id).kind === NEWBIE_PET ? '' : undefined),
  least: PET_PRICE_LEAST,
  priceAsNew(store, id) {
    const { kind, points, moved_in: since } = petOf(store, id);
    const price = ARTICLES.get(kind)?.price ?? {};
    const offered = offerOf(store, ThingType.FENBY, id)?.made ?? Number.POSITIVE_INFINITY;
    const levels = Math.min(levelOf(kind, points).level - 1, Math.floor((offered - since) / DAY));
    return { ...price, diamonds: (price.diamonds ?? 0) + WORTH_OF_A_LEVEL * levels };
  },
  tellGiven(turn, player, pet) {
    tellAll(turn, player, 'pet.received', { pet });
  },
  tellGone(turn, { thing }) {
    tellEveryPlayer(turn, 'shop.push.item', { action: 'secondhand.fenby.remove', petid: thing });
  },
  tellSold(turn, { seller, thing }, gain) {
    turn.tell(seller, 'wardrobe.push.item', { action: 'fenby.sold', petid: thing, ...gain });
  },
  soldNews: NotificationType.BOUGHT_2ND_HAND_FENBY,
  pictureOf: (_store, id) => id,
};

export const offeredPet = (store: Store, { thing, seller }: Offer): OfferedPet => ({
  ...fenbyKind.recordOf(store, thing),
  said: seller,
  uiid: thing,
});
