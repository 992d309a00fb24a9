/*
 * Ties each layout to its frame; a name added to Layout needs a frame before this compiles.
 */
import { browser } from './browser.ts';
import type { Frame } from './frame.ts';
import { phone } from './phone.ts';
import { tablet } from './tablet.ts';

export type Layout = 'w320' | 'w768' | 'browser';
export const FRAMES: Record<Layout, Frame> = { w320: phone, w768: tablet, browser };
export const LAYOUTS = Object.keys(FRAMES) as Layout[];
