import { useMemo } from 'react';
import { Chevron } from '../../../components/buttons/Chevron';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ExpandableBox } from '../../../design-system/ExpandableBox';
import { LadderfareFill24Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { type DiscountInfo, isRollingDiscountType } from '../../../travel/offers/Discount';
import { useRollingDiscountStatus } from '../../../travel/period-discounts/rollingDiscountState';
import type { RollingDiscountType } from '../../../travel/period-discounts/rollingDiscountStatus';
import { CompletedTripsWithCount } from './CompletedTripsWithCount';
import { RollingDiscountProgressDots } from './RollingDiscountProgressDots';
import { rollingDiscountInfoBoxTexts } from './rollingDiscountInfoTexts';

const getKey = ({ discountType, discountPercentage }: DiscountInfo) => `${discountType} ${discountPercentage}`;

/** The discounts of local operators in a purchase. Each is listed once, even if several tickets have it. */
export function RollingDiscountInfo({ discountInfos }: { discountInfos: DiscountInfo[] }) {
  const shown = useMemo(() => {
    const rolling = discountInfos.filter(({ discountType }) => isRollingDiscountType(discountType));
    return [...new Map(rolling.map((info) => [getKey(info), info])).values()];
  }, [discountInfos]);
  if (shown.length === 0) return null;
  return (
    <Box gap={2}>
      {shown.map((discountInfo) => (
        <RollingDiscountInfoBox
          key={getKey(discountInfo)}
          rollingDiscountType={discountInfo.discountType as RollingDiscountType}
          discountInfo={discountInfo}
        />
      ))}
    </Box>
  );
}

interface RollingDiscountInfoBoxProps {
  rollingDiscountType: RollingDiscountType;
  discountInfo: DiscountInfo;
}

export function RollingDiscountInfoBox({ rollingDiscountType, discountInfo }: RollingDiscountInfoBoxProps) {
  const { rollingDiscountStatus: status } = useRollingDiscountStatus(rollingDiscountType);
  const { isOpen, onOpen, onClose } = useDisclosure();
  const text = rollingDiscountInfoBoxTexts[rollingDiscountType];
  if (!status) return null;
  const icon = <LadderfareFill24Icon color="ocean" />;
  if (discountInfo.discountPercentage <= 0) {
    return (
      <StaticCard colorScheme="blue">
        <Box flexDirection="row" alignItems="center" gap={1}>
          {icon}
          <Text variant="sm" flex={1}>
            {text('you_will_get_program_discount')}
          </Text>
        </Box>
      </StaticCard>
    );
  }
  return (
    <StaticCard colorScheme="blue">
      <Box flexDirection="row" alignItems="center" gap={1}>
        {icon}
        <Text variant="sm" fontWeight="bold" flex={1}>
          {text('program_discount')}
        </Text>
        <Badge colorScheme="white">{`-${discountInfo.discountPercentage} %`}</Badge>
      </Box>
      <ExpandableBox isExpanded={isOpen}>
        <Box paddingTop={2} gap={1}>
          <RollingDiscountProgressDots rollingDiscountStatus={status} />
          <CompletedTripsWithCount numberOfTrips={status.numberOfTrips} rollingDiscountType={rollingDiscountType} />
        </Box>
      </ExpandableBox>
      <Button
        variant="ghost"
        size="xs"
        rightIcon={<Chevron isFlipped={isOpen} size={18} />}
        accessibilityState={{ expanded: isOpen }}
        onPress={isOpen ? onClose : onOpen}
      >
        {text(isOpen ? 'hide_program_status' : 'see_program_status')}
      </Button>
    </StaticCard>
  );
}
