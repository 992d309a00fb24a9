import { slot } from '../../framework/slot.ts';
import type { EmojiInput } from '../keyboard/EmojiInput.ts';

/** The answer of a poll that somebody is writing: the composer has one button for emoji, and they belong there then. */
export const writtenAnswer = slot<EmojiInput>();
