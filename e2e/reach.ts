import type { Page } from '@playwright/test';

/**
 * The buttons and fields that show, on the page or in what lies over it, and that no finger finds. It scrolls only what a
 * finger can scroll, and tries each in several places, as something may lie over one of them.
 */
export function outOfReach(page: Page): Promise<string[]> {
  return page.evaluate(async () => {
    const motions = document.getAnimations().filter((one) => Number.isFinite(one.effect?.getComputedTiming().endTime));
    await Promise.allSettled(motions.map((motion) => motion.finished)); // what opens is small at first
    const TARGETS = 'button, input, select, textarea, [role="button"]';
    const FINGER = 12; // px around its middle
    const LARGE = 100;
    const PLACES = [0.5, 0.3, 0.7, 0.15, 0.85]; // of the height of what is scrolled

    const scrollsBy = (box: Element, axis: 'X' | 'Y') => {
      const isMeant = ['auto', 'scroll'].includes(getComputedStyle(box)[`overflow${axis}`]);
      return isMeant && (axis === 'X' ? box.scrollWidth > box.clientWidth : box.scrollHeight > box.clientHeight);
    };
    const scrolled = new Map<Element, ScrollToOptions>();
    const bring = (target: Element, place: number) => {
      for (let box = target.parentElement; box; box = box.parentElement) {
        scrolled.set(box, { left: box.scrollLeft, top: box.scrollTop, behavior: 'instant' });
        const [inner, outer] = [target.getBoundingClientRect(), box.getBoundingClientRect()];
        if (scrollsBy(box, 'Y')) box.scrollTop += inner.y + inner.height / 2 - outer.y - outer.height * place;
        if (scrollsBy(box, 'X')) box.scrollLeft += inner.x + inner.width / 2 - outer.x - outer.width * place;
      }
    };
    const isFound = (target: Element) => {
      const { x, y, width, height } = target.getBoundingClientRect();
      const [right, down] = [Math.min(FINGER, width / 4), Math.min(FINGER, height / 4)];
      const isHit = (left: number, top: number) => {
        const hit = document.elementFromPoint(x + left, y + top);
        const stand = hit?.closest('label, .levelreward-locked'); // takes presses for what lies in it
        return target.contains(hit) || stand?.contains(target);
      };
      const heights = height > LARGE ? [0.5, 0.2, 0.8] : [0.5]; // a hashtag may lie in the middle of a post
      return heights.some((share) => {
        const [middle, centre] = [width / 2, height * share];
        const across = [-right, 0, right].every((aside) => isHit(middle + aside, centre));
        return across && isHit(middle, centre - down) && isHit(middle, centre + down);
      });
    };
    const isInReach = (target: Element) =>
      PLACES.some((place) => {
        bring(target, place);
        const isThere = isFound(target);
        for (const [box, start] of scrolled) box.scrollTo(start);
        return isThere;
      });
    const shows = (target: HTMLElement) =>
      target.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !target.matches(':disabled') &&
      getComputedStyle(target).pointerEvents !== 'none';

    const above = [...document.querySelectorAll('#overlayContainer > :not(.dimmer-all)')].at(-1);
    const places = above ? [above] : document.querySelectorAll('#frame, #landingpage-container');
    const targets = [...places].flatMap((place) => [...place.querySelectorAll<HTMLElement>(TARGETS)]).filter(shows);
    if (targets.length === 0) return ['anything to press'];
    const missing = targets.filter((target) => target.isConnected && !isInReach(target)); // rows come and go in long lists
    return missing.map((target) => `${target.ariaLabel ?? target.innerText} (${target.className})`);
  });
}
