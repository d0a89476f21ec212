import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { errorText } from '@/api/errors';
import type { MediaItem, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { UITextInput } from '@/components/fields/UITextInput';
import { ModalBox } from '@/components/overlays/ModalBox';
import { ForUser } from '@/components/states/ForUser';
import { MediaManager } from '@/kits/listing/media/MediaManager';
import { MEGABYTE } from '@/kits/listing/media/useUploads';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import { Colors, Texts } from '@/theme';
import { LEAD_VEHICLE_REGEX } from '@/utils/patterns';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

const photoWords = {
  title: 'Photos',
  advice:
    'You must upload a minimum of 5 images (less than 5MB), but the more you do, the more likely it is your vehicle will sell.',
};

/** Staff report a vehicle that somebody wants to sell. */
export const Leads = () => (
  <Page title="Leads">
    <ForUser>{(user) => <VehicleLead user={user} />}</ForUser>
  </Page>
);

function VehicleLead({ user: { email } }: { user: UserAccount }) {
  const [vin, setVin] = useState('');
  const [error, setError] = useState('');
  const [helps, setHelps] = useState(false);
  const [photos, setPhotos] = useState<MediaItem[]>([]);

  const type = (text: string) => {
    const number = text.toUpperCase();
    setVin(number);
    setError(LEAD_VEHICLE_REGEX.test(number) ? '' : 'Invalid Vin');
  };
  // The server decides whether number and photos will do.
  const save = useAction(
    () => api.post('leads/add', { vin, images: photos, email }),
    (failure) => errorToast(errorText(failure, 'error')),
  );
  return (
    <>
      <UITextInput
        placeholder="Vehicle Number"
        value={vin}
        error={error}
        autoCapitalize="characters"
        onChangeText={type}
        onBlur={() => void logEvent('textbox_vin', ScreenNames.SELL_VIN_SCAN, { vin })}
        endIcon={
          <Pressable
            role="button"
            aria-label="Form of the number"
            hitSlop={10}
            onPress={() => setHelps(true)}
          >
            <Ionicons name="information-circle-outline" size={22} color={Colors.labelColor} />
          </Pressable>
        }
      />
      <ModalBox
        modalVisible={helps}
        setModalVisible={setHelps}
        text={<Text style={styles.help}>The number on the plate, without blanks: TS09AB1234</Text>}
      />
      <MediaManager
        part="photos"
        words={photoWords}
        media={{ photos, videos: [] }}
        uploads={{
          folder: 'carimages/leads/',
          largest: 5 * MEGABYTE,
          add: async (urls) => setPhotos((before) => [...before, ...urls.map((url) => ({ url }))]),
        }}
      />
      <UIButton text="Save" size="large" loading={save.busy} onPress={() => save.run()} />
    </>
  );
}

const styles = StyleSheet.create({ help: { ...Texts.text, paddingRight: 24, color: Colors.darkText } });
