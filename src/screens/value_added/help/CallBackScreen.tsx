import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { DropDown } from '@/components/fields/DropDown';
import { FieldError } from '@/components/fields/Field';
import { ForUser } from '@/components/states/ForUser';
import { Page } from '@/shell/Page';
import { useStore } from '@/store';
import { Colors, Texts } from '@/theme';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { LoginButton } from '../page/LoginButton';
import { callbackLanguages } from './callbackLanguages';

const languages = callbackLanguages.map(({ name }) => ({ label: name, value: name }));

/** Has somebody of the operator's call the user. */
export function CallBackScreen() {
  const { goBack } = useNavigation();
  const phoneNumber = useStore(({ user }) => user.user?.number ?? '');
  const [language, setLanguage] = useState('Hindi');
  const [isListOpen, setIsListOpen] = useState(false);
  const [message, setMessage] = useState('');
  const [error, setError] = useState('');

  const handleCallBack = useAction(
    () => api.get('whatsapp/callback', { phoneNumber, language, message }),
    () => errorToast(SOMETHING_WENT_WRONG),
    () => {
      successToast('Thank you We will get back to you soon');
      goBack();
    },
  );
  const request = () => (phoneNumber === '' ? setError('Phone number is required') : handleCallBack.run());

  return (
    <Page title="Request a callback" showNotifications={false}>
      <View>
        <Text style={styles.label}>Phone Number</Text>
        <CustomInput label="Phone Number" placeholder="94XXXXXXXX" value={phoneNumber} disabled bgWhite />
        <FieldError text={phoneNumber === '' ? error : ''} />
      </View>
      <DropDown
        open={isListOpen}
        setOpen={setIsListOpen}
        value={language}
        setValue={setLanguage}
        items={languages}
        placeholder="Select Language"
        accessibilityLabel="Language"
        dropDownDirection="BOTTOM"
        containerStyle={styles.list}
      />
      <View>
        <Text style={styles.label}>Tell us what you need help with (optional)</Text>
        <CustomInput
          label="Tell us what you need help with (optional)"
          value={message}
          onChangeText={setMessage}
          multiline
          numberOfLines={4}
          height={110}
          bgWhite
        />
      </View>
      <Text style={styles.text}>To have a vantrel executive call you please click below</Text>
      <ForUser signedOut={<LoginButton />}>
        {() => (
          <UIButton text="Request a Callback" size="large" loading={handleCallBack.busy} onPress={request} />
        )}
      </ForUser>
    </Page>
  );
}

const styles = StyleSheet.create({
  label: { ...Texts.heading, marginBottom: 6, color: Colors.darkText },
  list: { width: '100%', marginVertical: 0 },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
});
