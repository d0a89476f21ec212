import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { UIButton } from '@/components/buttons/UIButton';
import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { UITextInput } from '@/components/fields/UITextInput';
import { Colors } from '@/theme';

import type { Contact } from './useContact';

interface ContactFormProps {
  contact: Contact;
  /** A visit is asked for now, which takes more room, or no longer. */
  onVisit: (asked: boolean) => void;
  words: { visit: string; question: string };
  /** There is a date already, so none is asked for. */
  hasVisit?: boolean;
}

/** A question to whoever sells the car or offers the service, or a proposal of when to come. */
export function ContactForm({ contact, onVisit, words, hasVisit = false }: ContactFormProps) {
  const { question, visit, timeError, change, submit, busy } = contact;
  const toggle = () => {
    change(visit ? undefined : {});
    onVisit(!visit);
  };

  return (
    <View style={styles.form}>
      {!hasVisit && <UICheckbox title={words.visit} checked={visit !== undefined} onPress={toggle} />}
      {visit ? (
        <View style={styles.fields}>
          <DateField
            label="Date"
            placeholder="dd/mm/yy"
            value={visit.date}
            minimum={new Date()}
            dismissal="keepsNow"
            onChange={(date) => change({ ...visit, date })}
          />
          <TimeField
            label="Time"
            value={visit.time}
            error={timeError}
            dismissal="keepsNow"
            onChange={(time) => change({ ...visit, time })}
          />
        </View>
      ) : (
        <UITextInput
          {...question.input}
          placeholder={words.question}
          handleSubmit={submit}
          blurOnSubmit={false} // browsers don't know its newer name
          containerStyle={styles.question}
          endIcon={
            <CardButton label="Send" busy={busy} onPress={submit}>
              <Ionicons name="send" size={22} color={Colors.labelColor} />
            </CardButton>
          }
        />
      )}
      {visit?.date && visit.time && (
        <UIButton text="Send Request" size="large" loading={busy} onPress={submit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  fields: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  question: { marginHorizontal: 0 },
});
