export const SituationMessageSeverity = { INFO: 'INFO', WARN: 'WARN' } as const;

export type SituationMessageSeverity = (typeof SituationMessageSeverity)[keyof typeof SituationMessageSeverity];
