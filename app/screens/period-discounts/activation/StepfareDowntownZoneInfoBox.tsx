import { useAtom } from 'jotai';
import type { StyleProp, ViewStyle } from 'react-native';
import { CloseableMessageBox } from '../../../components/messages/CloseableMessageBox';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { DowntownZoneStop } from '../../../travel/period-discounts/stepfarePeriod';
import { stepfareTexts } from '../stepfareTexts';

/** Whether to show the information about central Oslo. */
export const ladderfareDowntownZoneInfoBoxAtom = createAtom({
  key: GlobalStateKeys.LadderfareDowntownZoneInfoBox,
  owner: 'phone',
  default: true,
  persistence: asyncStorageWithSetSelfEffect<boolean>('LADDERFARE_DOWNTOWN_ZONE_INFO_BOX', JsonDecoder.boolean),
});

interface StepfareDowntownZoneInfoBoxProps {
  downtownZone: DowntownZoneStop;
  style?: StyleProp<ViewStyle>;
}

/** Once closed, this box never appears again. */
export function StepfareDowntownZoneInfoBox({ downtownZone, style }: StepfareDowntownZoneInfoBoxProps) {
  const [isWanted, setIsWanted] = useAtom(ladderfareDowntownZoneInfoBoxAtom);
  if (!isWanted) return null;
  const isOsloS = downtownZone === DowntownZoneStop.OSLO_S;
  return (
    <CloseableMessageBox
      type={MessageBoxType.INFO}
      title={stepfareTexts(isOsloS ? 'infobox_downtown_zone_oslo_title' : 'infobox_downtown_zone_oslo_title_oslo_s')}
      markdown={stepfareTexts('infobox_downtown_zone_oslo_body')}
      style={style}
      customActionOnClose={() => setIsWanted(false)}
    />
  );
}
