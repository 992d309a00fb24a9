/** The level rewards that an account owns, as text: a hexadecimal number whose bit n stands for reward n. */
export function writeLevelRewardBits(owned: Iterable<number>): string {
  let bits = 0n;
  for (const reward of owned) bits |= 1n << BigInt(reward);
  return bits.toString(16);
}

export function readLevelRewardBits(text: string): Set<number> {
  const owned = new Set<number>();
  let bits = BigInt(`0x${text || '0'}`);
  for (let reward = 0; bits > 0n; reward++) {
    if (bits & 1n) owned.add(reward);
    bits >>= 1n;
  }
  return owned;
}
