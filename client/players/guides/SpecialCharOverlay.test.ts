/*
 * Checks the dialog through the elements it builds: the classes that an account's gender and type
 * give the window, the markup of the caption, and the flat form without an account. The painter is
 * stubbed, so no figure has to be drawn.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AccountType } from '../../../contract/codes/accounts.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import template from './SpecialCharOverlay.overlayTemplate.fjor?raw';
import { SpecialCharOverlay } from './SpecialCharOverlay.ts';

describe('somebody who speaks', () => {
  beforeEach(async () => {
    await logIn();
    useTemplates(template);
    // The wardrobe is not here, so nobody is dressed.
    vi.spyOn(AvatarPaintCanvas.prototype, 'setAvatar').mockReturnThis();
    vi.spyOn(AvatarPaintCanvas.prototype, 'paint').mockReturnValue(true);
  });

  // A commercial account is asked about before the gender, so the boy in the third row gets no
  // `boy` class. A girl adds none.
  it.each([
    [AvatarGender.GIRL, AccountType.NORMAL, 'special-char-overlay-bg-top'],
    [AvatarGender.BOY, AccountType.NORMAL, 'special-char-overlay-bg-top boy'],
    [AvatarGender.BOY, AccountType.COMMERCIAL, 'special-char-overlay-bg-top commercial'],
  ])('has a window of their own: gender %i, type %i', (gender, type, classes) => {
    SpecialCharOverlay.openOverlay(5, 'Hi<br>there');
    // The classes are set only once the account is there, so this answer has to come before they
    // are read.
    FakeSocket.last.answer('account.get', { accounts: [accountRecord(5, { gender, type })] });
    expect($('.special-char-overlay-bg-top').attr('class')).toBe(classes);
    expect($('.special-char-overlay-text').html()).toBe('Hi&nbsp;<br>&nbsp;there');
  });

  it('is nobody on a phone without an account', () => {
    // Account 0 is not enough by itself: the dialog skips the request only while the narrow layout
    // is active as well.
    vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
    SpecialCharOverlay.openOverlay(0, $new('p', 'own', 'An element of its own'));
    // The element is put behind the caption, which is then removed.
    expect([$('.flat').length, $('.flat .own').length, $('.flat .caption').length]).toEqual([1, 1, 0]);
    expect(FakeSocket.last.names()).not.toContain('account.get');
  });
});
