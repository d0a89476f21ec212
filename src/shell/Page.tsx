import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import { endSpaceWith } from '@/components/page/floating';
import { Colors } from '@/theme';

import { SearchAndDrawerHeader } from './SearchAndDrawerHeader';

interface PageProps {
  ref?: Ref<ScrollView>;
  title?: string;
  /** Where the way back leads, as it is called there. */
  from?: string;
  showNotifications?: boolean;
  /** Lists and web pages scroll themselves, and fill the page to its edges. */
  scrolls?: boolean;
  /** Off while a finger draws on the page. */
  scrollEnabled?: boolean;
  /** The page was pulled down. */
  onRefresh?: () => void;
  /** Nothing in it takes the focus. */
  textOnly?: boolean;
  /** A floating button stands beside the page, or as many as this says. */
  withButton?: boolean | number;
  children: ReactNode;
}

/** The frame of every screen with a title and a way back. What floats over the page stands beside it. */
export function Page(props: PageProps) {
  const { ref, title, from, showNotifications, scrolls = true, withButton, children } = props;
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader title={title} subTitle={from} showNotifications={showNotifications} />
      {scrolls ? (
        <FormScroll
          ref={ref}
          scrollEnabled={props.scrollEnabled}
          onRefresh={props.onRefresh}
          textOnly={props.textOnly}
          contentContainerStyle={[
            styles.content,
            withButton ? { paddingBottom: endSpaceWith(Number(withButton)) } : undefined,
          ]}
        >
          {children}
        </FormScroll>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  content: { padding: 16, gap: 20 },
});
