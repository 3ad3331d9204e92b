import type { ReactNode } from 'react';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { getLanguage } from '../../../core/texts/currentLanguage';
import { Box } from '../../../design-system/Box';
import { adyenSdk } from '../../../platform/adyenSdk';
import { buildSettings } from '../../../platform/buildSettings';
import { ExecutingPayment } from '../drawer/ExecutingPayment';
import { CheckingPayment, OrderEnded, UnclearPayment } from '../drawer/paymentViews';
import { Country } from '../pay-action/Country';
import { AdyenCheckoutView } from './AdyenCheckoutView';
import { PayButton } from './PayButton';
import { paymentModalTexts } from './paymentModalTexts';
import type { CardCheckout } from './useCardCheckout';

interface CardCheckoutContentProps {
  checkout: CardCheckout;
  /** Shown above the pay button. */
  header?: ReactNode;
  amount: CurrencyAmountWithoutTax;
  country: Country;
  /** Called when the traveller opens an earlier ticket instead of paying. */
  onLeave: () => void;
  /** The order can't be paid any more, and the traveller has been told. */
  onOrderEnded: () => void;
}

const LOCALES = { no: 'nb-NO', sv: 'sv-SE', en: 'en-GB' };

/** What the traveller sees of a payment by card or Swish, apart from the SDK's own sheet. */
export function CardCheckoutContent(props: CardCheckoutContentProps) {
  const { phase, payment } = props.checkout;
  switch (phase.name) {
    case 'paid':
      return <ExecutingPayment />;
    case 'completing':
      return phase.isSending ? <Checkout {...props} /> : <ExecutingPayment />;
    case 'checking':
      return <CheckingPayment />;
    case 'unknown':
      return <UnclearPayment onCheckAgain={payment.checkAgain} />;
    case 'ended':
      return <OrderEnded onLeave={props.onOrderEnded} />;
    default:
      return <Checkout {...props} />;
  }
}

const Checkout = ({ header, ...props }: CardCheckoutContentProps) => (
  <>
    {header}
    <PayArea {...props} />
  </>
);

function PayArea({ checkout, amount, country, onLeave }: CardCheckoutContentProps) {
  const { kind, methods, message } = checkout;
  if (!adyenSdk) return <StaticMessageBox type="ERROR" markdown={paymentModalTexts('no_card_payment')} />;
  if (checkout.haveMethodsFailed) {
    return <LoadFailure message={paymentModalTexts('payment_method_alert_message')} onRetry={checkout.reloadMethods} />;
  }
  if (!methods) return <PayButton country={country} amount={amount} kind={kind} isBusy />;
  const { AdyenCheckout } = adyenSdk;
  return (
    <Box gap={3}>
      {message ? <StaticMessageBox type="ERROR" markdown={message} accessibilityLiveRegion="assertive" /> : null}
      <AdyenCheckout
        config={{
          environment: buildSettings.ENV === 'production' ? 'live-eu' : 'test',
          clientKey: methods.clientKey,
          returnUrl: `${buildSettings.URL_SCHEME}://adyen`,
          countryCode: country === Country.SWEDEN ? 'SE' : 'NO',
          amount: { value: amount.value, currency: amount.currency },
          locale: LOCALES[getLanguage()],
        }}
        paymentMethods={methods}
        onSubmit={checkout.submit}
        onAdditionalDetails={checkout.payment.goOn}
        onError={checkout.endSheet}
      >
        <AdyenCheckoutView
          sdk={adyenSdk}
          warning={checkout.warning}
          country={country}
          amount={amount}
          kind={kind}
          isPaymentLoading={checkout.phase.name !== 'choosing'}
          isPaymentMethodsLoading={checkout.isLoadingMethods}
          onStartPayment={checkout.prepareSheet}
          onLeave={onLeave}
        />
      </AdyenCheckout>
    </Box>
  );
}
