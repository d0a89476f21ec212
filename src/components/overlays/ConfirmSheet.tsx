import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, GlobalStyle, Texts } from '@/theme';

import { UIButton } from '../buttons/UIButton';
import { Sheet, type SheetHandle } from './Sheet';

interface ConfirmSheetProps {
  ref?: Ref<SheetHandle>;
  question: string;
  yes: string;
  no: string;
  /** Nothing is lost by it. */
  harmless?: boolean;
  /** What was confirmed is being done: until it has ended, there is no way out. */
  busy?: boolean;
  onYes: () => void;
  onNo: () => void;
}

/** Asks before something that the user may regret. */
export function ConfirmSheet(props: ConfirmSheetProps) {
  const { ref, question, yes, no, harmless = false, busy = false, onYes, onNo } = props;
  return (
    <Sheet ref={ref} aria-label={question} snapPoints={[1, 300]} locked={busy}>
      <View style={[GlobalStyle.sheetContainer, styles.contents]}>
        <Text role="heading" style={styles.question}>
          {question}
        </Text>
        <UIButton
          text={yes}
          type="secondary"
          kind={harmless ? undefined : 'danger'}
          size="large"
          loading={busy}
          onPress={onYes}
        />
        <UIButton text={no} type="outline" size="large" disabled={busy} onPress={onNo} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  contents: { gap: 16 },
  question: { ...Texts.title, marginVertical: 8, textAlign: 'center', color: Colors.labelColor },
});
