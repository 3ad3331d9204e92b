import { InformationOutline24Icon } from '../../../design-system/icons';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import { CancellationNotice, CustomerServiceLink } from './CancellationNotice';
import { CentredScreen } from './CentredScreen';

export const ContactCustomerServiceToCancel = ({ customerServiceUrl }: { customerServiceUrl: string }) => (
  <CentredScreen>
    <CancellationNotice
      icon={<InformationOutline24Icon width={60} height={60} />}
      heading={myTripsTexts('contact_customer_service_to_cancel')}
    >
      {myTripsTexts('not_possible_to_cancel_your_trip')}
      <CustomerServiceLink url={customerServiceUrl} />
    </CancellationNotice>
  </CentredScreen>
);
