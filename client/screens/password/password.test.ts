/*
 * Plays the password dialogs through against a fake socket: a test fills in and submits forms,
 * answers the packets by hand, and then looks at the page and at how often a packet was sent.
 * Counting matters as much as the page, since a double submit must not ask twice. Before each test
 * a log-in is awaited and the templates are put in place.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { AccountDeleteRestoreController } from './AccountDeleteRestoreController.ts';
import { ChangePasswordOverlay } from './ChangePasswordOverlay.ts';
import dialogs from './Password.overlayTemplate.fjor?raw';
import recovery from './PasswordRecovery.overlayTemplate.fjor?raw';
import { PasswordRecoveryController } from './PasswordRecoveryController.ts';

/**
 * Looked up at each call, so that the helpers talk to the latest socket and not to one from an
 * earlier test.
 */
const server = () => FakeSocket.last;
const sent = (name: string) =>
  server()
    .names()
    .filter((other) => other === name).length;
const refuse = (name: 'password.getResetCode' | 'account.check.password', errorText?: string) =>
  server().answer(name, { errorType: 3, isCustom: true, ...(errorText && { errorText }) });
/**
 * Reads the page from the section's class: 'recovery-options' gives 'options'. Without such a
 * class it is undefined.
 */
const page = () => /recovery-(\w+)/.exec($('#overlayContainer section').attr('class') ?? '')?.[1];
const bubble = () => $('.errorwrapper').text();
/**
 * The event has to be triggered, as setting a value alone tells no listener.
 */
const write = (field: string, words: string) => $(`#overlayContainer ${field}`).val(words).trigger('input');
const submit = () => $('#overlayContainer form').trigger('submit');

function open(isLoggedIn = false): void {
  vi.spyOn(ClientContext.get(), 'isLoggedIn').mockReturnValue(isLoggedIn);
  PasswordRecoveryController.get().openOverlay(undefined, 'Mira');
  // Lets the opening transition end, for only then does the dialog ask the server or show the
  // change page.
  vi.advanceTimersByTime(1000);
}

beforeEach(async () => {
  await logIn();
  useTemplates(recovery + dialogs);
});

test('name, address, code and new password lead back in; each button asks once', () => {
  open();
  server().answer('password.getResetCode', { state: 1 });
  submit();
  submit();
  // One request came from opening and one from the first submit; the second submit fell into the
  // wait for the answer and sent nothing.
  expect(sent('password.getResetCode')).toBe(2);
  refuse('password.getResetCode', 'not found');
  // Texts show up here as their number in brackets.
  expect(bubble()).toBe('[1079]');
  write('.recovery-field', 'mira moon');
  submit();
  server().answer('password.getResetCode', { state: 9, accountName: 'Mira Moon', options: ['EMAIL', 'EMAIL_PARENT'] });
  expect([page(), $('.recovery-way').text()]).toEqual(['options', '[3065]']);

  $('.recovery-mail').trigger('click');
  write('.recovery-field', 'test');
  submit();
  expect(bubble()).toBe('[1594]');
  write('.recovery-field', 'papa@post.example');
  submit();
  // #showState has no page for this state; the code page comes from the callback of the address
  // form.
  server().answer('password.getResetCode', { state: 10 });
  write('.recovery-field', '123456');
  submit();
  expect(server().packet('password.getResetCode')).toMatchObject({ code: '123456' });
  server().answer('password.getResetCode', { state: 5, accountName: 'Mira Moon' });

  write('.recovery-new', 'paperkite7');
  write('.recovery-repeat', 'paperkite');
  submit();
  // The repeat differs, so the bubble appears and nothing is sent.
  expect([bubble(), sent('password.resetPassword')]).toEqual(['[3096]', 0]);
  write('.recovery-repeat', 'paperkite7');
  submit();
  server().answer('password.resetPassword', { state: 7 });
  // The one reset is sent by #receiveState when it hears of the success.
  expect([page(), sent('password.resetFlow')]).toEqual(['done', 1]);
});

test('whoever has no address reads why there is no other way', () => {
  open();
  server().answer('password.getResetCode', { state: 9, accountName: 'Mira', options: [] });
  // An empty list of options takes the mail button away and fills the support part instead.
  expect([$('.recovery-support').text(), $('.recovery-mail').length]).toEqual(['[3141]', 0]);
});

test('another name than that of the last time begins anew', () => {
  open();
  server().answer('password.getResetCode', { state: 9, accountName: 'Lemon Sock', options: [] });
  // 'lemon sock' isn't 'mira', so the old flow is dropped once and the name page opens with the
  // new name.
  expect([page(), $('.recovery-field').val(), sent('password.resetFlow')]).toEqual(['name', 'Mira', 1]);
});

test('a forgotten name is picked from a list, and stands in the log-in form', () => {
  // Stands in for the log-in form, which must exist before a name is picked.
  $('#frame').append($new('input', 'login-box-name-input'));
  open();
  server().answer('password.getResetCode', { state: 1 });
  $('.recovery-forgot').trigger('click');
  // Nothing is written first, as the field already holds 'Mira'.
  submit();
  server().answer('account.name.forgot', {
    suggestions: [{ accountId: 70, name: '<b>Mira</b>', avatar: accountRecord(70).avatar }],
  });
  // Reading the tags back as text proves that the name was not taken for markup.
  expect($('.recovery-accounts').text()).toBe('<b>Mira</b>');
  $('.recovery-accounts .list-row').trigger('click');
  vi.advanceTimersByTime(1000);
  expect([$('.login-box-name-input').val(), OverlayController.get().getLength()]).toEqual(['<b>Mira</b>', 0]);
});

test('a player who is logged in sets a new password at once', () => {
  open(true);
  // The zero shows that the server isn't asked for the progress at all.
  expect([page(), sent('password.getResetCode'), $('.recovery-whose').text()]).toEqual(['change', 0, '']);
});

test('a wrong password deletes nothing, the right one deletes once and logs out', () => {
  AccountDeleteRestoreController.openDeleteOverlay();
  write('.password-field', 'guess');
  submit();
  refuse('account.check.password', 'Wrong');
  expect([$('#overlayContainer .password-error').text(), sent('account.delete')]).toEqual(['Wrong', 0]);
  write('.password-field', 'paperkite7');
  submit();
  submit();
  server().answer('account.check.password', {});
  // Two checks for three submits: one for 'guess', one for the right password, and none for the
  // repeated click. Deletion follows the accepted check alone.
  expect([sent('account.check.password'), sent('account.delete')]).toEqual([2, 1]);
  server().answer('account.delete', {});
  vi.advanceTimersByTime(1000);
  expect([OverlayController.get().getLength(), sent('landingpage.logout')]).toEqual([0, 1]);
});

test('the old or the new password is refused at its field', () => {
  new ChangePasswordOverlay().openOverlay();
  write('.change-password-old', 'paperkite7');
  write('.change-password-new', 'kite');
  submit();
  // 'kite' is refused on the spot, so no request goes out.
  expect([$('#overlayContainer .change-password-new-error').text(), sent('account.change.password')]).toEqual([
    '[2916]',
    0,
  ]);
  write('.change-password-new', 'paperkite8');
  submit();
  server().answer('account.change.password', { errorType: 3, isCustom: true, oldpass: 'Old', newpass: 'New' });
  const errors = $('#overlayContainer .field-error').elements.map(({ textContent }) => textContent);
  // The answer complains about both passwords, yet just the old one's field shows its words.
  expect(errors).toEqual(['Old', '']);
});
