import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { Overlay } from '@/components/overlays/Overlay';
import { Colors, Fonts, myVehiclesStyles } from '@/theme';

interface ChoiceBoxProps {
  label: string;
  choices: readonly string[];
  chosen?: string;
  /** Those under way. */
  busy?: readonly string[];
  onChoose: (choice: string) => void;
  onClose: () => void;
}

/** A few texts to choose from, over the dimmed page; a press beside them closes it. */
export const ChoiceBox = ({ label, choices, chosen, busy = [], onChoose, onClose }: ChoiceBoxProps) => (
  <Overlay aria-label={label} animationType="fade" onRequestClose={onClose}>
    <Pressable style={myVehiclesStyles.modalContainer} accessible={false} onPress={onClose}>
      <Pressable style={myVehiclesStyles.modalViewBox} accessible={false}>
        <Text role="heading" style={styles.heading}>
          {label}
        </Text>
        {choices.map((choice) => (
          <Pressable
            key={choice}
            role="radio"
            aria-checked={choice === chosen}
            aria-label={choice}
            aria-busy={busy.includes(choice)}
            style={[styles.choice, choice === chosen && styles.chosen]}
            onPress={() => !busy.includes(choice) && onChoose(choice)}
          >
            {busy.includes(choice) ? (
              <ActivityIndicator size="small" color={Colors.primary_Color} />
            ) : (
              <Text style={[styles.text, choice === chosen && styles.chosenText]}>{choice}</Text>
            )}
          </Pressable>
        ))}
      </Pressable>
    </Pressable>
  </Overlay>
);

const styles = StyleSheet.create({
  heading: {
    ...Fonts.fontSemiBold,
    ...Fonts.h2,
    marginBottom: 8,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  choice: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  chosen: { backgroundColor: Colors.white },
  text: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.lightText },
  chosenText: { ...Fonts.fontSemiBold, color: Colors.labelColor },
});
