import { $, type Elements } from '../dom/ElementSet.ts';

export interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Where an element stands in the page, whatever is scrolled. */
export function placeInPage(element: Elements): Place {
  const { left, top, width, height } = $(element).get()?.getBoundingClientRect() ?? new DOMRect();
  return { left: left + window.scrollX, top: top + window.scrollY, width, height };
}

/** Where an element stands in the content area, which is centred in wide windows. */
export function placeInContent(element: Elements): Place {
  const content = placeInPage('#pavrin_content');
  const place = placeInPage(element);
  return { ...place, left: place.left - content.left, top: place.top - content.top };
}
