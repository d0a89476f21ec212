/*
 * Shows the mail address and phone number of a service in an info card that its caller opens and
 * closes. The number is a link that starts a call.
 */
import type { ServiceListing } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { InfoCard, InfoLine } from '@/components/overlays/InfoCard';
import { openLink } from '@/platform/openLink';

/**
 * An address with 'guest' anywhere in it hides the mail line, whereas a missing address keeps the
 * line and shows 'No Information'.
 */
interface ProviderCardProps {
  service: ServiceListing;
  isShown: boolean;
  setIsShown: (shown: boolean) => void;
}

/** How to reach the provider of a service. The guest account's address stands for nobody. */
export const ProviderCard = ({ service: { email, phoneNumber }, ...card }: ProviderCardProps) => (
  <InfoCard title="Service Information" {...card}>
    {!email?.includes('guest') && <InfoLine icon="mail">{email || 'No Information'}</InfoLine>}
    <InfoLine icon="call">
      {phoneNumber ? (
        <TextLink aria-label={`Call ${phoneNumber}`} onPress={() => void openLink(`tel:${phoneNumber}`)}>
          {phoneNumber}
        </TextLink>
      ) : (
        'No Contact Information'
      )}
    </InfoLine>
  </InfoCard>
);
