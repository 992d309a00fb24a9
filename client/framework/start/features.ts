import { loadPurifier } from '../dom/insertInertMarkup.ts';
import type { BootSystem, Feature, PageStart } from './Feature.ts';
import { loadSystems } from './loadSystems.ts';

type Stage = 'beforeLogin' | 'afterLogin' | 'atLast';
type Fetch = () => Promise<readonly Feature[]>;

const features: Feature[] = [];
let fetchRest: Fetch = () => Promise.resolve([]);
let rest: Promise<void> | undefined;

/** Those of the first script, and how to get the others. */
export function setFeatures(first: readonly Feature[], fetchOthers: Fetch): void {
  features.push(...first);
  fetchRest = fetchOthers;
}

/**
 * Brings the script with all other features, and starts what they need before the log-in. Whoever logs in waits for
 * it; if it has not arrived by then, it is fetched once more.
 */
export async function loadRest(): Promise<void> {
  rest ??= bringRest();
  return rest;
}

async function bringRest(): Promise<void> {
  const [others] = await Promise.all([fetchRest(), loadPurifier()]).catch((error: unknown) => {
    rest = undefined;
    throw error;
  });
  features.push(...others);
  await new Promise<void>((resolve, reject) => {
    loadSystems(systemsOf('beforeLogin', others), {
      onProgress: () => undefined,
      onAllSuccess: resolve,
      onError: (text) => reject(new Error(text)),
    });
  });
}

/** The services of one stage, in the order of the features. */
export const systemsOf = (stage: Stage, of: readonly Feature[] = features): BootSystem[] =>
  of.flatMap((feature) => Object.entries(feature[stage] ?? {}).map(([name, system]): BootSystem => [system, name]));

const findPage = (name: string): PageStart | undefined => features.find(({ pages }) => pages?.[name])?.pages?.[name];

/** Whether any feature brings this page. */
export const hasPage = (name: string): boolean => findPage(name) !== undefined;

export function getPageStart(name: string): PageStart {
  const page = findPage(name);
  if (!page) throw new Error(`No page is called '${name}'`);
  return page;
}
