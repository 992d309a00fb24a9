/*
 * Checks what `publishWallPost` sends and how it treats the composer afterwards. The test plays
 * the server: it publishes, reads the packet from `FakeSocket.last` or answers it, and then looks
 * at the calls of the composer's mocks. Covered are the request itself, refusals by the server,
 * and a timeout, after which the wall is asked whether the post has arrived.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { emptyRecord, type ContentRecord } from '../composer/ContentRecord.ts';
import { consent } from '../consent/slot.ts';
import simpleText from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { publishWallPost } from './publishWallPost.ts';
import { shownPost } from './testing/posts.ts';

/**
 * Shared by the tests of this module, so `beforeEach` has to clear its calls; otherwise the counts
 * would add up from one case to the next.
 */
const composer = { reset: vi.fn(), togglePosting: vi.fn() };
/**
 * Wall 0 makes the post global; another id sends it to that player's wall.
 */
const publish = (content: Partial<ContentRecord>, wallAccountId = 0) =>
  publishWallPost({ ...emptyRecord(0), ...content }, { isGlobal: !wallAccountId, wallAccountId }, composer);

beforeEach(async () => {
  await logIn();
  useTemplates(simpleText);
  for (const mock of Object.values(composer)) mock.mockClear();
  vi.spyOn(window, 'alert').mockReturnValue();
});

// `toMatchObject` compares just the fields that a row names. A picture post with empty media goes
// out as type 1 with `imageId` null. A poll's text gets the tag `[2584]` at its end, unless it is
// there already; `logIn` makes texts read as their id in brackets.
it.each<[content: Partial<ContentRecord>, wall: number, sent: object]>([
  [{ text: 'Hi' }, 0, { type: 1, global: true, text: 'Hi', imageId: null, wallAccountId: 0 }],
  [{ contentType: 2, media: '77', roomId: 5 }, 9, { type: 2, global: false, imageId: 77, roomId: 5, wallAccountId: 9 }],
  [{ contentType: 2, media: '' }, 0, { type: 1, imageId: null }],
  [{ contentType: 5, media: '{"a":1}' }, 0, { type: 5, contentString: '{"a":1}', videoId: null }],
  [{ text: 'Hats?', poll: { pollType: 1, pollOptions: ['a', 'b'] } }, 0, { text: 'Hats? [2584]', pollType: 1 }],
  [{ text: '[2584] Hats?', poll: { pollType: 1, pollOptions: [] } }, 0, { text: '[2584] Hats?' }],
])('%j goes out whole', (content, wall, sent) => {
  publish(content, wall);
  expect(FakeSocket.last.packet('walls.post.publish')).toMatchObject(sent);
});

// The number is how often the composer is reset: 0 means that posting is merely switched on again
// and the words stay. The last column is what `window.alert` shows; the filter's refusal leaves it
// empty, as its text goes into an overlay.
it.each([
  [{ errorText: 'Too long' }, 0, ['Could not publish post Too long']],
  [{ errorText: 'Emoji only', missingPerm: true }, 0, ['Emoji only']],
  [{ errorText: 'Be kind', aiblocked: true, errorHeader: 'Stop' }, 1, []],
])(
  'refused with %j, a post is still there to be changed, unless the filter has stopped it',
  (refusal, resets, alerts) => {
    const ask = vi.fn();
    consent.current = { openTeskuLiteOverlay: ask };
    publish({ text: 'Hi' });
    FakeSocket.last.answer('walls.post.publish', { errorType: 'no', isCustom: true, ...refusal });
    expect(composer.togglePosting.mock.calls).toEqual(resets ? [] : [[false]]);
    expect(composer.reset).toHaveBeenCalledTimes(resets);
    expect(vi.mocked(window.alert).mock.calls.flat()).toEqual(alerts);
    expect($('.simpleText-content').text()).toBe(resets ? 'Be kind' : '');
    expect(ask).toHaveBeenCalledTimes('missingPerm' in refusal ? 1 : 0);
  },
);

// Both runs publish "Kites" and differ in the post that the wall then returns. "Kites" matches and
// counts as published, so the composer is reset; "Hats" doesn't, so the words are kept for another
// try.
it.each(['Kites', 'Hats'])('where no answer comes in time, the wall says whether it has a post: %s', (text) => {
  publish({ text: 'Kites' });
  FakeSocket.last.answer('walls.post.publish', { errorType: 4, errorText: 'timeout' });
  expect(composer.togglePosting).not.toHaveBeenCalled();
  const post = shownPost(1, { text, owner: accountRecord(1), createdTimestamp: Date.now() / 1000 });
  FakeSocket.last.answer('walls.profile.view', { posts: [post] });
  const isThere = text === 'Kites';
  expect([composer.reset.mock.calls, composer.togglePosting.mock.calls]).toEqual(
    isThere ? [[[true]], []] : [[], [[false]]],
  );
});
