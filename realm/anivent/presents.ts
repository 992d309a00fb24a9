/*
 * Chooses, keeps and hands out one present a day for each player. The first look on a new day
 * writes the choice to the table, and later looks read it back, so the bird that shows it and the
 * claim that fetches it agree on the same thing. Once it is marked as fetched, there is nothing to
 * show until the next day.
 */
import type { PhotoName } from '../../art/photos/photos.ts';
import type { GiftSpec } from '../../contract/anivent.ts';
import { type KnownType, ThingType } from '../../contract/market.ts';
import type { Answer } from '../../contract/messages.ts';
import { GUIDES } from '../accounts/guides.ts';
import { anyTreasure } from '../billing/treasures.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { addPicture } from '../image/pictures.ts';
import { giveThing } from '../market/giveThing.ts';
import type { Store } from '../store.ts';

/** The latest present of each player: there is one a day. */
export const presentTable = `
  create table presents (
    player integer primary key references accounts on delete cascade,
    day integer not null, -- since 1970
    type integer not null,
    thing integer not null, -- by the catalogue of its kind
    signature integer not null, -- a picture
    is_fetched integer not null default 0
  ) strict`;

interface Present {
  day: number;
  type: KnownType;
  thing: number;
  signature: number;
  is_fetched: number;
}

const { CLOTHES, FURNITURE, FENBY } = ThingType;
/** A Fenby is something special: it comes once in so many days. */
const ROUND: KnownType[] = [CLOTHES, FURNITURE, CLOTHES, CLOTHES, FURNITURE, CLOTHES, FENBY];

/** Who sends things of each kind. The museum does it for others to see its name: that is an ad. */
const SENDERS: Record<KnownType, { signature: PhotoName; c?: boolean }> = {
  [CLOTHES]: { signature: 'signedMarel' },
  [FURNITURE]: { signature: 'signedMuseum', c: true },
  [FENBY]: { signature: 'signedToben' },
};

/**
 * Days change at midnight UTC.
 */
const dayOf = (now: number): number => Math.floor(now / 86_400);

function signaturePicture({ store, now }: Turn, photo: PhotoName): number {
  // Each signature photo is written as a picture once and then shared by all presents that carry
  // it.
  const written = store.row<{ id: number }>('select id from pictures where photo = ?', photo);
  return written?.id ?? addPicture(store, { player: GUIDES.marel, made: now }, photo);
}

const latestPresent = (store: Store, player: number): Present | undefined =>
  store.row<Present>('select * from presents where player = ?', player);

function choosePresent(turn: Turn, player: number): Present {
  const { store, now } = turn;
  const day = dayOf(now);
  // Adding the player's id puts players at different places in the round. On day 20000, player 3
  // gets 20003 % 7 = 4, which is furniture.
  const type = ROUND[(day + player) % ROUND.length] ?? CLOTHES;
  const thing = anyTreasure(turn, player, type);
  const present = { day, type, thing, signature: signaturePicture(turn, SENDERS[type].signature), is_fetched: 0 };
  const { signature } = present;
  // The player is the primary key, so this replaces the present of an earlier day, even one that
  // was never fetched.
  store.run('insert or replace into presents values (?, ?, ?, ?, ?, 0)', player, day, type, thing, signature);
  return present;
}

/** What a bird has for a player today, until it was fetched. */
export function todaysPresent(turn: Turn, player: number): GiftSpec | undefined {
  const latest = latestPresent(turn.store, player);
  // Only a present of today is kept; a missing or older one leads to a new choice, which is stored
  // at once.
  const present = latest?.day === dayOf(turn.now) ? latest : choosePresent(turn, player);
  if (present.is_fetched) return undefined;
  const { thing: id, type, signature: gaid } = present;
  return { id, type, giftkivoId: type, c: SENDERS[type].c ?? false, gaid };
}

/** The player has caught the bird, perhaps after midnight. */
export function fetchPresent(turn: Turn, player: number): Answer<'anivent.claim.prize'> {
  // The day isn't compared here, so a present shown just before midnight can still be fetched
  // after it, as long as no newer one has replaced it.
  const present = latestPresent(turn.store, player);
  if (!present || present.is_fetched) throw refusal();
  turn.store.run('update presents set is_fetched = 1 where player = ?', player);
  const { type, thing } = present;
  // The key of the answer tells the kind of thing: wItem for clothes, rItem for furniture, pItem
  // for a Fenby.
  if (type === CLOTHES) return { wItem: giveThing(turn, player, type, thing) };
  return type === FURNITURE
    ? { rItem: giveThing(turn, player, type, thing) }
    : { pItem: giveThing(turn, player, type, thing) };
}
