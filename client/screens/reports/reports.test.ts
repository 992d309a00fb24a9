/*
 * Plays the report dialog from opening to closing, with a fake socket in place of the realm and
 * overlays that are read through the page. Each test logs in and loads the templates afresh. The
 * flag in `checkAllowReport` that lets one form be open at a time is module state, so the first
 * test has to end with its form closed, or the second one could not open its own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { UserReportContentType } from '../../../contract/codes/accounts.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import simpleText from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { checkAllowReport } from './checkAllowReport.ts';
import report from './Report.overlayTemplate.fjor?raw';

const { VIDEO, WALL_POST } = UserReportContentType;
const send = () => $('.report-submitbtn').trigger('click');
const sent = () => FakeSocket.last.names().filter((name) => name === 'userreport.submit').length;
const open = () => OverlayController.get().getLength();

beforeEach(async () => {
  await logIn();
  useTemplates(report + simpleText);
});

test('a report needs a reason, goes out once, and can be sent again after a failure', () => {
  // The second call is turned away though it is about other content, as only the open form counts.
  // The zeros are real values: a context of 0 is not `undefined`, so it must reach the packet
  // below.
  expect([checkAllowReport(7, VIDEO, 0, 0), checkAllowReport(8, VIDEO)]).toEqual([true, false]);
  FakeSocket.last.answer('userreport.allow', { allowReport: true });
  send();
  expect([$('.simpleText-content').text(), sent()]).toEqual(['[1094]', 0]);
  // The message about the missing reason lies on top, and the form beneath it stays.
  OverlayController.get().closeTop();

  $('.report input[value="3"]').trigger('click');
  $('.report-textfield').val('He laughs at my kite <b>');
  send();
  // A second press while the first is unanswered must send nothing; the failure below makes the
  // button work again.
  send();
  expect(sent()).toBe(1);
  FakeSocket.last.answer('userreport.submit', { errorType: 1, errorText: 'no', isCustom: true });
  send();
  expect(FakeSocket.last.packet('userreport.submit')).toMatchObject({
    contentId: 7,
    contentTypeId: VIDEO,
    contentContextId: 0,
    contentSubId: 0,
    reportTypeId: 3,
    reportText: 'He laughs at my kite <b>',
  });
  pavrin.getPage().doUnload(); // "Back" leaves the dialog open
  FakeSocket.last.answer('userreport.submit', {});
  expect([$('.simpleText-content').elements.at(-1)?.textContent, open()]).toEqual(['[1095]', 1]);
  vi.advanceTimersByTime(1500);
});

test('phones choose from a list; what was reported before is not reported again', () => {
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
  checkAllowReport(7, WALL_POST);
  // Six entries of `REASONS` and one more option.
  expect($('.report-dropdown option').length).toBe(7);
  FakeSocket.last.answer('userreport.allow', { allowReport: false });
  expect($('.report').hasClass('isReported')).toBe(true);
  $('.report .close').trigger('click');
  vi.advanceTimersByTime(1500);
  // True only if closing has run the callback that clears the flag. That this content was reported
  // before plays no part.
  expect(checkAllowReport(7, WALL_POST)).toBe(true);
});
