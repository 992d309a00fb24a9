import { vi } from 'vitest';
import { Pavrin } from '../pages/Pavrin.ts';
import { installPavrin, pavrin } from '../pavrin.ts';
import { FakeSocket } from './FakeSocket.ts';

/** What stands still with the time: also what the client leaves for the end of the running task. */
const CLOCK = [
  'Date',
  'performance',
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'requestIdleCallback',
  'cancelIdleCallback',
  'queueMicrotask',
] as const;

/** A client whose pipe speaks to the test. Time stands still until the test moves it; reloads only leave their reason. */
export function startPipe(): { onConnected: ReturnType<typeof vi.fn>; alert: ReturnType<typeof vi.fn> } {
  vi.useFakeTimers({ toFake: [...CLOCK] });
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  const alert = vi.fn();
  window.alert = alert;
  window.stopReloads = true;
  FakeSocket.made.length = 0;
  vi.stubGlobal('WebSocket', FakeSocket);
  document.body.innerHTML =
    '<div id="pavrin_content"><div id="contentarea"></div><div id="pipe-status"><span></span></div></div>';
  installPavrin(new Pavrin());
  const onConnected = vi.fn();
  pavrin.pipeConnect('', onConnected);
  return { onConnected, alert };
}

/** Why the client would have started again. */
export const reloadReason = (): [reason: string | null, info: string | null] => [
  sessionStorage.getItem('reload_app_reason'),
  sessionStorage.getItem('reload_app_info'),
];
