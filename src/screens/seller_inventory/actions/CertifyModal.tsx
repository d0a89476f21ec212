import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Platform } from 'react-native';

import { required } from '@/api/errors';
import { listOf, record, text } from '@/api/fields';
import { api } from '@/api/request';
import { DropDown } from '@/components/fields/DropDown';
import { FormDialog } from '@/components/overlays/FormDialog';
import { Loaded } from '@/components/states/Loaded';

import type { ListedCar, ListingActions } from './useListingActions';

const certifiers = listOf(record({ email: text }, 'email'));

/** Chooses who inspects the car. */
export function CertifyModal({ car, actions }: { car: ListedCar; actions: ListingActions }) {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState(car.certifier || undefined);
  const list = useQuery({
    queryKey: ['certifiers'],
    queryFn: async () => required(certifiers(await api.get('users', { role: 'certifier' }))),
  });
  return (
    <FormDialog
      title="Certifier's List"
      action="Save"
      cancel="Close"
      busy={actions.isBusy(car.carId)}
      onSubmit={() => actions.assignCertifier(car.carId, chosen)}
      onCancel={actions.closeDialog}
    >
      <Loaded query={list} empty="No Certifiers Found">
        {(users) => (
          <DropDown
            placeholder="Select Certify User"
            dropDownDirection={Platform.OS === 'ios' ? 'TOP' : 'BOTTOM'}
            open={open}
            setOpen={setOpen}
            items={users.map(({ email }) => ({ label: email, value: email }))}
            value={chosen}
            setValue={setChosen}
          />
        )}
      </Loaded>
    </FormDialog>
  );
}
