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
  vi.advanceTimersByTime(29_000);
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(5000);
  expect([open(), seen()]).toEqual([1, 0]);

  press('.rules-more');
  vi.advanceTimersByTime(31_000);
  expect([open(), seen()]).toEqual([2, 1]);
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
  expect($('.simpleText-content').text()).toBe('[1739]');
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(1000);
  expect($('.upload-quiz-rule h3').text()).toBe('[1728]');
  for (let press4to6 = 0; press4to6 < 4; press4to6++) press('.upload-quiz-yes');
  expect(send).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(1000);
  expect(open()).toBe(0);
});

test('what sends the video opens above the quiz and stays; whoever closes the quiz sends nothing', () => {
  rules.openUploadQuiz('all at once', true, () => rules.openSupport());
  press('.upload-quiz-row:last-child');
  press('.upload-quiz-yes');
  vi.advanceTimersByTime(1000);
  expect($('.rules-header').text()).toBe('[1489]');

  const send = vi.fn();
  OverlayController.get().closeAll();
  vi.advanceTimersByTime(1000);
  rules.openUploadQuiz('all at once', false, send);
  press('.upload-quiz .close');
  vi.advanceTimersByTime(1000);
  expect([open(), send.mock.calls.length]).toEqual([0, 0]);
});
