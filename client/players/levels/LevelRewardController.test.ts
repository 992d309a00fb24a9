/*
 * Checks the reward controller through a logged-in player: how a feature's button changes, what
 * counts as owned, what a reward hands out and how pictures are tinted. `play` logs in with the
 * shared records and the bits of the rewards already owned, then puts the controller and a fresh
 * button into the shared variables. Each test therefore has to call `play` before it uses
 * `rewards`, `button` or `state`.
 */
import { describe, expect, it, vi } from 'vitest';
import { LevelRewardType } from '../../../contract/accounts.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import { consent } from '../../screens/consent/slot.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { canvasOf } from '../../framework/testing/pictures.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { lookBook } from '../../screens/lookbook/slot.ts';
import { pilus } from '../../screens/pilus/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { rewardRecord } from '../../testing/records.ts';
import rewardTemplate from './LevelReward.overlayTemplate.fjor?raw';
import { LevelRewardController } from './LevelRewardController.ts';

const { TESKU_LITE_LOCKED: LITE, REWARD_FENBY_EXTRA_TREATS: TREATS, REWARD_LOOKBOOK_PAGES_1: PAGES } = LevelRewardId;
const [PILU, GEMS, FEATURE, EARNED] = [7, 46, 33, 51];
const PILU_TYPE = 4;

const reward = (id: number, type: LevelRewardType) => rewardRecord(id, type, PILU_TYPE);
const levelRewards = [
  reward(PILU, LevelRewardType.PILU),
  reward(GEMS, LevelRewardType.SAPPHIRES),
  reward(FEATURE, LevelRewardType.FEATURE),
  { ...reward(EARNED, LevelRewardType.FEATURE), isEarned: true as const },
  reward(TREATS, LevelRewardType.FEATURE),
  reward(PAGES, LevelRewardType.FEATURE),
  reward(LITE, LevelRewardType.TESKU_LITE),
];

let rewards: LevelRewardController;
let button: ElementSet;
const play = async (owned: number[] = []) => {
  // Logging in comes before `LevelRewardController.get()`, which throws until the controller has
  // been initialised.
  const player = await logIn({ levelRewards, levelRewardBits: writeLevelRewardBits(owned) });
  useTemplates(rewardTemplate);
  rewards = LevelRewardController.get();
  button = $new('button');
  return player;
};
/**
 * The three marks of decoration: the class, the level on the padlock and the grey filter.
 */
const state = () => [button.attr('class') ?? '', button.attr('data-level'), button.get()?.style.filter];
const isTold = () => $('.levelreward-overlay-container').length > 0;

describe('the button of a feature', () => {
  it('has a padlock until its level, draws the eye until it is used, and is plain from then on', async () => {
    await play();
    const view = rewards.decorateElementView(button, PILU);
    expect(state()).toEqual(['levelreward-locked', '9', 'grayscale(100%)']);
    // A locked reward swallows the click and opens the overlay that explains it.
    expect([rewards.eatsClick(button, PILU), isTold()]).toEqual([true, true]);

    rewards.unlockLevelReward(PILU);
    expect(state()).toEqual(['levelreward-unlocked', undefined, '']);
    // The first press after unlocking goes through and takes the reward off the recent ones, which
    // updates the view and leaves the button plain.
    expect(rewards.eatsClick(button, PILU)).toBe(false);
    expect(state()).toEqual(['', undefined, '']);

    view.closeView();
    // This locks ids 1 to 200, the creature's 7 among them. The button stays plain because its
    // view was closed before and is no longer updated.
    rewards.updateAll(-1);
    expect(state()).toEqual(['', undefined, '']);
  });

  it('follows the consent of the player', async () => {
    const openTeskuLiteOverlay = vi.fn();
    consent.current = { openTeskuLiteOverlay };
    const player = await play();
    rewards.decorateElementView(button, LITE);
    player.getAccount().setTeskuLite(true);
    expect(state()).toEqual(['levelreward-locked', '§', 'grayscale(100%)']);
    // The click is eaten, yet no reward overlay appears: for this id the controller turns to the
    // consent screen instead.
    expect([rewards.eatsClick(button, LITE), isTold()]).toEqual([true, false]);
    expect(openTeskuLiteOverlay).toHaveBeenCalledOnce();
    player.getAccount().setTeskuLite(false);
    expect(rewards.eatsClick(button, LITE)).toBe(false);
  });
});

// Owning isn't just the bit. Sapphires have it and still don't count, while a plain feature counts
// without it.
it.each<[what: string, id: number, bit: boolean, owned: boolean]>([
  ['a creature without its level', PILU, false, false],
  ['a creature', PILU, true, true],
  ['a feature, which everybody has', FEATURE, false, true],
  ['a feature that waits for its level', EARNED, false, false],
  ['sapphires, which are spent', GEMS, true, false],
])('owned or not: %s', async (_what, id, bit, owned) => {
  await play(bit ? [id] : []);
  expect(rewards.hasLevelReward(id)).toBe(owned);
});

it('what a level brings is taken in once', async () => {
  const [addPilu, addLookBookPages] = [vi.fn(), vi.fn()];
  pilus.current = { addPilu };
  lookBook.current = { get: vi.fn(), addLookBookPages, getLookBgUrl: vi.fn(), openLookBookForMediaFlow: vi.fn() };
  const player = await play();
  // Each id comes twice, and the second round must change nothing. Treats grow by 5 for one grant;
  // a second would take the expected 10 to 15.
  for (const id of [PILU, PAGES, TREATS, PILU, PAGES, TREATS]) rewards.unlockLevelReward(id);
  expect(addPilu.mock.calls).toEqual([[PILU_TYPE]]);
  expect(addLookBookPages.mock.calls).toEqual([[3]]);
  expect([player.getTreatsAvailable(), player.getTreatsTotal()]).toEqual([10, 10]);
});

// The source is one pure green pixel. Its grey of 128 lies half-way between the channels 0 and
// 255, rounded up; the light copy keeps the green.
it.each([
  ['gray', [128, 128, 128, 255]],
  ['light', [0, 255, 0, 255]],
])('web views that cannot tint get a %s copy', async (name, expected) => {
  await play();
  const canvas = canvasOf(1, 1, '#00ff00');
  const source = new Image();
  source.src = canvas.toDataURL();
  await source.decode();
  // Hands over the prepared picture at once, so `/a.png` is never fetched. The source has to be
  // decoded before this.
  vi.spyOn(AssetLoader.get(), 'loadImage').mockImplementation((_url, done) => done?.(source, ''));
  const copy = new Image();
  // Wraps the producer's callback in a promise, so that the test can wait for the address of the
  // copy.
  copy.src = await new Promise<string>((resolve) => {
    AssetLoader.get()
      .getProducer(name)
      ?.produce(`!${name}?url=/a.png`, (dataUrl) => resolve(dataUrl || ''));
  });
  await copy.decode();
  const context = canvas.getContext('2d');
  context?.drawImage(copy, 0, 0);
  expect([...(context?.getImageData(0, 0, 1, 1).data ?? [])]).toEqual(expected);
});
