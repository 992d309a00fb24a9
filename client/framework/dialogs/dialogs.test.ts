import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { Account } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { $, $new } from '../dom/ElementSet.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { OverlayController } from '../overlays/OverlayController.ts';
import { TemplateFactory } from '../pages/TemplateFactory.ts';
import { startPipe } from '../testing/startPipe.ts';
import { Lumt } from '../texts/Lumt.ts';
import { UiUtil } from '../util/UiUtil.ts';
import guideTemplate from './SpecialCharOverlay.overlayTemplate.fjor?raw';
import textTemplate from './SimpleTextOverlay.overlayTemplate.fjor?raw';
import { SimpleTextOverlay } from './SimpleTextOverlay.ts';
import { SpecialCharOverlay } from './SpecialCharOverlay.ts';

const CLOSING = 2000;

const press = (words: string) => {
  const button = [...$('button')].find((one) => one.textContent === words);
  button?.click();
  return button !== undefined;
};
const isOpen = () => $('#overlayContainer .dialog').length > 0;

beforeEach(() => {
  startPipe();
  $('#pavrin_content').append($new('div').attr('id', 'overlayContainer'));
  const factory = TemplateFactory.get();
  vi.spyOn(factory, '_getOverlayTemplateClone$').mockImplementation((selector) => {
    const area = $new('div').html(guideTemplate + textTemplate);
    return area.find(selector);
  });
  vi.spyOn(Lumt, 'get').mockImplementation((id) => `[${id}]`);
  OverlayController.init();
});

describe('a dialog', () => {
  it('answers one press, before it tells that it has closed', () => {
    const happened: string[] = [];
    const below = vi.fn();
    SimpleTextOverlay.openOverlay({ body: 'Beneath', onClose: below });
    SimpleTextOverlay.openOverlay({
      body: 'Above',
      right: { label: 'Yes', onClick: () => happened.push('yes') },
      left: { label: 'No', onClick: () => happened.push('no') },
      onClose: () => happened.push('closed'),
    });
    press('Yes');
    press('Yes');
    press('No');
    expect(happened).toEqual(['yes']);
    vi.advanceTimersByTime(CLOSING);
    expect(happened).toEqual(['yes', 'closed']);
    expect(below).not.toHaveBeenCalled();
    expect(isOpen()).toBe(true);
  });

  it('has neither header nor buttons where none are asked for', () => {
    SimpleTextOverlay.openOverlay({ header: '', body: 'Only this' });
    expect($('.simpleText-button-container').length).toBe(0);
    expect($('.simpleText-overlay-header').css('display')).toBe('none');
  });

  it('that asks a question stays until it is answered', () => {
    const onCancel = vi.fn();
    UiUtil.showConfirm('Sure?', 'Title', 'Yes', 'No', undefined, onCancel);
    expect($('.simpleText-overlay-closebtn').css('display')).toBe('none');
    $('.dimmer-all').each((dimmer) => dimmer.dispatchEvent(new MouseEvent('mousedown', { bubbles: true })));
    vi.advanceTimersByTime(CLOSING);
    expect(isOpen()).toBe(true);
    press('No');
    vi.advanceTimersByTime(CLOSING);
    expect([isOpen(), onCancel.mock.calls.length]).toEqual([false, 1]);
  });

  it('brings a title and a button where a message has none', () => {
    const onClose = vi.fn();
    UiUtil.showAlertUsingSimpleTextOverlay('Saved', undefined, undefined, onClose);
    expect($('.simpleText-overlay-header').text()).toBe('[1059]');
    expect(press('[1056]')).toBe(true);
    vi.advanceTimersByTime(CLOSING);
    expect(onClose).toHaveBeenCalledOnce();
  });
});

describe('somebody who speaks', () => {
  const accountOf = (gender: AvatarGender, commercial: boolean) =>
    ({ getGender: () => gender, isCommercialCharacter: () => commercial }) as Account;
  let arrive: (account: Account | null) => void;

  beforeEach(() => {
    const accounts = {
      getAccount: (_id: number, onAccount: typeof arrive) => {
        arrive = onAccount;
      },
    };
    vi.spyOn(AccountDataStore, 'get').mockReturnValue(accounts as unknown as AccountDataStore);
  });

  it.each([
    [AvatarGender.GIRL, false, 'special-char-overlay-bg-top'],
    [AvatarGender.BOY, false, 'special-char-overlay-bg-top boy'],
    [AvatarGender.BOY, true, 'special-char-overlay-bg-top commercial'],
  ])('has a window of their own: gender %i, commercial %s', (gender, commercial, classes) => {
    SpecialCharOverlay.openOverlay(5, 'Hi<br>there');
    arrive(accountOf(gender, commercial));
    expect($('.special-char-overlay-bg-top').attr('class')).toBe(classes);
    expect($('.special-char-overlay-text').html()).toBe('Hi&nbsp;<br>&nbsp;there');
  });

  it('is nobody on a phone without an account', () => {
    vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
    SpecialCharOverlay.openOverlay(0, $new('p', 'own', 'An element of its own'));
    expect([$('.flat').length, $('.flat .own').length, $('.flat .caption').length]).toEqual([1, 1, 0]);
    expect(AccountDataStore.get).not.toHaveBeenCalled();
  });
});
