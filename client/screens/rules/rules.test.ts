/*
 * Drives the rules dialogs through RulesOverlayController as a player would, by pressing buttons
 * in the real templates. Each test logs in and loads the markup afresh, then moves the timers by
 * hand and checks how many overlays are open, what the socket was sent and which callbacks ran.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { $ } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import simpleText from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import rulesMarkup from './Rules.overlayTemplate.fjor?raw';
import { RulesOverlayController } from './RulesOverlayController.ts';
import quiz from './UploadQuiz.overlayTemplate.fjor?raw';

const rules = RulesOverlayController.get();
const open = () => OverlayController.get().getLength();
const press = (selector: string) => $(selector).trigger('click');
const seen = () => FakeSocket.last.names().filter((name) => name === 'rules.full.seen').length;

beforeEach(async () => {
  await logIn();
  useTemplates(rulesMarkup + quiz + simpleText);
});

test('only who has the full rules open for half a minute has read them', () => {
  rules.openShort();
  rules.openShort();
  expect(open()).toBe(1);
  press('.rules-more');
  // 29 and 5 seconds make 34, more than the half minute, yet nothing may be sent: closing the full
  // rules has to stop the count. The short ones stay open below.
  vi.advanceTimersByTime(29_000);
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(5000);
  expect([open(), seen()]).toEqual([1, 0]);

  press('.rules-more');
  vi.advanceTimersByTime(31_000);
  expect([open(), seen()]).toEqual([2, 1]);
  // Both dialogs share this container class, so the selector fits the close button of each and
  // none is left open.
  press('.rules-overlay-container .close');
  vi.advanceTimersByTime(1000);
  expect(open()).toBe(0);
});

test('five rules one by one: no stays at its rule, the fifth yes sends the picture once', () => {
  const send = vi.fn();
  rules.openUploadQuiz('one by one', false, send);
  press('.upload-quiz-yes');
  press('.upload-quiz-yes');
  press('.upload-quiz-no');
  // Texts appear here as their id in brackets: 1739 is the declined text of the picture rules.
  expect($('.simpleText-content').text()).toBe('[1739]');
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(1000);
  // Two yeses led from index 0 to index 2, whose title is 1728; the no has not moved it.
  expect($('.upload-quiz-rule h3').text()).toBe('[1728]');
  // Presses three to six: the third and fourth show indexes 3 and 4, the fifth accepts, and the
  // sixth must not send again.
  for (let press4to6 = 0; press4to6 < 4; press4to6++) press('.upload-quiz-yes');
  expect(send).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(1000);
  expect(open()).toBe(0);
});

test.each([
  ['.upload-quiz-yes', 1, 0],
  ['.upload-quiz .close', 0, 1],
])('a quiz that closes after %s has sent %i and given up %i', (button, sent, givenUp) => {
  const [send, giveUp] = [vi.fn(), vi.fn()];
  rules.openUploadQuiz('all at once', false, send, giveUp);
  press(button);
  vi.advanceTimersByTime(1000);
  expect([open(), send.mock.calls.length, giveUp.mock.calls.length]).toEqual([0, sent, givenUp]);
});
