import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DropDown } from '@/components/fields/DropDown';
import { Colors, Fonts } from '@/theme';

interface ChoiceProps {
  label: string;
  placeholder: string;
  options: string[];
  field: { value: string; reset: (value: string) => void };
}

/** A field of a form that is chosen from a few texts. */
export function Choice({ label, placeholder, options, field: { value, reset } }: ChoiceProps) {
  const [open, setOpen] = useState(false);
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <DropDown
        open={open}
        setOpen={setOpen}
        items={options.map((name) => ({ label: name, value: name }))}
        value={value}
        setValue={(update) => reset(update())}
        // Records from elsewhere hold texts that the list lacks.
        placeholder={value || placeholder}
        accessibilityLabel={label}
        dropDownDirection="AUTO"
        containerStyle={styles.container}
        style={styles.control}
        labelStyle={styles.text}
        placeholderStyle={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...Fonts.fontSemiBold, ...Fonts.sub2, marginBottom: 4, color: Colors.darkText },
  container: { width: '100%', marginVertical: 0 },
  text: { ...Fonts.sub2 },
  control: {
    minHeight: 46,
    gap: 2,
    paddingHorizontal: 10,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
});
