export interface ReportMessages {}

export interface ReportPushes {}
