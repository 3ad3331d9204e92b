const SHORT = 8;

/** What to know about a change of vehicles with so many minutes to spare. */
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
