import { useState } from 'react';
import { BottomModal } from '../../../../components/dialogs/BottomModal';
import { DrawerHeader } from '../../../../components/dialogs/DrawerHeader';
import { Box } from '../../../../design-system/Box';
import { useIgnoreDoubleTap } from '../../../../design-system/base/isSecondTap';
import { IconButton } from '../../../../design-system/IconButton';
import { InformationOutline30Icon } from '../../../../design-system/icons';
import type { PriceConfiguration, PriceConfigurationGroup } from '../../../../travel/offers/SegmentOffers';
import { isLoading } from '../../../../travel/orders/bookingState';
import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import { observeTouches } from '../../observeTouches';
import { AccommodationSelections } from '../accommodations/AccommodationSelections';
import { AccommodationsList } from '../accommodations/AccommodationsList';
import { canChooseAccommodation } from '../accommodations/canChooseAccommodation';
import { AvailableLegAddonsInfoScreen } from '../addons/AvailableLegAddonsInfoScreen';
import { AvailableLegAddonsList } from '../addons/AvailableLegAddonsList';
import { bookingTexts } from '../bookingTexts';
import type { PendingChange } from '../usePendingChange';
import { PriceConfigurationFooter } from './PriceConfigurationFooter';
import { PriceConfigurationsList } from './PriceConfigurationsList';
import { SeatStep } from './SeatStep';
import type { SegmentConfiguration } from './SegmentConfiguration';
import { getModalHeaderText, type StepPosition } from './stepsOfSegment';

interface PriceConfigurationsModalProps extends SegmentConfiguration, StepPosition {
  segment: BookedSegment;
  priceConfigurationGroup: PriceConfigurationGroup;
  cheapestPriceStringForGroup: string | undefined;
  priceConfigurationsForGroup: PriceConfiguration[];
  isVisible: boolean;
  onCloseModal: () => void;
  onContinue: () => void;
  pendingChange: PendingChange;
}

/** The steps for one level of flexibility: tickets, then accommodation, wishes and add-ons for each leg. */
export function PriceConfigurationsModal(props: PriceConfigurationsModalProps) {
  const { segment, currentLegIndex, currentLegState, isVisible, onCloseModal, onContinue, priceConfigurationGroup } =
    props;
  const { bookingState, singleJourney, currentSegmentIndex } = props;
  const [isInfoShown, setIsInfoShown] = useState(false);
  useIgnoreDoubleTap(currentLegIndex + currentLegState);
  const leg = segment.legs[currentLegIndex];
  if (!leg) return null;
  const isFirstStep = currentLegState === 'PRICE_CONFIGURATIONS';
  const hasInfo = isInfoShown && currentLegState === 'ADDITIONAL_OPTIONS';
  const isSeatStep = currentLegState === 'SEAT_RESERVATION';
  const isWide = isSeatStep || currentLegState === 'ACCOMMODATION_SELECTIONS';
  const { journeys } = bookingState.bookingDetails;
  const direction = journeys.at(-1)?.id === singleJourney.id ? 'return' : 'outward';
  const title = isFirstStep
    ? priceConfigurationGroup.name
    : getModalHeaderText({
        currentLegIndex,
        currentLegState,
        segment,
        direction: journeys.length > 1 ? direction : undefined,
      });
  return (
    <BottomModal
      isVisible={isVisible}
      onClose={hasInfo ? () => setIsInfoShown(false) : onCloseModal}
      hideHeader
      showModalHandle={false}
      disableSwipeDirection
      hasOwnList
      shouldBeFullHeight={!isFirstStep}
      style={{ paddingHorizontal: 0, paddingBottom: 0 }}
    >
      <Box flexShrink={1} flexGrow={isFirstStep ? 0 : 1} {...observeTouches(props.pendingChange.wait)}>
        {isSeatStep ? null : (
          <Box paddingHorizontal={3}>
            <DrawerHeader
              hasCloseButton
              isSpoken
              leftIcon={
                currentLegState === 'ADDITIONAL_OPTIONS' && !hasInfo ? (
                  <IconButton
                    variant="ghost"
                    size="xs"
                    icon={<InformationOutline30Icon />}
                    accessibilityLabel={bookingTexts('accessibility_label_info_button')}
                    onPress={() => setIsInfoShown(true)}
                  />
                ) : undefined
              }
            >
              {title || bookingTexts('do_you_need_any')}
            </DrawerHeader>
          </Box>
        )}
        <Box flexShrink={1} flexGrow={isFirstStep ? 0 : 1} paddingHorizontal={isWide ? 0 : 3}>
          {hasInfo ? (
            <AvailableLegAddonsInfoScreen availableLegAddons={leg.availableLegAddons} />
          ) : (
            <StepContent {...props} leg={leg} />
          )}
        </Box>
        {hasInfo || isWide ? null : (
          <PriceConfigurationFooter
            bookingState={bookingState}
            buttonText={bookingTexts('go_further')}
            onPress={onContinue}
            currentSegmentIndex={currentSegmentIndex}
            continueShouldBeDisabled={getContinueShouldBeDisabled(props, leg)}
          />
        )}
      </Box>
    </BottomModal>
  );
}

/** A place that the order can't change needn't be chosen here. */
function getContinueShouldBeDisabled(
  { currentLegState, priceConfigurationsForGroup, selectedPriceConfiguration }: PriceConfigurationsModalProps,
  { availableAccommodations, selectedAccommodation }: BookedLeg,
): boolean {
  if (currentLegState !== 'ACCOMMODATIONS') {
    return !priceConfigurationsForGroup.some(({ id }) => id === selectedPriceConfiguration?.id);
  }
  return (
    availableAccommodations.some(canChooseAccommodation) &&
    !availableAccommodations.some(
      ({ accommodationType }) => accommodationType === selectedAccommodation?.accommodationType,
    )
  );
}

interface StepContentProps extends PriceConfigurationsModalProps {
  leg: BookedLeg;
}

function StepContent({ leg, ...props }: StepContentProps) {
  const { currentLegIndex, segment, bookingState, pendingChange, onUpdateAccommodation } = props;
  const place = { currentLeg: leg, currentSegment: segment, currentLegIndex };
  switch (props.currentLegState) {
    case 'PRICE_CONFIGURATIONS':
      return (
        <PriceConfigurationsList
          priceConfigurationGroup={props.priceConfigurationGroup}
          cheapestPriceStringForGroup={props.cheapestPriceStringForGroup}
          priceConfigurationsForGroup={props.priceConfigurationsForGroup}
          selectedPriceConfiguration={props.selectedPriceConfiguration}
          currentSegmentIndex={props.currentSegmentIndex}
          singleJourney={props.singleJourney}
          connectedSegmentOffers={props.itineraryOffer.connectedSegmentOffers}
          onUpdatePriceConfiguration={props.onUpdatePriceConfiguration}
        />
      );
    case 'ACCOMMODATIONS':
      return (
        <AccommodationsList
          key={leg.id}
          {...place}
          availableAccommodations={leg.availableAccommodations}
          selectedAccommodation={leg.selectedAccommodation}
          onUpdateAccommodation={(accommodation, count) =>
            onUpdateAccommodation(accommodation, currentLegIndex, undefined, count)
          }
          pendingChange={pendingChange}
        />
      );
    case 'ACCOMMODATION_SELECTIONS':
      return leg.selectedAccommodation ? (
        <AccommodationSelections
          key={leg.id}
          {...place}
          selectedAccommodation={leg.selectedAccommodation}
          bookingState={bookingState}
          currentSegmentIndex={props.currentSegmentIndex}
          onUpdateAccommodation={(accommodation, options) =>
            onUpdateAccommodation(accommodation, currentLegIndex, options)
          }
          onContinue={props.onContinue}
        />
      ) : null;
    case 'SEAT_RESERVATION':
      return (
        <SeatStep
          key={leg.id}
          bookingDetails={bookingState.bookingDetails}
          segment={segment}
          currentLegIndex={currentLegIndex}
          onClose={props.onCloseModal}
          onContinue={props.onContinue}
        />
      );
    case 'ADDITIONAL_OPTIONS':
      return (
        <AvailableLegAddonsList
          key={leg.id}
          availableLegAddons={leg.availableLegAddons}
          selectedLegAddons={leg.selectedLegAddons}
          isUpdating={isLoading(bookingState)}
          hasHeading={segment.legs.length > 1}
          onUpdateLegAddons={props.onUpdateLegAddons}
          currentLegIndex={currentLegIndex}
          pendingChange={pendingChange}
        />
      );
  }
}
