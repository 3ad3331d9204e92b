import { say } from './say.ts';
import type { Stop } from './stops.ts';

const SHORT = 8;

/** What to know about a change of vehicles with so many minutes to spare. */
export const getTransferMessage = (minutes: number, stop: Stop) =>
  minutes < SHORT
    ? {
        severity: 'WARN',
        titleMarkdown: say(stop, `Bare ${minutes} min på å bytte`, `Bara ${minutes} min på dig att byta`),
        descriptionMarkdown: say(
          stop,
          'Blir du forsinket, kan du ta neste avgang med samme billett. Vil du ha bedre tid, **velg en annen avgang**.',
          'Blir du försenad kan du ta nästa avgång med samma biljett. Vill du ha mer tid, **välj en annan avgång**.',
        ),
      }
    : {
        severity: 'INFO',
        titleMarkdown: say(stop, `Du har ${minutes} min på å bytte`, `Du har ${minutes} min på dig att byta`),
        descriptionMarkdown: say(
          stop,
          'Se på tavlene på stasjonen hvilket spor du skal til. Sporet kan bli endret.',
          'Se på skyltarna på stationen vilket spår du ska till. Spåret kan ändras.',
        ),
      };
