/*
 * Checks movement, taps, scrolling and growing text areas against a live document. Transitions
 * really run and heights are really measured, so these cases need an engine that does layout. All
 * elements go into one content area, which is emptied and put into the body before each case and
 * taken out after it. Where an end is awaited, the cases ask both that the callback comes and that
 * it comes once.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AnimationFade } from '../../../contract/codes/interface.ts';
import { $new } from '../dom/ElementSet.ts';
import { AnimationUtils } from './AnimationUtils.ts';
import { EventUtil } from './EventUtil.ts';
import { expandTextArea } from './expandTextArea.ts';
import { whenTransitionEnds } from './motionEnd.ts';
import { scrollToAnimation } from './scrollAnimation.ts';
import { flushDom } from './UiUtil.ts';

/**
 * Carries the id that `flushDom` and `placeInContent` look up. Its offset tells content positions
 * from page positions: the goal at 50, 60 below must give a translation of 50, 60 and not 150,
 * 100.
 */
const page = $new('div').attr('id', 'pavrin_content').css({ position: 'absolute', left: 100, top: 40 });

beforeEach(() => {
  page.empty().appendTo(document.body);
});
afterEach(() => {
  page.remove();
});

describe('whenTransitionEnds', () => {
  it('waits for the element itself, and acts once', async () => {
    // Its transition ends first, and the event bubbles up to the element, where it must not count
    // because its target is the child.
    const inner = $new('i').css('transition', 'opacity 20ms');
    const element = $new('div').css('transition', 'opacity 150ms').append(inner).appendTo(page);
    // Makes the browser take in the full opacity as the starting state. Without it the changes
    // would merge into one style and no transition would start.
    flushDom();
    const ended = vi.fn();
    inner.css('opacity', 0);
    element.css('opacity', 0);
    whenTransitionEnds(element, ended);
    // After 80 ms the child's 20 ms are over and the element's 150 ms are not.
    await new Promise((resolve) => setTimeout(resolve, 80));
    expect(ended).not.toHaveBeenCalled();
    await vi.waitFor(() => expect(ended).toHaveBeenCalled());
    // The fallback timer is due 150 + 500 = 650 ms after the start, so this waits past it: a timer
    // left running would call a second time.
    await new Promise((resolve) => setTimeout(resolve, 700));
    expect(ended).toHaveBeenCalledOnce();
  });

  it('pays out even when what flies is taken from the page', async () => {
    const diamond = $new('b').appendTo(page);
    const goal = $new('b').css({ position: 'absolute', left: 50, top: 60 }).appendTo(page);
    const paid = vi.fn();
    AnimationUtils.animatePathToElement(diamond, goal, true, 0.05, paid);
    expect(diamond.get()?.style.transform).toBe('translate(50px, 60px)');
    // An element outside the page gets no transition end event, so the payment must come without
    // one.
    diamond.remove();
    await vi.waitFor(() => expect(paid).toHaveBeenCalledOnce(), 2000);
  });

  it('answers for a fade that has nothing to fade', async () => {
    const faded = vi.fn();
    AnimationUtils.animateFade($new('b').appendTo(page), AnimationFade.FADE_IN, faded, 0, 10);
    await vi.waitFor(() => expect(faded).toHaveBeenCalledOnce(), 2000);
  });
});

describe('clickSpam', () => {
  it('lets one tap in half a second count, however many come', () => {
    const clock = vi.spyOn(performance, 'now');
    const at = (time: number) => {
      clock.mockReturnValue(1e6 + time);
      return EventUtil.clickSpam();
    };
    // True means that the tap is to be ignored. The tap at 500 counts although one was refused at
    // 499, so refused taps do not prolong the wait; 800 is only 300 after the last that counted,
    // 1000 is a full 500 after it.
    expect([0, 300, 499, 500, 800, 1000].map(at)).toEqual([false, true, true, false, true, false]);
  });
});

describe('eatTouchClickWhenScrolling', () => {
  it('swallows the click that ends a drag, and no other', () => {
    const item = $new('button');
    const list = $new('div').append(item).appendTo(page);
    const clicked = vi.fn();
    item.on('click', clicked);
    EventUtil.eatTouchClickWhenScrolling(list);
    const mouse = (type: string, clientX: number) =>
      item.get()?.dispatchEvent(new MouseEvent(type, { clientX, bubbles: true }));
    // The first round moves 80 pixels between press and release, so its click is swallowed. The
    // second stays in place and must get through, which also shows that the swallowing does not
    // outlast the drag.
    for (const end of [90, 10]) {
      mouse('mousedown', 10);
      mouse('mouseup', end);
      item.trigger('click');
    }
    expect(clicked).toHaveBeenCalledOnce();
  });
});

describe('scrollToAnimation', () => {
  it('runs to its end, and says so', async () => {
    const positions: number[] = [];
    const done = vi.fn();
    // Stands in for a scrolled area: without an argument it reports 0 as the start, with one it
    // records the position.
    const scroll = (position?: number) => (position === undefined ? 0 : positions.push(position));
    scrollToAnimation(scroll, 5000, 60, done);
    // The first step waits for an animation frame, so nothing has moved yet.
    expect(positions).toEqual([]);
    await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
    expect(positions.at(-1)).toBe(5000);
    // 5000 is more than the 2000 that are shown, so the first half eases from 0 to at most 1000
    // and the second from 4000 on.
    expect(positions.every((position) => position <= 1000 || position >= 4000)).toBe(true);
  });
});

describe('expandTextArea', () => {
  it('follows the text up to its limit, then scrolls', () => {
    const area = $new('textarea').attr('rows', 1).css('overflow', 'hidden').appendTo(page);
    const changed = vi.fn();
    area.on('textAreaChange', changed);
    const rowsFor = (lines: number) => {
      area.val('x\n'.repeat(lines - 1));
      expandTextArea(area, 4);
      return area.attr('rows');
    };
    // From 1 row the area goes to 3, 2 and 4; the repeated ten lines leave it at 4, hence three
    // change events for four calls. Ten lines do not fit into four rows, so the area scrolls.
    expect([rowsFor(3), rowsFor(2), rowsFor(10), rowsFor(10)]).toEqual(['3', '2', '4', '4']);
    expect(changed).toHaveBeenCalledTimes(3);
    expect(area.css('overflow-y')).toBe('auto');
  });

  it('ends where a style fixes the height', () => {
    const area = $new('textarea').css('height', 20).val('x\n'.repeat(9)).appendTo(page);
    // 0 means no limit, so only the check for an unchanged height ends the loop here; without it
    // this case would never finish.
    expandTextArea(area, 0);
    expect(area.css('height')).toBe('20px');
  });
});
