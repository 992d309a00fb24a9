const MOST = 10;

const compact = (name: string): string => name.toLowerCase().replaceAll(' ', '');

/** Interests that somebody may mean while they type, without those they have chosen. */
export function findInterests(typed: string, all: readonly string[], chosen: readonly string[]): string[] {
  const words = typed.trim().toLowerCase();
  if (!words) return [];
  const isMeant = (name: string) => words.startsWith(compact(name)) || compact(name).includes(words);
  return all.filter((name) => isMeant(name) && !chosen.includes(name)).slice(0, MOST);
}
