import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { pause } from './prepare.ts';

/** Makes a scene of each overlay: it opens when the last one has gone, and is photographed once it stands still. */
export function openInTurn(overlays: Record<string, () => unknown>): void {
  window.scenes = Object.fromEntries(
    Object.entries(overlays).map(([name, open]) => [
      name,
      async () => {
        OverlayController.get().closeAll();
        await pause(900);
        await open();
        await pause(1800);
      },
    ]),
  );
}
