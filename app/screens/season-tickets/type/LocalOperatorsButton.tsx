/*
 * Shows the entry to season tickets for local traffic as one of four views: a loader, an error, a
 * card for a preselected operator or a general card. The choice rests on three sources: the list
 * of operators, the traveller's position and an operator stored on the device. Both cards open the
 * same search screen, and the preselected one also offers a dialog for choosing another operator.
 */
import { txt } from '../../../components/dialogs/alertTexts';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { PulsatingCircle } from '../../../components/motion/PulsatingCircle';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SeasonTicketLocalOperatorsStackRoute } from '../../../core/navigation/routes/SeasonTicketLocalOperatorsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type FetchRequestState, isError } from '../../../core/remoteData/FetchRequestState';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { CampaignOutline24Icon, TicketFill24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { getOperatorFullHorizontalLogo } from '../../../travel/operators/getOperatorFullHorizontalLogo';
import {
  type SeasonTicketOperator,
  SeasonTicketOperatorInBooking,
} from '../../../travel/operators/SeasonTicketOperator';
import { ChooseOperatorModal } from '../../local-operators/ChooseOperatorModal';
import {
  useGetOperatorFromGeolocation,
  useGetSeasonTicketLocalOperators,
  useGetSeasonTicketOperatorFromAsyncStorage,
} from '../../local-operators/localOperatorSources';
import {
  getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage,
  isLoading,
} from '../../local-operators/preselectedOperator';
import { SEASON_TICKET_LOCAL_ORIGIN } from '../local/seasonTicketLocalOperatorsTexts';
import { GreenCircle } from './GreenCircle';
import { ModeIcons } from './ModeIcons';
import { operatorSelectionTexts as text } from './operatorSelectionTexts';

/**
 * Used when no operator is known, and for the number of circles in the loader. The values double
 * as keys there, so they must be unique.
 */
const ALL_MODES = ['BUS', 'TRAIN', 'TRAM', 'FERRY', 'METRO'];

/**
 * Returns a function that opens the search inside the nested local stack, optionally with an
 * operator.
 */
function useOpenSearch() {
  const navigation = useNavigation();
  // Without an operator the spread adds nothing, so the search gets no params at all rather than
  // an undefined operator.
  return (initialOperator?: SeasonTicketOperator) =>
    navigation.navigate(MainAppRoute.SEASON_TICKET_LOCAL_OPERATORS_STACK, {
      screen: SeasonTicketLocalOperatorsStackRoute.SEARCH_SCREEN,
      ...(initialOperator && { params: { initialOperator } }),
    });
}

interface LocalOperatorsButtonProps {
  /**
   * Only checked for failure, so the type of its contents is left open.
   */
  localOperatorsRequest: FetchRequestState<unknown>;
}

/** Season tickets for local traffic, starting with the operator nearby. */
export function LocalOperatorsButton({ localOperatorsRequest }: LocalOperatorsButtonProps) {
  const operators = useGetSeasonTicketLocalOperators();
  const atPosition = useGetOperatorFromGeolocation();
  const stored = useGetSeasonTicketOperatorFromAsyncStorage();
  // Comes before the error check, so a failed request shows its message only once this check has
  // passed.
  if (isLoading(operators, atPosition, stored)) return <LocalOperatorLoader />;
  if (isError(localOperatorsRequest)) {
    return <StaticMessageBox type={MessageBoxType.ERROR} markdown={text('could_not_find_local_operators')} />;
  }
  // Combines position and storage into one operator, or none when neither gives a match.
  const operator = getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage(operators, atPosition, stored);
  if (!operator) return <NoCurrentLocalOperatorButton />;
  // The list can lack a value here, for instance when the operator came from another source. The
  // chooser then gets an empty list while the card still works.
  return (
    <PreselectedLocalOperatorButton
      currentOperator={operator}
      operators={operators.state === 'hasValue' ? operators.contents : []}
    />
  );
}

/**
 * The operator on the card, and the alternatives offered in the dialog.
 */
interface PreselectedLocalOperatorButtonProps {
  currentOperator: SeasonTicketOperator;
  operators: SeasonTicketOperator[];
}

/**
 * The card opens the search without naming its operator, and its press handler is wrapped so that
 * the press event is not taken for one. The dialog gets the function directly, so the operator it
 * confirms becomes the initial one.
 */
function PreselectedLocalOperatorButton({ currentOperator, operators }: PreselectedLocalOperatorButtonProps) {
  const openSearch = useOpenSearch();
  const chooser = useDisclosure();
  // Scales the logo along with the text: a growth of 1.5 gives a logo scale of 1.8. An operator
  // without a logo shows its name instead.
  const growth = useTextGrowth();
  // The long description and modes may be missing. The spoken label drops empty parts before
  // joining, so a name and a description alone become two parts with a single full stop between
  // them.
  const { id, name, description, longDescription, modes } = currentOperator;
  return (
    <Box gap={1}>
      <Box>
        <PressableCard
          variant="floating"
          padding={2}
          accessibilityLabel={[name, capitalizeFirstLetter(description), longDescription].filter(Boolean).join('. ')}
          onPress={() => openSearch()}
        >
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
            {getOperatorFullHorizontalLogo(id, 1.2 * growth) ?? <Text variant="md">{name}</Text>}
            <Text variant="xs" color="darkTeal" flexShrink={1}>
              {capitalizeFirstLetter(description)}
            </Text>
          </Box>
          {id === SeasonTicketOperatorInBooking.VOVAV ? <CampaignNote /> : null}
          <Box flexDirection="row" justifyContent="space-between" gap={2} marginTop={1.5}>
            <Text variant="sm" flex={1}>
              {longDescription}
            </Text>
            {modes ? <ModeIcons modes={modes} /> : null}
          </Box>
        </PressableCard>
      </Box>
      <Button variant="tertiary" size="sm" alignSelf="flex-start" onPress={chooser.onOpen}>
        {text('choose_another_operator')}
      </Button>
      <ChooseOperatorModal
        isVisible={chooser.isOpen}
        currentOperator={currentOperator}
        operators={operators}
        originForTracking={SEASON_TICKET_LOCAL_ORIGIN}
        onOperatorUpdateConfirm={openSearch}
        onClose={chooser.onClose}
      />
    </Box>
  );
}

/**
 * The general card, shown when no operator could be preselected. It displays all the modes, and
 * the search opens with no initial operator.
 */
function NoCurrentLocalOperatorButton() {
  const openSearch = useOpenSearch();
  return (
    <Box>
      <PressableCard variant="floating" padding={2} onPress={() => openSearch()}>
        <Box flexDirection="row" alignItems="center" gap={1.5}>
          <GreenCircle icon={<TicketFill24Icon color="white" />} />
          <Text variant="md" fontWeight="bold" flexShrink={1}>
            {text('season_ticket_local_operator')}
          </Text>
        </Box>
        <CampaignNote />
        <Box flexDirection="row" justifyContent="space-between" gap={2} marginTop={1}>
          <Text variant="sm" flex={1}>
            {text('season_ticket_local_operator_info_text')}
          </Text>
          <ModeIcons modes={ALL_MODES} />
        </Box>
      </PressableCard>
    </Box>
  );
}

/**
 * Renders nothing while its feature flag is off, so callers can place it without checking. The
 * general card always includes it, the operator card only for one operator id.
 */
function CampaignNote() {
  const isOn = useFeatureFlag('show-ruter-campaign-for-season-tickets');
  return isOn ? (
    <StaticCard colorScheme="white" padding={1} marginTop={1}>
      <Box flexDirection="row" alignItems="center" gap={1}>
        <CampaignOutline24Icon color="darkTeal" />
        <Text variant="sm" flex={1}>
          {text('vovav_campaign')}
        </Text>
      </Box>
    </StaticCard>
  ) : null;
}

/**
 * Imitates the layout of the operator card with a title, a line of text and a row of five circles.
 * The outer box is a single accessible element, so a screen reader announces loading once instead
 * of visiting the shapes.
 */
const LocalOperatorLoader = () => (
  <Box accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')}>
    <StaticCard colorScheme="white" padding={2}>
      <PulsatingRectangle width="40%" height={24} />
      <PulsatingRectangle height={20} style={{ marginTop: 12 }} />
      <Box flexDirection="row" gap={1} marginTop={1.5}>
        {ALL_MODES.map((mode) => (
          <PulsatingCircle key={mode} size={18} />
        ))}
      </Box>
    </StaticCard>
  </Box>
);
