import { useRef, useState } from 'react';
import { Text, View, type ScrollView } from 'react-native';

import type { UserAccount } from '@/api/records';
import { uploadFile } from '@/api/uploads';
import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { Field, FieldError } from '@/components/fields/Field';
import { FormSection } from '@/components/page/Section';
import type { PickedFile } from '@/platform/mediaPicker';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import { useStore, useStoreDispatch } from '@/store';
import { updateUserRequest } from '@/store/user';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { AddressSection } from './AddressSection';
import { styles } from './Profile.styles';
import { ProfilePhoto } from './ProfilePhoto';
import { photoKey } from './record';
import { useAccountRemoval } from './useAccountRemoval';
import { useProfileForm } from './useProfileForm';

const SCREEN = ScreenNames.PROFILE_SCREEN;

/** What others see of the user, to be corrected; and the way to give the account up. */
export function Profile() {
  useRegisterScreen(SCREEN);
  const user: Partial<UserAccount> = useStore((state) => state.user.user) ?? {};
  const loading = useStore((state) => state.user.loading);
  const dispatch = useStoreDispatch();
  const form = useProfileForm(user);
  const { firstName, lastName, dealerName, phone, email } = form.fields;
  const [photo, setPhoto] = useState<PickedFile>();
  const page = useRef<ScrollView>(null);

  const save = useAction(
    async () => {
      const account = user.email ?? '';
      const changes = form.changes();
      if (photo) changes.image = await uploadFile({ ...photo, key: photoKey(account, photo.type) });
      dispatch(updateUserRequest(changes));
      const { emailTwo, number, image, ...logged } = changes;
      logEvent('update_profile', SCREEN, { ...logged, email: account });
    },
    () => errorToast("Couldn't update profile", 'Image Upload Failed'),
  );
  const onSubmit = () => {
    if (form.check()) save.run();
    // The button stands far below the names, whose messages would go unseen.
    else if ([firstName, lastName, ...(form.isDealer ? [dealerName] : [])].some(({ value }) => !value))
      page.current?.scrollTo({ y: 0 });
  };

  const removal = useAccountRemoval();
  const saving = save.busy || loading;
  const busy = saving || removal.busy;
  return (
    <Page ref={page} title="Profile" from="Account">
      <ProfilePhoto
        image={user.image}
        picked={photo}
        onPicked={(picked, type) => {
          setPhoto(picked);
          logEvent('update_profile_image', SCREEN, { type });
        }}
      />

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
          <CustomInput {...phone.input} placeholder="Phone" fixed otherStyles={styles.fixed} />
          <CustomInput {...email.input} placeholder="Email Address" fixed otherStyles={styles.fixed} />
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
          onPress={removal.ask}
        />
      </View>
    </Page>
  );
}
