import { UserReportType } from '../../../contract/codes/accounts.ts';
import type { TextId } from '../../framework/texts/TextId.ts';

/** What a report can be about, in the order in which it is offered. */
export const REASONS: readonly [reason: UserReportType, lumt: TextId][] = [
  [UserReportType.PERSONAL, 1090],
  [UserReportType.BAD_BEHAVIOR, 1088],
  [UserReportType.BULLYING, 1087],
  [UserReportType.CHEATING, 1086],
  [UserReportType.COPYRIGHT, 3549],
  [UserReportType.OTHER, 1089],
];
