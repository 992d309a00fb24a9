/// <reference types="vite/client" />

import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { CloseMode, DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { pageBar, type PageBar, pageMenu, type PageMenu } from '../bars.ts';
import { $, $new, type ElementSet } from '../dom/ElementSet.ts';
import { DoublePress } from '../environment/DoublePress.ts';
import '../kit/base.css';
import '../kit/close.css';
import '../kit/framed.css';
import '../kit/tokens.css';
import '../lists/ScrollBar.css';
import { CenteredOverlay } from './CenteredOverlay.ts';
import { FixedSizeOverlay } from './FixedSizeOverlay.ts';
import { OverlayController, type OverlayHdl, type OverlayParameters } from './OverlayController.ts';
import './overlays.css';

/**
 * Shared by the whole suite: overlay callbacks, the page button and the faked bars all write here,
 * so an expected list checks the order between them as well as the events.
 */
let log: string[];
let root: ElementSet;

beforeEach(() => {
  log = [];
  root = $new('div').attr('id', 'pavrin_content').css({ position: 'relative', width: 800, height: 600 });
  const $page = $new('button', 'page-button', 'a button of the page').on('click', () => log.push('page pressed'));
  // The elements must be in the document before `init`, because the controller looks up
  // `#pavrin_content` and `#overlayContainer` once, when it is constructed.
  root.append([...$page, ...$new('div').attr('id', 'overlayContainer')]).appendTo(document.body);
  OverlayController.init();
});
afterEach(() => {
  // Closes what a test has left open while its elements are still in the document, and aborts the
  // old controller's key listener, so that one Escape isn't answered by two controllers.
  OverlayController.init();
  root.remove();
  pageBar.current = pageMenu.current = undefined;
});

const overlays = () => OverlayController.get();

/** Opens an overlay that writes down what it hears. */
function open(name: string, params: OverlayParameters = {}, mode: DimmingMode = DimmingMode.ALL): OverlayHdl {
  const note = (event: string) => () => log.push(`${name} ${event}`);
  const $content = $new('div', `content ${name}`)
    .append($new('button', '', name))
    .css({ width: 300, height: 200 });
  // With no motion either way, opening and closing run to their end inside the call, so a test can
  // check the log on the next line. `params` is spread last: a test that passes its own `onClose`
  // replaces the note, and no "closed" is logged for that overlay.
  return new CenteredOverlay($content, mode, {
    openMode: OpenMode.NONE,
    closeMode: CloseMode.INSTANT,
    onPostDomPreTransition: note('in document'),
    onOpenTransitionCompleted: note('opened'),
    onOverlayTop: note('top'),
    onOverlayNotTop: note('not top'),
    onClose: note('closed'),
    ...params,
  }).open();
}
/**
 * Empties the log as it reads it, so each check sees what has come since the one before. Inside
 * `vi.waitFor` a failed try empties it too; exact lists still work there because the awaited
 * events are written in one synchronous run.
 */
const heard = () => log.splice(0);
const isIn = (name: string) => $(`.${name}`).isInDom();
/**
 * The container is appended after its dimmer, so the last child of the layer is the overlay in
 * front. With no overlay open, nothing is dispatched.
 */
const pressBeside = () => document.querySelector('.vCenteredOverlay:last-child')?.dispatchEvent(press('mousedown'));
const press = (name: string) => new MouseEvent(name, { bubbles: true, cancelable: true });

describe('callbacks', () => {
  it('come in order, at once or when the motion has ended', async () => {
    open('a');
    expect(heard()).toEqual(['a in document', 'a opened', 'a top']);
    open('b', { openMode: OpenMode.SIMPLE_BUBBLE, closeMode: CloseMode.FADE });
    // While `b` is still moving, `a` has not been told that it lost the top: `announceTop` runs
    // from `completeOpening`, which waits for the animation.
    expect(heard()).toEqual(['b in document']);
    await vi.waitFor(() => expect(heard()).toEqual(['b opened', 'a not top', 'b top']));
    overlays().closeTop();
    // `b` has left the stack already, but with a fade its callbacks wait until the motion has
    // ended.
    expect(heard()).toEqual([]);
    await vi.waitFor(() => expect(heard()).toEqual(['b not top', 'a top', 'b closed']));
    expect(isIn('b')).toBe(false);
  });

  it('with an own motion, wait for its owner', () => {
    let removeFromDom: (() => void) | undefined;
    open('a');
    const hdl = open('b', {
      openMode: OpenMode.CUSTOM,
      closeMode: CloseMode.CUSTOM,
      // Keeps the last step instead of calling it, which holds the overlay between closed and
      // removed.
      onClose: (remove) => (removeFromDom = remove),
    });
    heard();
    hdl.notifyCustomOpenCompleted();
    expect(heard()).toEqual(['b opened', 'a not top', 'b top']);
    hdl.closeOnlyThis();
    // The overlay beneath is on top again before the owner's motion has ended; `b` itself stays in
    // the document until `removeFromDom` is called.
    expect(heard()).toEqual(['b not top', 'a top']);
    expect(isIn('b')).toBe(true);
    removeFromDom?.();
    expect(isIn('b')).toBe(false);
  });

  it('of an overlay that closes while it opens: it never opened', async () => {
    open('a', { openMode: OpenMode.BUBBLE, closeMode: CloseMode.FADE }).close();
    await vi.waitFor(() => expect(isIn('a')).toBe(false), 2000);
    // No "top" and no "not top": closing stops the wait for the opening animation, and `#uncover`
    // reports "not top" just for an overlay that had been announced as top.
    expect(heard()).toEqual(['a in document', 'a closed']);
  });

  it('come although the motion is never seen', async () => {
    // Nothing is animated in a hidden tree, so no end of an animation can be observed; the
    // callbacks have to come all the same.
    root.hide();
    open('a', { openMode: OpenMode.SIMPLE_BUBBLE, closeMode: CloseMode.FADE });
    await vi.waitFor(() => expect(heard()).toContain('a opened'), 2000);
    overlays().closeTop();
    await vi.waitFor(() => expect(heard()).toContain('a closed'), 2000);
  });
});

describe('the stack', () => {
  it.each<[string, (a: OverlayHdl, b: OverlayHdl, c: OverlayHdl) => void, string[]]>([
    ['closeTop', () => overlays().closeTop(), ['a', 'b']],
    ['close, with what lies above', (_a, b) => b.close(), ['a']],
    ['closeOnlyThis', (_a, b) => b.closeOnlyThis(), ['a', 'c']],
    ['close of one that is closed already', (_a, b) => [b.closeOnlyThis(), b.close()], []],
    ['closeOnlyThis of one that is closed already', (_a, b) => [b.closeOnlyThis(), b.closeOnlyThis()], ['a', 'c']],
    ['closeAllAbove', (a) => overlays().closeAllAbove(a, false), ['a']],
    ['closeUntilNoDimmingAll', () => overlays().closeUntilNoDimmingAll(), ['a']],
    ['moveToFront', (a) => [overlays().moveToFront(a), overlays().closeTop()], ['b', 'c']],
  ])('%s', (_name, act, left) => {
    // Just `b` dims the page. So `closeUntilNoDimmingAll` finds `b` as the lowest and takes `c`
    // with it, leaving `a`. A handle that is closed already makes `close` empty the stack, whereas
    // `closeOnlyThis` does nothing.
    act(open('a', {}, DimmingMode.NO_DIM), open('b'), open('c', {}, DimmingMode.NO_DIM));
    expect(['a', 'b', 'c'].filter(isIn)).toEqual(left);
  });

  it('keeps what lies beneath when an owner closes its overlay in answer to another one', () => {
    open('a');
    const b = open('b');
    open('c', { onClose: () => b.closeOnlyThis() });
    // Closing `b` first closes `c`, whose `onClose` closes `b` in turn. `closeAllAbove` looks for
    // `b` again before each step, finds it gone and stops; a loop that just waited for `b` to come
    // to the top would close `a` too.
    b.close();
    expect(['a', 'b', 'c'].filter(isIn)).toEqual(['a']);
  });

  it('brings an overlay to the front as it was scrolled', () => {
    const a = open('a');
    $('.a').css('overflow', 'auto').append($new('div').css('height', 900)).get()?.scrollTo(0, 333);
    open('b');
    // Appending the container again resets its scroll positions in the browser, so 333 survives
    // because `keepScrolled` notes it before the move and restores it afterwards.
    overlays().moveToFront(a);
    expect($('.a').get()?.scrollTop).toBe(333);
  });

  it('lets go of an overlay whose owner fails', () => {
    // Takes the owner's error here, so that it can be counted and doesn't surface as an uncaught
    // error of the test run.
    const reported = vi.spyOn(window, 'reportError').mockImplementation(() => undefined);
    open('a', {
      onClose: () => {
        throw new Error('forgot something');
      },
    });
    overlays().closeAll();
    // The error in `onClose` is caught on its own, so the removal after it still takes out both
    // the container and the dimmer.
    expect([isIn('a'), $('.dimmer-all').length]).toEqual([false, 0]);
    expect(reported).toHaveBeenCalledOnce();
  });

  it('brings the menu back when the last dimmer has gone, and the top bar in front of it', () => {
    // Answers to every method name with a function that logs the name. `push` returns the new
    // length, which is at least 1, so `< 0` makes each of these functions return false.
    const calls = new Proxy({} as Record<string, () => boolean>, {
      get: (_target, name) => () => log.push(String(name)) < 0,
    });
    pageBar.current = calls as unknown as PageBar;
    pageMenu.current = calls as unknown as PageMenu;
    // Leaves out the overlays' own callbacks, such as "a opened", and calls to the bars that this
    // test isn't about.
    const bars = () => heard().filter((call) => /fade|Dim|Friendbar/.test(call));
    open('a');
    expect(bars()).toEqual(['fadeOut', 'showOverDim', 'showFriendbarButtons']);
    open('b', {}, DimmingMode.ALL_AND_TOPBAR);
    expect(bars()).toEqual(['fadeOut', 'hideUnderDim']);
    const layer = $('#overlayContainer');
    expect(layer.hasClass('coversTopbar')).toBe(true);
    overlays().closeTop();
    // `a` still dims the page, so the menu stays away and just the top bar returns; `fadeIn` comes
    // when the last dimmer goes.
    expect(bars()).toEqual(['showOverDim']);
    expect(layer.hasClass('coversTopbar')).toBe(false);
    overlays().closeTop();
    expect(bars()).toEqual(['fadeIn', 'hideFriendbarButtons']);
  });
});

describe('a press beside an overlay', () => {
  it('closes it once, however fast the presses come, and not with the press that has opened it', () => {
    // `openedAt` is read from this clock, so a frozen value sets the age of an overlay exactly: 0
    // ms at the first press, 600 ms at the later ones.
    const clock = vi.spyOn(performance, 'now').mockReturnValue(1e9);
    open('a');
    open('b');
    pressBeside();
    expect(['a', 'b'].filter(isIn)).toEqual(['a', 'b']);
    clock.mockReturnValue(1e9 + 600);
    pressBeside();
    // `b` is out of the document by now, so this press lands on `a`. That is 600 ms old as well,
    // and must stay open nevertheless.
    pressBeside();
    expect(['a', 'b'].filter(isIn)).toEqual(['a']);
  });

  it('does nothing where that is switched off, and neither does Escape', async () => {
    open('a', { dimmerClickDisabled: true });
    pressBeside();
    await userEvent.keyboard('{Escape}');
    // Escape does nothing because the overlay dims the page, has its dimmer click disabled and
    // contains no close button; `#onKey` would close it if one of these were different.
    expect(isIn('a')).toBe(true);
  });

  it('closes a bubble and still counts on the page, but not on a dialog beneath', async () => {
    const clock = vi.spyOn(performance, 'now').mockReturnValue(1e9);
    open('bubble', {}, DimmingMode.NO_DIM);
    await userEvent.click($('.page-button').get() as Element);
    expect(isIn('bubble')).toBe(true); // that was the second half of a double click
    clock.mockReturnValue(1e9 + 600);
    await userEvent.click($('.page-button').get() as Element);
    expect(isIn('bubble')).toBe(false);
    expect(heard()).toContain('page pressed');
    open('dialog');
    open('bubble', {}, DimmingMode.NO_DIM);
    clock.mockReturnValue(1e9 + 1200);
    // Both overlays are 600 ms old here, so age alone would let the press close either; it may
    // close the bubble, but not the dialog whose dimmer it hits.
    $('.dimmer-all').get()?.dispatchEvent(press('mousedown'));
    expect(['dialog', 'bubble'].filter(isIn)).toEqual(['dialog']);
  });

  it('reaches its goal, also where everything moves when the overlay has gone', async () => {
    const clock = vi.spyOn(performance, 'now').mockReturnValue(1e9);
    // Moves the button 200 px down on closing. If the overlay closed at mousedown, the button
    // would slip away before the release and get no click; `movesOthers` delays the closing until
    // the click has arrived.
    const onClose = () => $('.page-button').css('margin-top', 200);
    open('keyboard', { movesOthers: true, onClose }, DimmingMode.NO_DIM);
    clock.mockReturnValue(1e9 + 600);
    await userEvent.click($('.page-button').get() as Element);
    expect([isIn('keyboard'), heard().includes('page pressed')]).toEqual([false, true]);
  });

  it('a double click on a close button never closes the dialog beneath', async () => {
    DoublePress.init(vi.fn());
    const lower = new FixedSizeOverlay($new('p', 'lower', 'lower'));
    const upper = new FixedSizeOverlay($new('p', 'upper', 'upper'));
    lower.open();
    upper.open();
    await new Promise((resolve) => setTimeout(resolve, 400));
    // The last close button in the document belongs to `upper`, which was opened later.
    await userEvent.dblClick($('.fixedSizeOverlayCloseBtn').elements.at(-1) as Element);
    await vi.waitFor(() => expect(isIn('upper')).toBe(false));
    // A dialog that fades out is still in the document, so a wrongly closed `lower` would show
    // after a pause, not at once.
    await new Promise((resolve) => setTimeout(resolve, 400));
    expect(isIn('lower')).toBe(true);
  });
});

describe('the focus', () => {
  it('goes into a dialog, stays there, and goes back to where it was', async () => {
    const button = $('.page-button').get();
    // Each overlay remembers what had the focus when it opened: `a` remembers this button, `b`
    // something inside `a`. Closing them in turn walks that chain back.
    button?.focus();
    open('a');
    open('b');
    const isInside = () => $('.b').closest('.vCenteredOverlay').get()?.contains(document.activeElement);
    expect(isInside()).toBe(true);
    // The button is the one thing in `b` that takes the focus, so going forwards past the end and
    // backwards past the start must both come round to it.
    for (const keys of ['{Tab}', '{Tab}', '{Shift>}{Tab}{/Shift}']) {
      await userEvent.keyboard(keys);
      expect(document.activeElement?.textContent).toBe('b');
    }
    await userEvent.keyboard('{Escape}');
    expect(['a', 'b'].filter(isIn)).toEqual(['a']);
    expect($('.a').closest('.vCenteredOverlay').get()?.contains(document.activeElement)).toBe(true);
    await userEvent.keyboard('{Escape}');
    expect(document.activeElement).toBe(button);
  });
});
