import { Text } from 'react-native';

/** The route has a name only; the check takes its photo with the device's own camera. */
export const SelfieCamera = () => <Text>SelfieCamera</Text>;
