import { Lumt } from '../../../client/framework/texts/Lumt.ts';

declare global {
  interface Window {
    /** What the stage photographs, by name. */
    scenes?: Record<string, () => Promise<unknown>>;
  }
}

/** Sets up what a stage page takes for granted beside its layout: the client's texts. */
export async function prepare(): Promise<void> {
  await new Promise<void>((resolve, reject) => Lumt.init(window.location.host, 0, resolve, reject));
}

export const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
