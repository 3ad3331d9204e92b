import { LongTextField } from '../../../components/fields/LongTextField';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { isValidBICSwiftCode } from '../account-checks/isValidBICSwiftCode';
import { isValidIBANNumberBasicCheck } from '../account-checks/isValidIBANNumberBasicCheck';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { type ForeignAccountDetails, useChangeClaim, useClaim } from '../claimRecord';
import { CheckedInput } from './CheckedInput';
import { foreignAccountInfoTexts as text } from './claimContactTexts';
import { useFieldError } from './useFieldError';

const isFilled = (value: string) => value !== '';

const checks: Record<keyof ForeignAccountDetails, (value: string) => boolean> = {
  address: isFilled,
  iban: isValidIBANNumberBasicCheck,
  bic: isValidBICSwiftCode,
  bankInfo: isFilled,
};

const allInputsAreValid = (account: ForeignAccountDetails = {}) =>
  Object.entries(checks).every(([field, isValid]) => isValid(account[field as keyof ForeignAccountDetails] ?? ''));

export function ForeignAccountInfoScreen() {
  const navigation = useNavigation();
  const canProceed = allInputsAreValid(useClaim()?.foreignAccount);
  return (
    <ClaimFrame
      button={{
        isDisabled: !canProceed,
        onPress: () => navigation.navigate(Route.SUMMARY_SCREEN),
        children: text(canProceed ? 'proceed' : 'fill_inputs'),
      }}
    >
      <StepHead step={6} heading={text('page_title')} explanation={text('explanation')} />
      <Box gap={2}>
        <AddressInput />
        <IBANInput />
        <BICInput />
        <BankInfoInput />
      </Box>
    </ClaimFrame>
  );
}

function useAccountField(field: keyof ForeignAccountDetails) {
  const value = useClaim()?.foreignAccount?.[field] ?? '';
  const change = useChangeClaim();
  const store = (typed: string) =>
    change(({ foreignAccount }) => ({ foreignAccount: { ...foreignAccount, [field]: typed } }));
  return { value, onChange: store, isValid: checks[field](value) };
}

const AddressInput = () => (
  <CheckedInput
    {...useAccountField('address')}
    label={text('your_address')}
    autoComplete="street-address"
    error={text('address_invalid')}
  />
);

function IBANInput() {
  const { onChange, ...field } = useAccountField('iban');
  return (
    <CheckedInput
      {...field}
      // Removes the spaces between groups of four.
      onChange={(typed) => onChange(typed.replace(/\s/g, ''))}
      label={text('iban')}
      autoCapitalize="characters"
      error={text('iban_invalid')}
    />
  );
}

function BICInput() {
  const { onChange, ...field } = useAccountField('bic');
  return (
    <CheckedInput
      {...field}
      // Removes spaces around pasted text.
      onChange={(typed) => onChange(typed.trim())}
      label={text('bic')}
      autoCapitalize="characters"
      error={text('bic_invalid')}
    />
  );
}

function BankInfoInput() {
  const { isValid, ...field } = useAccountField('bankInfo');
  const showError = useFieldError(isValid, text('bank_info_invalid'));
  return <LongTextField {...field} endsWithReturn placeholder={text('bank_info')} onBlur={showError} />;
}
