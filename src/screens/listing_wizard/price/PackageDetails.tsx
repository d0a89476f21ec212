import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SubscriptionPlan } from '@/api/records';
import { CloseMark } from '@/components/buttons/CloseMark';
import { TextLink } from '@/components/buttons/TextLink';
import { Overlay } from '@/components/overlays/Overlay';
import { HtmlBox } from '@/components/page/HtmlBox';
import { Colors, Texts } from '@/theme';

/** A link to what a plan brings, for places that sell it without a plan sheet. */
export function PackageDetails({ plan }: { plan: SubscriptionPlan }) {
  const { top, bottom } = useSafeAreaInsets();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TextLink style={styles.link} onPress={() => setOpen(true)}>
        See Package Details
      </TextLink>
      <Overlay aria-label="Package Details" visible={open} animationType="slide" onRequestClose={close}>
        <View style={[styles.page, { paddingTop: top + 12, paddingBottom: bottom }]}>
          <CloseMark size={28} style={styles.close} onPress={close} />
          <ScrollView contentContainerStyle={styles.content}>
            <HtmlBox html={plan.description ?? ''} />
          </ScrollView>
        </View>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  link: { ...Texts.text, alignSelf: 'center' },
  page: { flex: 1, backgroundColor: Colors.white },
  close: { alignSelf: 'flex-start', marginHorizontal: 12 },
  content: { padding: 20 },
});
