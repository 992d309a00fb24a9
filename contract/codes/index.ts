/**
 * Every numbered code of the client, by area. Many travel on the wire or are stored: the numbers never change.
 * Some sets are walked key by key (item categories, pet categories, languages), so their order holds too.
 */
export * from './startUp.ts';
export * from './interface.ts';
export * from './accounts.ts';
export * from './chat.ts';
export * from './walls.ts';
export * from './items.ts';
export * from './pets.ts';
export * from './ads.ts';
export * from './levelRewards.ts';
export * from './further.ts';
