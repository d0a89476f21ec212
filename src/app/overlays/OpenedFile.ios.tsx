import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseMark } from '@/components/buttons/CloseMark';
import { Overlay } from '@/components/overlays/Overlay';
import { showFile, useOpenedFile, type OpenedFile as Shown } from '@/platform/openedFile';
import { openLink } from '@/platform/openLink';
import { shareFile } from '@/platform/saveAndOpen';
import { WebFrame } from '@/platform/WebFrame';
import { Colors, Fonts, Texts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { fileNameOf } from '@/utils/webAddress';

const close = () => showFile();

/** A link in a document opens outside, so that the document stays. */
function mayFollow(url: string) {
  if (url.startsWith('file:')) return true;
  void openLink(url);
  return false;
}

/** A document or a picture that was downloaded, over everything else; to be kept or sent on from here. */
export function OpenedFile() {
  const file = useOpenedFile();
  return file && <FilePage {...file} />;
}

function FilePage({ address, type }: Shown) {
  const { top, bottom } = useSafeAreaInsets();
  const name = decodeURIComponent(fileNameOf(address));
  const share = useAction(
    () => shareFile(address, type),
    () => errorToast("Couldn't share"),
  );
  return (
    <Overlay aria-label={name} animationType="slide" onRequestClose={close}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.bar}>
          <CloseMark size={26} style={styles.close} onPress={close} />
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text role="button" style={styles.share} onPress={() => share.run()}>
            Share
          </Text>
        </View>
        <WebFrame url={address} title={name} mayFollow={mayFollow} onLoadEnd={() => {}} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  close: { padding: 12 },
  name: { ...Texts.row, flex: 1, textAlign: 'center', color: Colors.black },
  share: { ...Fonts.fontSemiBold, ...Fonts.h2, padding: 12, color: Colors.blue },
});
