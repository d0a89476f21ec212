import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { SELL_SAMPLE } from '@/assets';
import { Image } from '@/components/media/Image';
import { Colors, Fonts, Texts } from '@/theme';

import type { Sample, SampleGroup } from './samples';

export const SampleRows = ({ groups }: { groups: SampleGroup[] }) =>
  groups.map(({ heading, rows }) => (
    <View key={heading ?? ''} style={styles.group}>
      {heading && (
        <Text role="heading" style={styles.tag}>
          {heading}
        </Text>
      )}
      {rows.map((row) => (row.color ? <Line key={row.label} {...row} /> : <Part key={row.label} {...row} />))}
    </View>
  ));

const Line = ({ label, value, color }: Sample) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, { color }]}>{value}</Text>
  </View>
);

/** A part of the car, with what is wrong with it and a photo. */
function Part({ label, value, pictured }: Sample) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Text style={styles.text}>{label}</Text>
        {value && <Text style={styles.state}>{value}</Text>}
      </View>
      {pictured && (
        <Image
          source={SELL_SAMPLE}
          contentFit="contain"
          style={{ width: width * 0.12, height: width * 0.1 }}
        />
      )}
    </View>
  );
}

const text = { ...Texts.text, ...Fonts.fontMedium, color: Colors.darkText };

const styles = StyleSheet.create({
  group: { gap: 12 },
  tag: {
    ...text,
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: Colors.secondLightGray,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { ...text, flex: 1 },
  text,
  value: { ...text, flexShrink: 1, textAlign: 'right' },
  state: { ...text, color: Colors.lightText },
});
