/*
 * Plays both pet games and shows the result board in real overlays, with presses on the elements,
 * a mocked realm table and a fake socket. Time moves only by the waits, which add up within a
 * test, so a changed delay in a game can shift every clock text expected after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { FeatureUsageTracker } from '../../framework/util/FeatureUsageTracker.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import house from '../birdhouse/Birdhouse.template.fjor?raw';
import scores from '../games/ScoreBoard.template.fjor?raw';
import doors from './game1/PetGame1.template.fjor?raw';
import { PetGame1 } from './game1/PetGame1.ts';
import { PetGame2 } from './game2/PetGame2.ts';
import bar from './levelbar/PetPointBar.template.fjor?raw';
import { PetItemDataStore } from './PetItemDataStore.ts';
import { PetGameFinished } from './petgames/PetGameFinished.ts';
import card from './overlay/PetOverlay.overlayTemplate.fjor?raw';
import { PetOverlayController } from './overlay/PetOverlayController.ts';
import boards from './petgames/PetGames.overlayTemplate.fjor?raw';
import { bringPets, petRecord } from './testing/bringPets.ts';

/**
 * Works only while fake timers are on.
 */
const wait = (ms: number) => vi.advanceTimersByTime(ms);
const on = (selector: string) => $(`#overlayContainer ${selector}`);
const score = () => Number(on('.pet-game-score-text').text());
const clock = () => on('.pet-game-clock-text').text();
/** Every press of a finger is followed by a click. */
const press = (element?: HTMLElement) => {
  element?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  element?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1 }));
};

/**
 * In the order of `Mechanic`: 60 s to play, 4 s to look, 10 s bonus, 5 points a door, 1 s lost per
 * wrong door and 5 s per bomb, the same in all rounds.
 */
const ROUNDS = [60_000, 4000, 10_000, 5, -1, -5];

beforeEach(async () => {
  await logIn();
  vi.spyOn(RealmUtil.get(), 'getGame1Mechanics').mockImplementation((index) => ROUNDS[index] ?? 0);
  // The bird game lasts 45 s and gives 2 points a bird.
  vi.spyOn(RealmUtil.get(), 'getGame2Mechanics').mockImplementation((index) => [45_000, 2][index] ?? 0);
  FeatureUsageTracker.init(() => undefined);
  useTemplates(house + scores + doors + boards + bar + card);
  bringPets([petRecord(7)]);
  // Flying points are appended to this element, so it has to be in the page.
  $new('div').attr('id', 'flyingStuff').appendTo('#pavrin_content');
});

afterEach(() => {
  OverlayController.get().closeAll();
  wait(1000);
});

/**
 * The intro's button doesn't come at once, so it is awaited before the click that starts the game.
 */
async function begin(game: typeof PetGame1 | typeof PetGame2): Promise<void> {
  const [pet] = PetItemDataStore.get().getMyPets();
  if (pet) game.open(pet);
  await vi.waitFor(() => expect(on('.pet-game-intermission-button').length).toBe(1));
  wait(1500);
  on('.pet-game-intermission-button').trigger('click');
}

it('behind the doors wait four pairs and a bomb; a pair counts, all else costs time', async () => {
  await begin(PetGame1);
  // Longer than the 10 s a deal may take: the doors then show the numbers of their pairs, by which
  // the test finds them.
  wait(10_500);
  const all = on('.game1-sprite').elements;
  const behind = (label: string) => all.filter((door) => door.textContent.trim() === label);
  expect(['1', '2', '3', '4', ''].map((label) => behind(label).length)).toEqual([2, 2, 2, 2, 1]);
  // The reveal began at about 10250 ms and gives way to the match some 3250 ms later, so the doors
  // have just closed and the clock has hardly moved.
  wait(3000);
  const isOpen = (door?: HTMLElement) => door?.getAttribute('aria-pressed') === 'true';
  expect([all.some(isOpen), clock()]).toEqual([false, '1:00']);

  behind('1').forEach(press);
  const [bomb] = behind('');
  press(bomb);
  // Has no effect, as the bomb blocks picks until its door has closed.
  press(behind('2')[0]);
  wait(600);
  // Two doors at 5 points make 10. Of 60 s, 5 went to the bomb and 0.6 to the wait, which leaves
  // about 54.4.
  expect([score(), clock(), behind('1').every(isOpen), isOpen(behind('2')[0])]).toEqual([10, '0:54', true, false]);
  // Now 1600 ms after the bomb: its door closed at 1000, and from 1400 on picks are taken again,
  // as the presses below need.
  wait(1000);
  expect(isOpen(bomb)).toBe(false);

  for (const pair of ['2', '3', '4']) behind(pair).forEach(press);
  wait(2100);
  // Four pairs at 10 make 40. About 53.4 s were left, the bonus makes them 63.4, and the clock
  // stands during the last wait.
  expect([score(), clock(), on('.pet-game-intermission-bonus').text()]).toEqual([40, '1:03', '+0:10']);
});

it('a new record that is closed at once counts, and is seen on the card below', async () => {
  const [pet] = PetItemDataStore.get().getMyPets();
  // Opened first, so that `closeTop` takes away the result board and leaves this card.
  new PetOverlayController(7);
  pet?.giveGamePoints(12);
  if (pet) PetGameFinished.show(12, 3, 1, pet, false);
  await vi.waitFor(() => expect(on('.pet-game-resultboard-highscore').text()).toBe('12'));
  OverlayController.get().closeTop();
  wait(1000);
  expect([pet?.getPetPoints(), on('.pet-overlay .pet-overlay-item-pointBar-points').text()]).toEqual([12, '12']);
});

it('the first bird and the first clock wait; then time runs out once, and the score goes to the pet', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99); // the bird comes out of the last hole, the clock beside it
  await begin(PetGame2);
  const holes = on('.dailyGiftGame-mole').elements;
  // Longer than the whole game, to show that no time runs before the first bird is caught.
  wait(60_000);
  holes.forEach(press);
  expect([score(), clock()]).toEqual([2, '0:45']);
  wait(1000);
  holes.forEach(press);
  wait(51_500);
  expect(clock()).toBe('0:00');
  // Covers the two seconds between the end of the game and the sending of its score.
  wait(5000);
  expect(FakeSocket.last.packet('pet.game.play')).toMatchObject({ score: 2, petId: 7, gameId: 2, pplay: false });
  expect(FakeSocket.last.names().filter((name) => name === 'pet.game.play')).toHaveLength(1);
  FakeSocket.last.answer('pet.game.play', {});
  await vi.waitFor(() => expect(on('.pet-game-resultboard-highscore').text()).toBe('2'));
  on('.pet-game-resultboard-ok').trigger('click');
  // Points may fly for up to 3 s before the bar counts them, so the text is read well after that.
  wait(9000);
  expect(on('.pet-overlay-item-pointBar-points').text()).toBe('2');
});
