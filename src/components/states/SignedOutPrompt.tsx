import { useNavigation } from '@react-navigation/native';

import { Notice } from './Notice';

/** Stands in for a list that belongs to the user. It opens the tab "Sign In" and leaves no way back. */
export function SignedOutPrompt() {
  const navigation = useNavigation();
  return (
    <Notice
      text="You Are Currently Not Logged In"
      button="Sign In"
      onPress={() => navigation.navigate('Sign In')}
    />
  );
}
