import { Box } from '../../../../design-system/Box';
import { Stack } from '../../../../design-system/Stack';
import type { PriceConfigurationGroup } from '../../../../travel/offers/SegmentOffers';
import { SellingPoint } from './SellingPoint';
import { getAccommodationSellingPointTypeIcon } from './sellingPointIcons';

interface PlacesOfTicketTypeProps extends Pick<PriceConfigurationGroup, 'accommodationSellingPoints' | 'saleSource'> {
  /** True if the places are visible although another ticket type is selected. */
  expandedAndNotSelected: boolean;
}

/** The kinds of accommodation that a ticket type includes. */
export const PlacesOfTicketType = ({
  accommodationSellingPoints,
  saleSource,
  expandedAndNotSelected,
}: PlacesOfTicketTypeProps) => (
  <Box paddingTop={2} gap={2}>
    <Box height={1} width="100%" backgroundColor={expandedAndNotSelected ? 'silver' : 'opal'} />
    <Stack spacing={1}>
      {accommodationSellingPoints.map(({ accommodationSellingPointType, name }) => (
        <SellingPoint
          key={name}
          icon={getAccommodationSellingPointTypeIcon(accommodationSellingPointType, saleSource)}
          description={name}
          isGroupDisabled={false}
        />
      ))}
    </Stack>
  </Box>
);
