import { departuresTexts } from '../departuresTexts';
import { ToggleTabBar } from './ToggleTabBar';

export type TimetableTab = 'Departures' | 'Arrivals';

interface DeparturesAndArrivalsFilterProps {
  chosenTab: TimetableTab;
  tabs: readonly TimetableTab[];
  selectedTab: (tab: TimetableTab) => void;
}

export const DeparturesAndArrivalsFilter = ({ chosenTab, tabs, selectedTab }: DeparturesAndArrivalsFilterProps) => (
  <ToggleTabBar
    value={chosenTab}
    values={tabs.map((value) => ({
      value,
      text: departuresTexts(value === 'Departures' ? 'departures' : 'arrivals'),
    }))}
    onChange={selectedTab}
  />
);
