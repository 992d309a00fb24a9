import type { TextId } from '../../framework/texts/TextId.ts';

/** What has to be true for something that a player shows, each with its icon. */
export interface UploadRule {
  icon: string;
  title: TextId;
  words: TextId;
}

interface UploadRules {
  header: TextId;
  /** Asked of one rule, and of all at once. */
  question: TextId;
  questionForAll: TextId;
  declined: TextId;
  rules: readonly UploadRule[];
}

export const PICTURE_RULES: UploadRules = {
  header: 1725,
  question: 1732,
  questionForAll: 1733,
  declined: 1739,
  rules: [
    { icon: 'ownwork', title: 1726, words: 1734 },
    { icon: 'agreed', title: 1727, words: 1735 },
    { icon: 'secret', title: 1728, words: 1736 },
    { icon: 'kind', title: 1729, words: 1737 },
    { icon: 'noads', title: 1730, words: 1738 },
  ],
};

export const VIDEO_RULES: UploadRules = {
  header: 3551,
  question: 3554,
  questionForAll: 3553,
  declined: 3552,
  rules: [
    { icon: 'ownwork', title: 1726, words: 3555 },
    { icon: 'agreed', title: 1727, words: 1735 },
    { icon: 'secret', title: 1728, words: 3556 },
    { icon: 'kind', title: 1729, words: 3557 },
    { icon: 'sound', title: 3558, words: 3559 },
  ],
};
