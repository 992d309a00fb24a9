import { AvatarItemFactory } from './avatars/AvatarItemFactory.ts';
import { avatars } from './avatars/port.ts';
import { AccountDataStore } from './framework/accounts/AccountDataStore.ts';
import { AssetLoader } from './framework/assets/AssetLoader.ts';
import { BigResourceLoader } from './framework/device/BigResourceLoader.ts';
import { startDevice } from './framework/device/startDevice.ts';
import { showConfirm } from './framework/dialogs/showConfirm.ts';
import { Dimensions } from './framework/Dimensions.ts';
import { BrowserSupport } from './framework/environment/BrowserSupport.ts';
import { FastButton } from './framework/environment/FastButton.ts';
import { LevelRewardController } from './framework/levels/LevelRewardController.ts';
import { OverlayController } from './framework/overlays/OverlayController.ts';
import { type BootSystem, ports } from './framework/ports.ts';
import { Boot } from './framework/start/Boot.ts';
import { build } from './framework/start/build.ts';
import { installConsoleSwitch } from './framework/start/consoleSwitch.ts';
import { addDebugAids } from './framework/start/debugAids.ts';
import { injectTags } from './framework/start/injectTags.ts';
import { FeatureUsageTracker } from './framework/util/FeatureUsageTracker.ts';
import { RealmUtil } from './framework/util/RealmUtil.ts';
import { LandingPageController } from './landingpage/LandingPageController.ts';
import { pages } from './pages.ts';

// This file alone knows every feature: it tells the framework which there are, and starts the client.

Object.assign(ports, {
  landingPage: LandingPageController,
  pages,
  overlays: { closeAll: () => OverlayController.get().closeAll() },
  showConfirm,
  avatars,
  linkTargets: { showLevelReward: (id) => LevelRewardController.get().showLevelRewardOverlay(id) },
  preLoginSystems: (): BootSystem[] => [
    [OverlayController, 'OverlayController'],
    [Dimensions, 'Dimensions'],
    [RealmUtil, 'RealmUtil'],
    [FastButton, 'FastButton'],
    [AssetLoader, 'AssetLoader'],
    [AvatarItemFactory, 'AvatarItemFactory'],
    [AccountDataStore, 'AccountDataStore'],
  ],
  postLoginSystems: (): BootSystem[] => [
    [FeatureUsageTracker, 'FUT'],
    [BigResourceLoader, 'BigResourceLoader'],
  ],
} satisfies Partial<typeof ports>);

installConsoleSwitch();
injectTags();
if (build.isDebugTarget) addDebugAids();
// A tap beside a field takes the focus away, and with it the soft keyboard; iOS needs a listener for that.
document.getElementById('pavrin_content')?.addEventListener('click', () => undefined);
if (window._indexhtml) window.addEventListener('load', loadDone);
else Boot.start();

/** In the phone app: once the page is there, its shell decides how the client starts. */
function loadDone(): void {
  build.isDebugTarget = false;
  if (BrowserSupport.get().isMobileDevice()) {
    startDevice(() => Boot.start());
  } else {
    window.isDeviceApp = false;
    Boot.start();
  }
}
