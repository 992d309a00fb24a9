/*
 * Gathers the framework's controllers and helpers into one feature, split into those for the time
 * before login and those for after it. The usage tracker goes by the short key `FUT`, the others
 * by their own names.
 */
import { AssetLoader } from './assets/AssetLoader.ts';
import { BigResourceLoader } from './device/BigResourceLoader.ts';
import { Dimensions } from './Dimensions.ts';
import { DoublePress } from './environment/DoublePress.ts';
import { FastButton } from './environment/FastButton.ts';
import { OverlayController } from './overlays/OverlayController.ts';
import type { Feature } from './start/Feature.ts';
import { FeatureUsageTracker } from './util/FeatureUsageTracker.ts';
import { RealmUtil } from './util/RealmUtil.ts';
import { Writing } from './util/writing.ts';

export const framework: Feature = {
  beforeLogin: { OverlayController, Dimensions, RealmUtil, DoublePress, FastButton, Writing, AssetLoader },
  afterLogin: { FUT: FeatureUsageTracker, BigResourceLoader },
};
