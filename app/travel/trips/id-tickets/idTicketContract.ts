import { type DecodedValue, type Decoder, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { maybe } from '../../../core/decoding/maybe';

const { array, constant, isExactly, number, object, oneOf, string } = JsonDecoder;

/** `UnionTypeDecoder(name)(['no', 'sv'])` accepts exactly these values. */
export const UnionTypeDecoder =
  (name: string) =>
  <const Value extends string>(values: readonly Value[]): Decoder<Value> =>
    oneOf(values.map((value) => isExactly(value)) as Decoder<Value>[], name) as Decoder<Value>;

export const NonEmptyArrayDecoder = <Item>(item: Decoder<Item>, name: string): Decoder<Item[]> =>
  array(item, name).chain((items) => (items.length > 0 ? JsonDecoder.succeed : JsonDecoder.fail('Array is empty')));

/** A code with its description. Unknown codes are accepted, because the description is what is shown. */
const DescribedDecoder = (name: string) => object({ type: string, description: string }, name);

const IdTicketLanguageDecoder = UnionTypeDecoder('IdTicketLanguageDecoder')(['no', 'sv', 'en']);

const IdTicketInspectionNonceDecoder = object(
  { nonce: string, validFrom: string, validTo: string, version: number },
  'IdTicketInspectionNonceDecoder',
);

const IdTicketCustomerPurchasePackageDecoder = object(
  {
    created: string,
    changed: maybe(string),
    language: maybe(IdTicketLanguageDecoder),
    /** In kroner. */
    price: number,
    startDateTime: string,
    endDateTime: string,
    status: string,
    validInZones: array(DescribedDecoder('IdTicketValidInZoneDecoder'), 'IdTicketValidInZonesDecoder'),
    userProfile: DescribedDecoder('IdTicketUserProfileDecoder'),
    fareProduct: DescribedDecoder('IdTicketFareProductDecoder'),
    additionalZoneInformation: maybe(DescribedDecoder('IdTicketAdditionalZoneInformationDecoder')),
    operator: DescribedDecoder('IdTicketCustomerPurchasePackageOperatorDecoder'),
  },
  'IdTicketCustomerPurchasePackageDecoder',
);
export type IdTicketCustomerPurchasePackage = DecodedValue<typeof IdTicketCustomerPurchasePackageDecoder>;

/** A ticket that is bound to the traveller instead of the phone. */
export const IdTicketContractDecoder = object(
  {
    type: constant('contract'),
    id: string,
    created: string,
    changed: string,
    startDateTime: string,
    endDateTime: string,
    customerAccountId: string,
    /** "ACTIVATED", "NOT_ACTIVATED", "EXPIRED" or a newer value. */
    state: string,
    language: maybe(IdTicketLanguageDecoder),
    customerPurchasePackages: NonEmptyArrayDecoder(
      IdTicketCustomerPurchasePackageDecoder,
      'IdTicketCustomerPurchasePackagesDecoder',
    ),
    /** The order's id in the national sales system. */
    enturId: string,
    /** The phone creates the codes for inspection from these. */
    nonces: array(IdTicketInspectionNonceDecoder, 'IdTicketInspectionNoncesDecoder'),
  },
  'IdTicketContractDecoder',
);
export type IdTicketContract = DecodedValue<typeof IdTicketContractDecoder>;
