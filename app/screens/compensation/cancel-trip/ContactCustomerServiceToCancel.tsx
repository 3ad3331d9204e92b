import { InformationOutline24Icon } from '../../../design-system/icons';
import { CancellationNotice, CustomerServiceLink } from './CancellationNotice';
import { CentredScreen } from './CentredScreen';
import { cancelTripTexts } from './cancelTripTexts';

export const ContactCustomerServiceToCancel = ({ customerServiceUrl }: { customerServiceUrl: string }) => (
  <CentredScreen>
    <CancellationNotice
      icon={<InformationOutline24Icon width={60} height={60} />}
      heading={cancelTripTexts('contact_customer_service_to_cancel')}
    >
      {cancelTripTexts('not_possible_to_cancel_your_trip')}
      <CustomerServiceLink url={customerServiceUrl} />
    </CancellationNotice>
  </CentredScreen>
);
