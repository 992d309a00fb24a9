import { LayoutTarget } from '../../../client/framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../client/framework/texts/Lumt.ts';

declare global {
  interface Window {
    /** What the stage photographs, by name. */
    scenes?: Record<string, () => Promise<unknown>>;
  }
}

/** Sets up what a stage page takes for granted: its layout and the client's texts. */
export async function prepare(): Promise<void> {
  LayoutTarget.store(new URLSearchParams(window.location.search).get('layout') ?? 'browser');
  await new Promise<void>((resolve, reject) => Lumt.init(window.location.host, 0, resolve, reject));
}

export const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
