/*
 * Drives the picture flow from the press on a button to what its host hears, with faked requests
 * and socket and a clock moved by hand. The host notes the names of its calls in said, so that
 * their order can be compared. In a browser a file is chosen, the question about the rules is
 * answered, and the faked request then decides how the upload ends. The last cases go through the
 * phone's camera and file transfer instead. The lists are shared, so beforeEach empties them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ContentCreateContext } from '../../../contract/codes/walls.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { CONNECTION_ERROR, type FileTransfer } from '../../framework/device/bridge.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { FakeRequests } from '../../framework/testing/FakeRequests.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { startPipe } from '../../framework/testing/startPipe.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { type Rules, rules } from '../rules/slot.ts';
import { ImageFlowController } from './ImageFlowController.ts';
import type { MediaFlowHost } from './MediaFlow.ts';

const said: string[] = [];
let alert: ReturnType<typeof vi.fn>;

/**
 * Five of the host's methods do no more than note their names. getCreateContext needs a real
 * value, because the upload form carries it.
 */
function start(): ImageFlowController {
  const host = Object.fromEntries(
    ['selectFlow', 'contentSelected', 'contentReady', 'errorOccurred', 'cancelled'].map((name) => [
      name,
      () => said.push(name),
    ]),
  );
  const getCreateContext = () => ContentCreateContext.WALLPOST;
  const flow = new ImageFlowController({ ...host, getCreateContext } as unknown as MediaFlowHost);
  $('#contentarea').append(flow.getHtml$());
  return flow;
}

/** Chooses a file in the browser's picker. */
function choose(size: number, type = 'image/png'): void {
  $('.imageFlow-selectImage').trigger('click');
  const field = $('#contentarea input').get() as HTMLInputElement;
  // A script can't construct a FileList, but a DataTransfer builds one that the field accepts.
  const chosen = new DataTransfer();
  chosen.items.add(new File([new Uint8Array(size)], 'kite.png', { type }));
  field.files = chosen.files;
  // Setting files from a script fires no event, so the flow would not notice the choice without
  // this.
  field.dispatchEvent(new Event('change'));
}

/**
 * Answers the pending question about the rules: 0 lets the upload go on, 1 asks for a quiz first.
 */
const rulesAre = (overlay: number) => FakeSocket.last.answer('image.get.overlay', { overlay });

beforeEach(() => {
  history.replaceState(null, '', '/'); // the test page's own address asks for the way of old browsers
  // The parentheses are needed, as a statement that begins with a brace would be read as a block.
  ({ alert } = startPipe());
  FakeSocket.last.connect();
  said.length = 0;
  FakeRequests.open.length = 0;
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  // Texts appear as their number in brackets, so a case can name the one it expects. 1291 keeps
  // its placeholder, to show that the limit is filled in as "4 MB".
  vi.spyOn(Lumt, 'get').mockImplementation((id) => (id === 1291 ? '$MAXSIZE$ MB' : `[${id}]`));
  // No button is closed in these cases: decorating does nothing, and a press is never eaten.
  const open = { decorateElement: () => undefined, eatsClick: () => false };
  vi.spyOn(LevelRewardController, 'get').mockReturnValue(open as unknown as LevelRewardController);
});

describe('a picture in a browser', () => {
  it('is on its way from the choice on, goes up after the rules, however slow the line is, and shows how far it is', () => {
    const flow = start();
    // Exactly the largest size allowed, so this also guards the edge of the size check.
    choose(4_194_304);
    expect(said).toEqual(['selectFlow', 'contentSelected']);
    rulesAre(0);
    const upload = FakeRequests.to('/upload');
    expect(upload.form?.get('referrerType')).toBe('1');
    // The two waits make 30 seconds, more than the 20 that an upload may stand still. It survives
    // because the progress between them starts the wait anew.
    vi.advanceTimersByTime(15_000);
    upload.upload.onprogress?.({ lengthComputable: true, loaded: 5, total: 8 });
    vi.advanceTimersByTime(15_000);
    // 5 of 8 is 62.5 percent, shown rounded up.
    expect(flow.getLoadingElement$().text().trim()).toBe('63 %');
    upload.answer({ id: 35 });
    expect(said).toEqual(['selectFlow', 'contentSelected', 'contentReady']);
    expect(flow.getContent()).toBe(35);
    expect(flow.getMediaElement$().children().attr('src')).toContain('/i0/z');
  });

  // The first two fail before anything is asked or sent: one byte over the limit, and a type that
  // isn't a picture. The other four get past the rules and fail during the upload.
  it.each<[string, () => void, string]>([
    ['too big here', () => choose(4_194_305), '4 MB'],
    ['no picture', () => choose(9, 'text/plain'), '[1293]'],
    ['too big for the server', () => answered(413), '4 MB'],
    ['stopped by the filter', () => answered(403), '[1289]'],
    ['not readable', () => answered(415), '[1293]'],
    ['stuck', () => answered('never'), '[1294]'],
  ])('that is %s is told in its place', (_what, meet, words) => {
    const flow = start();
    meet();
    expect([flow.getErrorElement$().text(), flow.getContent()]).toEqual([words, '']);
    expect(said.at(-1)).toBe('errorOccurred');
    expect(alert).not.toHaveBeenCalled();
  });

  it('stays here when the player closes the quiz about the rules', () => {
    start();
    choose(9);
    // This quiz declines as soon as it opens, so it has to be in the slot before the answer
    // arrives that opens it.
    rules.current = { openUploadQuiz: (_kind, _isVideo, _onAccept, onDecline) => onDecline?.() } as Rules;
    rulesAre(1);
    expect([said.at(-1), FakeRequests.open.length]).toEqual(['cancelled', 0]);
  });

  it('that was given up does not come back in place of the next one', () => {
    const flow = start();
    choose(9);
    rulesAre(0);
    const first = FakeRequests.to('/upload');
    flow.reset();
    choose(9);
    rulesAre(0);
    FakeRequests.to('/upload').answer({ id: 2 });
    // The given-up upload answers last. If its attempt still counted, 1 would replace 2 and
    // contentReady would be heard twice.
    first.answer({ id: 1 });
    expect(flow.getContent()).toBe(2);
    expect(said.filter((word) => word === 'contentReady')).toHaveLength(1);
  });
});

/**
 * Brings a small picture as far as the upload and lets that fail, either with a status from the
 * server or by silence for the full 20 seconds.
 */
function answered(how: number | 'never'): void {
  choose(9);
  rulesAre(0);
  const upload = FakeRequests.to('/upload');
  if (how === 'never') vi.advanceTimersByTime(20_000);
  else {
    upload.status = how;
    upload.onload?.();
  }
}

// With three failures the fourth try brings the picture. With four the flow has given up, although
// a fifth try would have succeeded here.
it.each([
  [3, 7, 'contentReady'],
  [4, '', 'errorOccurred'],
])('a phone that loses its line %i times has the picture %s', (times, content, last) => {
  vi.spyOn(ClientContext.get(), 'getAccountId').mockReturnValue(1);
  let failures = 0;
  const upload: FileTransfer['upload'] = (source, _address, onSuccess, onError) => {
    if (++failures > times) onSuccess({ responseText: '{"id":7}' });
    else onError({ code: CONNECTION_ERROR, source });
  };
  const getPicture = (onSuccess: (address: string) => void) => onSuccess('file:///a/kite.jpg');
  vi.stubGlobal('isDeviceApp', true);
  vi.stubGlobal('deviceBridge', { camera: { getPicture }, fileTransfer: { upload } });
  const flow = start();
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  $('.imageFlow-captureImage').trigger('click');
  expect([flow.getContent(), said.at(-1)]).toEqual([content, last]);
});
