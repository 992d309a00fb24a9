import { loadPurifier } from '../dom/insertInertMarkup.ts';
import type { BootSystem, Feature, PageStart } from './Feature.ts';
import { inPage, late } from './late.ts';
import { loadSystems } from './loadSystems.ts';

type Stage = 'beforeLogin' | 'afterLogin' | 'atLast';
type Fetch = () => Promise<readonly Feature[]>;

/** A service has refused, or says nothing: the message is for the player. */
export class ServiceError extends Error {}

const features: Feature[] = [];
const pages = new Map<string, PageStart>();
let fetchRest: Fetch = () => Promise.resolve([]);
let rest: Promise<void> | undefined;

function add(more: readonly Feature[]): void {
  features.push(...more);
  for (const [name, page] of more.flatMap((feature) => Object.entries(feature.pages ?? {}))) {
    pages.set(name, 'start' in page ? page : { ...page, start: late(page.load, (script) => script.start(), inPage) });
  }
}

/** Those of the first script, and how to get the others. */
export function setFeatures(first: readonly Feature[], fetchOthers: Fetch): void {
  add(first);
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
  add(others);
  await new Promise<void>((resolve, reject) => {
    loadSystems(systemsOf('beforeLogin', others), {
      onProgress: () => undefined,
      onAllSuccess: resolve,
      onError: (text) => reject(new ServiceError(text)),
    });
  });
}

/** The services of one stage, in the order of the features. */
export const systemsOf = (stage: Stage, of: readonly Feature[] = features): BootSystem[] =>
  of.flatMap((feature) => Object.entries(feature[stage] ?? {}).map(([name, system]): BootSystem => [system, name]));

/** Whether any feature brings this page. */
export const hasPage = (name: string): boolean => pages.has(name);

export function getPageStart(name: string): PageStart {
  const page = pages.get(name);
  if (!page) throw new Error(`No page is called '${name}'`);
  return page;
}
