/** How often what has happened to the pictures of this run; for looking at in the debugger. */
export const assetStatistics: Record<string, number> = {};

export function countAssetEvent(name: string): void {
  assetStatistics[name] = (assetStatistics[name] ?? 0) + 1;
}
