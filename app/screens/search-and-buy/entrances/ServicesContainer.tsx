import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { CardPair } from './CardPair';
import { DeparturesAndArrivalsButton } from './DeparturesAndArrivalsButton';
import { TaxiButton } from './TaxiButton';

const analyticsEvents = createAnalyticsEvents('SB_TAXI_BUTTON');

/** Services for the way to and from the train. */
export const ServicesContainer = () => (
  <Box marginBottom={2}>
    <Badge colorScheme="grey" size="md" alignSelf="flex-start" marginBottom={2} accessibilityRole="header">
      {searchAndBuyTexts('services')}
    </Badge>
    <CardPair>
      <DeparturesAndArrivalsButton marginBottom={0} flexGrow={1} />
      <TaxiButton
        sizeVariant="large"
        marginBottom={0}
        flexGrow={1}
        analytics={() => analyticsEvents.SB_TAXI_BUTTON({ label: 'taxi' })}
      />
    </CardPair>
  </Box>
);
