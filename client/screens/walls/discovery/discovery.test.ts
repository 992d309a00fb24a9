/*
 * Checks how discovery tiles are read and drawn, from the content string of a film up to whole
 * sections. The cases call `videoContent`, `showTile` and `showSection` directly and look at the
 * elements they return, without a page or a server answer. Texts appear as their number in
 * brackets, so an expected "[3035]" stands for that text.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { DiscoveryPageItemType as Tile } from '../../../../contract/codes/walls.ts';
import type { TileRecord } from '../../../../contract/walls.ts';
import { logIn } from '../../../testing/logIn.ts';
import { walls } from '../slot.ts';
import { showSection } from './showSection.ts';
import { showTile } from './showTile.ts';
import { videoContent } from './videoContent.ts';

/**
 * Gives an ordinary post that isn't commercial; `more` is spread last and so wins over the
 * defaults.
 */
const tile = (t: Tile, cs = '', more: Partial<TileRecord> = {}): TileRecord => ({
  t,
  cs,
  i: 812,
  s: 0,
  a: 5,
  co: 0,
  ...more,
});
const words = tile(Tile.WALLPOST_TEXT, 'Hello');

beforeEach(async () => {
  await logIn();
});

// The length of the first part decides: 13 characters make a player's film, 11 a clip. Semicolons
// within a film's title must survive.
it.each([
  ['0123456789abc;2;My cat; asleep', { id: '0123456789abc', isClip: false, thumbnail: 2, title: 'My cat; asleep' }],
  ['aB3_dE6-gH9;Why bears sleep', { id: 'aB3_dE6-gH9', isClip: true, thumbnail: 0, title: 'Why bears sleep' }],
  ['aB3_dE6-gH9', { id: 'aB3_dE6-gH9', isClip: true, thumbnail: 0, title: '' }],
  [';;Gone', { isClip: false, thumbnail: 0, title: 'Gone' }],
])('the film "%s" is understood', (content, video) => {
  expect(videoContent(content)).toEqual(video);
});

// A large tile needs exactly three tiles and no search. It stands left in section 6, as 6 % 4 is
// 2, but not in section 0.
it.each<[id: number, amount: number, hashtag: string | null, classes: string, large: boolean]>([
  [0, 3, null, 'discoverypage-section id0', true],
  [6, 3, null, 'discoverypage-section id6 left', true],
  [6, 3, 'kites', 'discoverypage-section id6 hashtag-search', false],
  [6, 6, null, 'discoverypage-section id6', false],
])('section %i with %i tiles (search: %s)', (id, amount, hashtag, classes, large) => {
  const $section = showSection({ id, i: Array.from({ length: amount }, () => words) }, hashtag);
  expect([$section.attr('class'), $section.find('.large').length > 0]).toEqual([classes, large]);
});

// A search that ends in section 0 has found nothing and says so; one that ends later stays silent.
// The tag must come out as text, not as markup.
it.each([
  [0, '<b>', '[2009] #<b>'],
  [1, 'kites', ''],
  [4, null, '[3035]'],
])('the end in section %i of the search for "%s" says "%s"', (id, hashtag, said) => {
  expect(showSection({ id, i: [null] }, hashtag).text()).toBe(said);
});

it('words are words, their hashtags lead to a search, and the rest of the tile to the post', () => {
  const openWallPost = vi.fn();
  walls.current = { openWallPost };
  const $tile = showTile(tile(Tile.WALLPOST_TEXT, '<i>Up</i> #kites'), false);
  expect([$tile.find('p').text(), $tile.find('.hashtag').text()]).toEqual(['<i>Up</i> #kites', '#kites']);
  $tile.find('button').trigger('click');
  expect(openWallPost).toHaveBeenCalledExactlyOnceWith({ postId: 812 });
});

// Answers in words are numbered "1. ", pictures just "1". Content that can't be parsed gives no
// answers and no classes, yet the tile keeps the button that opens its post.
it.each([
  ['{"p0":{"s":"A kite"},"p1":{"s":"<b>A hat</b>"}}', ['1. A kite', '2. <b>A hat</b>'], 'textpoll twooptions'],
  ['{"p0":{"i":7},"p1":{"i":8},"p2":{"i":9}}', ['1', '2', '3'], ''],
  ['{"p0":', [], ''],
  ['', [], ''],
])('the poll %s shows its answers', (content, answers, classes) => {
  const $tile = showTile(tile(Tile.WALLPOST_POLL, content), false);
  expect($tile.find('.disco-option').elements.map((option) => option.textContent)).toEqual(answers);
  expect(['textpoll', 'twooptions'].filter((name) => $tile.hasClass(name)).join(' ')).toBe(classes);
  expect($tile.find('button')).toHaveLength(1);
});
