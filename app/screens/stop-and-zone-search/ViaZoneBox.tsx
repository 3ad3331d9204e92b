import { useSetAtom } from 'jotai';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { AddOutline18Icon, DeleteCircleOutline18Icon } from '../../design-system/icons';
import { StaticAlert } from '../../design-system/StaticAlert';
import { StaticCard } from '../../design-system/StaticCard';
import { Text } from '../../design-system/Text';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';
import { stopSearchTexts } from './stopSearchTexts';

/** Keeps the message above the price, which changes as well. */
const ABOVE_FOOTER = 140;

interface ViaZoneBoxProps {
  /** Nothing is drawn without one. */
  availableViaZone: AvailableViaZone | undefined;
  /** Empty, or with this zone's ID. */
  selectedViaZoneIds: string[];
  setSelectedViaZoneIds: (ids: string[]) => void;
  /** True while the products for the new choice are loading. */
  isLoading: boolean;
}

/** Offers a zone on the way that the ticket doesn't cover yet. */
export function ViaZoneBox({
  availableViaZone,
  selectedViaZoneIds,
  setSelectedViaZoneIds,
  isLoading,
}: ViaZoneBoxProps) {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  if (!availableViaZone) return null;
  const { zoneId, displayName, description } = availableViaZone;
  const isChosen = selectedViaZoneIds.length > 0;
  const toggle = () => {
    setSelectedViaZoneIds(isChosen ? [] : [zoneId]);
    const outcome = stopSearchTexts(isChosen ? 'remove_snackbar_msg' : 'add_snackbar_msg');
    setSnackbar({ variant: 'success', text: `${displayName} ${outcome}`, yPosition: ABOVE_FOOTER });
  };
  return (
    <Box gap={1}>
      <StaticCard colorScheme="white" padding={2}>
        <Text variant="sm" fontWeight="bold" marginBottom={1.5}>
          {description}
        </Text>
        <Button
          variant="tertiary"
          size="sm"
          alignSelf="flex-start"
          leftIcon={isChosen ? <DeleteCircleOutline18Icon /> : <AddOutline18Icon />}
          isLoading={isLoading}
          onPress={toggle}
        >
          {`${stopSearchTexts(isChosen ? 'remove' : 'add')} ${displayName}`}
        </Button>
      </StaticCard>
      <StaticAlert variant="info">{stopSearchTexts('info_message')}</StaticAlert>
    </Box>
  );
}
