import { colors } from '../../../components/colors';
import { BottomModal } from '../../../components/dialogs/BottomModal';
import { SIZES } from '../../../components/SIZES';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { NumberOfPassengers } from '../../../travel/trips/card-parts/NumberOfPassengers';
import { tripScreenTexts as text } from '../tripScreenTexts';
import { FromAndToStation } from './FromAndToStation';

interface ChangeTripModalProps {
  isOpen: boolean;
  onClose: () => void;
  numberOfPassengers: number;
  from: string;
  to: string;
  /** The address of the traveller's own page on the website. */
  url: string;
}

/** Trips are changed on the website. */
export function ChangeTripModal({ isOpen, onClose, numberOfPassengers, from, to, url }: ChangeTripModalProps) {
  const isSweden = useIsAppRegionSweden();
  return (
    <BottomModal isVisible={isOpen} onClose={onClose} headerText={text('change_journey_title')}>
      <NumberOfPassengers numberOfPassengers={numberOfPassengers} />
      <FromAndToStation from={from} to={to} />
      <Box
        style={{
          backgroundColor: colors.lightBlue40,
          borderRadius: 8,
          marginVertical: SIZES.LG,
          padding: SIZES.LG,
        }}
      >
        <Text variant="md" marginBottom={2}>
          {text('change_trip_on_web_info')}
        </Text>
        <Link variant="secondary" size="md" href={url}>
          {text(isSweden ? 'open_my_page_on_web_url_text_se' : 'open_my_page_on_web_url_text_no')}
        </Link>
      </Box>
    </BottomModal>
  );
}
