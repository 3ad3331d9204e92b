import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { helpPages } from '../../../platform/buildSettings';
import { BulletPoint } from './BulletPoint';

const { travelTerms } = helpPages;

const text = createTextWithBundle({
  read_rights: { no: 'Les om rettighetene dine', sv: 'Läs om dina rättigheter', en: 'Read about your rights' },
  rights_part1: {
    no: 'Kom du fram for sent, kan du ha krav på:',
    sv: 'Om du kom fram för sent kan du ha rätt till:',
    en: 'If you arrived late, you may be entitled to:',
  },
  rights_bulletpoint1: {
    no: 'prisavslag på billetten, etter hvor stor forsinkelsen var',
    sv: 'avdrag på biljettpriset, beroende på hur stor förseningen var',
    en: 'a discount on your ticket, depending on how long the delay was',
  },
  rights_bulletpoint2: {
    no: 'å få dekket nødvendige utgifter til for eksempel taxi eller overnatting, når vi ikke kunne tilby annen transport',
    sv: 'ersättning för nödvändiga utgifter, till exempel taxi eller övernattning, när vi inte kunde erbjuda annan transport',
    en: 'a refund of necessary expenses, such as a taxi or accommodation, when we could not offer other transport',
  },
  rights_part2: {
    no: 'Ta vare på kvitteringene. Vi trenger bilder av dem for å behandle saken.',
    sv: 'Spara kvittona. Vi behöver bilder av dem för att behandla ärendet.',
    en: 'Keep your receipts. We need photos of them to process your claim.',
  },
  see_terms: { no: 'Se alle reisevilkårene', sv: 'Se alla resevillkor', en: 'See the full travel terms' },
  full_terms_url: { no: travelTerms.no, sv: travelTerms.no, en: travelTerms.en },
});

/** What travellers can ask for after a delay. */
export const Conditions = () => (
  <Box gap={3}>
    <Expandable variant="card" size="md" title={text('read_rights')}>
      <Box gap={2}>
        <Text variant="sm">{text('rights_part1')}</Text>
        <BulletPoint text={text('rights_bulletpoint1')} />
        <BulletPoint text={text('rights_bulletpoint2')} />
        <Text variant="sm">{text('rights_part2')}</Text>
      </Box>
    </Expandable>
    <Box flexDirection="row" justifyContent="center">
      <Link variant="primary" size="md" href={text('full_terms_url')}>
        {text('see_terms')}
      </Link>
    </Box>
  </Box>
);
