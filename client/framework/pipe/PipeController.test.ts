/*
 * Plays the game server through `FakeSocket` and watches what `PipeController` sends, delivers and
 * gives up. The setup starts a new pipe for each test; most tests connect, ask through the current
 * page, and then answer, cut the line or let the fake clock run. Where the client would start
 * again, `reloadReason` gives the saved code and its detail instead.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { CACHE_IS_CURRENT } from '../../../contract/packets.ts';
import { pavrin } from '../pavrin.ts';
import { FakeSocket } from '../testing/FakeSocket.ts';
import { reloadReason, startPipe } from '../testing/startPipe.ts';

let onConnected: ReturnType<typeof vi.fn>;
let alert: ReturnType<typeof vi.fn>;

beforeEach(() => {
  ({ onConnected, alert } = startPipe());
});

/**
 * The defaults are evaluated at each call, so `page` is the page that is current then, not the one
 * of an earlier test.
 */
const ask = (onSuccess = vi.fn(), onError = vi.fn(), page = pavrin.getPage()) => {
  page.pipeRequest('account.get', { accountIds: [5] }, onSuccess, onError);
  return { onSuccess, onError };
};
const accounts = { accounts: [] };

describe('requests', () => {
  test('wait for the handshake, leave together and are answered once', () => {
    FakeSocket.last.open();
    expect(onConnected).toHaveBeenCalledOnce();
    const first = ask();
    const second = ask();
    // An open socket is not enough: both requests stay in the queue until the handshake is
    // answered.
    expect(FakeSocket.last.names()).toEqual(['pipe.handshake']);

    FakeSocket.last.answer('pipe.handshake', { serverpipesession: 7 }, {});
    // The handshake took number 1, so the requests carry 2 and 3, in one message.
    expect(FakeSocket.last.sent[1]?.map(({ _ }) => _.s)).toEqual([2, 3]);
    FakeSocket.last.answer('account.get', accounts, { s: 1 });
    FakeSocket.last.answer('account.get', accounts, { s: 1 }); // the server repeats itself
    expect(first.onSuccess).not.toHaveBeenCalled();
    expect(second.onSuccess).toHaveBeenCalledExactlyOnceWith('account.get', accounts);
  });

  test('that are not answered when the line is cut go out again under their old number', () => {
    FakeSocket.last.connect();
    const { onSuccess } = ask();
    const before = FakeSocket.last.packet('account.get');
    FakeSocket.last.drop();
    ask(); // while nobody is connected
    vi.advanceTimersByTime(0);
    FakeSocket.last.connect();
    // The new socket carries three messages: its handshake, the unanswered request unchanged, and
    // what was queued in between. The numbering goes on over the cut: the first request had 2, the
    // queued one gets 3.
    const [, resent, queued] = FakeSocket.last.sent;
    expect(resent).toEqual([before]);
    expect(queued?.[0]?._.s).toBeGreaterThan(before._.s);
    // `r` and `p` are those of the first sending, by which the callbacks are still found.
    FakeSocket.last.receive({ ...accounts, _: { h: 'account.get', s: 1, r: before._.s, p: before._.p } });
    expect(onSuccess).toHaveBeenCalledOnce();
  });

  test('of a page that was left are answered to nobody', () => {
    FakeSocket.last.connect();
    const { onSuccess } = ask();
    pavrin.getPage().doUnload();
    FakeSocket.last.answer('account.get', accounts);
    expect(onSuccess).not.toHaveBeenCalled();
  });

  test('without an answer reconnect once, then start the client again', () => {
    FakeSocket.last.connect();
    pavrin.getPipeController()?.setNormalTimeoutLimits();
    ask();
    // Time-outs are looked for every 2000 ms only, so one is noticed up to that much after its
    // limit. The waits leave room for this.
    vi.advanceTimersByTime(12_100);
    expect(FakeSocket.made).toHaveLength(2);
    FakeSocket.last.connect();
    vi.advanceTimersByTime(24_000);
    // The second try has a longer limit than the first, so 24 seconds pass without a reload; the
    // next checks find it over.
    expect(reloadReason()).toEqual([null, null]);
    vi.advanceTimersByTime(4000);
    expect(reloadReason()).toEqual(['7', 'account.get']);
  });

  // The empty name fails too, because the pattern asks for at least one character.
  test.each(['walls.öffnen', 'a b', ''])('with the name "%s" are refused', (handle) => {
    expect(() => pavrin.getPipeController()?.doAddPipeListener(pavrin.getPage(), handle, vi.fn())).toThrow(
      'illegal char',
    );
  });
});

describe('errors', () => {
  // The error callback hears each of these. An alert follows only where it did not return true and
  // the error is a plain one with a text; type 3 starts the client again, and a time-out does
  // neither.
  test.each([
    { error: { errorType: 1, errorText: 'Too late' }, claimed: false, alerts: 1, reload: null },
    { error: { errorType: 1, errorText: 'Too late' }, claimed: true, alerts: 0, reload: null },
    { error: { errorType: 'blocked', isCustom: true }, claimed: false, alerts: 0, reload: null },
    { error: { errorType: 3 }, claimed: false, alerts: 0, reload: '10' },
    { error: { errorType: 4, errorText: 'timeout' }, claimed: false, alerts: 0, reload: null },
  ])('$error claimed: $claimed', ({ error, claimed, alerts, reload }) => {
    FakeSocket.last.connect();
    const { onSuccess, onError } = ask(
      vi.fn(),
      vi.fn(() => claimed),
    );
    FakeSocket.last.answer('account.get', error);
    expect(onError).toHaveBeenCalledExactlyOnceWith('account.get', error);
    expect(onSuccess).not.toHaveBeenCalled();
    expect(alert).toHaveBeenCalledTimes(alerts);
    expect(reloadReason()[0]).toBe(reload);
  });

  test('a refusal without words gets some', () => {
    FakeSocket.last.connect();
    const { onError } = ask();
    FakeSocket.last.answer('account.get', { errorType: 1, isCustom: true });
    expect(onError).toHaveBeenCalledWith(
      'account.get',
      expect.objectContaining({ errorText: expect.any(String) as string }),
    );
  });

  test('a listener that fails is reported and keeps nobody else from hearing', () => {
    FakeSocket.last.connect();
    // Both are replaced to keep the expected failure from breaking the run or filling the log.
    const reported = vi.spyOn(window, 'reportError').mockImplementation(() => undefined);
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const heard = vi.fn();
    const page = pavrin.getGlobalPage();
    page.addPipeListener('system.serverOpen', () => {
      throw new Error('broken');
    });
    page.addPipeListener('system.serverOpen', heard);
    page.addPipeListener('app.kick', heard);
    // The broken listener comes first in the list for the first packet. The two calls of `heard`
    // show that neither the second listener nor the second packet suffers from it.
    FakeSocket.last.receive({ _: { h: 'system.serverOpen', s: 1 } }, { _: { h: 'app.kick', s: 2 } });
    expect(heard).toHaveBeenCalledTimes(2);
    expect(reported).toHaveBeenCalledOnce();
  });
});

describe('kept answers', () => {
  const ceparams = { id: 9 };
  const chunk = { ceparams, avatarItemData: { 9001: 'x' } };
  const fetchChunk = () => {
    const onSuccess = vi.fn();
    pavrin.getPage().pipeRequest('avataritems.get', { ceparams }, onSuccess, vi.fn());
    return onSuccess;
  };

  test('are used again while the server says so', () => {
    FakeSocket.last.connect();
    fetchChunk();
    FakeSocket.last.answer('avataritems.get', chunk, { s: 1, ctag: 'T1' });
    const onSuccess = fetchChunk();
    expect(FakeSocket.last.packet('avataritems.get')._.ctag).toBe('T1');
    // The short answer must still carry `ceparams`, since the key of the kept answer is built from
    // the handle and these. The callback gets the whole body that came with T1.
    FakeSocket.last.answer('avataritems.get', { ceparams }, { s: 2, ctag: CACHE_IS_CURRENT });
    expect(onSuccess).toHaveBeenCalledExactlyOnceWith('avataritems.get', chunk);
  });

  test.each([null, 'T1;{"half'])('that the browser has lost meanwhile are asked for whole: %s', (left) => {
    if (left) localStorage.setItem(`pcache_avataritems.get${JSON.stringify(ceparams)}`, left);
    FakeSocket.last.connect();
    const onSuccess = fetchChunk();
    // The server relies on a copy that can't be used, so the request goes out again without a tag,
    // and the callback waits for the answer with number 2.
    FakeSocket.last.answer('avataritems.get', { ceparams }, { s: 1, ctag: CACHE_IS_CURRENT });
    expect(onSuccess).not.toHaveBeenCalled();
    FakeSocket.last.answer('avataritems.get', chunk, { s: 2, ctag: 'T2' });
    expect(onSuccess).toHaveBeenCalledExactlyOnceWith('avataritems.get', chunk);
  });
});

test('a socket that a line swallows is given up after ten seconds', () => {
  vi.advanceTimersByTime(9999);
  // 0 is a socket still connecting, 3 a closed one.
  expect(FakeSocket.last.readyState).toBe(0);
  vi.advanceTimersByTime(1);
  expect(FakeSocket.last.readyState).toBe(3);
});

describe('a connection that is lost', () => {
  test('is tried again three times at once, once after a while, and whenever the player has been told', () => {
    FakeSocket.last.connect();
    const { onSuccess } = ask();
    FakeSocket.last.drop();
    const fail = (wait: number) => {
      vi.advanceTimersByTime(wait);
      FakeSocket.last.drop();
    };
    // Each round lets the next try open a socket and then drops it. With the first socket that
    // makes four, and the try after ten seconds is the fifth, whose loss brings the first alert.
    for (const wait of [0, 0, 0]) fail(wait);
    expect(alert).not.toHaveBeenCalled();
    fail(10_000);
    expect([FakeSocket.made.length, alert.mock.calls.length]).toEqual([5, 1]);

    // Makes the question for the client's own page fail as well. Then there is nothing to start
    // again from, so the player is told a second time and the tries go on.
    const page = vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest) {
      this.onerror?.(new ProgressEvent('error'));
    });
    fail(2000);
    expect([alert.mock.calls.length, reloadReason()[0]]).toEqual([2, null]);
    vi.advanceTimersByTime(2000);
    FakeSocket.last.connect();
    FakeSocket.last.answer('account.get', accounts);
    // The request of the first socket has outlived six drops and is answered on the seventh.
    expect(onSuccess).toHaveBeenCalledOnce();
    page.mockRestore();
  });

  test('starts the client again when only its page can be reached', async () => {
    FakeSocket.last.connect();
    FakeSocket.last.drop();
    for (const wait of [0, 0, 0, 10_000, 2000]) {
      vi.advanceTimersByTime(wait);
      FakeSocket.last.drop();
    }
    // The drop before the loop and five in it make the count of 6. The page is asked for over a
    // real request, so the reason appears only after a while.
    await vi.waitFor(() => expect(reloadReason()).toEqual(['12', 'count=6']));
    expect(alert).toHaveBeenCalledOnce();
  });

  // `lines` counts the sockets made: 1 means that the client did not connect again. Only the last
  // row, whose reason can't be read, is treated as a plain loss and gets a second socket.
  test.each([
    { code: 4001, reason: '', reload: '4001', lines: 1 },
    { code: 4000, reason: '{"autoReload":true}', reload: '4000', lines: 1 },
    { code: 4000, reason: '{"shutdownLumt":1097}', reload: null, lines: 1 },
    { code: 4005, reason: 'no JSON', reload: null, lines: 2 },
  ])('with code $code and "$reason"', ({ code, reason, reload, lines }) => {
    FakeSocket.last.connect();
    FakeSocket.last.drop(code, reason);
    // A queued packet must not open a new line either where the server has ended the old one for
    // good.
    ask(); // somebody still has something to say
    vi.advanceTimersByTime(0);
    expect(reloadReason()[0]).toBe(reload);
    expect(FakeSocket.made).toHaveLength(lines);
  });

  test('to another server than before starts the client again', () => {
    FakeSocket.last.connect(7);
    FakeSocket.last.drop();
    vi.advanceTimersByTime(0);
    FakeSocket.last.connect(8);
    // The first handshake named server session 7, the second 8, so what the client holds belongs
    // to another run of the server.
    expect(reloadReason()[0]).toBe('15');
  });
});
