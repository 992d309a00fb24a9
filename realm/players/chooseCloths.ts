import { FREE_PATTERNS } from '../../contract/backgroundPatterns.ts';
import { mayChoose } from '../profile/patterns.ts';
import type { Store } from '../store.ts';

/** Behind the portraits of the realm's own players hang only cloths that they could have chosen themselves. */
export function chooseCloths(store: Store): void {
  const players = store.rows<{ id: number; pattern: number }>('select id, pattern from accounts where is_own = 1');
  for (const { id, pattern } of players) {
    if (mayChoose(store, id, pattern)) continue;
    const [plain = 0] = FREE_PATTERNS;
    const colour = FREE_PATTERNS[id % FREE_PATTERNS.length] ?? plain;
    const chosen = mayChoose(store, id, colour) ? colour : plain;
    store.run('update accounts set pattern = ?, revision = revision + 1 where id = ?', chosen, id);
  }
}
