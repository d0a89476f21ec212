import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, Text } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { Colors, Fonts } from '@/theme';

/** What the row shows; another one is tried anew. */
type RowBoundaryProps = PropsWithChildren<{ record: unknown }>;

/** Keeps a fault to the row or card in which it happens. `RowList` has one around each row. */
export class RowBoundary extends Component<RowBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidUpdate({ record }: RowBoundaryProps) {
    if (this.state.failed && record !== this.props.record) this.setState({ failed: false });
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return <Text style={styles.text}>{SOMETHING_WENT_WRONG}</Text>;
  }
}

const styles = StyleSheet.create({
  text: { ...Fonts.fontRegular, ...Fonts.sub2, padding: 24, textAlign: 'center', color: Colors.gray },
});
