import { Page } from '../../../components/layout/Page';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Stack } from '../../../design-system/Stack';
import { usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { AddNewCardButton } from './AddNewCardButton';
import { PaymentMethodList } from './PaymentMethodList';
import { paymentCardTexts } from './paymentCardTexts';
import { usePaymentCards } from './usePaymentCards';

/** The traveller's stored cards: to look at, to delete and, outside Sweden, to add one. */
export function PaymentScreen() {
  const navigation = useNavigation();
  const [userProfile] = useUserProfile();
  const userId = userProfile?.userId ?? '';
  const isSweden = useIsAppRegionSweden();
  const { state, fetchPaymentCards } = usePaymentCards(userId);
  const refetchPaymentMethods = usePaymentMethodsRefetch();

  /** The payment drawer offers the same cards. */
  const handleChange = () => {
    refetchPaymentMethods();
    fetchPaymentCards();
  };
  return (
    <Page>
      <Stack spacing={4} marginHorizontal={3} marginVertical={4}>
        {state.type === 'success' ? (
          <PaymentMethodList paymentMethods={state.body} onReloadPaymentMethods={handleChange} />
        ) : state.type === 'error' ? (
          <LoadFailure message={paymentCardTexts('cards_not_loaded')} onRetry={fetchPaymentCards} />
        ) : (
          <ContentLoader />
        )}
        {isSweden ? null : (
          <AddNewCardButton
            userId={userId}
            navigateToNetsTerminal={({ terminalUri, recurringPaymentId }) =>
              navigation.navigate(MenuStackRoute.NETS_TERMINAL, {
                url: terminalUri,
                userId,
                recurringPaymentId,
                knownCardIds: state.type === 'success' ? state.body.map(({ id }) => id) : undefined,
                onNewCardAdded: handleChange,
              })
            }
          />
        )}
      </Stack>
    </Page>
  );
}
