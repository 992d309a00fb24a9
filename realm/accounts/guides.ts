/** Account ids of the guides. */
export const GUIDES = { marel: 1, toben: 2, drummel: 3 } as const;
