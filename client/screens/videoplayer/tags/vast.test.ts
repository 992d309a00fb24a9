/*
 * Runs VastParser together with the reading and tracking behind it, against faked requests and a
 * faked Image. The builders make documents, and read() feeds them to a parser one after the other.
 * The tests then compare the results that it reported and the addresses in `called`. That list and
 * FakeRequests.open are shared by all tests and emptied before each.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FakeRequests } from '../../../framework/testing/FakeRequests.ts';
import { startPipe } from '../../../framework/testing/startPipe.ts';
import { VastParser, type VastResult } from './VastParser.ts';

let called: string[];

beforeEach(() => {
  startPipe();
  called = [];
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  vi.stubGlobal(
    'Image',
    class {
      set src(address: string) {
        // The number in a trailing _c_ parameter is cut off, so that the tests can compare plain
        // addresses.
        called.push(address.replace(/[?&]_c_=\d+$/, ''));
      }
    },
  );
  // The test of addresses leaves two requests unanswered; without this, the next read() would
  // answer one of those instead of its own.
  FakeRequests.open.length = 0;
});

/**
 * Hides the browser's own `document` in this module. Without arguments it gives a VAST root with
 * no ad.
 */
const document = (...ads: string[]) => `<VAST version="3.0">${ads.map((ad) => `<Ad>${ad}</Ad>`).join('')}</VAST>`;
/**
 * Addresses under //w/ belong to wrappers, those under //ad/ to the ad with the film, so `called`
 * shows who was told. The spaces around the next address must be trimmed away.
 */
const wrapper = (next: string) =>
  document(
    `<Wrapper><VASTAdTagURI><![CDATA[ ${next} ]]></VASTAdTagURI><Error>//w/[ERRORCODE]</Error><Impression>//w/i</Impression>
    <Creatives><Creative><Linear><TrackingEvents><Tracking event="start">//w/s</Tracking></TrackingEvents></Linear></Creative></Creatives></Wrapper>`,
  );
/** Files as [width, bitrate]. */
const inline = (files: [width: number, bitrate?: number][], type = 'video/mp4', more = '') =>
  document(
    `<InLine><Error>//ad/[ERRORCODE]</Error><Impression>//ad/i</Impression><Creatives><Creative><Linear>${more}
    <TrackingEvents><Tracking event="pause">//ad/p</Tracking><Tracking event=" start ">//ad/s</Tracking></TrackingEvents>
    <VideoClicks><ClickThrough> https://museum/ </ClickThrough><ClickTracking>//ad/c</ClickTracking></VideoClicks>
    <MediaFiles>${files
      .map(
        ([width, rate], i) =>
          `<MediaFile type="${type}" width="${width}" height="9" ${rate ? `bitrate="${rate}"` : ''}>http://film/${i}</MediaFile>`,
      )
      .join('')}</MediaFiles></Linear></Creative></Creatives></InLine>`,
  );

/** Reads a tag whose servers answer with these documents, one after the other; null is silence. */
function read(...answers: (string | { status: number } | null)[]): { parser: VastParser; results: VastResult[] } {
  const results: VastResult[] = [];
  const parser = new VastParser('HTTP://first/[Timestamp]');
  parser.parse((result) => results.push(result));
  for (const answer of answers) {
    // A parser has one request open at a time; an answer that leads on opens the next before the
    // loop goes round.
    const request = FakeRequests.open[0] as FakeRequests;
    if (answer && typeof answer === 'object') {
      request.status = answer.status;
      request.onload?.();
      // Since onload is called directly, the list is emptied by hand. A failed request starts no
      // further one, so nothing is lost.
      FakeRequests.open.length = 0;
    } else if (answer === null) request.fail('ontimeout');
    else request.answer(answer);
  }
  // Fails if the parser still waits for a document, as it would if it followed a fifth wrapper.
  expect(FakeRequests.open).toEqual([]);
  return { parser, results };
}

it('the film behind four other servers plays, and each of them hears once that it was seen', () => {
  vi.setSystemTime(7);
  const film = inline([[640, 500]]);
  // Four wrappers and the film make five documents, exactly as many as are allowed.
  const { parser, results } = read(...['a', 'b', 'c', 'd'].map((next) => wrapper(`https://${next}/`)), film);
  expect(results).toEqual([true]);
  expect([parser.getVideoUrl(), parser.getWidth(), parser.getClickThrough()]).toEqual([
    'https://film/0',
    640,
    'https://museum/',
  ]);
  // The second round must add nothing, as the first has used up the addresses. No document names
  // one for "skip", so that stays silent.
  for (let i = 0; i < 2; i++) for (const event of ['Impression', 'start', 'skip'] as const) parser.trackAndClear(event);
  // Within one event the addresses come in the order in which the documents were read.
  expect(called).toEqual([...Array<string>(4).fill('//w/i'), '//ad/i', ...Array<string>(4).fill('//w/s'), '//ad/s']);
  expect(() => parser.parse(() => undefined)).toThrow('Parse has already been run');
});

it('a tag of the game host is asked there, others over https, and never out of a cache', () => {
  vi.setSystemTime(7);
  // The capital HTTP must become https too, and both placeholders take the time set above, 7.
  new VastParser('HTTP://first/[Timestamp]/[CACHEBUSTER]').parse(() => undefined);
  new VastParser('/ads/tag').parse(() => undefined);
  expect(FakeRequests.open.map(({ address }) => address)).toEqual(['https://first/7/7', '/ads/tag']);
});

/**
 * Its Error address is kept before the next request goes out, so a failure there is reported as
 * //w/300 or //w/301.
 */
const more = wrapper('https://next/');
// Each row has a name, the answers, the result and the addresses called. A first request that
// fails has no address to report to yet. Too many wrappers and an event without a name end without
// a report, although Error addresses are already kept by then.
it.each<[string, Parameters<typeof read>, VastResult, string[]]>([
  ['no ad', [document()], false, []],
  ['no XML', ['<VAST><Ad>'], 100, []],
  ['another document', ['<html></html>'], 100, []],
  ['nothing behind a wrapper', [more, { status: 404 }], 300, ['//w/300']],
  ['silence behind a wrapper', [more, null], 301, ['//w/301']],
  ['wrappers without end', [more, more, more, more, more], 302, []],
  ['no tag', [{ status: 404 }], 91, []],
  ['silence', [null], 90, []],
  ['a server that fails', [{ status: 500 }], 92, []],
  ['a film that we cannot play', [inline([[640]], 'video/webm')], 403, ['//ad/403']],
  ['a wrapper that leads two ways', [document('<Wrapper><VASTAdTagURI/><VASTAdTagURI/></Wrapper>')], 300, []],
  ['an ad of an unknown kind', [document('<Other/>')], 900, []],
  ['an event without a name', [inline([[640]], 'video/mp4', '<Tracking>//x</Tracking>')], 99, []],
])('%s', (_name, answers, result, errors) => {
  // One entry exactly: the callback must run once, whatever went wrong.
  expect(read(...answers).results).toEqual([result]);
  expect(called).toEqual(errors);
});

// Row by row: 800 is nearer to 768 and lighter; 768 is nearer but heavier; a file without a
// bitrate can't be compared, so the first stays; 150 is under the lowest bitrate and gives way to
// 600; a width of 0 drops out, which leaves place 1 as the first.
it.each<[[number, number?][], number]>([
  [
    [
      [640, 500],
      [800, 300],
    ],
    1,
  ],
  [
    [
      [700, 300],
      [768, 600],
    ],
    0,
  ],
  [[[640], [768, 300]], 0],
  [
    [
      [640, 150],
      [768, 600],
    ],
    1,
  ],
  [
    [
      [0, 300],
      [320, 300],
    ],
    1,
  ],
])('of the files %j the one at place %i is taken', (files, place) => {
  expect(read(inline(files)).parser.getVideoUrl()).toBe(`https://film/${place}`);
});

it('an ad may say in its parameters where the film is', () => {
  const parameters = '<AdParameters>{"mtrcsData":{"meetricsProxy":"https://proxy/"}}</AdParameters>';
  // Without any MediaFile the reader turns to the parameters, so the second document answers the
  // request to the proxy.
  expect(read(inline([], '', parameters), inline([[640]])).results).toEqual([true]);
});
