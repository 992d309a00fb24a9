/*
 * Turns the text of an ad server's XML document into a film, the address of a further document,
 * false or an error code. The ads are tried in order: a wrapper or an unknown kind settles the
 * matter at once, while an InLine ad without a usable film lets the next one have its turn. On the
 * way the addresses to be called go into the VastTracking that the caller hands in. VastParser
 * passes the same one for each document of a chain, so the addresses of wrappers and film add up
 * there.
 */
import { VastError } from '../vastErrors.ts';
import { VAST_EVENTS, type VastEvent, type VastTracking } from './VastTracking.ts';

export interface VastFilm {
  address: string;
  /**
   * Never 0: files without a usable width are dropped before one is chosen.
   */
  width: number;
  height: number | undefined;
  /** Where a tap on the film leads. */
  clickThrough: string | undefined;
}

/** A film; false where the document has no ad; the address of the document to read in its place; or what is wrong. */
export type VastContent = VastFilm | false | { next: string } | VastError;

const IDEAL_WIDTH = 768;
/** In kbit/s; below this nobody recognises anything. */
const LOWEST_BITRATE = 200;
const CREATIVES = new Set(['Linear', 'NonLinearAds', 'CompanionAds']);

/**
 * Finds descendants at any depth, in document order, and copies the live collection into a plain
 * array.
 */
const all = (element: Element, name: string): Element[] => [...element.getElementsByTagName(name)];
const words = (element: Element | undefined): string => element?.textContent.trim() ?? '';
/**
 * An empty element gives an empty string and still counts as one entry.
 */
const wordsOfAll = (element: Element, name: string): string[] => all(element, name).map(words);

export const overHttps = (address: string): string => address.replace(/^http:\/\//i, 'https://');

/** Creatives that are films; others are banners around one. */
function filmsOf(ad: Element): Element[] {
  return all(ad, 'Creative').filter((creative) => {
    // Only the three known kinds are counted, so other children of a creative don't matter. A
    // Linear next to CompanionAds in the same creative makes two, and the creative is passed over.
    const kinds = [...creative.children].filter(({ tagName }) => CREATIVES.has(tagName));
    return kinds.length === 1 && kinds[0]?.tagName === 'Linear';
  });
}

function keepTracking(creative: Element, tracking: VastTracking): void {
  for (const element of all(creative, 'Tracking')) {
    const event = element.getAttribute('event')?.trim();
    // The error leaves readVast as well; VastParser catches it and ends with vErr_clientException.
    if (event === undefined) throw new Error('A Tracking element names no event');
    // Events outside the list, such as "pause", are dropped silently.
    if ((VAST_EVENTS as readonly string[]).includes(event)) tracking.keep(event as VastEvent, [words(element)]);
  }
  const [clicks] = all(creative, 'VideoClicks');
  if (clicks) tracking.keep('ClickTracking', wordsOfAll(clicks, 'ClickTracking'));
}

function keepAdTracking(ad: Element, tracking: VastTracking): void {
  for (const name of ['Error', 'Impression'] as const) tracking.keep(name, wordsOfAll(ad, name));
}

interface MediaFile {
  element: Element;
  width: number;
  height: number | undefined;
  bitrate: number | undefined;
}

/** The first MP4 file, or one behind it that comes nearer to the screen and is lighter. */
function chooseFile(creative: Element): MediaFile | undefined {
  const files = all(creative, 'MediaFile').flatMap((element): MediaFile[] => {
    const number = (name: string) => {
      const value = Number.parseInt(element.getAttribute(name) ?? '', 10);
      return Number.isNaN(value) ? undefined : value;
    };
    const width = number('width');
    // A type with anything after "video/mp4", such as codecs, doesn't match.
    if (element.getAttribute('type')?.trim() !== 'video/mp4' || !width) return [];
    return [{ element, width, height: number('height'), bitrate: number('bitrate') }];
  });
  const off = ({ width }: MediaFile) => Math.abs(width - IDEAL_WIDTH);
  // Both bitrates must be known. A candidate needs more than 200, and must be below the chosen one
  // unless that is itself under 200: 600 replaces 150, but not 300.
  const isLighter = ({ bitrate }: MediaFile, { bitrate: chosen }: MediaFile) =>
    bitrate !== undefined &&
    chosen !== undefined &&
    bitrate > LOWEST_BITRATE &&
    (bitrate < chosen || chosen < LOWEST_BITRATE);
  let chosen = files[0];
  for (const file of files.slice(1)) {
    // Each file is measured against the one chosen so far, so their order counts. 800 wide is 32
    // off and may replace 640, which is 128 off, if it is lighter.
    if (chosen && off(file) <= off(chosen) && isLighter(file, chosen)) chosen = file;
  }
  return chosen;
}

function readWrapper(ad: Element, tracking: VastTracking): VastContent {
  const [next, ...others] = wordsOfAll(ad, 'VASTAdTagURI');
  // Checked before anything is kept, so a wrapper refused here adds no addresses of its own.
  if (next === undefined || others.length > 0) return VastError.vErr_wrapperGeneralError;
  keepAdTracking(ad, tracking);
  for (const creative of filmsOf(ad)) keepTracking(creative, tracking);
  return { next };
}

/** Some ads say in their parameters where the ad itself is. */
function proxyOf(ad: Element): string | undefined {
  const [parameters] = all(ad, 'AdParameters');
  try {
    // The XML parser has already resolved real CDATA sections; markers that were escaped into the
    // text remain, and JSON.parse would fail on them. Missing parameters give an empty string,
    // which fails too and ends as undefined.
    const text = words(parameters).replace('<![CDATA[', '').replace(']]>', '');
    const { mtrcsData } = JSON.parse(text) as { mtrcsData?: { meetricsProxy?: unknown } };
    return typeof mtrcsData?.meetricsProxy === 'string' ? mtrcsData.meetricsProxy : undefined;
  } catch {
    return undefined;
  }
}

function readInLine(ad: Element, tracking: VastTracking): VastContent | undefined {
  for (const creative of filmsOf(ad)) {
    const file = chooseFile(creative);
    if (file) {
      // Kept only now that a playable file is found, so an ad that is passed over is not reported
      // as seen.
      keepAdTracking(ad, tracking);
      keepTracking(creative, tracking);
      const [clickThrough] = all(creative, 'VideoClicks').length > 0 ? wordsOfAll(creative, 'ClickThrough') : [];
      const { element, width, height } = file;
      return { address: overHttps(words(element)), width, height, clickThrough };
    }
    // Nothing of this ad is kept here; the document that it points to is read like one behind a
    // wrapper.
    const next = proxyOf(ad);
    if (next) return { next };
  }
  return undefined;
}

/** Reads an ad server's document, and keeps the addresses that it wants called. */
export function readVast(text: string, tracking: VastTracking): VastContent {
  const { documentElement: root } = new DOMParser().parseFromString(text, 'text/xml');
  // Broken XML doesn't throw: the browser returns a document with a parsererror element, either as
  // its root or somewhere inside it.
  if (root.tagName !== 'VAST' || all(root, 'parsererror').length > 0) return VastError.vErr_xmlParse;
  const ads = all(root, 'Ad');
  if (ads.length === 0) return false;
  for (const ad of ads) {
    const kind = ad.firstElementChild?.tagName;
    if (kind === 'Wrapper') return readWrapper(ad, tracking);
    if (kind !== 'InLine') return VastError.vErr_unspecified;
    const content = readInLine(ad, tracking);
    if (content !== undefined) return content;
  }
  // VastParser calls the Error addresses with the code returned below, so they must be kept first.
  // With several ads none of them is told.
  if (ads.length === 1 && ads[0]) tracking.keep('Error', wordsOfAll(ads[0], 'Error'));
  return VastError.vErr_noSupportedMediaFile;
}
