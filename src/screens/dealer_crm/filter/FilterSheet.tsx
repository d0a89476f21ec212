import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { DateField } from '@/components/fields/DateTimeFields';
import { UIDropdown } from '@/components/fields/UIDropdown';
import { Sheet } from '@/components/overlays/Sheet';

import type { Filter } from './useFilteredList';

interface FilterSheetProps<Status extends string | number> {
  filter: Filter<Status>;
  statuses: { label: string; value: Status }[];
}

export function FilterSheet<Status extends string | number>({ filter, statuses }: FilterSheetProps<Status>) {
  const { sheet, fields, errors, change, save, cancel } = filter;
  const [choosing, setChoosing] = useState(false);
  const day = { placeholder: 'dd/mm/yy', maximum: new Date(), dismissal: 'clears' } as const;
  return (
    <Sheet ref={sheet} title="Filters">
      <View style={styles.fields}>
        <View style={styles.days}>
          <DateField
            {...day}
            label="From Date"
            value={fields.from}
            error={errors.from}
            onChange={(from) => change({ from })}
          />
          <DateField
            {...day}
            label="To Date"
            value={fields.to}
            error={errors.to}
            onChange={(to) => change({ to })}
            onClear={() => change({ from: undefined, to: undefined })}
          />
        </View>
        <UIDropdown
          accessibilityLabel="Status"
          placeholder="Select A Status"
          items={statuses}
          value={fields.status}
          setValue={(update) => change({ status: update() })}
          open={choosing}
          setOpen={setChoosing}
          viewStyle={styles.status}
        />
        <ButtonPair>
          <UIButton text="Cancel" type="outline" size="large" onPress={cancel} />
          <UIButton text="Save" size="large" onPress={save} />
        </ButtonPair>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 20, padding: 16 },
  days: { flexDirection: 'row', gap: 12 },
  status: { width: '100%', marginTop: 0 },
});
