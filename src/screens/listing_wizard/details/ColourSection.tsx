import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { ColourSwatch } from '@/components/fields/ColourSwatch';
import { Section } from '@/components/page/Section';
import { choiceKeys } from '@/platform/keys';
import { exteriorColors } from '@/store/carFilter';
import { Colors } from '@/theme';

import { styles } from './DetailsTab.styles';

interface ColourSectionProps {
  value: string;
  onChange: (colour: string) => void;
}

export const ColourSection = ({ value, onChange }: ColourSectionProps) => (
  <Section title="Exterior Color:">
    <View role="radiogroup" aria-label="Exterior Color" style={styles.colours}>
      {exteriorColors.map(({ color, ...colour }) => (
        <Pressable
          key={color}
          role="radio"
          aria-label={color}
          aria-checked={color === value}
          style={styles.colour}
          onPress={() => onChange(color)}
          {...choiceKeys(() => onChange(color), true)}
        >
          <ColourSwatch colour={colour} />
          {color === value && (
            <View style={styles.chosen}>
              <Ionicons name="checkmark-circle" size={30} color={Colors.labelColor} />
            </View>
          )}
          <Text style={styles.colourName}>{color}</Text>
        </Pressable>
      ))}
    </View>
  </Section>
);
