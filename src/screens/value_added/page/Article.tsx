import { StyleSheet, Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { openLink } from '@/platform/openLink';
import { Colors, Fonts, Texts } from '@/theme';

export interface Chapter {
  title: string;
  /** Paragraphs, and the entries of lists with their marks. */
  lines?: readonly string[];
  /** These follow the lines. What stands before the first colon is the step's name; web addresses become links. */
  steps?: readonly string[];
}

/** Fixed text below what a page is for. */
export const Article = ({ chapters }: { chapters: readonly Chapter[] }) => (
  <View style={styles.article}>
    {chapters.map(({ title, lines = [], steps = [] }) => (
      <View key={title} style={styles.chapter}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {lines.map((line) => (
          <Text key={line} style={styles.text}>
            {line}
          </Text>
        ))}
        {steps.map((step) => (
          <Step key={step} text={step} />
        ))}
      </View>
    ))}
  </View>
);

function Step({ text }: { text: string }) {
  const colon = text.indexOf(':');
  // The addresses are every second part.
  const parts = text.slice(colon).split(/(https?:\/\/\S+)/);
  return (
    <Text style={styles.text}>
      <Text style={Fonts.fontBold}>{text.slice(0, colon)}</Text>
      {parts.map((part, index) =>
        index % 2 === 0 ? (
          part
        ) : (
          <TextLink key={part} onPress={() => openLink(part)}>
            {part}
          </TextLink>
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  article: { gap: 18 },
  chapter: { gap: 6 },
  title: { ...Texts.heading, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.darkText },
});
