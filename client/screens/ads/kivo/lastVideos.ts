/** Campaigns of the last two films that were played, the older one first; -1 for those of others. */
let last: [number, number] = [-1, -1];

export const getLastViews = (): readonly [number, number] => last;

export function onVideoPlayed(campaignId: number): void {
  last = [last[1], campaignId];
}
