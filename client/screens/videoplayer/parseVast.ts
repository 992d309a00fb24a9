import { VastError } from './vastErrors.ts';
import type { VastParser, VastResult } from './tags/VastParser.ts';

/** Reads the tag of an ad server. Without a film the result says why. */
export async function parseVast(address: string): Promise<{ result: VastResult; parser?: VastParser }> {
  try {
    const reader = await import('./tags/VastParser.ts'); // most players never need it
    const parser = new reader.VastParser(address);
    return await new Promise((resolve) => parser.parse((result) => resolve({ result, parser })));
  } catch (error) {
    console.warn('The tag reader has not arrived', error);
    return { result: VastError.vErr_initialVastNetwork };
  }
}
