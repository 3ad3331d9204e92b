import { fieldCorners } from '../../../components/fields/fieldCorners';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { DepartureFill24Icon, DestinationFill24Icon } from '../../../design-system/icons';
import { SwitchDirectionButton } from '../../../travel/search-fields/SwitchDirectionButton';
import { taxiTexts } from '../taxiTexts';
import { TaxiAddressField } from './TaxiAddressField';
import type { TaxiAddressSelection, TaxiField } from './taxiAddressSelection';

interface AddressFieldsProps {
  selections: Record<TaxiField, TaxiAddressSelection>;
  field: TaxiField;
  onFocus: (field: TaxiField) => void;
  onChange: (field: TaxiField, selection: TaxiAddressSelection) => void;
  onTurnAround: () => void;
}

const icons = {
  from: <DepartureFill24Icon color="pine" />,
  to: <DestinationFill24Icon color="pine" />,
};

const corners = { from: fieldCorners.top, to: fieldCorners.bottom };

/** Pickup and destination, with a button that swaps them. In landscape they make room for the search results. */
export function AddressFields({ selections, field, onFocus, onChange, onTurnAround }: AddressFieldsProps) {
  const isLandscape = useIsLandscape();
  const textGrowth = useTextGrowth();
  return (
    <Box
      flexDirection={isLandscape ? 'row' : 'column'}
      alignItems={isLandscape ? 'center' : 'stretch'}
      backgroundColor="white"
      overflow="hidden"
      {...getBoxShadow('sm')}
      style={[fieldCorners.top, fieldCorners.bottom]}
    >
      {(['from', 'to'] as const).map((name) => (
        <TaxiAddressField
          key={name}
          addressSelection={selections[name]}
          autofocus={field === name}
          placeholder={taxiTexts(name)}
          icon={icons[name]}
          isTopField={name === 'from' && !isLandscape}
          style={isLandscape ? [name === 'from' && fieldCorners.left, { flex: 1 }] : corners[name]}
          onFocus={() => onFocus(name)}
          onChange={(selection) => onChange(name, selection)}
        />
      ))}
      <SwitchDirectionButton
        onSwitchDirectionPress={onTurnAround}
        {...(isLandscape
          ? { marginHorizontal: 2 }
          : { position: 'absolute', style: { right: 12, top: 60 * textGrowth - 18 } })}
      />
    </Box>
  );
}
