import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { onKeys } from '@/platform/keys';
import { openLink } from '@/platform/openLink';
import { readHtml } from '@/utils/html';

import { headings, styles } from './HtmlBox.styles';

interface HtmlBoxProps {
  html: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** HTML from the server as the app's own text: nothing in it can run. */
export function HtmlBox({ html, style, textStyle }: HtmlBoxProps) {
  return (
    <View style={[styles.box, style]}>
      {readHtml(html).map(({ runs, heading, depth, marker }, index) => (
        <View key={index} style={[styles.block, { paddingLeft: 16 * depth }]}>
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
      ))}
    </View>
  );
}
