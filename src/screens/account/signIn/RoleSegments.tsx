import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';

const roles = [
  { value: 'user', text: 'Buyer/Seller' },
  { value: 'dealer', text: 'Dealer' },
  { value: 'service', text: 'Service' },
] as const;

/** The roles that a new user can pick. */
export type NewRole = (typeof roles)[number]['value'];

interface RoleSegmentsProps {
  role: NewRole;
  onChange: (role: NewRole) => void;
}

export const RoleSegments = ({ role, onChange }: RoleSegmentsProps) => (
  <ChoiceButtons options={roles} value={role} onChange={onChange} label="Kind of account" />
);
