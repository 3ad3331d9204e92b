import { useScrollToTop } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useBottomInset } from '../../../components/layout/useBottomInset';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useReloadStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { createTicketslist, sortActiveList } from '../../../travel/trips/activeListOrder';
import { isContractActive } from '../../../travel/trips/id-tickets/contractValidity';
import { TransferTicketModal } from '../../../travel/trips/move-here/TransferTicketModal';
import { useTransferTicket } from '../../../travel/trips/move-here/useTransferTicket';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import {
  useActiveTrips,
  useActiveTripsRemoteState,
  useReloadActiveTripsRemotely,
} from '../../../travel/trips/trips-state/activeTrips';
import { myTripsScreenScrollIsOnTopAtom } from '../../inspection/entry/scrollIsOnTop';
import { TicketInspection } from '../../inspection/entry/TicketInspection';
import { LadderfareList } from '../../period-discounts/cards/LadderfareList';
import { PickupCodeContainer } from '../receive/PickupCodeContainer';
import { getUpdateTime } from './getUpdateTime';
import { TransferredTripsButton } from './TransferredTripsButton';
import { type ListProps, TripsList } from './TripsList';

/** Tickets that are valid now or later. An empty response never replaces tickets that are already shown. */
export function ActiveList({ itemStyle }: ListProps) {
  const bottom = useBottomInset();
  const activeTrips = useActiveTrips();
  const isRefreshing = useActiveTripsRemoteState() === 'loading';
  const reload = useReloadActiveTripsRemotely();
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  const setScrollIsOnTop = useSetAtom(myTripsScreenScrollIsOnTopAtom);
  useEffect(() => setScrollIsOnTop(true), [setScrollIsOnTop]); // a list that opens again begins at its top
  const list = useRef<FlatList<TicketListItem>>(null);
  useScrollToTop(list);
  const reloadStepfarePeriods = useEffectEvent(useReloadStepfarePeriods());
  useEffect(() => void reloadStepfarePeriods(), []);

  const [items, setItems] = useState<TicketListItem[]>([]);
  const [lastUpdated, setLastUpdated] = useState<string>();
  useEffect(() => {
    if (activeTrips.state !== 'hasValue') return;
    const { contents } = activeTrips;
    const contracts = contents.contracts.filter(isContractActive);
    const found = createTicketslist({ ...contents, contracts });
    if (found.length > 0) setItems(found);
    if (activeTrips.tripsState === 'hasValue') setLastUpdated(getUpdateTime(contents.fetchedAt));
  }, [activeTrips]);
  const minutes = useRerenderEvery(60_000);
  // The order also depends on the current time.
  const sorted = useMemo(() => [...items].sort(sortActiveList), [items, minutes]);

  return (
    <>
      <TripsList
        ref={list}
        items={sorted}
        status="ACTIVE"
        onTransferTicket={onTransferTicket}
        itemStyle={itemStyle}
        lastUpdated={lastUpdated}
        state={activeTrips.tripsState}
        isRefreshing={isRefreshing}
        onRefresh={reload}
        footer={
          <>
            <LadderfareList />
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
        style={{ bottom: bottom + 12 }}
      />
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}
