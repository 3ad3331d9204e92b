import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Checkbox } from '../../../design-system/Checkbox';
import { Text } from '../../../design-system/Text';
import { isValidNorwegianAccountNumber } from '../account-checks/isValidNorwegianAccountNumber';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { useChangeClaim, useClaim } from '../claimRecord';
import { CheckedInput } from './CheckedInput';
import { accountInfoTexts as text } from './claimContactTexts';

/** Asks for the account number. Travellers with a foreign account give its details on the next screen. */
export function AccountInfoScreen() {
  const navigation = useNavigation();
  const { accountNumber = '', hasForeignAccount = false, didHaveExpenses } = useClaim() ?? {};
  const change = useChangeClaim();
  const isValid = isValidNorwegianAccountNumber(accountNumber);
  const canProceed = isValid || hasForeignAccount;
  const proceed = () => {
    if (hasForeignAccount) navigation.navigate(Route.FOREIGN_ACCOUNT_SCREEN);
    else navigation.navigate(didHaveExpenses ? Route.INSURANCE_SCREEN : Route.SUMMARY_SCREEN);
  };
  return (
    <ClaimFrame
      button={{
        isDisabled: !canProceed,
        onPress: proceed,
        children: text(canProceed ? 'proceed' : 'fill_account_number'),
      }}
    >
      <StepHead step={6} heading={text('page_title')} explanation={text('explanation')} />
      <Box gap={3}>
        <CheckedInput
          label={text('no_account_number')}
          inputMode="numeric"
          value={accountNumber}
          // Removes the separators that banks use, as in 1234.56.78903 or 1234 56 78903.
          onChange={(changed) => change({ accountNumber: changed.replace(/[\s.]/g, '') })}
          isValid={canProceed || accountNumber === ''}
          error={text('not_valid_number')}
        />
        <Checkbox isChecked={hasForeignAccount} onChange={(isTicked) => change({ hasForeignAccount: isTicked })}>
          <Text variant="md">{text('foreign_account')}</Text>
        </Checkbox>
      </Box>
    </ClaimFrame>
  );
}
