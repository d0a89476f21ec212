import { Text } from 'react-native';

import { Page } from '@/shell/Page';

/** The route has a name only; the check takes its photo with the device's own camera. */
export const SelfieCamera = () => (
  <Page textOnly>
    <Text>SelfieCamera</Text>
  </Page>
);
