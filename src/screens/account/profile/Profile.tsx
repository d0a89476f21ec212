import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { Pressable, Text, View, type ScrollView } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import { Field, FieldError } from '@/components/fields/Field';
import { CustomInput } from '@/components/fields/CustomInput';
import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import { UIButton } from '@/components/buttons/UIButton';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { usePhotoSource } from '@/components/media/usePhotoSource';
import type { PickedFile } from '@/platform/mediaPicker';
import { systemAlert } from '@/platform/systemAlert';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStore, useStoreDispatch } from '@/store';
import { isSignedIn } from '@/store/session';
import { updateUserRequest } from '@/store/user';
import { Colors } from '@/theme';
import { useAction } from '@/utils/useAction';
import { Page } from '@/shell/Page';
import { FormSection } from '@/components/page/Section';

import { Avatar } from '../Avatar';
import { logout } from '../logout';
import { AddressSection } from './AddressSection';
import { styles } from './Profile.styles';
import { photoKey } from './record';
import { useProfileForm } from './useProfileForm';

const log = (event: string, extra?: Record<string, unknown>) =>
  logEvent(event, ScreenNames.PROFILE_SCREEN, extra);

/** What others see of the user, to be corrected; and the way to give the account up. */
export function Profile() {
  const user: Partial<UserAccount> = useStore((state) => state.user.user) ?? {};
  const loading = useStore((state) => state.user.loading);
  const dispatch = useStoreDispatch();
  const form = useProfileForm(user);
  const { firstName, lastName, dealerName, phone, email } = form.fields;
  const page = useRef<ScrollView>(null);
  const [photo, setPhoto] = useState<PickedFile>();
  const source = usePhotoSource((picked, type) => {
    setPhoto(picked);
    log('update_profile_image', { type });
  });

  const save = useAction(
    async () => {
      const account = user.email ?? '';
      const changes = form.changes();
      if (photo) changes.image = await uploadFile({ ...photo, key: photoKey(account, photo.type) });
      // A photo takes its time, and meanwhile somebody else may have signed in.
      if (!isSignedIn(account)) return;
      dispatch(updateUserRequest(changes));
      const { emailTwo, number, image, ...logged } = changes;
      log('update_profile', { ...logged, email: account });
    },
    () => errorToast("Couldn't update profile", 'Image Upload Failed'),
  );
  const onSubmit = () => {
    if (form.check()) save.run();
    // The button stands far below the names, whose messages would go unseen.
    else if ([firstName, lastName, ...(form.isDealer ? [dealerName] : [])].some(({ value }) => !value))
      page.current?.scrollTo({ y: 0 });
  };

  const removal = useAction(
    async () => {
      await api.delete('user');
      log('delete_user');
      await logout();
      successToast('Account Deleted Successfully');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const deleteUser = async () => {
    const question = 'Your account and all your listings will be deleted. This can’t be undone.';
    if ((await systemAlert('Delete your account?', question, ['Cancel', 'Delete'])) === 'Delete')
      removal.run();
  };

  const saving = save.busy || loading;
  const busy = saving || removal.busy;
  return (
    <>
      <Page ref={page} screen={ScreenNames.PROFILE_SCREEN} title="Profile" from="Account">
        <View style={styles.photo}>
          <Avatar image={user.image} picked={photo?.uri} />
          <Pressable role="button" aria-label="Change photo" style={styles.pencil} onPress={source.open}>
            <Ionicons name="pencil" size={18} color={Colors.white} />
          </Pressable>
        </View>

        <FormSection title="Name">
          <View style={styles.row}>
            <View style={styles.half}>
              <Field field={firstName} placeholder="First Name" autoComplete="given-name" maxLength={40} />
            </View>
            <View style={styles.half}>
              <Field field={lastName} placeholder="Last Name" autoComplete="family-name" maxLength={40} />
            </View>
          </View>
          {form.isDealer && (
            <>
              <Text role="heading" style={styles.caption}>
                Dealer Name
              </Text>
              <Field field={dealerName} placeholder="Dealer Name" maxLength={40} />
            </>
          )}
        </FormSection>

        <View>
          <FormSection title="Contact">
            <CustomInput {...phone.input} placeholder="Phone" disabled otherStyles={styles.fixed} />
            <CustomInput {...email.input} placeholder="Email Address" disabled otherStyles={styles.fixed} />
          </FormSection>
          <FieldError text={phone.error} />
        </View>

        <AddressSection {...form.fields} />

        <View style={styles.buttons}>
          <UIButton
            text="Save"
            type="secondary"
            loading={saving}
            disabled={busy}
            size="large"
            onPress={onSubmit}
          />
          <UIButton
            text="Delete"
            type="outline"
            loading={removal.busy}
            disabled={busy}
            size="large"
            onPress={() => void deleteUser()}
          />
        </View>
      </Page>
      <PhotoPickerSheet
        {...source.sheet}
        title="Upload Photo"
        description="Choose your profile picture"
        snapPoints={[1, 450]}
      />
    </>
  );
}
