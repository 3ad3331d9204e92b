import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';

export type SelectionType = 'now' | 'later';

interface DateSelectionSubHeaderProps {
  selectionType: SelectionType;
  onSetSelectionType: (type: SelectionType) => void;
}

/** "Later" can't be pressed: the traveller gets there by turning the wheel. */
export function DateSelectionSubHeader({ selectionType, onSetSelectionType }: DateSelectionSubHeaderProps) {
  const isLater = selectionType === 'later';
  return (
    <Box marginBottom={2}>
      <DrawerHeader size="small">{seasonTicketPurchaseTexts('validFromLabel')}</DrawerHeader>
      <Box flexDirection="row" justifyContent="center" gap={2}>
        <Button
          variant="tertiary"
          size="sm"
          style={{ flexBasis: 0, flexGrow: 1, maxWidth: 170 }}
          backgroundColor={isLater ? 'white' : 'mint'}
          onPress={() => onSetSelectionType('now')}
        >
          {seasonTicketPurchaseTexts('start_now')}
        </Button>
        <Box
          flexGrow={1}
          flexBasis={0}
          maxWidth={170}
          alignItems="center"
          justifyContent="center"
          paddingVertical={1}
          borderRadius="xl"
          borderWidth={isLater ? 1 : 2}
          borderColor={isLater ? 'darkGrey' : 'silver'}
          backgroundColor={isLater ? 'green.100' : 'white'}
        >
          <Text variant="sm" textAlign="center" color={isLater ? 'darkGrey' : 'dimGrey'}>
            {seasonTicketPurchaseTexts('start_later')}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
