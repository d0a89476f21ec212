import { TextLink } from '@/components/buttons/TextLink';
import { WEB_APP_URL } from '@/config';
import { openLink } from '@/platform/openLink';

const open = (path: string) => void openLink(WEB_APP_URL + path);

export const TermsLink = () => <TextLink onPress={() => open('terms')}>Terms of Service</TextLink>;

export const PrivacyLink = ({ onPress }: { onPress?: () => void }) => (
  <TextLink
    onPress={() => {
      open('privacy-policy');
      onPress?.();
    }}
  >
    Privacy Policy
  </TextLink>
);
