/** 65,000 ms as "1:05"; with a sign where it is below 0 or `forceSign` asks for one. */
export function clockText(ms: number, forceSign = false): string {
  const time = Math.abs(ms);
  const seconds = String(Math.floor((time % 60_000) / 1000)).padStart(2, '0');
  const sign = ms < 0 ? '-' : forceSign ? '+' : '';
  return `${sign}${Math.floor(time / 60_000)}:${seconds}`;
}
