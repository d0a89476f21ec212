import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { mediaUrl } from '@/api/uploads';
import { TextLink } from '@/components/buttons/TextLink';
import { Image } from '@/components/media/Image';
import { UIModal } from '@/components/overlays/UIModal';
import { Section } from '@/components/page/Section';
import { Loaded } from '@/components/states/Loaded';
import { Colors, Fonts, Texts } from '@/theme';
import { getFullDate } from '@/utils/schedule';

import type { useVisits, Visit } from './useVisits';

type Pictures = NonNullable<Visit['images']>;

/** The visits so far, the oldest first. */
export function History({ query }: Pick<ReturnType<typeof useVisits>, 'query'>) {
  const [shown, setShown] = useState<Pictures>();
  return (
    <Section title="History">
      <Loaded query={query}>
        {({ notes }) =>
          notes.length === 0 ? (
            <Text style={styles.none}>No history</Text>
          ) : (
            <>
              <Row style={styles.heading} cells={['Date', 'Note', 'Images']} />
              {notes.map(({ date, note, images = [] }, index) => (
                <Row
                  key={index}
                  cells={[
                    date === undefined ? '' : getFullDate(date),
                    note,
                    images.length > 0 && <TextLink onPress={() => setShown(images)}>View</TextLink>,
                  ]}
                />
              ))}
            </>
          )
        }
      </Loaded>
      <UIModal
        aria-label="Images"
        visible={shown !== undefined}
        disableBackTouch
        containerStyle={styles.viewer}
        onRequestClose={() => setShown(undefined)}
      >
        <Text role="heading" style={styles.title}>
          Images
        </Text>
        <ScrollView contentContainerStyle={styles.pictures}>
          {shown?.map(({ url }, index) => (
            <Image
              key={index}
              source={mediaUrl(url)}
              accessibilityLabel={`Image ${index + 1}`}
              contentFit="cover"
              style={styles.picture}
            />
          ))}
        </ScrollView>
      </UIModal>
    </Section>
  );
}

interface RowProps {
  cells: [date: ReactNode, note: ReactNode, images: ReactNode];
  style?: StyleProp<TextStyle>;
}

const Row = ({ cells: [date, note, images], style }: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.cell, styles.date, style]}>{date}</Text>
    <Text style={[styles.cell, styles.note, style]}>{note}</Text>
    <Text style={[styles.cell, styles.images, style]}>{images}</Text>
  </View>
);

const styles = StyleSheet.create({
  none: { ...Texts.text, color: Colors.lightText },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 10 },
  cell: { ...Texts.text, color: Colors.darkText },
  heading: Fonts.fontSemiBold,
  date: { width: 82 },
  note: { flex: 1 },
  images: { width: 56, textAlign: 'right' },
  viewer: { width: '92%', maxHeight: '80%', borderRadius: 16 },
  title: { ...Texts.title, marginBottom: 12, color: Colors.labelColor },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  picture: { width: '48%', height: 200, borderRadius: 10 },
});
