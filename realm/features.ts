import { entry } from './entry/entry.ts';
import type { Feature } from './framework/Feature.ts';
import { realmData } from './realmData/realmData.ts';

/** Everything that the realm can do. Tables are made in this order. */
export const features: Feature[] = [{ name: 'realm data', handlers: realmData }, entry];
