import { useEffect, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import { Colors } from '@/theme';

import { registerScreen } from './analytics';
import { SearchAndDrawerHeader } from './SearchAndDrawerHeader';

interface PageProps {
  ref?: Ref<ScrollView>;
  /** The name under which the screen reports itself. */
  screen: string;
  title: string;
  /** Where the way back leads, as it is called there. */
  from?: string;
  showNotifications?: boolean;
  children: ReactNode;
}

/** The frame of the screens behind the account menu. */
export function Page({ ref, screen, title, from, showNotifications, children }: PageProps) {
  useEffect(() => void registerScreen(screen), [screen]);
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader title={title} showBack subTitle={from} showNotifications={showNotifications} />
      <FormScroll ref={ref} contentContainerStyle={styles.content}>
        {children}
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  /** The chat button lies over the page's end, which can be scrolled clear of it. */
  content: { padding: 16, paddingBottom: 90, gap: 20 },
});
