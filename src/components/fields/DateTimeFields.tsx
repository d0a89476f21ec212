import Ionicons from '@expo/vector-icons/Ionicons';
import dayjs from 'dayjs';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { DatePress } from '@/platform/DatePress';
import { Colors, Fonts } from '@/theme';

import { useOnView } from '../overlays/Overlay';
import { FieldError } from './Field';

interface PickerFieldProps {
  label: string;
  value?: Date;
  /** How the value is written. */
  format?: string;
  placeholder?: string;
  minimum?: Date;
  maximum?: Date;
  error?: string;
  /**
   * Some forms take the present moment as soon as the picker of an empty field opens. What a dismissed picker then
   * leaves: nothing ("empties") or that moment ("keepsNow"). "changesNothing" waits for a choice, and so does "clears",
   * which leaves nothing either.
   */
  dismissal?: 'empties' | 'keepsNow' | 'changesNothing' | 'clears';
  style?: StyleProp<ViewStyle>;
  onChange: (value?: Date) => void;
  /** Takes the press in place of the picker, as where something else has to be chosen first. */
  onPress?: () => void;
  /** Puts a mark into the field, while it has a value, that empties it. */
  onClear?: () => void;
}

interface Mode {
  mode: 'date' | 'time';
  icon: 'calendar-outline' | 'time-outline';
}

function PickerField(props: PickerFieldProps & Mode & { format: string; placeholder: string }) {
  const { label, value, format, placeholder, minimum, maximum, error = '', style, onChange } = props;
  const { dismissal = 'changesNothing', onPress, onClear } = props;
  const onView = useOnView();
  const takesNow = dismissal === 'empties' || dismissal === 'keepsNow';
  return (
    <View style={[styles.field, style]}>
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.box, error !== '' && styles.invalid]}>
        <Ionicons name={props.icon} size={20} color={Colors.labelColor} />
        <Text style={[styles.text, !value && styles.placeholder]}>
          {value ? dayjs(value).format(format) : placeholder}
        </Text>
        {onPress ? (
          <Pressable role="button" aria-label={label} style={StyleSheet.absoluteFill} onPress={onPress} />
        ) : (
          <DatePress
            mode={props.mode}
            label={label}
            value={value}
            minimum={minimum}
            maximum={maximum}
            onView={onView}
            onOpen={() => takesNow && !value && onChange(new Date())}
            onPick={onChange}
            onCancel={() => (dismissal === 'empties' || dismissal === 'clears') && onChange(undefined)}
          />
        )}
        {value && onClear && (
          <Pressable role="button" aria-label={`Clear ${label}`} style={styles.clear} onPress={onClear}>
            <Ionicons name="close-circle" size={16} color={Colors.lightText} />
          </Pressable>
        )}
      </View>
      <FieldError text={error} />
    </View>
  );
}

export const DateField = ({
  format = 'DD/MM/YYYY',
  placeholder = 'dd/mm/yyyy',
  ...field
}: PickerFieldProps) => (
  <PickerField {...field} format={format} placeholder={placeholder} mode="date" icon="calendar-outline" />
);

export const TimeField = ({ format = 'hh:mm A', placeholder = '--:--', ...field }: PickerFieldProps) => (
  <PickerField {...field} format={format} placeholder={placeholder} mode="time" icon="time-outline" />
);

const styles = StyleSheet.create({
  field: { flex: 1, minWidth: 0, gap: 4 },
  label: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.darkText },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 46,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  invalid: { borderColor: Colors.red },
  text: { ...Fonts.fontRegular, ...Fonts.sub, flexShrink: 1, color: Colors.black },
  placeholder: { color: Colors.gray },
  /** Over the field's end: on a narrow phone, a date leaves no room beside it. */
  clear: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: 36,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 3,
  },
});
