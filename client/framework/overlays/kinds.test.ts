/// <reference types="vite/client" />

import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { pageBar, type PageBar, phoneBar } from '../bars.ts';
import { Dimensions } from '../Dimensions.ts';
import { $, $new, type ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import '../kit/base.css';
import '../kit/close.css';
import '../kit/framed.css';
import '../kit/tokens.css';
import '../lists/ScrollBar.css';
import { CenteredOverlay } from './CenteredOverlay.ts';
import { FixedSizeOverlay } from './FixedSizeOverlay.ts';
import { FullScreenMobileOverlay } from './FullScreenMobileOverlay.ts';
import './FullScreenMobileOverlay_w320.css';
import { OverlayController } from './OverlayController.ts';
import './overlays.css';

let root: ElementSet;

/**
 * Makes one layout target active and all the others inactive, so code that asks any of them gets
 * answers that agree. The root element stands in for the screen, so its size is what overlays are
 * placed in. A test may call this again to switch layouts halfway through.
 */
function layOut(width: number, height: number, layout = LayoutTarget.browser): void {
  for (const target of LayoutTarget.all()) vi.spyOn(target, 'isActive').mockReturnValue(target === layout);
  root.css({ width, height });
}

beforeEach(() => {
  root = $new('div').attr('id', 'pavrin_content').css('position', 'relative').appendTo(document.body);
  root.append($new('div').attr('id', 'overlayContainer'));
  // Whatever property is read from this bar is a function that returns false, so overlays can call
  // any method of the page bar without each one being written out here.
  const bar = new Proxy({}, { get: () => () => false });
  pageBar.current = bar as PageBar;
  phoneBar.current = { getStaticBarHeight: () => 50, getDynamicBarHeight: () => 50 };
  layOut(800, 600);
  OverlayController.init();
  Dimensions.init();
});
afterEach(() => {
  root.remove();
  pageBar.current = phoneBar.current = undefined;
});

describe('a framed dialog', () => {
  it('turns its pages, and each decides whether it can be closed and who hears of that', async () => {
    const [first, second] = [vi.fn(), vi.fn()];
    // The second argument of `$new` ends up as a class, which is how `.one` and `.two` find the
    // pages further down.
    const hdl = new FixedSizeOverlay($new('p', 'one'), { onClose: first, dimmerClickDisabled: true }).open();
    // A function, because the button's display has to be read afresh after each page turn.
    const isClosable = () => $('.fixedSizeOverlayCloseBtn').css('display') !== 'none';
    expect(isClosable()).toBe(false);
    hdl.setNewOverlayContent($new('p', 'two'), false, second);
    expect([isClosable(), $('.one').length, $('.two').length]).toEqual([true, 0, 1]);
    hdl.setNewOverlayContent($new('p', 'three'), true, first);
    expect(isClosable()).toBe(false);
    hdl.showCloseBtn(true);
    $('.fixedSizeOverlayCloseBtn').trigger('click');
    await vi.waitFor(() => expect(second).toHaveBeenCalledOnce(), 2000);
    expect(first).not.toHaveBeenCalled();
  });

  it('shows one error at a time, as words, until somebody types', () => {
    const $fields = [$new('input'), $new('input').attr('type', 'password')].map((field) => field.get() as HTMLElement);
    const hdl = new FixedSizeOverlay($new('div').append($fields)).open();
    const errors = () => $('.errorwrapper').elements.map(({ textContent }) => textContent);
    hdl.showInputError($fields[0], 'Too short');
    // Only words may remain of the markup: the image leaves nothing, `<br>` becomes a line break
    // and `<b>` just its text. The list holds a single entry, so the second error has replaced the
    // first.
    hdl.showInputError($fields[1], '<img src=x onerror=alert(1)>Taken.<br>Another <b>one</b>?');
    expect(errors()).toEqual(['Taken.\nAnother one?']);
    expect(document.activeElement).toBe($fields[1]);
    // The event bubbles, as it does when somebody really types, so a listener on an ancestor of
    // the field hears it too.
    $fields[1]?.dispatchEvent(new Event('input', { bubbles: true }));
    expect(errors()).toEqual([]);
  });

  it('stays in the middle, and gives its buttons room', () => {
    const hdl = new FixedSizeOverlay($new('p')).open();
    const frame = $('.hFixedSizeOverlay').get() as HTMLElement;
    const region = $('.framed-body').get() as HTMLElement;
    expect([frame.offsetTop, region.offsetHeight]).toEqual([16, 518]);
    // The button takes 25 px from the region, 518 − 493, and calling `setButtons` without
    // arguments gives them back.
    hdl.setButtons(undefined, $new('button'));
    expect(region.offsetHeight).toBe(493);
    hdl.setButtons();
    expect(region.offsetHeight).toBe(518);
  });
});

// In a root 600 px high, 200 px of content is centred at (600 − 200) / 2 = 200. For 1400 px the
// same sum gives −400, so the top stops at 76 instead.
it.each([
  [1400, 76],
  [200, 200],
])('an overlay %i px high begins %i px from the top, where no bar covers it', (height, top) => {
  // Browsers give a paragraph margins of its own, which would shift the measured top.
  const $content = $new('p').css({ height, margin: 0 });
  new CenteredOverlay($content, DimmingMode.ALL, { openMode: OpenMode.NONE }).open();
  expect(($content.get()?.getBoundingClientRect().top ?? 0) - (root.get()?.getBoundingClientRect().top ?? 0)).toBe(top);
});

describe('a screen of the phone layout', () => {
  it('slides up under the top bar, and away again', async () => {
    layOut(320, 600, LayoutTarget.w320);
    root.css('--covered', '46px'); // by the bar
    const [onOpenTransitionCompleted, onClose] = [vi.fn(), vi.fn()];
    const screen = new FullScreenMobileOverlay($new('p', 'post'), { onOpenTransitionCompleted, onClose });
    screen.open();
    const wrapper = $('.fullscreenOverlayWrapper').get() as HTMLElement;
    // `offsetTop` ignores transforms, so it gives the final place even while the screen is still
    // sliding. The bounding rectangle includes them, which is why it is compared only after the
    // transition has ended.
    expect(wrapper.offsetTop).toBe(46);
    expect(onOpenTransitionCompleted).not.toHaveBeenCalled();
    await vi.waitFor(() => expect(onOpenTransitionCompleted).toHaveBeenCalledOnce(), 2000);
    expect(wrapper.getBoundingClientRect().top - (root.get()?.getBoundingClientRect().top ?? 0)).toBe(46);
    OverlayController.get().closeTop();
    // Closing is asynchronous too: `closeTop` returns before `onClose` is heard, and by the time
    // the wait ends the wrapper has left the document.
    expect(onClose).not.toHaveBeenCalled();
    await vi.waitFor(() => expect(onClose).toHaveBeenCalledOnce(), 2000);
    expect(wrapper.isConnected).toBe(false);
  });
});

it("Android's back button closes the top overlay and never leaves the app", () => {
  vi.spyOn(BrowserSupport.get(), 'isDeviceApp').mockReturnValue(true);
  vi.spyOn(BrowserSupport.get(), 'isAndroid').mockReturnValue(true);
  // Initialised a second time, because `beforeEach` did it before the two mocks above were in
  // place.
  OverlayController.init();
  const open = () => new CenteredOverlay($new('p'), DimmingMode.ALL).open();
  open();
  open();
  const presses = [1, 2, 3].map(() => {
    // Without `cancelable`, `preventDefault` would have no effect and `defaultPrevented` would
    // stay false.
    const press = new Event('backbutton', { cancelable: true });
    document.dispatchEvent(press);
    return [press.defaultPrevented, OverlayController.get().getLength()];
  });
  // Each pair tells whether the press was held back and how many overlays remain. The third press
  // finds none open and is held back all the same.
  expect(presses).toEqual([
    [true, 1],
    [true, 0],
    [true, 0],
  ]);
});

describe('Dimensions', () => {
  // The reduced heights fit 16/9 of the width, rounded up: 360 gives 640, and 412 gives 732.4, so
  // 733. A screen of exactly 2:1 keeps its full 720, as does a longer one that isn't Android.
  it.each([
    [360, 760, true, 640],
    [412, 915, true, 733],
    [360, 720, true, 720],
    [360, 760, false, 760],
  ])('%i x %i px, Android %s: the content is %i high', (width, height, isAndroid, expected) => {
    layOut(width, height, LayoutTarget.w320);
    vi.spyOn(BrowserSupport.get(), 'isAndroid').mockReturnValue(isAndroid);
    expect(Dimensions.get().getContentAreaHeight()).toBe(expected);
  });

  it('centres in what the friend bar and the top bar leave', () => {
    layOut(766, 600, LayoutTarget.w768);
    const dimensions = Dimensions.get();
    expect(dimensions.getStaticTopbarHeightNoShadow()).toBe(0);
    // Centred in the full 766 px, the left value would be 233. The 81 px more are half of 162 px
    // kept free on the left: 162 + (604 − 300) / 2 = 314. An element of 606 px is wider than the
    // remaining 604, hence the error below.
    expect(dimensions.calcMainAreaCenteredLeftValue(300)).toBe(314);
    expect(() => dimensions.calcMainAreaCenteredLeftValue(606)).toThrow('Width of element is larger');
    layOut(320, 600, LayoutTarget.w320);
    // The phone bar set in `beforeEach` takes 50 of the 600 px from the main area, while the
    // static content area still counts them.
    expect(dimensions.getMainAreaHeight()).toBe(550);
    expect(dimensions.getStaticContentAreaHeight()).toBe(600);
  });
});
