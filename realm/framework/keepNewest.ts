/** Forgets what has stood longest in a map or a set that holds more than this. */
export function keepNewest<Key>(all: Map<Key, unknown> | Set<Key>, most: number): void {
  for (const oldest of all.keys()) {
    if (all.size <= most) return;
    all.delete(oldest);
  }
}
