import type { Ignored, Nothing } from './message.ts';

export interface InterestMessages {
  'interests.get.all': { request: Nothing; answer: { interests: string[]; accountinterests?: string[] } };
  'interests.set.account': { request: { interest: string }; answer: Ignored };
  'interests.delete.account': { request: { interest: string }; answer: Ignored };
}
