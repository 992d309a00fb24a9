/*
 * Opens text dialogs in a page prepared before each test, presses their buttons and compares the
 * order and number of callbacks. Closing takes time on a fake clock, so a test that wants to see a
 * dialog gone moves the clock on first and reads the result afterwards.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { $, $new } from '../dom/ElementSet.ts';
import { OverlayController } from '../overlays/OverlayController.ts';
import { useTemplates } from '../testing/useTemplates.ts';
import { startPipe } from '../testing/startPipe.ts';
import { Lumt } from '../texts/Lumt.ts';
import { showAlertUsingSimpleTextOverlay, showConfirm } from './showConfirm.ts';
import textTemplate from './SimpleTextOverlay.overlayTemplate.fjor?raw';
import { SimpleTextOverlay } from './SimpleTextOverlay.ts';

const CLOSING = 2000;

/**
 * Presses the first button with exactly these words and tells whether there was one. A missing
 * button is no error, so a test can press again after an answer.
 */
const press = (words: string) => {
  const button = [...$('button')].find((one) => one.textContent === words);
  button?.click();
  return button !== undefined;
};
const isOpen = () => $('#overlayContainer .dialog').length > 0;

beforeEach(() => {
  startPipe();
  $('#pavrin_content').append($new('div').attr('id', 'overlayContainer'));
  useTemplates(textTemplate);
  // An id comes back in brackets, 1059 as "[1059]", so the last test can recognise the default
  // title and button.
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
    // Only the first press counts, and "closed" is still missing because the clock has not moved.
    expect(happened).toEqual(['yes']);
    vi.advanceTimersByTime(CLOSING);
    expect(happened).toEqual(['yes', 'closed']);
    expect(below).not.toHaveBeenCalled();
    // It is the dialog beneath that is still open.
    expect(isOpen()).toBe(true);
  });

  it('has neither header nor buttons where none are asked for', () => {
    SimpleTextOverlay.openOverlay({ header: '', body: 'Only this' });
    expect($('.simpleText-button-container').length).toBe(0);
    expect($('.simpleText-overlay-header').css('display')).toBe('none');
  });

  it('that asks a question stays until it is answered', () => {
    const onCancel = vi.fn();
    showConfirm('Sure?', 'Title', 'Yes', 'No', undefined, onCancel);
    expect($('.simpleText-overlay-closebtn').css('display')).toBe('none');
    $('.dimmer-all').each((dimmer) => dimmer.dispatchEvent(new MouseEvent('mousedown', { bubbles: true })));
    vi.advanceTimersByTime(CLOSING);
    expect(isOpen()).toBe(true);
    press('No');
    vi.advanceTimersByTime(CLOSING);
    // The press on "No" runs onCancel and clears what onClose would call, so the count is 1 and
    // not 2.
    expect([isOpen(), onCancel.mock.calls.length]).toEqual([false, 1]);
  });

  it('brings a title and a button where a message has none', () => {
    const onClose = vi.fn();
    showAlertUsingSimpleTextOverlay('Saved', undefined, undefined, onClose);
    expect($('.simpleText-overlay-header').text()).toBe('[1059]');
    expect(press('[1056]')).toBe(true);
    vi.advanceTimersByTime(CLOSING);
    expect(onClose).toHaveBeenCalledOnce();
  });
});
