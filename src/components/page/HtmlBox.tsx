import { useQuery } from '@tanstack/react-query';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { onKeys } from '@/platform/keys';
import { openLink } from '@/platform/openLink';
import type { Block } from '@/utils/html';

import { headings, styles } from './HtmlBox.styles';
import { Loaded } from '../states/Loaded';

interface HtmlBoxProps {
  html: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** It weighs more than the pages that show such texts. */
const reader = {
  queryKey: ['html reader'],
  queryFn: async () => (await import('@/utils/html')).readHtml,
  staleTime: Infinity,
  gcTime: Infinity,
};

function Paragraph({ runs, heading, depth, marker, textStyle }: Block & Pick<HtmlBoxProps, 'textStyle'>) {
  return (
    <View style={[styles.block, { paddingLeft: 16 * depth }]}>
      {marker && <Text style={[styles.text, styles.marker, textStyle]}>{marker}</Text>}
      <Text
        role={heading ? 'heading' : undefined}
        style={[styles.text, styles.grow, textStyle, headings[heading - 1]]}
      >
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
export function HtmlBox({ html, style, textStyle }: HtmlBoxProps) {
  const query = useQuery(reader);
  return (
    <View style={[styles.box, style]}>
      <Loaded query={query}>
        {(readHtml) =>
          readHtml(html).map((block, index) => <Paragraph key={index} {...block} textStyle={textStyle} />)
        }
      </Loaded>
    </View>
  );
}
