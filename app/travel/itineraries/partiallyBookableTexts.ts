import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../legs/journeyWords';

export const partiallyBookableTexts = createTextWithBundle({
  continue: buttonWords.continue,
  cancel: buttonWords.cancel,
  partially_bookable: {
    no: 'Du får ikke kjøpt hele reisen her',
    sv: 'Du kan inte köpa hela resan här',
    en: "You can't buy the whole journey here",
  },
  partially_bookable_description: {
    no: (legs: string) => `Vi selger billett ${legs}.`,
    sv: (legs: string) => `Vi säljer biljett ${legs}.`,
    en: (legs: string) => `We sell tickets ${legs}.`,
  },
  partially_buy: {
    no: 'Resten av reisen må du kjøpe billett til et annet sted.',
    sv: 'Resten av resan behöver du köpa biljett till någon annanstans.',
    en: 'You need to buy a ticket for the rest of the journey elsewhere.',
  },
  rest_cancelled: {
    no: 'En avgang på resten av reisen er innstilt.',
    sv: 'En avgång på resten av resan är inställd.',
    en: 'A departure on the rest of the journey is cancelled.',
  },
  from_lower_case: journeyWords.from_lower_case,
  to_lower_case: journeyWords.to_lower_case,
  and: { no: 'og', sv: 'och', en: 'and' },
});
