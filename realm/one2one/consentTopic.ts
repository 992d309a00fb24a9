/** Whoever has a chat with this player open follows it, to hear `consent.change`. */
export const consentTopic = (player: number): string => `consent ${player}`;
