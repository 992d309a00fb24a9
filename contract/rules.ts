export interface RulesMessages {}

export interface RulesPushes {}
