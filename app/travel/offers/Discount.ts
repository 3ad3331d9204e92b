import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const DiscountType = {
  REIS: 'REIS',
  SKYSS: 'SKYSS',
  STEPFARE: 'STEPFARE',
  STEPFARE_GJOVIKBANEN: 'STEPFARE_GJOVIKBANEN',
  STEPFARE_NORRLAND: 'STEPFARE_NORRLAND',
  STEPFARE_OSTLANDET: 'STEPFARE_OSTLANDET',
  STEPFARE_VARMLAND: 'STEPFARE_VARMLAND',
  EMPLOYEE: 'EMPLOYEE',
  PROMOTION_CODE: 'PROMOTION_CODE',
  CORPORATE_PROMOTION_CODE: 'CORPORATE_PROMOTION_CODE',
  TERNWAVE: 'TERNWAVE',
} as const;

export type DiscountType = (typeof DiscountType)[keyof typeof DiscountType];

export const StepfareDiscountTypes: readonly DiscountType[] = [
  DiscountType.STEPFARE,
  DiscountType.STEPFARE_GJOVIKBANEN,
  DiscountType.STEPFARE_NORRLAND,
  DiscountType.STEPFARE_OSTLANDET,
  DiscountType.STEPFARE_VARMLAND,
];

/** Discounts of local companies that grow with the money spent. */
export const isRollingDiscountType = (type: DiscountType): boolean =>
  type === DiscountType.REIS || type === DiscountType.SKYSS;

const { nullable, number, object, string } = JsonDecoder;

export const DiscountTypeDecoder = JsonDecoder.enumeration(DiscountType, 'DiscountTypeDecoder');

export const DiscountInfoDecoder = object(
  {
    discountCode: nullable(object({ code: string, version: nullable(string) }, 'DiscountCodeDecoder')),
    discountPercentage: number,
    discountType: DiscountTypeDecoder,
  },
  'DiscountInfoDecoder',
);

export type DiscountInfo = DecodedValue<typeof DiscountInfoDecoder>;

export const DiscountLineDecoder = object(
  { description: string, price: number, discountType: DiscountTypeDecoder },
  'DiscountLineDecoder',
);

export type DiscountLine = DecodedValue<typeof DiscountLineDecoder>;
