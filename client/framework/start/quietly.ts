import { startInterval, startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { attempt } from '../util/attempt.ts';

const LOOK = 500;
/** When nothing has come for so long, in ms, the page stands. */
const QUIET = 2000;
/** A script that could not be had is asked for again after so long, in ms. */
const NEXT_TRY = 60_000;

type Job = () => unknown;

const jobs = new Set<Job>();
/** These come before the others: they begin something, while the others only shorten the wait after a press. */
const firstJobs = new Set<Job>();

/**
 * Does something that the first page doesn't need once that page stands and nothing else is on its way, one thing after
 * the other. Whoever needs it earlier calls what this returns:
 *
 *     readonly #load = quietly(() => this.#askForCards());
 *
 *     getCards(onLoaded) {
 *       this.#load();
 */
export function quietly(job: Job): () => void {
  jobs.add(job);
  return () => {
    if (jobs.delete(job)) job();
  };
}

/** Brings a script that works by itself: nobody presses a button for it, so it keeps trying while the line is down. */
export function bringQuietly<Script>(load: () => Promise<Script>, begin: (script: Script) => void): void {
  const tryAgain = () => startTimeout(() => bringQuietly(load, begin), NEXT_TRY, pavrin.getGlobalPage());
  firstJobs.add(() => load().then((script) => attempt(() => begin(script)), tryAgain));
}

/** The first page has opened. */
export function startQuietWork(): void {
  let lastArrival = performance.now();
  let isBusy = false;
  new PerformanceObserver(() => (lastArrival = performance.now())).observe({ type: 'resource' });
  const look = () => {
    const [job] = [...firstJobs, ...jobs];
    if (!job || isBusy || performance.now() - lastArrival < QUIET || pavrin.getPipeController()?.isWaiting()) return;
    firstJobs.delete(job);
    jobs.delete(job);
    isBusy = true;
    const end = () => {
      isBusy = false;
      lastArrival = performance.now();
    };
    Promise.resolve(attempt(job)).then(end, end); // what fails is told to whoever needs it
  };
  startInterval(look, LOOK, pavrin.getGlobalPage());
}
