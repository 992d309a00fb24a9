/*
 * Drives the pipe over plain HTTP with fake requests and a fake clock. The setup drops the only
 * socket, so that the controller falls back to `CometTransport`, whose first `/conn` is open when
 * a test begins. Each test then answers or fails `/conn`, `/poll` and `/pull` by hand, in the
 * order it wants to examine, and looks at the callbacks or at the next request.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { ClientPacket } from '../../../contract/packets.ts';
import { pavrin } from '../pavrin.ts';
import { runState } from '../start/runState.ts';
import { type StartScreen, startScreen } from '../start/startScreen.ts';
import { FakeRequests } from '../testing/FakeRequests.ts';
import { FakeSocket } from '../testing/FakeSocket.ts';
import { reloadReason, startPipe } from '../testing/startPipe.ts';

let onConnected: ReturnType<typeof vi.fn>;

beforeEach(() => {
  // The list is shared by all tests, so it is emptied in place before the pipe opens new requests.
  FakeRequests.open.length = 0;
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  ({ onConnected } = startPipe());
  FakeSocket.last.drop(); // no socket ever opens here
  vi.advanceTimersByTime(0);
});

function ask() {
  const callbacks = { onSuccess: vi.fn(), onError: vi.fn() };
  pavrin.getPage().pipeRequest('account.get', { accountIds: [5] }, callbacks.onSuccess, callbacks.onError);
  return callbacks;
}

const sentIn = (request: FakeRequests) => JSON.parse(request.body) as ClientPacket[];
/**
 * `r` names the request by the client's number and `p` its page, which together with the handle
 * find the callbacks; `s` is the server's own number.
 */
const answerTo = ({ _: { h, s, p } }: ClientPacket, number: number) => ({ accounts: [], _: { h, s: number, r: s, p } });

test('answers that overtake each other all arrive, each once', () => {
  FakeRequests.to('/conn').answer([]);
  expect(onConnected).toHaveBeenCalledOnce();
  const [first, second] = [ask(), ask()];
  const [one, two] = FakeRequests.open.filter(({ address }) => address.endsWith('/pull'));
  if (!one || !two) throw new Error('Each request should leave at once');
  const heard = vi.fn();
  pavrin.getPage().addPipeListener('system.serverOpen', heard);

  const push = { _: { h: 'system.serverOpen', s: 3 } };
  FakeRequests.to('/poll').answer([push]);
  // Number 2 comes after 3 and still counts, since this transport does not promise order. The push
  // with number 3 comes a second time and is dropped.
  two.answer([answerTo(sentIn(two)[0]!, 2), push]);
  one.answer([answerTo(sentIn(one)[0]!, 1)]);
  expect(first.onSuccess).toHaveBeenCalledOnce();
  expect(second.onSuccess).toHaveBeenCalledOnce();
  expect(heard).toHaveBeenCalledOnce();
});

test('a batch whose answer breaks off goes out again as it was, for as long as a request may take', () => {
  FakeRequests.to('/conn').answer([]);
  const [lucky, hopeless] = [ask(), ask()];
  const [first, second] = FakeRequests.open.filter(({ address }) => address.endsWith('/pull'));
  first?.fail();
  vi.advanceTimersByTime(1000);
  const again = FakeRequests.to('/pull');
  expect(again.body).toBe(first?.body);
  again.answer([answerTo(sentIn(again)[0]!, 1)]);
  expect(lucky.onSuccess).toHaveBeenCalledOnce();

  second?.fail();
  // The second batch fails at 1000 ms, and its repeats at 2000, 3000 and so on up to 10,000 ms.
  // After that ninth repeat another pause of 1000 ms would end beyond the patience, so the request
  // is given up.
  for (let i = 0; i < 9; i++) {
    expect(hopeless.onError).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1000);
    FakeRequests.to('/pull').fail();
  }
  expect(hopeless.onError).toHaveBeenCalledOnce();
});

test('requests that take too long hear so, but only once they were sent again: they may have been done', () => {
  FakeRequests.to('/conn').answer([]);
  const { onSuccess, onError } = ask();
  const first = FakeRequests.to('/pull');
  first.fail('ontimeout');
  expect(onError).not.toHaveBeenCalled();
  // A time-out is followed by the second try at once, without a pause, so the clock need not move
  // here.
  const again = FakeRequests.to('/pull');
  expect(again.body).toBe(first.body);
  again.fail('ontimeout');
  expect(onError).toHaveBeenCalledOnce();
  expect(onSuccess).not.toHaveBeenCalled();
  expect(window.alert).not.toHaveBeenCalled();
});

test('when a poll breaks off, what the server told in it is asked for before polling goes on', () => {
  const heard = vi.fn();
  pavrin.getPage().addPipeListener('system.serverOpen', heard);
  const push = (s: number) => ({ _: { h: 'system.serverOpen', s } });
  FakeRequests.to('/conn').answer([]);
  FakeRequests.to('/poll').answer([push(1)]);
  ask();
  FakeRequests.to('/pull').answer([push(3)]); // overtakes what is lost
  FakeRequests.to('/poll').fail();
  expect(() => FakeRequests.to('/poll')).toThrow();
  vi.advanceTimersByTime(1000);
  const again = FakeRequests.to('/conn');
  // Numbers 1 and 3 have come, 2 is lost. The handshake names 1, up to where nothing is missing,
  // and not the highest, or the server would not repeat 2.
  expect(sentIn(again)[0]?._.a).toBe(1);
  again.answer([push(2), push(3)]);
  expect(heard).toHaveBeenCalledTimes(3);
  expect(FakeRequests.to('/poll')).toBeDefined();
});

test('a tab names its own session, since all tabs share one cookie', () => {
  runState.J_ID = 'this tab';
  FakeRequests.to('/conn').answer([]);
  ask();
  // The addresses were built when the requests left, so the session can be reset before they are
  // compared.
  runState.J_ID = '';
  for (const path of ['/poll', '/pull']) expect(FakeRequests.to(path).address).toMatch(/\?JSESSIONID=this%20tab$/);
});

test('without any transport the player is told, and decides when the client starts again', () => {
  const updateLoadingScreenError = vi.fn();
  startScreen.current = { updateLoadingScreenError } as unknown as StartScreen;
  FakeRequests.to('/conn').fail('ontimeout');
  // Needed only while the failure is told; cleared so that later tests do not meet this screen.
  startScreen.current = undefined;
  expect(updateLoadingScreenError).toHaveBeenCalledOnce();
  expect(reloadReason()[0]).toBe('3');
});
