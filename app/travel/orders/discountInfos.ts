import { notNull } from '../../core/decoding/objects';
import { type DiscountInfo, DiscountType, isRollingDiscountType } from '../offers/Discount';
import type { Journeys } from './journeyRecords';
import type { Product } from './orderedProduct';

type BookedJourneys = Pick<Journeys, 'segments'>[];

const isReis = ({ discountType }: DiscountInfo) => discountType === DiscountType.REIS;
const isRolling = ({ discountType }: DiscountInfo) => isRollingDiscountType(discountType);

const getOrderInfos = (journeys: BookedJourneys): DiscountInfo[] =>
  journeys.flatMap(({ segments }) => segments).flatMap(({ priceConfiguration }) => priceConfiguration.discountInfos);

const getProductInfos = (products: Product[]): DiscountInfo[] =>
  products
    .flatMap(({ priceOptions }) => priceOptions ?? [])
    .flatMap(({ details }) => details ?? [])
    .flatMap(({ discountInfos }) => discountInfos)
    .filter(notNull);

export const itineraryOrderReisDiscountInfos = (journeys: BookedJourneys) => getOrderInfos(journeys).filter(isReis);
export const itineraryOrderRollingDiscountInfos = (journeys: BookedJourneys) =>
  getOrderInfos(journeys).filter(isRolling);
export const productReisDiscountInfos = (products: Product[]) => getProductInfos(products).filter(isReis);
export const productRollingDiscountInfos = (products: Product[]) => getProductInfos(products).filter(isRolling);
export const getZoneOfferRollingDiscountInfo = ({ products }: { products: Product[] }) =>
  productRollingDiscountInfos(products);
