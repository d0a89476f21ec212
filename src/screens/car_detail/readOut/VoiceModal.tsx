import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { requiredText } from '@/api/errors';
import { publicApi } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { DropDown } from '@/components/fields/DropDown';
import { styles as dialog } from '@/components/overlays/dialog.styles';
import { Overlay } from '@/components/overlays/Overlay';
import { playSound } from '@/platform/playSound';
import { Colors, Texts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { languages } from './languages';
import { Waveform } from './Waveform';

interface VoiceModalProps {
  carId: string;
  /** The car is being listened to. */
  onListen: () => void;
  onClose: () => void;
}

/** Reads a car's description out, in the language of choice. Shown while it exists; the sound ends with it. */
export function VoiceModal({ carId, onListen, onClose }: VoiceModalProps) {
  const [language, setLanguage] = useState('en-IN');
  const [listOpen, setListOpen] = useState(false);
  const [playing, setPlaying] = useState(false);

  const playback = useRef<AbortController>(undefined);
  const stop = () => playback.current?.abort();
  useEffect(() => () => playback.current?.abort(), []);

  const listen = useAction(
    async () => {
      const { signal } = (playback.current = new AbortController());
      const load = async () => {
        const sound = requiredText(await publicApi.get('car/voice', { id: carId, language }));
        return `data:audio/mpeg;base64,${sound}`;
      };
      if (!(await playSound({ load, signal, onEnd: () => setPlaying(false) }))) return;
      setPlaying(true);
      onListen();
    },
    // Who has closed the dialog meanwhile doesn't want to know.
    () => !playback.current?.signal.aborted && errorToast("Couldn't play audio"),
  );

  return (
    <Overlay aria-label="Listen to the car's details" animationType="fade" onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Text role="heading" style={styles.title}>
            Listen To Car Details To Know More
          </Text>
          <View style={styles.divider} />
          <Text style={styles.text}>
            Welcome to our car details session! Please note that the information shared may vary between
            models. Click Listen To Play.
          </Text>
          <DropDown
            open={listOpen}
            setOpen={setListOpen}
            value={language}
            setValue={setLanguage}
            items={languages}
            placeholder="Select Language"
            dropDownDirection="BOTTOM"
          />
          <UIButton text="Listen" size="large" loading={listen.busy} onPress={() => listen.run()} />
          <UIButton
            text="Cancel"
            size="large"
            disabled={listen.busy}
            containerStyle={styles.cancel}
            textStyle={styles.cancelText}
            onPress={onClose}
          />
        </View>
      </View>
      <Waveform isPlaying={playing} onStop={stop} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...dialog.backdrop, padding: 0 },
  card: { ...dialog.card, width: '95%', padding: 20, gap: 14 },
  title: { ...dialog.title, ...Texts.title },
  divider: { height: 1, backgroundColor: Colors.black },
  text: { ...Texts.text, color: Colors.lightText },
  cancel: { backgroundColor: Colors.lightGray },
  cancelText: { color: Colors.black },
});
