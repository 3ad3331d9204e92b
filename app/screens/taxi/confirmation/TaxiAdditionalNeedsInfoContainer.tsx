import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { EMailOutline24Icon, PhoneOutline24Icon, TaxiOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { ContactBox } from '../parts/ContactBox';
import { taxiTexts } from '../taxiTexts';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

interface TaxiAdditionalNeedsInfoContainerProps {
  showAdditionalNeedsModal: boolean;
  setShowAdditionalNeedsModal: (isShown: boolean) => void;
  companyName: string;
  phonenumber: string;
  email?: string | undefined;
}

/** Explains that child seats and large cars must be arranged with the taxi company. */
export const TaxiAdditionalNeedsInfoContainer = ({
  showAdditionalNeedsModal,
  setShowAdditionalNeedsModal,
  companyName,
  phonenumber,
  email,
}: TaxiAdditionalNeedsInfoContainerProps) => (
  <Box alignItems="center" maxWidth="100%">
    <Button
      variant="tertiary"
      size="sm"
      accessibilityLabel={taxiConfirmationTexts('additional_needs')}
      onPress={() => setShowAdditionalNeedsModal(true)}
    >
      {taxiConfirmationTexts('additional_needs')}
    </Button>
    <DialogBox isVisible={showAdditionalNeedsModal} onClose={() => setShowAdditionalNeedsModal(false)}>
      <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
        {taxiConfirmationTexts('additional_needs')}
      </Text>
      <Text variant="sm" textAlign="center" marginTop={1}>
        {taxiConfirmationTexts('additional_needs_info')}
      </Text>
      <ContactBox
        rows={[
          { icon: <TaxiOutline24Icon />, text: companyName, spoken: taxiTexts('taxi_company') + companyName },
          { icon: <PhoneOutline24Icon />, text: phonenumber, spoken: taxiTexts('phone_number') + phonenumber },
          ...(email ? [{ icon: <EMailOutline24Icon />, text: email, spoken: taxiTexts('mail') + email }] : []),
        ]}
      />
    </DialogBox>
  </Box>
);
