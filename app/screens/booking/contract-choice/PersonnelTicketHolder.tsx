import { Box } from '../../../design-system/Box';
import { CottageOutline30Icon, WorkOutline30Icon } from '../../../design-system/icons';
import { RadioCard } from '../../../design-system/RadioCard';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { isPersonnelTicketCategory } from '../../../travel/passengers/passengerRules';
import type { EmployeeTicketRightsContract } from '../../../travel/passengers/personnel-rights/EmployeeTicketRights';

interface PersonnelTicketHolderProps {
  passenger: Passenger;
  showPassengerName: boolean;
  /** Called with the contract's ID. */
  handleSelectedContractChanged: (uuid: string) => void;
  selectedContractId: string | undefined;
  /** Lists the contracts in the order of the traveller's rights. */
  keepsOrder?: boolean;
}

/** The choice of a contract for a member of staff. */
export const PersonnelTicketHolder = ({
  passenger: { displayName, categories },
  showPassengerName,
  handleSelectedContractChanged,
  selectedContractId,
  keepsOrder = false,
}: PersonnelTicketHolderProps) =>
  categories.filter(isPersonnelTicketCategory).map(({ typeOfContract, contractsForUser }) => (
    <Box key={typeOfContract} gap={2}>
      <Text variant="sm">
        {showPassengerName && <Text fontWeight="bold">{`${displayName}, `}</Text>}
        {typeOfContract}
      </Text>
      <ContractsForPersonnelTicketHolder
        label={showPassengerName && displayName ? displayName : typeOfContract}
        contracts={keepsOrder ? contractsForUser : contractsForUser.toSorted(compare)}
        selectedContractId={selectedContractId}
        onSelectedContractChanged={({ uuid }) => handleSelectedContractChanged(uuid)}
      />
      <Text variant="sm" accessibilityLiveRegion="polite">
        {contractsForUser.find(({ uuid }) => uuid === selectedContractId)?.description}
      </Text>
    </Box>
  ));

interface ContractsForPersonnelTicketHolderProps {
  label: string;
  contracts: EmployeeTicketRightsContract[];
  selectedContractId: string | undefined;
  onSelectedContractChanged: (contract: EmployeeTicketRightsContract) => void;
}

/** Sorts in reverse alphabetical order, which puts business before private in all three languages. */
const compare = (one: EmployeeTicketRightsContract, other: EmployeeTicketRightsContract) =>
  one.typeShortName === other.typeShortName ? 0 : one.typeShortName < other.typeShortName ? 1 : -1;

const ContractsForPersonnelTicketHolder = ({
  label,
  contracts,
  selectedContractId,
  onSelectedContractChanged,
}: ContractsForPersonnelTicketHolderProps) => (
  <Box flexDirection="row" style={{ gap: 12 }} accessibilityRole="radiogroup" accessibilityLabel={label}>
    {contracts.map((contract) => (
      <PersonnelTicketContractButton
        key={contract.uuid}
        contract={contract}
        isSelected={contract.uuid === selectedContractId}
        onPress={() => onSelectedContractChanged(contract)}
        accessibilityLabel={`${contract.name}. ${contract.description}`}
      />
    ))}
  </Box>
);

interface PersonnelTicketContractButtonProps {
  isSelected: boolean;
  onPress: () => void;
  contract: EmployeeTicketRightsContract;
  accessibilityLabel: string;
}

const BUSINESS = ['SILVER_CORPORATE', 'BRONZE_CORPORATE'];

function PersonnelTicketContractButton({
  isSelected,
  onPress,
  contract: { type, typeShortName },
  accessibilityLabel,
}: PersonnelTicketContractButtonProps) {
  const Icon = BUSINESS.includes(type) ? WorkOutline30Icon : CottageOutline30Icon;
  return (
    <RadioCard
      variant="floating"
      isSelected={isSelected}
      onChange={() => !isSelected && onPress()}
      accessibilityLabel={accessibilityLabel}
      alignItems="center"
    >
      <Icon />
      <Text variant="sm" fontWeight="bold" textAlign="center" marginTop={1}>
        {typeShortName}
      </Text>
    </RadioCard>
  );
}
