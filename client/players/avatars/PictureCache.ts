import type { AvatarPaintJob } from './AvatarPaintJob.ts';

/** Pictures that are kept however large they are. */
const ALWAYS_KEPT = 20;

/** Characters of all pictures, one byte each: enough for the portraits of a hundred friends. */
const LARGEST_SIZE = 9_000_000;

/** What a job takes besides its picture. */
const JOB_SIZE = 100;

/** The pictures that were asked for last. Small ones stay much longer: a long list of friends is seen again and again. */
export class PictureCache {
  /** By hash, the one used last at the end. */
  readonly #jobs = new Map<string, AvatarPaintJob>();
  #size = 0;

  find(wanted: AvatarPaintJob): AvatarPaintJob | undefined {
    const job = this.#jobs.get(wanted.hash());
    if (job) {
      this.#jobs.delete(job.hash());
      this.#jobs.set(job.hash(), job);
    }
    return job;
  }

  /** `length` is that of the picture's address, which the job gets only afterwards. */
  add(job: AvatarPaintJob, length: number): void {
    this.#remove(job.hash());
    this.#jobs.set(job.hash(), job);
    this.#size += length + JOB_SIZE;
    for (const hash of this.#jobs.keys()) {
      if (this.#jobs.size <= ALWAYS_KEPT || this.#size <= LARGEST_SIZE) break;
      this.#remove(hash);
    }
  }

  debug(): string {
    return `cache=${this.#jobs.size}, cacheChars=${Math.floor(this.#size / 1024)}K`;
  }

  #remove(hash: string): void {
    const job = this.#jobs.get(hash);
    if (job) this.#size -= job.getResult().length + JOB_SIZE;
    this.#jobs.delete(hash);
  }
}
