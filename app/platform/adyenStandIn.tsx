import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Modal, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import type { AdyenCheckoutProps, AdyenSdk } from './adyenTypes';
import { links } from './links';

interface Method {
  id?: string;
  type: string;
  name: string;
  lastFour?: string;
}

type Sheet = 'closed' | 'methods' | 'card' | 'busy';

/** The checkout that is currently mounted. */
let current: { props: AdyenCheckoutProps; show: (sheet: Sheet) => void } | undefined;

const CheckoutContext = createContext({ start() {} });

const texts = {
  nb: { title: 'Betalingsmåter', number: 'Kortnummer', store: 'Lagre kortet', pay: 'Betal', cancel: 'Avbryt' },
  sv: { title: 'Betalsätt', number: 'Kortnummer', store: 'Spara kortet', pay: 'Betala', cancel: 'Avbryt' },
  en: { title: 'Payment methods', number: 'Card number', store: 'Save the card', pay: 'Pay', cancel: 'Cancel' },
};

function AdyenCheckout({ children, ...props }: AdyenCheckoutProps) {
  const [sheet, show] = useState<Sheet>('closed');
  const checkout = useRef({ props, show });
  useEffect(() => {
    checkout.current.props = props;
  });
  useEffect(() => {
    const own = checkout.current;
    current = own;
    return () => {
      if (current === own) current = undefined;
    };
  }, []);
  const submit = (paymentMethod: object, isStoring = false) => {
    show('busy');
    props.onSubmit({ paymentMethod, storePaymentMethod: isStoring, amount: props.config.amount });
  };
  const cancel = () => {
    show('closed');
    props.onError({ message: 'Cancelled', errorCode: 'canceledByShopper' });
  };
  return (
    <CheckoutContext value={{ start: () => show('methods') }}>
      {children}
      <Modal transparent visible={sheet !== 'closed'} aria-label={getTexts(props).title} onRequestClose={cancel}>
        <View style={styles.backdrop}>
          <View style={styles.sheet}>
            <SheetContent sheet={sheet} props={props} show={show} submit={submit} />
            <SheetButton onPress={cancel}>{getTexts(props).cancel}</SheetButton>
          </View>
        </View>
      </Modal>
    </CheckoutContext>
  );
}

const getTexts = ({ config }: AdyenCheckoutProps) => texts[config.locale.slice(0, 2) as keyof typeof texts] ?? texts.en;

interface SheetContentProps {
  sheet: Sheet;
  props: AdyenCheckoutProps;
  show: (sheet: Sheet) => void;
  submit: (paymentMethod: object, isStoring?: boolean) => void;
}

function SheetContent({ sheet, props, show, submit }: SheetContentProps) {
  const { title } = getTexts(props);
  if (sheet === 'busy') return <ActivityIndicator accessibilityLabel={title} size="large" color="#00685E" />;
  if (sheet === 'card') return <NewCard props={props} submit={submit} />;
  const { storedPaymentMethods = [], paymentMethods = [] } = props.paymentMethods as Record<string, Method[]>;
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {storedPaymentMethods.map(({ id, type, name, lastFour }) => (
        <SheetButton key={id} onPress={() => submit({ type, storedPaymentMethodId: id })}>
          {`${name} •••• ${lastFour}`}
        </SheetButton>
      ))}
      {paymentMethods.map(({ type, name }) => (
        <SheetButton key={type} onPress={() => (type === 'scheme' ? show('card') : submit({ type }))}>
          {name}
        </SheetButton>
      ))}
    </>
  );
}

function NewCard({ props, submit }: Pick<SheetContentProps, 'props' | 'submit'>) {
  const [number, setNumber] = useState('4111 1111 1111 1111');
  const [isStoring, setIsStoring] = useState(false);
  const { number: label, store, pay } = getTexts(props);
  const card = { type: 'scheme', encryptedCardNumber: `test_${number.replace(/\s/g, '')}` };
  return (
    <>
      <Text style={styles.text}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        value={number}
        onChangeText={setNumber}
        inputMode="numeric"
        style={[styles.button, styles.text]}
      />
      <Pressable role="checkbox" aria-checked={isStoring} onPress={() => setIsStoring(!isStoring)}>
        <Text style={styles.text}>{`${isStoring ? '☑' : '☐'} ${store}`}</Text>
      </Pressable>
      <SheetButton isPrimary onPress={() => submit(card, isStoring)}>
        {pay}
      </SheetButton>
    </>
  );
}

interface SheetButtonProps {
  children: ReactNode;
  onPress: () => void;
  isPrimary?: boolean;
}

const SheetButton = ({ children, onPress, isPrimary }: SheetButtonProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={[styles.button, isPrimary && styles.primary]}>
    <Text style={[styles.text, isPrimary && styles.primaryText]}>{children}</Text>
  </Pressable>
);

/**
 * Imitates the payment SDK where there is none: shows a sheet with the given payment methods and calls back like the
 * SDK. A bank's page or Swish opens as a web page; `returnBy` imitates the return from there.
 */
export const adyenStandIn = {
  AdyenCheckout,
  useAdyenCheckout: () => use(CheckoutContext),
  AdyenDropIn: {
    handle(action) {
      const { url } = action as { url?: string };
      if (url)
        links.open(url).catch(() => current?.props.onError({ message: 'No browser', errorCode: 'notSupported' }));
    },
    hide: () => current?.show('closed'),
  },
  returnBy(link: string) {
    const redirectResult = /[?&]redirectResult=([^&]+)/.exec(link)?.[1];
    current?.props.onAdditionalDetails({ details: { redirectResult } });
  },
} satisfies AdyenSdk & Record<string, unknown>;

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  sheet: { backgroundColor: 'white', padding: 18, gap: 12, borderTopLeftRadius: 18, borderTopRightRadius: 18 },
  title: { fontSize: 21, fontWeight: 'bold', color: '#2B2B2C', textAlign: 'center', marginVertical: 6 },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 18,
    paddingVertical: 9,
    borderWidth: 1,
    borderColor: '#888B8E',
    borderRadius: 24,
  },
  primary: { backgroundColor: '#00685E', borderColor: '#00685E' },
  primaryText: { color: 'white', fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: 16, color: '#2B2B2C' },
});
