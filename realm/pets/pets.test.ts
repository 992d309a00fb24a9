/*
 * Plays whole stories against a running realm: two clients send requests over its port while the
 * test reads the store directly to see what the answers leave unsaid. Each test starts a realm of
 * its own, so money, levels and pets don't carry over from one to the next. Time passes by moving
 * the realm's clock ahead, and what the realm does by itself then has to be waited for or run
 * through `live`. Requests are sent in pairs where something must happen once only, and the second
 * answer shows what a latecomer gets.
 */
import { expect, test } from 'vitest';
import { ConsentType } from '../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ThingType } from '../../contract/market.ts';
import { NEWBIE_PET, POWER_PLAY_REST } from '../../contract/pets.ts';
import { accountOf } from '../accounts/accounts.ts';
import { give } from '../accounts/purse.ts';
import { text } from '../framework/text.ts';
import { levelUp } from '../levels/levelUp.ts';
import { giveThing } from '../market/giveThing.ts';
import { treatPoints } from '../realmData/treatPoints.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { live } from '../testing/live.ts';
import { TestClient } from '../testing/TestClient.ts';
import { PET_LEVELS } from './levels.ts';

const [CORGI, BEAGLE] = [1, 4];

/**
 * The fox gets its beagle through the market's `giveThing`, so no diamonds are spent and the pet
 * begins with 0 points. `petOf` asks as the owl and therefore sees what others may see, while
 * `has` reads the account anew at each call. `wait` only moves the clock, in milliseconds.
 */
async function home() {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port, 'Teal Fox'), await TestClient.play(port, 'Pocket Owl')];
  const { store } = realm;
  const has = (player: number) => accountOf(store, player);
  const petOf = async (id: number) => (await owl.ask('pets.get.pet', { petId: id })).pet;
  const { petId: pet } = realm.act((turn) => giveThing(turn, fox.player, ThingType.FENBY, BEAGLE));
  const wait = (seconds: number) => (realm.clock.ahead += seconds * 1000);
  return { port, realm, store, fox, owl, has, pet, petOf, wait };
}

test('a pet is bought once for its price, by those who can have one, while the shop has it; those for diamonds stand first', async () => {
  const { realm, fox, has } = await home();
  // Gives just the difference, so that the fox has exactly 1000 whatever a player begins with.
  realm.act((turn) => give(turn.store, fox.player, { diamonds: 1000 - has(fox.player).diamonds }));
  const adopt = (pet: number) => fox.ask('pets.adopt.pet', { pet });
  expect(await adopt(CORGI)).toMatchObject({ pet: { petTypeId: CORGI, petPoints: 0, ownerAccountId: fox.player } });
  // The corgi costs 850, and 1000 - 850 = 150. That is too little for a second one.
  expect(has(fox.player).diamonds).toBe(150);
  expect(await adopt(CORGI)).toMatchObject({ notEnoughMoney: true });
  expect(await adopt(NEWBIE_PET)).toMatchObject({ errorText: text(6600) });
  realm.store.run('delete from owned_rewards where reward = ?', LevelRewardId.REWARD_FENBYGARDEN);
  expect(await adopt(BEAGLE)).not.toHaveProperty('pet');

  const { petTypes } = await fox.ask('petsystem.get', {});
  // Kinds for diamonds have no `priceSapphires` at all. An index of 0 would mean that sapphires
  // come first, and -1 that nothing costs any; the next check rules out both.
  const firstForSapphires = petTypes.findIndex(({ priceSapphires }) => priceSapphires);
  expect(firstForSapphires).toBeGreaterThan(0);
  expect(petTypes.slice(firstForSapphires).every(({ priceSapphires }) => priceSapphires)).toBe(true);
});

test('each friend gives a pet one treat a day, worth what the realm says; it counts when the owner looks', async () => {
  const { fox, owl, has, pet, petOf, wait } = await home();
  const [before, treats] = [has(owl.player).points, has(owl.player).treats_available];
  // The pet has no points yet and so is at level 1. The 9999 that the client sends below must not
  // matter.
  const worth = treatPoints(has(owl.player).level, 1);
  const treat = () => owl.ask('pets.give.treat', { petId: pet, points: 9999 });
  const answers = await Promise.all([treat(), treat()]);
  // The second treat is refused because the first already stands in `treats_given`. The refusal
  // carries the pet as it is now, so its unclaimed points show one treat and not two.
  expect(answers[1]).toMatchObject({ pet: { petId: pet, unclaimedPoints: worth } });
  expect(has(owl.player)).toMatchObject({ points: before + worth, treats_available: treats - 1 });
  expect(await fox.until(() => fox.pushes('pets.push.treat')[0])).toEqual(
    expect.objectContaining({ petId: pet, treatPoints: worth }),
  );
  // Nobody treats their own pet. This too is a refusal that brings the pet along, and the claim
  // below shows that it added nothing.
  expect(await fox.ask('pets.give.treat', { petId: pet, points: 1 })).toHaveProperty('pet');
  expect(await fox.ask('pets.claim.treats', { petId: pet })).toMatchObject({ points: worth });
  // The first claim set the unclaimed points to 0, so the second adds 0 and returns the same
  // total.
  expect(await fox.ask('pets.claim.treats', { petId: pet })).toMatchObject({ points: worth });

  wait(86_400);
  const nextMorning = () => (has(owl.player).treats_available === treats ? true : undefined);
  // Moving the clock refills nothing by itself: the realm has to notice the new day first, so this
  // looks again every 50 real milliseconds.
  while (!nextMorning()) await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await owl.ask('pets.get.treated.pets', {})).toMatchObject({ treatedPetIds: [] });
  await treat();
  expect((await petOf(pet)).unclaimedPoints).toBe(worth);
});

test('whoever has taken their consent back is hidden with their pets, and those get no treats', async () => {
  const { fox, owl, has, pet } = await home();
  await fox.ask('account.change.consent', { nct: ConsentType.CONSENT_WITHDRAWN });
  const treats = has(owl.player).treats_available;
  // A hidden owner is refused before the question of treats comes up, so this answer lacks the
  // pet, unlike the refusal of a second treat.
  expect(await owl.ask('pets.give.treat', { petId: pet, points: 1 })).not.toHaveProperty('pet');
  expect(await owl.ask('pets.get.pet', { petId: pet })).not.toHaveProperty('pet');
  expect(has(owl.player).treats_available).toBe(treats);
});

test('a new level counts with the points that bring it, for pet and owner, and nobody pays it twice', async () => {
  const { store, fox, has, pet, wait } = await home();
  // Skips the first level, which a pet has from the start.
  const [second, third] = PET_LEVELS.slice(1);
  const before = has(fox.player).points;
  await fox.ask('pet.game.start', { petId: pet, gameId: 1, pplay: false });
  // A result must fit the time since the start, so without this minute the score would be too
  // high.
  wait(60);
  const score = third?.requiredPoints ?? 0;
  await fox.ask('pet.game.play', { petId: pet, gameId: 1, pplay: false, score });
  // One result passes two levels. `earn` pays for those after the old level up to the new one,
  // here from 1 to 3, so the second and the third are added up.
  const owners = (second?.avatarPointsGained ?? 0) + (third?.avatarPointsGained ?? 0);
  expect(has(fox.player).points - before).toBe(owners);
  const level = { petPoints: score, petLevel: third };
  // The points were paid with the result. These requests only report the level, however often they
  // are sent.
  expect(await fox.ask('pets.levelup.request', { petId: pet })).toMatchObject(level);
  expect(await fox.ask('pets.levelup.request', { petId: pet })).toMatchObject(level);
  expect(has(fox.player).points - before).toBe(owners);
  expect(store.numbers('select high_score from pet_scores where player = ?', fox.player)).toEqual([score]);
});

test('many small results at once bring no more than one, whether or not a game begins before each', async () => {
  const { fox, pet, petOf, store } = await home();
  const play = { petId: pet, gameId: 1, pplay: false };
  for (let time = 0; time < 20; time++) {
    // A start before every other result covers both ways: playing time counts from the last start
    // or result, whichever it was. If all twenty results counted, the pet would have 800 points.
    if (time % 2 === 0) await fox.ask('pet.game.start', play);
    await fox.ask('pet.game.play', { ...play, score: 40 });
  }
  expect((await petOf(pet)).petPoints).toBeLessThanOrEqual(80); // a second may pass meanwhile
  store.run('delete from owned_rewards where reward = ?', LevelRewardId.REWARD_SECOND_FENBY_GAME);
  expect(await fox.ask('pet.game.play', { ...play, gameId: 2, score: 0 })).toHaveProperty('errorType');
});

test('a power play pays threefold once and tires from its start; play again is free, and nobody is quicker than time', async () => {
  const { fox, has, pet, petOf, wait, realm } = await home();
  const play = { petId: pet, gameId: 1 };
  const finish = (score: number, pplay: boolean) => fox.ask('pet.game.play', { ...play, score, pplay });
  expect(await finish(10, true)).toHaveProperty('errorType');
  await fox.ask('pet.game.start', { ...play, pplay: true });
  const began = realm.clock.seconds();
  wait(60);
  // Too much for one minute. The refusal leaves the power play open, or the next result could not
  // be paid.
  expect(await finish(5000, true)).toHaveProperty('errorType');
  await finish(40, true);
  expect(await finish(40, true)).toMatchObject({ errorText: text(5945) });
  await finish(10, false);
  // 3 × 40 from the power play and 10 from the plain one; the refused results left nothing.
  expect(await petOf(pet)).toMatchObject({ petPoints: 130 });
  // Measured from the start: had the result set it, the difference would be about 60 seconds.
  expect(Math.abs((await petOf(pet)).lastPlayedTS - began)).toBeLessThan(5);
  expect(await fox.ask('pet.game.start', { ...play, pplay: true })).toMatchObject({ errorText: text(5945) });

  wait(POWER_PLAY_REST / 2);
  const diamonds = has(fox.player).diamonds;
  const wake = (clientPrice: number) => fox.ask('pet.game.buyout', { petId: pet, clientPrice });
  const changed = { errorText: text(5944), pet: { petId: pet } };
  // Halfway through the rest the price is 25. A client that names another one, lower or higher,
  // gets the pet as it stands and pays nothing.
  for (const price of [20, 51]) expect(await wake(price)).toMatchObject(changed);
  expect(await Promise.all([wake(25), wake(25)])).toMatchObject([{}, changed]); // it is awake by then
  // An empty object matches any answer, so it is the 25 diamonds, and not 50, that show one buyout
  // went through.
  expect(diamonds - has(fox.player).diamonds).toBe(25);
  expect(await fox.ask('pet.game.start', { ...play, pplay: true })).not.toHaveProperty('errorType');
});

test('a pet that is sold moves with name and level, and leaves the side of its former owner', async () => {
  const { realm, fox, owl, has, pet, petOf } = await home();
  await fox.ask('pets.rename.pet', { petId: pet, petName: '<b>Rex</b>' });
  await fox.ask('pets.follow.avatar', { petId: pet });
  // Earlier changes may have been pushed as well; the latest one has the pet in its figure.
  const walks = await owl.until(() => owl.pushes('account.update').at(-1));
  expect(JSON.parse(walks.account.avatar)).toMatchObject({ petId: pet, petTypeId: BEAGLE });
  expect(await fox.ask('pets.item.sell', { uiid: pet, d: 2999, s: 0 })).toHaveProperty('errorType');
  await fox.ask('pets.item.sell', { uiid: pet, d: 3000, s: 0 });
  const offered = (await owl.ask('pets.2ndhand.get', {})).u.find(({ uiid }) => uiid === pet);
  expect(offered).toMatchObject({ said: fox.player, petName: '<b>Rex</b>', diamonds: 3000 });

  realm.act((turn) => give(turn.store, owl.player, { diamonds: 3000 }));
  const had = has(fox.player).diamonds;
  const buy = () => owl.ask('pets.2ndhand.item.buy', { i: pet, d: 3000, s: 0, f: false });
  const answers = await Promise.all([buy(), buy()]);
  expect(answers[0]).toMatchObject({ pet: { petId: pet, ownerAccountId: owl.player, isForSale: false } });
  // The first purchase has already moved the pet and ended the offer, so the second finds nothing
  // to buy.
  expect(answers[1]).toMatchObject({ uiid: pet, msg: 5730 });
  // The seller gets nine tenths: 3000 - 300 = 2700.
  expect(has(fox.player).diamonds - had).toBe(2700);
  // The move looks for the walking pet among those the seller still owns, finds none and takes it
  // out of the figure.
  expect(JSON.parse(has(fox.player).avatar)).not.toHaveProperty('petId');
  expect(await fox.ask('pets.delete.pet', { petId: pet })).toHaveProperty('errorType');
  expect((await petOf(pet)).petName).toBe('<b>Rex</b>');
});

test('a pet that grew up in a minute finds no buyer before it has lived somewhere', async () => {
  const { realm, store, fox, pet, wait } = await home();
  // Written straight into the table, so the pet is at level 10 without having lived a day with the
  // fox.
  store.run('update pets set points = ? where id = ?', PET_LEVELS[9]?.requiredPoints ?? 0, pet);
  const sell = () => fox.ask('pets.item.sell', { uiid: pet, d: 3000, s: 0 });
  const sold = () =>
    fox.pushes('wardrobe.push.item').find((push) => push.action === 'fenby.sold' && push.petid === pet);
  await sell();
  live(realm, 300);
  // The days are counted up to the moment of the offer, so waiting with the old offer would not
  // help: it has to be made again.
  await fox.ask('pets.item.cancelsale', { uiid: pet });
  expect(sold()).toBeUndefined();
  // Each level above the first adds 400 to the worth, but for no more levels than days lived here.
  // On the first day that is min(9, 0) = 0, now min(9, 7) = 7, which makes 2800 more.
  wait(7 * 86_400);
  await sell();
  live(realm, 300);
  expect(await fox.until(sold)).toMatchObject({ diamonds: 2700 });
});

test('with the fourth level Crumb moves in, and the guide says so', async () => {
  const { realm, port } = await freshRealm();
  const sock = await TestClient.play(port, 'Lemon Sock');
  expect((await sock.ask('pets.get.all', { accountId: sock.player })).pets).toEqual([]);
  realm.act((turn) => give(turn.store, sock.player, { points: 1000 }));
  await sock.ask('account.levelup.request', {});
  expect((await sock.until(() => sock.pushes('pet.received')[0])).pet).toMatchObject({ petTypeId: NEWBIE_PET });
  // Another level must not bring a second Crumb.
  realm.act((turn) => levelUp(turn, sock.player));
  expect((await sock.ask('pets.get.all', { accountId: sock.player })).pets).toHaveLength(1);
});

test('friends bring treats while one plays and over night, and there is always somebody who sells a pet', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port, 'Teal Fox');
  const waiting = () =>
    fox
      .ask('pets.get.all', { accountId: fox.player })
      .then(({ pets }) => pets.filter((pet) => pet.unclaimedPoints > 0));
  // Clears what friends have brought before, so that the push below belongs to a new treat.
  for (const pet of await waiting()) await fox.ask('pets.claim.treats', pet);
  live(realm, 180);
  const { petId } = await fox.until(() => fox.pushes('pets.push.treat')[0]);
  await fox.ask('pets.claim.treats', { petId });
  expect(await waiting()).toEqual([]);
  // A day in milliseconds, as the clock counts them; the short run after it lets the realm catch
  // up on the night.
  realm.clock.ahead += 86_400_000;
  live(realm, 1);
  expect(await waiting()).toHaveLength(1);
  expect((await fox.ask('pets.2ndhand.get', {})).u.length).toBeGreaterThan(9);
});
