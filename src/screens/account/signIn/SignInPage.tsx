import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { FormScroll } from '@/components/fields/FormScroll';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { useStore, useStoreDispatch } from '@/store';
import { getUserRequest } from '@/store/user';

import { styles } from './SignInPage.styles';

interface SignInPageProps {
  title: string;
  /** The way to another form, for those who are wrong here. */
  elsewhere?: { question: string; link: string; onPress: () => void };
  isShowLogo?: boolean;
  below?: ReactNode;
  children: ReactNode;
}

/** A sign-in is stored, but who it is couldn't be asked: another one isn't needed. */
function MissingAccount() {
  const missing = useStore(({ user }) => user.failed && !user.loading);
  const dispatch = useStoreDispatch();
  if (!missing) return null;
  return (
    <Text style={styles.text} aria-live="polite">
      {"Your account couldn't be loaded. "}
      <TextLink onPress={() => dispatch(getUserRequest())}>Try again</TextLink>
    </Text>
  );
}

/** The frame of every screen for those who aren't signed in: a card with a form. */
export function SignInPage(props: SignInPageProps) {
  const { title, elsewhere, isShowLogo = true, below, children } = props;
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader isShowLogo={isShowLogo} />
      <FormScroll contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {elsewhere && (
            <Text style={styles.text}>
              {elsewhere.question} <TextLink onPress={elsewhere.onPress}>{elsewhere.link}</TextLink>
            </Text>
          )}
          <MissingAccount />
          {children}
        </View>
        {below}
      </FormScroll>
    </View>
  );
}
