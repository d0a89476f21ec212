import { useRef, useState, type PropsWithChildren, type Ref } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { PullToRefresh } from '../lists/PullToRefresh';
import { END_SPACE } from '../page/floating';

interface FormScrollProps {
  ref?: Ref<ScrollView>;
  scrollEnabled?: boolean;
  /** The page was pulled down. */
  onRefresh?: () => void;
  /** Nothing in it takes the focus: the page takes it, so that keys can scroll. */
  textOnly?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A page with fields: the one in use stays clear of the keyboard, which a tap beside the fields puts away. */
export function FormScroll(props: PropsWithChildren<FormScrollProps>) {
  const { ref, scrollEnabled, onRefresh, textOnly = false, contentContainerStyle, children } = props;
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  const findTop = () => frame.current?.measureInWindow((_left, found) => setTop(found));
  return (
    <View ref={frame} style={styles.fill} onLayout={Platform.OS === 'android' ? findTop : undefined}>
      {/* On iOS the list makes room for the keyboard itself, and then shows the field in use. */}
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS !== 'ios'}
        // It takes its parent's top for the window's.
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        <ScrollView
          ref={ref}
          {...(textOnly && { tabIndex: 0 })}
          scrollEnabled={scrollEnabled}
          refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={[styles.content, contentContainerStyle]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { paddingBottom: END_SPACE } });
