/*
 * Eyes with one iris colour and the default options of `iris`.
 */
import { eyes, iris } from '../../figure/eyes.ts';

export const chestnut = eyes(iris('#5B3A29'));
