import { useScrollToTop } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { myTripsScreenScrollIsOnTopAtom } from '../../inspection/entry/scrollIsOnTop';
import { TicketInspection } from '../../inspection/entry/TicketInspection';
import { PickupCodeContainer } from '../../ticket-details/receive/PickupCodeContainer';
import { createTicketslist, sortActiveList } from '../model/activeListOrder';
import type { TicketListItem } from '../model/ticketListItem';
import { TransferTicketModal } from '../move-here/TransferTicketModal';
import { useTransferTicket } from '../move-here/useTransferTicket';
import { useActiveTrips, useActiveTripsRemoteState, useReloadActiveTripsRemotely } from '../trips-state/activeTrips';
import { getUpdateTime } from './getUpdateTime';
import { TransferredTripsButton } from './TransferredTripsButton';
import { type ListProps, TripsList } from './TripsList';

/** What the traveller can use now or later. An empty answer never takes away what is shown. */
export function ActiveList({ itemStyle }: ListProps) {
  const activeTrips = useActiveTrips();
  const isRefreshing = useActiveTripsRemoteState() === 'loading';
  const reload = useReloadActiveTripsRemotely();
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  const setScrollIsOnTop = useSetAtom(myTripsScreenScrollIsOnTopAtom);
  const list = useRef<FlatList<TicketListItem>>(null);
  useScrollToTop(list);

  const [items, setItems] = useState<TicketListItem[]>([]);
  const [lastUpdated, setLastUpdated] = useState<string>();
  useEffect(() => {
    if (activeTrips.state !== 'hasValue') return;
    const found = createTicketslist(activeTrips.contents).sort(sortActiveList);
    if (found.length > 0) setItems(found);
    setLastUpdated(getUpdateTime(activeTrips.contents.fetchedAt));
  }, [activeTrips]);

  return (
    <>
      <TripsList
        ref={list}
        items={items}
        status="ACTIVE"
        onTransferTicket={onTransferTicket}
        itemStyle={itemStyle}
        lastUpdated={lastUpdated}
        state={activeTrips.state}
        isRefreshing={isRefreshing}
        onRefresh={reload}
        footer={
          <>
            <TransferredTripsButton />
            <PickupCodeContainer />
          </>
        }
        onScroll={({ nativeEvent }) => setScrollIsOnTop(nativeEvent.contentOffset.y <= 0)}
      />
      <TicketInspection
        activeTripsLoadable={activeTrips}
        fromLocation="my-trips"
        scrollIsOnTopAtom={myTripsScreenScrollIsOnTopAtom}
      />
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}
