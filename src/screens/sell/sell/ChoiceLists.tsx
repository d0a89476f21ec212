import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { VehicleType } from '@/api/records';
import { buckets } from '@/api/records/common';
import { publicApi } from '@/api/request';
import { DropDown } from '@/components/fields/DropDown';
import type { Choice } from '@/kits/listing/vehicle';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { styles } from './SellScreen.styles';

const FIRST_YEAR = 2000;
/** A longer list can be searched. */
const ONE_SCREEN = 12;
const years = () => {
  const latest = new Date().getFullYear();
  return Array.from({ length: latest - FIRST_YEAR + 1 }, (_, ago) => String(latest - ago));
};

/** The names of a list of the market, each with a capital first letter; it's asked for once `needed` is known. */
function useNames(list: 'makes' | 'models' | 'versions', body: object, needed = true) {
  const { data = [], refetch } = useQuery({
    queryKey: ['market', list, body],
    queryFn: async () => {
      const answer = await publicApi.post(`inventory/${list}`, body);
      return required(buckets(answer.body?.aggregations?.[list])).buckets.map(
        ({ key }) => key.charAt(0).toUpperCase() + key.slice(1),
      );
    },
    enabled: needed,
  });
  /** For a list that is still on its way, or has failed. */
  const load = async () => {
    const { data: names } = await refetch({ throwOnError: true, cancelRefetch: false });
    return names?.length ?? 0;
  };
  return { names: data, load, disabled: !needed };
}

interface ChoiceListsProps {
  vehicleType: VehicleType;
  chosen: Choice;
  disabled: boolean;
  onChoose: (change: Partial<Choice>) => void;
}

/** For a vehicle that no register knows. */
export function ChoiceLists({ vehicleType, chosen, disabled, onChoose }: ChoiceListsProps) {
  const { make, model } = chosen;
  const makes = useNames('makes', { vehicleType });
  const models = useNames('models', { make, vehicleType }, make !== '');
  const versions = useNames('versions', { make, model, vehicleType }, model !== '');
  const lists = [
    { name: 'year' as const, label: 'Year', names: years(), disabled: false },
    { name: 'make' as const, label: 'Brand', ...makes },
    { name: 'model' as const, label: 'Model', ...models },
    { name: 'trim' as const, label: 'Variant', ...versions },
  ];
  return (
    <View style={styles.lists}>
      {lists.map(({ name, ...list }) => (
        <NameList
          key={name}
          {...list}
          value={chosen[name]}
          disabled={disabled || list.disabled}
          onChoose={(picked) => onChoose({ [name]: picked })}
        />
      ))}
    </View>
  );
}

interface NameListProps {
  label: string;
  names: string[];
  load?: () => Promise<number>;
  value: string;
  disabled: boolean;
  onChoose: (name: string) => void;
}

/** A list without names asks for them once more when it's opened. */
function NameList({ label, names, load, value, disabled, onChoose }: NameListProps) {
  const [open, setOpen] = useState(false);
  const fill = useAction(
    async () => setOpen((await load?.()) !== 0),
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return (
    <DropDown
      open={open}
      setOpen={(wanted) => (wanted && names.length === 0 ? fill.run() : setOpen(wanted))}
      listMode="MODAL"
      items={names.map((name) => ({ label: name, value: name }))}
      value={value}
      setValue={(update) => onChoose(update())}
      placeholder={`Select ${label}`}
      accessibilityLabel={label}
      disabled={disabled}
      searchable={names.length > ONE_SCREEN}
      containerStyle={styles.list}
    />
  );
}
