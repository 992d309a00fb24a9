/** A slow phone network may take this long for a sheet. */
const LONGEST_WAIT = 300_000;

export interface Download {
  bytes: Uint8Array<ArrayBuffer>;
  /** Size of the picture as the server tells it; 0 where it does not. */
  width: number;
  height: number;
}

/** Fetches a file whole. Anything but a plain answer is a failure. */
export async function downloadBytes(address: string): Promise<Download> {
  const reply = await fetch(address, { signal: AbortSignal.timeout(LONGEST_WAIT) });
  if (reply.status !== 200) throw new Error(`${address} answers with ${reply.status}`);
  const number = (name: string) => Number.parseInt(reply.headers.get(name) ?? '', 10) || 0;
  return { bytes: new Uint8Array(await reply.arrayBuffer()), width: number('w'), height: number('h') };
}
