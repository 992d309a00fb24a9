/*
 * Plays the part of several ad servers by answering each tag name with a VAST document. A tag
 * either holds a film, leads on to another tag, or has no ad at all. The tracking addresses inside
 * come from the same function that the counting side builds its list with, so what a player
 * reports is accepted there.
 */
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { anyOf } from '../players/chance.ts';
import type { ClipId } from '../videoplayer/clips.ts';
import { counter, EVENTS } from './counters.ts';

const FILMS: ClipId[] = ['museum-rain', 'museum-hall', 'museum-moon', 'museum-dusk'];
/** A partner without a film has one again after so many seconds. */
const NOW_AND_THEN = 60;

/**
 * With an empty string this is a VAST document without an ad, the usual way to say that there is
 * none.
 */
const vast = (ad: string): string => `<?xml version="1.0" encoding="UTF-8"?><VAST version="3.0">${ad}</VAST>`;

type Tag = 'way-to-moon' | 'moon' | 'any' | 'now-and-then';

/**
 * The player replaces [ERRORCODE] with the number of its error when it asks for that address.
 */
const common = (tag: Tag): string =>
  `<Error>${counter(tag, 'error')}?code=[ERRORCODE]</Error><Impression>${counter(tag, 'impression')}</Impression>`;

/** A tag that leads to another one. */
const wrapper = (tag: Tag, next: string): string =>
  vast(`<Ad id="${tag}"><Wrapper>${common(tag)}<VASTAdTagURI>${next}</VASTAdTagURI><Creatives/></Wrapper></Ad>`);

function inline(tag: Tag, film: ClipId): string {
  const tracking = EVENTS.map((event) => `<Tracking event="${event}">${counter(tag, event)}</Tracking>`).join('');
  const file = `<MediaFile type="video/mp4" width="640" height="360" bitrate="400">/vi/${film}/film.mp4</MediaFile>`;
  return vast(
    `<Ad id="${tag}"><InLine>${common(tag)}<Creatives><Creative><Linear><TrackingEvents>${tracking}</TrackingEvents>` +
      `<VideoClicks><ClickTracking>${counter(tag, 'click')}</ClickTracking></VideoClicks>` +
      `<MediaFiles>${file}</MediaFiles></Linear></Creative></Creatives></InLine></Ad>`,
  );
}

/**
 * Entries are functions so that film and time are chosen anew for each request. For now-and-then,
 * whole minutes take turns: seconds 60 to 119 give 1 and no ad, 120 to 179 give 2 and a film.
 */
const TAGS: Record<Tag, (now: number) => string> = {
  'way-to-moon': () => wrapper('way-to-moon', '/tags/moon'),
  moon: () => inline('moon', 'museum-moon'),
  any: () => inline('any', anyOf(FILMS) ?? 'museum-moon'),
  'now-and-then': (now) =>
    Math.floor(now / NOW_AND_THEN) % 2 ? vast('') : inline('now-and-then', anyOf(FILMS) ?? 'museum-moon'),
};

/** Ad servers in one: "/tags/any" answers as each of them would. */
export async function sendTag(exchange: Exchange, { clock }: Realm): Promise<void> {
  const name = exchange.path.slice('/tags/'.length);
  // Own keys alone count: a name such as "constructor", which objects inherit, would otherwise be
  // found and called.
  if (!Object.hasOwn(TAGS, name)) throw new HttpError(404, 'There is no such tag');
  await exchange.sendText(TAGS[name as Tag](clock.seconds()), 'application/xml');
}
