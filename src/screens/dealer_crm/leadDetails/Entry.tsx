import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { Colors, Texts } from '@/theme';
import { capitalize } from '@/utils/format';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import type { LeadNote } from '../leads/records';

interface EntryProps {
  entry: LeadNote;
  playing: boolean;
  /** Plays and pauses the recording at this address. */
  onPlay: (file: string) => void;
}

const authorOf = ({ type }: LeadNote) => (type === 'seller' ? 'You' : capitalize(type || 'Unknown'));

export function Entry({ entry, playing, onPlay }: EntryProps) {
  const { date, note, file, message } = entry;
  return (
    <View style={styles.entry}>
      <View style={styles.head}>
        <Text style={styles.fact}>{date && `${getFullDate(date)}, ${formatAMPM(date)}`}</Text>
        <Text style={styles.fact}>Added By: {authorOf(entry)}</Text>
      </View>
      {note && <Text style={styles.text}>{note}</Text>}
      {file && (
        <View style={styles.recording}>
          <Text style={styles.label}>Listen</Text>
          <CardButton
            label={playing ? 'Pause recording' : 'Play recording'}
            style={styles.play}
            onPress={() => onPlay(file)}
          >
            <Ionicons name={playing ? 'pause' : 'play'} size={20} color={Colors.white} />
          </CardButton>
        </View>
      )}
      {message && (
        <View>
          <Text style={styles.label}>Whatsapp Message:</Text>
          <Text style={styles.text}>{message}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: 6, paddingVertical: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  fact: { ...Texts.caption, color: Colors.lightText },
  text: { ...Texts.text, color: Colors.darkText },
  label: { ...Texts.label, color: Colors.darkText },
  recording: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  play: { backgroundColor: Colors.labelColor },
});
