import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { PersonnelTicketHolder } from './PersonnelTicketHolder';
import type { ContractChoice } from './useContractChoice';

interface PersonnelTicketComponentProps {
  choice: ContractChoice;
  heading: string;
  description: string;
  /** Lists the contracts in the order of the travellers' rights. */
  keepsOrder?: boolean;
}

/** Explains why the contract matters. Travellers with several contracts choose one. */
export const PersonnelTicketComponent = ({
  choice,
  heading,
  description,
  keepsOrder = false,
}: PersonnelTicketComponentProps) => (
  <Box padding={3} gap={4}>
    <Box gap={1}>
      <Text variant="md" fontWeight="bold">
        {heading}
      </Text>
      <Text variant="sm">{description}</Text>
    </Box>
    {choice.holders.map((holder) => (
      <PersonnelTicketHolder
        key={holder.id}
        passenger={holder}
        showPassengerName={choice.holders.length > 1}
        selectedContractId={choice.getChosenContract(holder)}
        handleSelectedContractChanged={(uuid) => choice.choose(holder, uuid)}
        keepsOrder={keepsOrder}
      />
    ))}
  </Box>
);
