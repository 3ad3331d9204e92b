import { useState } from 'react';
import { DialogBox } from '../../../components/DialogBox';
import { homeMenuTexts } from '../homeMenuTexts';

/** Tells whoever opens the link to a ticket that it can't be used here yet. */
export function PickupLinkNotice({ sessionId }: { sessionId: string }) {
  const [closed, setClosed] = useState<string>();
  return (
    <DialogBox
      isVisible={closed !== sessionId}
      onClose={() => setClosed(sessionId)}
      header={homeMenuTexts('pickup_link_header')}
      text={homeMenuTexts('pickup_link_text')}
    />
  );
}
