import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useClaim } from '../claimRecord';
import { LabelledValue } from '../LabelledValue';
import { ChangeButton, SummarySection } from './SummarySection';
import { summaryTexts as text } from './summaryTexts';

export const ContactAndAccount = () => (
  <SummarySection title={text('contact_info')}>
    <ContactInfo />
    {useClaim()?.hasForeignAccount ? <ForeignAccountInfo /> : <AccountInfo />}
  </SummarySection>
);

function ContactInfo() {
  const contactInfo = useClaim()?.contactInfo;
  return (
    <>
      <LabelledValue label={text('firstName')}>{contactInfo?.firstName}</LabelledValue>
      <LabelledValue label={text('lastName')}>{contactInfo?.lastName}</LabelledValue>
      <LabelledValue label={text('email')}>{contactInfo?.email}</LabelledValue>
      <ChangeButton route={Route.CONTACT_INFO_SCREEN} params={{ isEditableInitialState: true }}>
        {text('change_contact_info')}
      </ChangeButton>
    </>
  );
}

const AccountInfo = () => (
  <>
    <LabelledValue label={text('account_number')}>{useClaim()?.accountNumber}</LabelledValue>
    <ChangeButton route={Route.ACCOUNT_INFO_SCREEN}>{text('change_account_number')}</ChangeButton>
  </>
);

function ForeignAccountInfo() {
  const account = useClaim()?.foreignAccount;
  return (
    <>
      <LabelledValue label={text('your_address')}>{account?.address}</LabelledValue>
      <LabelledValue label={text('iban')}>{account?.iban}</LabelledValue>
      <LabelledValue label={text('bic')}>{account?.bic}</LabelledValue>
      <LabelledValue label={text('bank_info')}>{account?.bankInfo}</LabelledValue>
      <ChangeButton route={Route.FOREIGN_ACCOUNT_SCREEN}>{text('change_account_number')}</ChangeButton>
    </>
  );
}
