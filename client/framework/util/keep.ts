/** Keeps a value in the browser's storage. Where that is full, the run goes on and only the next one misses the value. */
export function keep(storage: Storage, key: string, value: string | number): void {
  try {
    storage.setItem(key, String(value));
  } catch (error) {
    console.log(`Unable to save ${key}`, error);
  }
}
