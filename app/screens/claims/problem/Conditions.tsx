import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { claimTexts } from '../claimTexts';
import { BulletPoint } from './BulletPoint';

/** What travellers can claim after a delay. */
export const Conditions = () => (
  <Box gap={3}>
    <Expandable variant="card" size="md" title={claimTexts('read_rights')}>
      <Box gap={2}>
        <Text variant="sm">{claimTexts('rights_part1')}</Text>
        <BulletPoint text={claimTexts('rights_bulletpoint1')} />
        <BulletPoint text={claimTexts('rights_bulletpoint2')} />
        <Text variant="sm">{claimTexts('rights_part2')}</Text>
      </Box>
    </Expandable>
    <Link variant="primary" size="md" alignSelf="center" href={claimTexts('full_terms_url')}>
      {claimTexts('see_terms')}
    </Link>
  </Box>
);
