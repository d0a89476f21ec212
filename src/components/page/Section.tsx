import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Shadows, Texts } from '@/theme';

interface SectionProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A heading over a card, or alone where there is nothing to put into one. */
export const Section = ({ title, style, children }: SectionProps) => (
  <View style={styles.section}>
    {title ? (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    ) : null}
    {Children.toArray(children).length > 0 && <View style={[styles.card, style]}>{children}</View>}
  </View>
);

/** A card of rows with thin lines between them. */
export const RowSection = ({ title, children }: SectionProps) => (
  <Section title={title} style={styles.rows}>
    {Children.toArray(children).map((row, index) => (
      <View key={index} style={index > 0 && styles.line}>
        {row}
      </View>
    ))}
  </Section>
);

/** A card of fields, which bring their own space above. */
export const FormSection = ({ title, children }: SectionProps) => (
  <Section title={title} style={styles.fields}>
    {children}
  </Section>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { ...Texts.heading, marginLeft: 4, color: Colors.labelColor },
  card: { padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  fields: { paddingTop: 4 },
  rows: { paddingVertical: 4 },
  line: { borderTopWidth: 1, borderTopColor: Colors.lightBackground },
});
