import { UIButton } from '@/components/buttons/UIButton';
import { askSignIn } from '@/shell/navigation';

/** Stands in the place of a button that needs an account; the sign-in leads back here. */
export const LoginButton = ({ text = 'Login To Continue' }) => (
  <UIButton text={text} type="secondary" size="large" onPress={askSignIn} />
);
