/*
 * Tries the moderation form as its user does, through lists and buttons on the page, against a
 * fake socket. Texts are replaced by their ids in brackets, so an expected '[1220]' tells which
 * text was asked for. One test follows a letter through refusal and success, the other looks at
 * the markup of names and notes and at an answer that comes too late.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import markup from './Moderation.overlayTemplate.fjor?raw';
import { ModerationForm } from './ModerationForm.ts';

/**
 * The clock moves on first, so that requests waiting for a timer have gone out before they are
 * answered.
 */
const answer = (name: string, body: object) => {
  vi.advanceTimersByTime(1);
  FakeSocket.last.answer(name, body);
};
/**
 * Setting the value alone tells the form nothing; the event does.
 */
const choose = (list: string, value: number) => $(`#overlayContainer .moderation-${list}`).val(value).trigger('change');
const canSend = () => $('#overlayContainer .moderation-send:not([hidden])').length > 0;
/**
 * Writer and note contain tags on purpose: if they were taken as markup, the tags would be missing
 * from the text that is compared.
 */
const note = (more: object) => ({
  noteid: 1,
  accountid: 8,
  timestamp: 0,
  submittedby: '<b>Mod',
  note: '<i>\nB',
  ...more,
});

beforeEach(async () => {
  await logIn();
  useTemplates(markup);
  // Text 1373 keeps its placeholder, as the player's name would otherwise have nowhere to go.
  vi.mocked(Lumt.get).mockImplementation((id) => (id === 1373 ? 'For $AVATAR$' : `[${id}]`));
});

// The columns are the value in the list, then type, length, header and footer as they are sent.
// One day is 86,400 seconds, and three days are 259,200.
test.each([
  [1, 2, 0, '[1220]', '[1244]'],
  [2, 3, 86_400, '[1221]', '[1321]'],
  [3, 3, 259_200, '[1221]', '[1321]'],
])('step %i is sent once, with the words as they stand there', (step, type, timeoutLength, reasonHeader, footer) => {
  new ModerationForm(8).open();
  choose('reason', 1225);
  // A reason without a step is not enough.
  expect(canSend()).toBe(false);
  choose('step', step);
  expect([canSend(), $('#overlayContainer .moderation-words').val()]).toEqual([true, '[1225]']);
  $('#overlayContainer .moderation-words').val('Be kind');
  // The second click comes before any answer, and the count of packets below shows that it sent
  // nothing.
  for (const _ of ['once', 'twice']) $('#overlayContainer .moderation-send').trigger('click');
  vi.advanceTimersByTime(1);
  // The pipe's own data is taken off, so that the rest can be compared as a whole.
  const { _, ...sent } = FakeSocket.last.packet('moderation.punish.submit');
  const reasonText = `Be kind\n\n${footer}\n\n[1246]`;
  expect(sent).toEqual({ accountId: 8, type, timeoutLength, reasonHeader, reasonText });
  expect(FakeSocket.last.names().filter((name) => name === 'moderation.punish.submit')).toHaveLength(1);
  // A refusal keeps the typed words and frees the button, which the next click relies on.
  answer('moderation.punish.submit', { isCustom: true, errorType: 5 });
  expect([canSend(), $('#overlayContainer .moderation-words').val()]).toEqual([true, 'Be kind']);
  $('#overlayContainer .moderation-send').trigger('click');
  answer('moderation.punish.submit', {});
  expect([canSend(), $('#overlayContainer .moderation-words').val()]).toEqual([false, '']);
});

test('names and notes are text, and a late history never stands under another name', () => {
  new ModerationForm(8).open();
  vi.advanceTimersByTime(1);
  // Kept from the first form's request, to answer it after that form has been closed and another
  // opened.
  const { _ } = FakeSocket.last.packet('moderation.get.history');
  OverlayController.get().closeAll();
  vi.advanceTimersByTime(1000);
  new ModerationForm(9).open();
  answer('account.get', { accounts: [accountRecord(9, { name: '<u>Zoe' })] });
  // Built by hand from the kept data, so that it answers the question about account 8 while the
  // form for 9 is open. The history must stay empty.
  FakeSocket.last.receive({ notes: [note({})], _: { h: 'moderation.get.history', r: _.s, p: _.p, c: _.c } });
  const history = () => $('#overlayContainer .moderation-history h4, #overlayContainer .moderation-history p');
  expect([$('#overlayContainer .moderation-player').text(), history().length]).toEqual(['For <u>Zoe', 0]);

  // One note for each way to a title: type 3 has its own text, type 12 shows the writer, and type
  // 11 falls back to 2809.
  answer('moderation.get.history', { notes: [note({ type: 3 }), note({ type: 12 }), note({ type: 11 })] });
  const lines = history().elements.map((line) => line.innerText);
  expect(lines).toEqual(['[1377]', '<i>\nB', '<b>Mod', '<i>\nB', '[2809]', '<i>\nB']);
});
