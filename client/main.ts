import { accounts } from './players/accounts/feature.ts';
import { avatars } from './players/avatars/feature.ts';
import { startDevice } from './framework/device/startDevice.ts';
import { BrowserSupport } from './framework/environment/BrowserSupport.ts';
import { framework } from './framework/feature.ts';
import { start } from './framework/start/Boot.ts';
import { build } from './framework/start/build.ts';
import { installConsoleSwitch } from './framework/start/consoleSwitch.ts';
import { addDebugAids } from './framework/start/debugAids.ts';
import { setFeatures } from './framework/start/features.ts';
import { injectTags } from './framework/start/injectTags.ts';
import { enter } from './screens/landingpage/enter.ts';
import { landingpage } from './screens/landingpage/feature.ts';
import { LandingPageController } from './screens/landingpage/LandingPageController.ts';

// The first script: what leads to the log-in. `features.ts` has everything else.

setFeatures([framework, avatars, accounts, landingpage], async () => {
  const [{ features }] = await Promise.all([import('./features.ts'), import('./screens/landingpage/postlogin.ts')]);
  return features;
});

installConsoleSwitch();
injectTags();
if (build.isDebugTarget) addDebugAids();
// A tap beside a field takes the focus away, and with it the soft keyboard; iOS needs a listener for that.
document.getElementById('pavrin_content')?.addEventListener('click', () => undefined);
if (window._indexhtml) window.addEventListener('load', loadDone);
else startClient();

function startClient(): void {
  start({
    showFirstScreen: (onLoaded, onError) => LandingPageController.initLandingPage(onLoaded, onError),
    runCommand(command) {
      import('./players/links/LinkButtonUtil.ts')
        .then(({ LinkButtonUtil }) => LinkButtonUtil._exec(command))
        .catch((error: unknown) => console.error('The action of the session reply failed', error));
    },
    enter,
  });
}

/** In the phone app: once the page is there, its shell decides how the client starts. */
function loadDone(): void {
  build.isDebugTarget = false;
  if (BrowserSupport.get().isMobileDevice()) {
    startDevice(startClient);
  } else {
    window.isDeviceApp = false;
    startClient();
  }
}
