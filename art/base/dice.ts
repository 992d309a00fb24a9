/** Numbers from 0 to 1 that are the same for the same seed: scattered details stay where they are. */
export function dice(seed: number): () => number {
  let state = (seed * 2654435761) % 2147483648;
  return () => {
    state = (state * 1103515245 + 12345) % 2147483648;
    return state / 2147483648;
  };
}
