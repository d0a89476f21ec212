import RNDateTimePicker from '@react-native-community/datetimepicker';
import { useState, type ComponentProps } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { Layer } from './Layer';

export interface DatePressProps {
  mode: 'date' | 'time';
  /** What is chosen, for screen readers. */
  label: string;
  /** Where the picker starts; without it, now. */
  value?: Date;
  minimum?: Date;
  maximum?: Date;
  /** False while another screen lies over the field: the wheel of iOS would lie over that. */
  onView: boolean;
  /** Runs on the press that opens the picker. */
  onOpen?: () => void;
  onPick: (picked: Date) => void;
  onCancel?: () => void;
}

/** The pickers show the nearest date that may be chosen, but tell of it only once they're turned. */
const within = (date: Date, minimum = date, maximum = date) =>
  date < minimum ? minimum : date > maximum ? maximum : date;

/** With any new property the open dialog would start over, and lose what the user has turned so far. */
function AndroidPicker(props: ComponentProps<typeof RNDateTimePicker>) {
  const [opened] = useState(props);
  return <RNDateTimePicker {...opened} />;
}

/** Lies over whatever shows a date or a time, and opens the platform's picker for it. */
export function DatePress(props: DatePressProps) {
  const { mode, label, value, minimum, maximum, onView, onOpen, onPick, onCancel } = props;
  const [open, setOpen] = useState(false);
  /** On iOS the wheel turns freely until "Done". */
  const [turned, setTurned] = useState<Date>();
  const start = within(turned ?? value ?? new Date(), minimum, maximum);
  const close = (picked?: Date) => {
    setOpen(false);
    setTurned(undefined);
    if (picked) onPick(picked);
    else onCancel?.();
  };
  const picker = { mode, value: start, minimumDate: minimum, maximumDate: maximum };

  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        style={StyleSheet.absoluteFill}
        onPress={() => {
          onOpen?.();
          setOpen(true);
        }}
      />
      {open && Platform.OS === 'android' && (
        <AndroidPicker
          {...picker}
          is24Hour={false}
          onValueChange={(_, picked) => close(picked)}
          onDismiss={() => close()}
        />
      )}
      {open && onView && Platform.OS === 'ios' && (
        <Layer aria-label={label} animationType="slide" onRequestClose={() => close()}>
          <View style={styles.backdrop}>
            <View style={styles.box}>
              <View style={styles.buttons}>
                <Text role="button" style={styles.button} onPress={() => close()}>
                  Cancel
                </Text>
                <Text role="button" style={styles.button} onPress={() => close(start)}>
                  Done
                </Text>
              </View>
              <RNDateTimePicker
                {...picker}
                display="spinner"
                onValueChange={(_, picked) => setTurned(picked)}
              />
            </View>
          </View>
        </Layer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: { paddingBottom: 24, alignItems: 'center', backgroundColor: Colors.white },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  button: { ...Fonts.fontSemiBold, ...Fonts.h2, padding: 16, color: Colors.blue },
});
