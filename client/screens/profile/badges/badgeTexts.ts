import { GRADES } from '../../../../contract/badges.ts';
import { AchievementCategory } from '../../../../contract/codes/accounts.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';

/** Title and description. */
const TEXTS: Record<number, [title: TextId, description: TextId]> = {
  1: [3315, 3316],
  2: [3317, 3318],
  3: [3319, 3320],
  4: [3321, 3322],
  5: [3323, 3324],
  6: [3325, 3326],
  7: [3327, 3328],
  8: [3329, 3330],
  31: [3331, 3332],
  32: [3339, 3340],
  33: [3333, 3334],
  34: [3341, 3342],
  35: [3335, 3336],
  36: [3343, 3344],
  37: [3337, 3338],
  38: [3345, 3346],
  61: [3347, 3348],
  62: [3349, 3350],
  63: [3351, 3352],
  64: [3353, 3354],
  65: [3355, 3356],
  66: [3357, 3358],
  67: [3359, 3360],
  68: [3361, 3362],
  91: [3363, 3364],
  92: [3365, 3366],
  93: [3367, 3368],
};

/** Badges that the texts don't know are not shown. */
export const isKnown = (id: number): boolean => id in TEXTS;

export function getCategoryFromId(id: number): AchievementCategory {
  if (id > 90) return AchievementCategory.COLLECT;
  if (id > 60) return AchievementCategory.PLAY;
  return id > 30 ? AchievementCategory.TUTORIAL : AchievementCategory.HIDDEN;
}

/** What a badge is called, and what it is for. The hidden ones keep that to themselves until they are earned. */
export function getTextForBadge(id: number, grade: number): [title: string, description: string] {
  const [title, description] = TEXTS[id] ?? [];
  if (!title || !description) return ['', ''];
  if (grade === 0 && getCategoryFromId(id) === AchievementCategory.HIDDEN) return [Lumt.get(title), ''];
  const needed = GRADES[id]?.[Math.max(grade, 1) - 1] ?? '';
  return [Lumt.get(title), Lumt.get(description).replace('$X$', String(needed))];
}
