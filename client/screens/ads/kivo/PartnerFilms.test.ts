/*
 * Checks when PartnerFilms asks a partner for a film and which film it hands over. The tag reader
 * is replaced, so addresses land in `read` and `empty` decides the answer. Tests get their films
 * from `partners`, which has already let the first round of answers arrive, then compare source
 * ids, tags read or packets sent.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { VideoDisplayLocation } from '../../../../contract/codes/ads.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { startPipe } from '../../../framework/testing/startPipe.ts';
import * as reader from '../../videoplayer/parseVast.ts';
import type { VastParser } from '../../videoplayer/tags/VastParser.ts';
import { PartnerFilms } from './PartnerFilms.ts';

const { AD_KIVO, PREROLL } = VideoDisplayLocation;

/** Which tags were read, in order; a partner in `empty` has no film. */
let read: string[];
let empty: Set<string>;
const rules = { isAllowed: () => true, isCapped: () => false, onReady: () => undefined };

vi.mock(import('../../videoplayer/parseVast.ts'), { spy: true });

beforeEach(() => {
  startPipe();
  FakeSocket.last.connect();
  vi.setSystemTime(1_000_000);
  read = [];
  empty = new Set();
  // `empty` is looked up at each call, so a test can change a partner's answer midway.
  vi.mocked(reader.parseVast).mockImplementation((address) => {
    read.push(address);
    return Promise.resolve(empty.has(address) ? { result: false } : { result: true, parser: {} as VastParser });
  });
});

/**
 * An answer passes through several promises before it is stored as a waiting film, hence more than
 * one round.
 */
const settle = async () => {
  for (let i = 0; i < 10; i++) await Promise.resolve();
};

/**
 * The first source fits AD_KIVO only, all later ones PREROLL only, and ids count from 1.
 */
async function partners(more: Partial<typeof rules> = {}, names = ['one', 'two']): Promise<PartnerFilms> {
  const films = new PartnerFilms({ ...rules, ...more });
  films.setSources(names.map((vastUrl, i) => ({ vastId: i + 1, vastUrl, displaymask: i ? PREROLL : AD_KIVO })));
  await settle();
  return films;
}

it('nobody is asked before the player has agreed, and until then each may have a film', async () => {
  let isAllowed = false;
  const films = await partners({ isAllowed: () => isAllowed });
  expect([films.has(AD_KIVO), await films.find(), films.take(PREROLL), read]).toEqual([true, undefined, undefined, []]);
  isAllowed = true;
  expect((await films.find())?.getAffiliateVastSourceId()).toBe(1);
  expect(read).toEqual(['one']);
});

it('a film is taken where it may be shown, and its partner is asked for the next one at once', async () => {
  const films = await partners();
  expect(films.take(PREROLL)?.getAffiliateVastSourceId()).toBe(2);
  await settle();
  // Taking the film dates partner two's place six minutes back, which is past the 20 second rest.
  // Partner one still holds its film and is skipped.
  expect(read).toEqual(['one', 'two', 'two']);
});

it('a partner without a film rests for 20 seconds, and no other is asked in its place', async () => {
  empty = new Set(['one', 'two']);
  const films = await partners();
  expect([films.has(AD_KIVO), await films.find()]).toEqual([false, undefined]);
  vi.setSystemTime(1_020_000);
  expect(await films.find()).toBeUndefined();
  // At exactly 20 seconds partner one is due again, and the search ends with its answer, so two
  // isn't read.
  expect(read).toEqual(['one', 'two', 'one']);
  empty.clear();
  vi.setSystemTime(1_020_001);
  // One was asked a millisecond ago and is passed over; two has rested 20,001 ms.
  expect((await films.find())?.getAffiliateVastSourceId()).toBe(2);
});

it('whoever has seen enough today gets none', async () => {
  const films = await partners({ isCapped: () => true });
  expect([films.take(PREROLL), await films.find()]).toEqual([undefined, undefined]);
});

it('the server hears what each tag held', async () => {
  // Must come before `partners`, which asks both at once.
  empty.add('two');
  await partners();
  const reports = FakeSocket.last.sent.flat().flatMap((packet) => ('vastId' in packet ? [packet] : []));
  expect(reports).toMatchObject([
    { vastId: 1, trackType: 7 },
    { vastId: 2, trackType: 5 },
  ]);
});
