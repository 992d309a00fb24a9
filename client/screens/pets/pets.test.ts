/*
 * Plays through the pet overlay with real templates, a fake socket and fake time. Each test puts
 * pets into the store, opens an overlay, presses buttons and then answers as the server would, so
 * the state before an answer can be checked apart from the state after it. Most of them guard what
 * is shown or paid ahead of the server's word, and how a refusal takes it back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LevelRewardType } from '../../../contract/accounts.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import dialogs from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { FakeTopbar } from '../../testing/FakeTopbar.ts';
import { logIn } from '../../testing/logIn.ts';
import { rewardRecord } from '../../testing/records.ts';
import bar from './levelbar/PetPointBar.template.fjor?raw';
import overlay from './overlay/PetOverlay.overlayTemplate.fjor?raw';
import { PetOverlayController } from './overlay/PetOverlayController.ts';
import { PetItemData } from './PetItemData.ts';
import { PetItemDataStore } from './PetItemDataStore.ts';
import games from './petgames/PetGames.overlayTemplate.fjor?raw';
import { bringPets, petRecord } from './testing/bringPets.ts';

const { REWARD_FENBYGARDEN, REWARD_FENBY_TREAT } = LevelRewardId;
/**
 * Stands for any refusal by the server; a test spreads it where the refusal carries more data.
 */
const REFUSED = { errorType: 'refused', isCustom: true };

let player: ClientData;
let topbar: FakeTopbar;

const wait = (ms: number) => vi.advanceTimersByTime(ms);
const on = (selector: string) => $(`#overlayContainer ${selector}`);
/**
 * Counts the requests of one name on the current socket, which shows whether a second press got
 * through.
 */
const sent = (name: string) => FakeSocket.last.names().filter((other) => other === name).length;
/**
 * Takes the last match, so that with several overlays open the press lands in the one that comes
 * last in the container. Empty words match every element, and without a match nothing is pressed.
 */
const press = (selector: string, words = '') =>
  on(selector)
    .elements.findLast((element) => element.textContent.includes(words))
    ?.click();

beforeEach(async () => {
  const rewards = [REWARD_FENBYGARDEN, REWARD_FENBY_TREAT];
  player = await logIn({
    levelRewards: rewards.map((id) => rewardRecord(id, LevelRewardType.FEATURE, id)),
    levelRewardBits: writeLevelRewardBits(rewards),
  });
  topbar = FakeTopbar.start();
  useTemplates(dialogs + bar + overlay + games);
  // Presses follow each other without a pause here. With the spam check out of the way, the tests
  // show that the code's own locks hold.
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
});

afterEach(() => {
  OverlayController.get().closeAll();
  // Gives the closing overlays time to finish before the next test.
  wait(1000);
});

const level = () => ['level', 'points'].map((name) => Number(on(`.pet-overlay-item-pointBar-${name}`).text()));

it('treats of others climb into the level bar, through each new level, and the owner gets what it brings', () => {
  bringPets([petRecord(7, { petPoints: 10, unclaimedPoints: 30 })]);
  new PetOverlayController(7);
  expect(level()).toEqual([1, 10]);
  FakeSocket.last.answer('pets.claim.treats', { points: 40 });
  wait(9000);
  // The claim makes 40 points, yet after nine seconds the bar still stands at 15 in level 1: it
  // goes no further until the server has answered about the new level.
  expect(level()).toEqual([1, 15]);
  const reached = { level: 3, requiredPoints: 35, avatarPointsGained: 20 };
  FakeSocket.last.answer('pets.levelup.request', { petPoints: 40, petLevel: reached });
  wait(20_000);
  // Level 3 begins at 35 points, so 40 points leave 5 in the bar.
  expect(level()).toEqual([3, 5]);
  topbar.count();
  expect(player.getPoints()).toBe(30);
});

it('a name that is being written stays when a friend brings a treat, and is sent when it is finished', () => {
  bringPets([petRecord(7, { petName: 'Bo' })]);
  new PetOverlayController(7);
  const field = on('.pet-overlay-item-name-textfield');
  field.get()?.focus();
  field.val('Bonz');
  // The treat updates the pet while the field has the focus; redrawing the name now would lose
  // what was typed.
  FakeSocket.last.push('pets.push.treat', { petId: 7, treatPoints: 3 });
  expect(field.val()).toBe('Bonz');
  field.get()?.blur();
  expect(FakeSocket.last.packet('pets.rename.pet')).toMatchObject({ petName: 'Bonz' });
});

it('treats that could not be claimed wait for the next one who looks', () => {
  bringPets([petRecord(7, { unclaimedPoints: 30 })]);
  new PetOverlayController(7);
  FakeSocket.last.answer('pets.claim.treats', REFUSED);
  const pet = PetItemDataStore.get().getMyPets()[0];
  // After the refusal the pet keeps 0 points and its 30 unclaimed ones, and the claim is not
  // repeated by itself.
  expect([pet?.getPetPoints(), pet?.getUnclaimedTreatPoints(), sent('pets.claim.treats')]).toEqual([0, 30, 1]);
  OverlayController.get().closeAll();
  new PetOverlayController(7);
  expect(sent('pets.claim.treats')).toBe(2);
});

it('a pet of somebody else gets one treat, however often one presses; a refused one is not spent', () => {
  bringPets();
  new PetOverlayController(9);
  FakeSocket.last.answer('pets.get.pet', { pet: petRecord(9, { ownerAccountId: 5, petName: '<b>Bo</b>' }) });
  // The name holds markup on purpose: it must arrive in the field as plain text.
  expect(on('.pet-overlay-item-name-textfield').val()).toBe('<b>Bo</b>');
  for (const _ of ['once', 'twice']) press('.pet-overlay-item-treat-button');
  // Two presses send one request, and the treat is taken off before the answer: 5 become 4.
  expect([sent('pets.give.treat'), player.getTreatsAvailable()]).toEqual([1, 4]);
  FakeSocket.last.answer('pets.give.treat', REFUSED);
  expect(player.getTreatsAvailable()).toBe(5);
});

it('a kind moves in once and is paid once; after a refusal one can try again', () => {
  bringPets();
  vi.spyOn(console, 'error').mockReturnValue(); // a refusal is logged when it is shown
  // The pet with id -1 is not one from the store; it stands for a kind that can be adopted.
  new PetOverlayController(undefined, new PetItemData(petRecord(-1)), undefined, false, true);
  const buy = () => {
    // The second press comes before the dialog is confirmed and must not lead to a second
    // purchase.
    for (const _ of ['once', 'twice']) press('.pet-overlay-item-adopt-button');
    press('button', '[1054]');
    wait(1000);
  };
  buy();
  FakeSocket.last.answer('pets.adopt.pet', REFUSED);
  press('button', '[1056]');
  wait(1000);
  buy();
  FakeSocket.last.answer('pets.adopt.pet', { pet: petRecord(12) });
  wait(1000);
  // Four presses in two rounds make two requests: the refused one and the one that succeeds.
  expect(sent('pets.adopt.pet')).toBe(2);
  expect(
    PetItemDataStore.get()
      .getMyPets()
      .map((pet) => pet.getPetId()),
  ).toEqual([12]);
  // One purchase has been paid for, and the overlay has closed by itself.
  expect([player.getCurrency(), on('.pet-overlay').length]).toEqual([20, 0]);
});

it('a pet that rests is woken and paid once, however slow the line is; a refusal says whether it is awake', () => {
  vi.spyOn(console, 'error').mockReturnValue(); // a refusal is logged when it is shown
  // Having played just now is what makes the pet rest.
  const asleep = petRecord(7, { lastPlayedTS: RealmUtil.get().getServerTimeSecs() });
  bringPets([asleep]);
  new PetOverlayController(7);
  const wake = () => {
    press('.pet-overlay-power-play-button');
    wait(100);
  };
  wake();
  // The choice of games opens and the price is taken, 100 down to 50, before the server has
  // answered.
  expect([on('.pet-game-selector-overlay-container').length, player.getCurrency()]).toEqual([1, 50]);
  OverlayController.get().closeAll();
  wait(1000);
  new PetOverlayController(7);
  wake();
  // The first request is still unanswered, so waking the reopened pet neither sends another nor
  // takes money again.
  expect([sent('pet.game.buyout'), player.getCurrency()]).toEqual([1, 50]);
  // The refusal brings the pet along with a last play at 0, which means that it is awake after
  // all.
  FakeSocket.last.answer('pet.game.buyout', { ...REFUSED, pet: { ...asleep, lastPlayedTS: 0 } });
  wake();
  // The 50 are back, and this time the games open without a buyout.
  expect([sent('pet.game.buyout'), player.getCurrency()]).toEqual([1, 100]);
  expect(on('.pet-game-selector-overlay-container').length).toBe(1);
});

it('an answer that comes when the pet is closed leaves open what has opened since', () => {
  bringPets([petRecord(7)]);
  new PetOverlayController(undefined, new PetItemData(petRecord(-1)), undefined, false, true);
  press('.pet-overlay-item-adopt-button');
  press('button', '[1054]');
  // Everything is closed while the adoption is under way; its late answer must not close the
  // overlay opened next.
  OverlayController.get().closeAll();
  wait(1000);
  new PetOverlayController(7);
  FakeSocket.last.answer('pets.adopt.pet', { pet: petRecord(12) });
  wait(1000);
  expect(on('.pet-overlay').length).toBe(1);
});

it('a pet that is gone leaves no dialog behind, but what is played with it goes on to its end', () => {
  bringPets([petRecord(7), petRecord(8)]);
  new PetOverlayController(9);
  FakeSocket.last.answer('pets.get.pet', REFUSED);
  wait(1000);
  expect(on('.pet-overlay').length).toBe(0);

  // Pet 7 is opened last, so the press below reaches its play button and not that of pet 8.
  for (const petId of [8, 7]) new PetOverlayController(petId);
  press('.pet-overlay-play-button');
  FakeSocket.last.push('wardrobe.push.item', { action: 'fenby.sold', petid: 7, diamonds: 2700, sapphires: 0 });
  wait(1000);
  // The one pet overlay left is that of pet 8. The choice of games for the sold pet 7 stays open.
  expect([on('.pet-overlay').length, on('.pet-game-selector-overlay-container').length]).toEqual([1, 1]);
});

it('who walks along is seen at once, and not any more when the server has said no', () => {
  bringPets([petRecord(7)]);
  const [pet] = PetItemDataStore.get().getMyPets();
  pet?.followAvatar();
  // No answer has come yet: the account already names the pet.
  expect(player.getAccount().getAvatarPetId()).toBe(7);
  FakeSocket.last.answer('pets.follow.avatar', REFUSED);
  // The refusal has to undo both sides, the account's and the pet's own.
  expect([player.getAccount().getAvatarPetId(), pet?.isPetFollowing()]).toEqual([null, false]);
});
