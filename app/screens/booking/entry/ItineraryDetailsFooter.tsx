import type { NavigatedFrom } from '../../../core/navigation/NavigatedFrom';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import {
  type ItineraryOffer,
  isItineraryOfferExternalBookable,
  isItineraryOfferFullyBookable,
  isItineraryOfferPartiallyBookable,
} from '../../../travel/offers/ItineraryOffer';
import type { ItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';
import type { RoundTripDirection } from '../../../travel/search/useOpenItinerary';
import { JourneyNotice } from '../summary/JourneyNotice';
import { ExternallyBookableFooter } from './ExternallyBookableFooter';
import { LoadingFooter } from './LoadingFooter';
import { OutboundNotSoldFooter } from './OutboundNotSoldFooter';
import { PriceMissingFooter } from './PriceMissingFooter';
import { PurchaseAvailableFooter } from './PurchaseAvailableFooter';
import { PurchaseAvailableV2Footer } from './PurchaseAvailableV2Footer';
import { PurchaseNotAvailableFooter } from './PurchaseNotAvailableFooter';
import type { PurchaseStart } from './useBuyOrSearchReturn';
import type { OutboundRemoteData } from './useSelectedOutbound';
import { type SignInToBuy, useSignInToBuy } from './useSignInToBuy';

interface ItineraryDetailsFooterProps {
  itinerary: ItineraryV2;
  itineraryOfferRemoteData: ItineraryOfferRemoteData;
  /** Set for a return journey, because both are bought together. */
  selectedOutbound?: OutboundRemoteData | undefined;
  disabled?: boolean | undefined;
  roundTripDirection?: RoundTripDirection;
  /** The screen that the details were opened from. */
  navigatedFrom?: NavigatedFrom | undefined;
}

const isForSaleHere = (offer: ItineraryOffer): boolean =>
  isItineraryOfferFullyBookable(offer) || isItineraryOfferPartiallyBookable(offer);

/** Whether and how a journey can be bought, with its price. The key ties a sign-in to the journey it was meant for. */
export const ItineraryDetailsFooter = (props: ItineraryDetailsFooterProps) => (
  <FooterWithSignIn key={props.itinerary.id} {...props} />
);

function FooterWithSignIn(props: ItineraryDetailsFooterProps) {
  const signIn = useSignInToBuy();
  return (
    <>
      <Footer {...props} signIn={signIn} />
      {signIn.dialog}
    </>
  );
}

function Footer({ itineraryOfferRemoteData, ...purchase }: ItineraryDetailsFooterProps & { signIn: SignInToBuy }) {
  if (itineraryOfferRemoteData.type === 'loading') return <LoadingFooter />;
  if (itineraryOfferRemoteData.type === 'failure' && itineraryOfferRemoteData.isUnanswered)
    return <PriceMissingFooter />;
  if (itineraryOfferRemoteData.type !== 'success') return <PurchaseNotAvailableFooter />;
  const { offer } = itineraryOfferRemoteData;
  if (isForSaleHere(offer)) {
    return (
      <>
        <JourneyNotice
          journey={(purchase.selectedOutbound ?? purchase).itinerary}
          isKeptFresh={!purchase.selectedOutbound}
        />
        <PurchaseFooter offer={offer} {...purchase} />
      </>
    );
  }
  return isItineraryOfferExternalBookable(offer) && offer.bookability.externalLink ? (
    <ExternallyBookableFooter bookability={offer.bookability} />
  ) : (
    <PurchaseNotAvailableFooter />
  );
}

type PurchaseFooterProps = PurchaseStart &
  Pick<ItineraryDetailsFooterProps, 'selectedOutbound' | 'disabled'> & { signIn: SignInToBuy };

/** Both directions are bought together or not at all, each at its current price. */
function PurchaseFooter({ selectedOutbound, ...purchase }: PurchaseFooterProps) {
  const AvailableFooter = purchase.offer.shouldShowNewDesign ? PurchaseAvailableV2Footer : PurchaseAvailableFooter;
  if (!selectedOutbound) {
    // The choice of the outbound journey is forgotten when the login ends or somebody else signs in.
    const isForgotten = purchase.roundTripDirection?.type === 'return';
    return isForgotten ? <OutboundNotSoldFooter isForgotten /> : <AvailableFooter {...purchase} />;
  }
  const { itinerary, itineraryOfferRemoteData: outbound } = selectedOutbound;
  if (outbound.type === 'loading' || outbound.type === 'not-found') return <LoadingFooter />;
  if (outbound.type === 'failure' && outbound.isUnanswered) return <PriceMissingFooter />;
  if (outbound.type !== 'success' || !isForSaleHere(outbound.offer)) return <OutboundNotSoldFooter />;
  return <AvailableFooter {...purchase} selectedOutbound={{ itinerary, offer: outbound.offer }} />;
}
