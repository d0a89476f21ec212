import { useQuery } from '@tanstack/react-query';
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { StyleSheet, Text, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { showTaken } from '@/api/queryClient';
import type { VehicleLeadType } from '@/api/records';
import { api } from '@/api/request';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { useRecordings } from '@/components/media/useRecordings';
import { Section } from '@/components/page/Section';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

import { vehicleLead, type VehicleLead } from '../leads/records';
import { sendNote } from '../leads/sendNote';

dayjs.extend(advancedFormat);

/** What staff note down about a vehicle that they have to do with. */
export const Notes = ({ route }: ScreenProps<'Notes'>) => (
  <Page title="Notes" from="Back" showNotifications={false}>
    <ForUser>{() => <VehicleLog {...route.params} />}</ForUser>
  </Page>
);

interface VehicleLogProps {
  leadType: VehicleLeadType;
  vin?: string;
}

function VehicleLog({ leadType, vin }: VehicleLogProps) {
  const text = useField();
  const recordings = useRecordings();
  const queryKey = ['vehicle lead', leadType, vin];
  // Without its number a vehicle has no log: the server would answer with that of another one.
  const read = async () =>
    required(
      vehicleLead(await api.get('leads', { type: 'single', leadType, vin: required(vin || undefined) })),
    );
  const query = useQuery({
    queryKey,
    queryFn: read,
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(query.refetch);

  const save = useAction(
    async ({ id, notes }: VehicleLead) => {
      const note = text.value;
      const found = await sendNote({ path: 'leads', id, note, notes, read });
      successToast('Added Notes');
      const added = { note, date: Date.now() };
      await showTaken<VehicleLead>(queryKey, (held) => ({ ...held, notes: found ?? [...held.notes, added] }));
      text.reset();
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const add = () => {
    if (text.value === '') errorToast('Please enter note');
    else if (query.data) save.run(query.data);
  };

  return (
    <>
      <View style={styles.form}>
        <CustomInput
          {...text.input}
          placeholder="Enter Note..."
          multiline
          height={110}
          disabled={save.busy}
        />
        <ButtonPair>
          <UIButton
            text="Cancel"
            type="outline"
            size="large"
            disabled={save.busy}
            onPress={() => text.reset()}
          />
          <UIButton
            text="Add Note"
            size="large"
            loading={save.busy}
            disabled={save.busy || !query.data}
            onPress={add}
          />
        </ButtonPair>
      </View>
      <Section title="History" />
      <Loaded query={query}>
        {({ notes }) =>
          notes.map(({ note, date, file }, index) => (
            <Section key={index} style={styles.note}>
              <Text style={styles.text}>{note}</Text>
              {date && <Text style={styles.date}>{dayjs(date).format('MMMM Do YYYY, h:mm a')}</Text>}
              {file && (
                <TextLink style={styles.link} onPress={() => recordings.press(String(index), file)}>
                  {recordings.playing === String(index) ? 'Stop' : 'Play Audio'}
                </TextLink>
              )}
            </Section>
          ))
        }
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14 },
  note: { gap: 4 },
  text: { ...Texts.row, color: Colors.darkText },
  date: { ...Texts.caption, color: Colors.lightText },
  link: { ...Texts.text, alignSelf: 'flex-start' },
});
