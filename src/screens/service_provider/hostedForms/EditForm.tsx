import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { getAuthToken } from '@/api/authToken';
import { required } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { LoadingMark } from '@/components/states/LoadingMark';
import { errorToast } from '@/utils/toasts';

import { editFormUrl, hasLeftEditForm } from './formAddresses';
import { HostedForm } from './HostedForm';

interface EditFormProps {
  id: string;
  user: UserAccount;
  onComplete: () => void;
}

/** What a service is, does and costs. */
export function EditForm({ id, user: { userId }, onComplete }: EditFormProps) {
  const navigation = useNavigation();
  const [token, setToken] = useState<string>();

  const fail = useEffectEvent(() => {
    errorToast("Couldn't get service");
    if (navigation.isFocused()) navigation.goBack();
  });
  useEffect(() => {
    getAuthToken()
      .then((stored) => setToken(required(stored)))
      .catch(() => fail());
  }, []);

  if (!token) return <LoadingMark />;
  return (
    <HostedForm
      url={editFormUrl(id, userId, token)}
      title="Service details"
      resultOf={(address) => hasLeftEditForm(address) || undefined}
      onComplete={onComplete}
    />
  );
}
