import type { ReportMessages } from '../../contract/reports.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<ReportMessages> = {};

export const reports = { name: 'reports', handlers } satisfies Feature;
