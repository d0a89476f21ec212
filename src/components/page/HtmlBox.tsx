import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';

import { onKeys } from '@/platform/keys';
import { openLink } from '@/platform/openLink';
import { Colors, Fonts, Texts } from '@/theme';
import type { Block } from '@/utils/html';

import { Loaded } from '../states/Loaded';

/** It weighs more than the pages that show such texts. */
const reader = {
  queryKey: ['html reader'],
  queryFn: async () => (await import('@/utils/html')).readHtml,
  staleTime: Infinity,
  gcTime: Infinity,
};

function Paragraph({ runs, heading, depth, marker }: Block) {
  return (
    <View style={[styles.block, { paddingLeft: 16 * depth }]}>
      {marker && <Text style={[styles.text, styles.marker]}>{marker}</Text>}
      <Text role={heading ? 'heading' : undefined} style={[styles.text, styles.grow, headings[heading - 1]]}>
        {runs.map(({ text, bold, italic, link }, run) => (
          <Text
            key={run}
            role={link ? 'link' : undefined}
            style={[bold && styles.bold, italic && styles.italic, link !== '' && styles.link]}
            onPress={link ? () => openLink(link) : undefined}
            {...(link && onKeys({ Enter: () => openLink(link) }))}
          >
            {text}
          </Text>
        ))}
      </Text>
    </View>
  );
}

/** HTML from the server as the app's own text: nothing in it can run. */
export function HtmlBox({ html }: { html: string }) {
  const query = useQuery(reader);
  return (
    <View style={styles.box}>
      <Loaded query={query}>
        {(readHtml) => readHtml(html).map((block, index) => <Paragraph key={index} {...block} />)}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  block: { flexDirection: 'row' },
  text: { ...Texts.text, color: Colors.darkText },
  grow: { flex: 1 },
  marker: { minWidth: 20 },
  bold: { ...Fonts.fontBold },
  italic: { fontStyle: 'italic' },
  link: { color: Colors.blue, textDecorationLine: 'underline' },
});

const heading = (fontSize: number): TextStyle => ({
  ...Fonts.fontBold,
  fontSize,
  lineHeight: Math.round(fontSize * 1.35),
});

/** From the first to the sixth level. */
const headings = [22, 19, 17, 16, 15, 14].map(heading);
