import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { isTripCancledState, TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { taxiTexts } from '../taxiTexts';

/** Explains why a ride didn't take place. */
export function TaxiSummaryStatusBox({ tripStatus }: { tripStatus: string }) {
  if (tripStatus === TaxiTripStatusEnum.NO_SHOW) {
    return (
      <StaticMessageBox type="ERROR" title={taxiTexts('no_show_header_text')} markdown={taxiTexts('noshow_box_text')} />
    );
  }
  if (!isTripCancledState(tripStatus)) return null;
  return <StaticMessageBox type="IMPORTANT_MESSAGE" markdown={taxiTexts('trip_has_been_cancelled')} />;
}
