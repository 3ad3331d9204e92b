const SHORT = 8;

/** A message about a change with this many minutes between the vehicles. */
export const getTransferMessage = (minutes: number) =>
  minutes < SHORT
    ? {
        severity: 'WARN',
        titleMarkdown: `Bare ${minutes} min på å bytte`,
        descriptionMarkdown:
          'Blir du forsinket, kan du ta neste avgang med samme billett. Vil du ha bedre tid, **velg en annen avgang**.',
      }
    : {
        severity: 'INFO',
        titleMarkdown: `Du har ${minutes} min på å bytte`,
        descriptionMarkdown: 'Se på tavlene på stasjonen hvilket spor du skal til. Sporet kan bli endret.',
      };
