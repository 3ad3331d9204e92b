import { useState } from 'react';
import { SelectList } from '../../../../components/fields/SelectList';
import { Page } from '../../../../components/layout/Page';
import { Box } from '../../../../design-system/Box';
import { FieldWithError } from '../../../../design-system/FieldWithError';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { BookingStateWithDetails } from '../../../../travel/orders/bookingState';
import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import type { SelectedAccommodationOption } from '../../../../travel/orders/orderApi';
import { replaceWish } from '../../replaceWish';
import { LegsHeaderItemCompact } from '../../summary/LegsHeaderItem';
import { bookingTexts as text } from '../bookingTexts';
import { PriceConfigurationFooter } from '../price-configuration/PriceConfigurationFooter';
import { getSelectedOptions } from './getSelectedOptions';
import { type AccommodationSelection, shouldShowSelectionDropdown } from './shouldShowSelectionDropdown';

interface AccommodationSelectionsProps {
  onUpdateAccommodation: (
    accommodation: AccommodationOnLeg,
    options: SelectedAccommodationOption[],
  ) => Promise<unknown> | undefined;
  selectedAccommodation: AccommodationOnLeg;
  bookingState: BookingStateWithDetails;
  currentSegmentIndex: number;
  onContinue: () => void;
  currentLeg: BookedLeg;
  currentSegment: BookedSegment;
  currentLegIndex: number;
}

/** What the traveller wishes for at the chosen place, such as a window. */
export function AccommodationSelections({
  onUpdateAccommodation,
  selectedAccommodation,
  bookingState,
  currentSegmentIndex,
  onContinue,
  currentLeg,
  currentSegment,
  currentLegIndex,
}: AccommodationSelectionsProps) {
  const dropdowns = (selectedAccommodation.selections ?? []).filter(shouldShowSelectionDropdown);
  const [chosen, setChosen] = useState(() => getSelectedOptions(selectedAccommodation));
  const [isChecked, setIsChecked] = useState(false);

  const getChosen = ({ type }: AccommodationSelection) =>
    chosen.find(({ optionType }) => optionType === type)?.selectedType ?? '';
  const isMissing = (selection: AccommodationSelection) => selection.optional === false && !getChosen(selection);

  const choose = (optionType: string, selectedType: string) => {
    if (selectedType) setChosen((current) => replaceWish(current, { optionType, selectedType }));
  };

  const goOn = async () => {
    setIsChecked(true);
    if (dropdowns.some(isMissing)) return;
    const isChanged = dropdowns.some((selection) => getChosen(selection) !== (selection.selectedType ?? ''));
    if (!isChanged || (await onUpdateAccommodation(selectedAccommodation, chosen))) onContinue();
  };

  return (
    <>
      <Page paddingHorizontal={3} paddingBottom={4}>
        <LegsHeaderItemCompact
          legs={[currentLeg.originalLeg]}
          legsPerSegments={[currentSegment.legs.map(({ originalLeg }) => originalLeg)]}
          currentLegIndex={currentLegIndex + 1}
        />
        <Text variant="lg" fontWeight="bold" marginTop={3} accessibilityRole="header">
          {text('desired_seat')}
        </Text>
        {selectedAccommodation.description ? (
          <Text variant="sm" marginTop={1}>
            {selectedAccommodation.description}
          </Text>
        ) : null}
        {dropdowns.map((selection) => (
          <Box key={selection.type} marginTop={3}>
            <FieldWithError
              error={isChecked && isMissing(selection) ? text('choose_to_continue') : undefined}
              errorProps={{ color: 'red.600', marginTop: 1 }}
            >
              <SelectList
                value={getChosen(selection)}
                placeholder={selection.name ?? ''}
                doneText={text('done')}
                options={selection.availableTypes.map(({ type, name }) => ({ value: type, label: name }))}
                onChange={(selectedType) => choose(selection.type, selectedType)}
              />
            </FieldWithError>
          </Box>
        ))}
      </Page>
      <PriceConfigurationFooter
        bookingState={bookingState}
        buttonText={text('go_further')}
        onPress={goOn}
        currentSegmentIndex={currentSegmentIndex}
      />
    </>
  );
}
