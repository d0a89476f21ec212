import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { MediaItem, UserSearchHit } from '@/api/records';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { WaitCover } from '@/components/overlays/WaitCover';
import { Section } from '@/components/page/Section';
import { ForUser } from '@/components/states/ForUser';
import { MediaManager } from '@/kits/listing/media/MediaManager';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { dealerName } from '../dealers/dealerName';
import { History } from './History';
import { useVisits } from './useVisits';

const QUESTION = 'Have you visited this place?';
const answers = [
  { value: true, text: 'Yes' },
  { value: false, text: 'No' },
];
const photoWords = {
  title: 'Upload Photos',
  advice: '',
  sheet: { title: 'Upload Photos', description: 'Choose an option' },
};

/** A sales agent's log of the visits to one dealer. */
export const DealerDetails = ({ route }: ScreenProps<'DealerDetails'>) => (
  <Page from="Dealers" showNotifications={false}>
    <ForUser>{() => <VisitLog dealer={route.params} />}</ForUser>
  </Page>
);

function VisitLog({ dealer }: { dealer: UserSearchHit['_source'] }) {
  const { id = '', email = '', address } = dealer;
  const { query, log } = useVisits(email);
  /** Until the agent says otherwise, it's what the log says. */
  const [choice, setChoice] = useState<boolean>();
  const visited = choice ?? query.data?.visited ?? dealer.visited ?? false;
  const [note, setNote] = useState('');
  const [photos, setPhotos] = useState<MediaItem[]>([]);
  const [visit, setVisit] = useState(0);

  const submit = useAction(
    async () => {
      successToast(await log({ visited, note, images: photos }));
      setPhotos([]);
      setVisit((before) => before + 1);
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return (
    <>
      <Section>
        <Text role="heading" style={styles.name}>
          {dealerName(dealer)}
        </Text>
        <Text style={styles.text}>{address}</Text>
      </Section>
      <Section style={styles.form}>
        <Text style={styles.label}>{QUESTION}</Text>
        <ChoiceButtons label={QUESTION} options={answers} value={visited} onChange={setChoice} />
        <Text style={styles.label}>Add Note</Text>
        <CustomInput value={note} placeholder="Note" multiline height={90} onChangeText={setNote} />
      </Section>
      <MediaManager
        // A picture that has failed belongs to its own visit.
        key={visit}
        part="photos"
        words={photoWords}
        media={{ photos, videos: [] }}
        uploads={{
          folder: `salesLeads/${email}/${id}`,
          takesAll: true,
          add: async (urls) => setPhotos((before) => [...before, ...urls.map((url) => ({ url }))]),
        }}
      />
      <UIButton text="Submit" size="large" loading={submit.busy} onPress={() => submit.run()} />
      <History query={query} />
      <WaitCover visible={submit.busy} label="Saving" />
    </>
  );
}

const styles = StyleSheet.create({
  name: { ...Texts.title, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.darkText },
  form: { gap: 10 },
  label: { ...Texts.heading, color: Colors.darkText },
});
