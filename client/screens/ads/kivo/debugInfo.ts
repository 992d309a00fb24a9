import { build } from '../../../framework/start/build.ts';

type Listener = (note: string) => void;

let listener: Listener = (note) => {
  if (build.isDebugTarget) console.log('Video debug: ', note);
};

/** What happens to films, for those who look after them. */
export const setDebugInfo = (note: string): void => listener(note);

/** From now on the notes go there. */
export function listenToDebugInfo(next: Listener): void {
  listener = next;
}
