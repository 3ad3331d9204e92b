import { Box } from '../../../design-system/Box';
import { CardColumn } from '../../../design-system/CardColumn';
import { SuccessOutline24Icon } from '../../../design-system/icons';
import { RadioCard } from '../../../design-system/RadioCard';
import { Text } from '../../../design-system/Text';
import type { SeasonTicketPassenger } from '../../../travel/period-products/SeasonTicketPassenger';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';
import { getCategoryRowStyle } from './categoryRowStyles';

interface PassengerSelectorProps {
  items: SeasonTicketPassenger[];
  selectedItem: SeasonTicketPassenger | undefined;
  onSelected: (passenger: SeasonTicketPassenger) => void;
  /** The group's accessible name. */
  name: string;
}

const getContractId = ({ personnelTicketRight }: SeasonTicketPassenger) =>
  personnelTicketRight?.contractsForUser[0]?.uuid;

/** Staff are compared by contract, all others by type. */
const isSame = (item: SeasonTicketPassenger, selected: SeasonTicketPassenger): boolean =>
  getContractId(selected) ? getContractId(item) === getContractId(selected) : item.type === selected.type;

export const PassengerSelector = ({ items, selectedItem, onSelected, name }: PassengerSelectorProps) => (
  <CardColumn spacing={1} role="radiogroup" accessibilityLabel={name}>
    {items.map((item) => (
      <PassengerSelectorButton
        key={getContractId(item) ?? item.type}
        passenger={item}
        isSelected={selectedItem !== undefined && isSame(item, selectedItem)}
        onSelected={onSelected}
      />
    ))}
  </CardColumn>
);

interface PassengerSelectorButtonProps {
  passenger: SeasonTicketPassenger;
  isSelected: boolean;
  onSelected: (passenger: SeasonTicketPassenger) => void;
}

function PassengerSelectorButton({ passenger, isSelected, onSelected }: PassengerSelectorButtonProps) {
  const { typeName = seasonTicketPurchaseTexts('unknown'), shortDescription } = passenger;
  return (
    <RadioCard
      {...getCategoryRowStyle(isSelected, isSelected)}
      isSelected={isSelected}
      accessibilityLabel={shortDescription ? `${typeName}. ${shortDescription}` : typeName}
      onChange={() => onSelected(passenger)}
    >
      <Box flexDirection="row" alignItems="center" gap={1}>
        {isSelected ? <SuccessOutline24Icon color="pine" /> : null}
        <Text variant="md" fontWeight={isSelected ? 'bold' : 'normal'} flexShrink={1}>
          {typeName}
        </Text>
      </Box>
      {isSelected && shortDescription ? <Text variant="sm">{shortDescription}</Text> : null}
    </RadioCard>
  );
}
