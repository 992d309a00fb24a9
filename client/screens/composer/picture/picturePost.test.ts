/*
 * Drives the picture composer as a player would, with real templates but a fake socket and fake
 * requests. One test follows a look that goes to friends, up to the closing of the composer. The
 * other follows a room whose upload fails and is repeated, and whose post is then refused.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import simpleText from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { FakeRequests } from '../../../framework/testing/FakeRequests.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { logIn } from '../../../testing/logIn.ts';
import templates from '../Composer.template.fjor?raw';
import { PicturePost } from './PicturePost.ts';

const posted = { title: 1758, everyone: 1757, friends: 1756 } as const;
const paint = ($place: ElementSet) => $place.text('painted');
const press = (selector: string) => $(`#overlayContainer ${selector}`).trigger('click');
const post = () => press('.createField-postBtn');
/**
 * The button stays in the page when nothing can be posted, so its visibility is what counts and
 * not its presence.
 */
const canPost = () => $('#overlayContainer .createField-postBtn').css('visibility') === 'visible';
const sent = () => FakeSocket.last.names().filter((name) => name === 'walls.post.publish').length;
/**
 * Setting a value from a script raises no `input` event, so it is triggered by hand; otherwise the
 * composer would not hear of the words.
 */
function write(words: string): void {
  $('#overlayContainer textarea').val(words).trigger('input');
}

beforeEach(async () => {
  localStorage.clear();
  await logIn();
  useTemplates(templates + simpleText);
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
});

it('a look goes once to the wall that the head names, and the composer after the thanks', () => {
  const onPosted = vi.fn();
  PicturePost.open({ content: '{"a":1}', paint, posted, onPosted });
  expect([$('.preset-picture').text(), canPost()]).toEqual(['painted', true]);
  // One press turns from everybody to friends, hence `global: false` in the packet and text 1756
  // in the thanks.
  press('.preset-wall');
  write('Wings!');
  post();
  // This press and the turn of the wall after it come while the first post is unanswered, so both
  // must be without effect.
  post();
  press('.preset-wall');
  expect(sent()).toBe(1);
  const look = { type: 5, global: false, text: 'Wings!', contentString: '{"a":1}' };
  expect(FakeSocket.last.packet('walls.post.publish')).toMatchObject(look);
  FakeSocket.last.answer('walls.post.publish', { post: {} });
  expect($('.simpleText-content').text()).toBe('[1756]');
  // While the thanks are open the composer is still behind them, and `onPosted` has not run.
  expect([$('#overlayContainer textarea').length, onPosted.mock.calls.length]).toEqual([1, 0]);
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(1000);
  expect([$('#overlayContainer textarea').length, onPosted.mock.calls.length]).toEqual([0, 1]);
});

it('a room waits for its picture, which can be sent again, and a refused post too', () => {
  PicturePost.open({ content: { roomId: 7, dataUrl: 'data:,' }, paint, posted });
  write('My room');
  FakeRequests.to('/upload').fail('ontimeout');
  // Words alone do not make the post ready: the room has no picture id until an upload has
  // succeeded.
  expect(canPost()).toBe(false);
  // Sends the picture again after the failure; the id 35 from its answer has to turn up in the
  // packet below.
  press('.imageFlow-container .button');
  expect(FakeRequests.to('/upload').form?.get('referrerType')).toBe('1');
  FakeRequests.to('/upload').answer({ id: 35 });
  post();
  expect(FakeSocket.last.packet('walls.post.publish')).toMatchObject({ type: 2, imageId: 35, roomId: 7, global: true });
  FakeSocket.last.answer('walls.post.publish', {
    errorType: 'no',
    isCustom: true,
    aiblocked: true,
    errorText: 'Kind!',
  });
  // A refusal takes away the words but not the picture, which is enough to post again without
  // uploading anew.
  expect([$('#overlayContainer textarea').val(), canPost()]).toEqual(['', true]);
  post();
  expect(sent()).toBe(2);
  // The button of this composer is given no draft, so nothing may be left in the storage.
  expect(Object.keys(localStorage).join()).not.toContain('autosave');
});
