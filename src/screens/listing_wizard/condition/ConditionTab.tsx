import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { Text, View, type ScrollView } from 'react-native';

import { required } from '@/api/errors';
import type { ConditionQuestion, ConditionQuestions, Figure } from '@/api/records';
import { conditionQuestions } from '@/api/records/condition';
import { publicApi } from '@/api/request';
import { FormScroll } from '@/components/fields/FormScroll';
import { Section } from '@/components/page/Section';
import { Loaded } from '@/components/states/Loaded';
import { isAnswered, isSame, savedAnswer, shownQuestions, toSave, type Answer } from '@/kits/listing/answers';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { wasOnline } from '@/utils/listingStatus';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { styles } from './ConditionTab.styles';
import { Question } from './Question';

/** The questions are those of the time when the listing was made. */
async function readQuestions(date?: Figure, vehicleType?: string) {
  return required(conditionQuestions(await publicApi.get('car/conditions', { date, vehicleType })));
}

/** What state the vehicle is in, by a list of questions. */
export function ConditionTab(props: TabProps) {
  const { createdAt, vehicle_type } = props.listing;
  const query = useQuery({
    queryKey: ['condition questions', createdAt, vehicle_type],
    queryFn: () => readQuestions(createdAt, vehicle_type),
    meta: { errorToast: "Couldn't get conditions" },
  });
  return <Loaded query={query}>{(questions) => <Questions questions={questions} {...props} />}</Loaded>;
}

function Questions({
  questions,
  listing: car,
  user,
  save,
  onNext,
}: TabProps & { questions: ConditionQuestions }) {
  const [given, setGiven] = useState<Record<string, Answer>>({});
  const answerTo = (question: ConditionQuestion) => given[question._id] ?? savedAnswer(question, car);
  const shown = shownQuestions(questions);
  const missing = shown.find((question) => !isAnswered(question, answerTo(question)));
  const changed = shown.some((question) => !isSame(answerTo(question), savedAnswer(question, car)));
  const isLocked = user.role === 'user' && wasOnline(car.status);

  const page = useRef<ScrollView>(null);
  const contents = useRef<View>(null);
  const missingBox = useRef<View>(null);
  const showMissing = () =>
    missingBox.current?.measureLayout(contents.current!, (_left, y) =>
      page.current?.scrollTo({ y, animated: true }),
    );

  const submit = useAction(
    async () => {
      if (missing) {
        showMissing();
        return errorToast('Please confirm all');
      }
      const conditions = questions.list.map((question) => toSave(question, answerTo(question), car));
      await save('conditions', { conditions });
      successToast('Car conditions updated.');
      const event = { conditions, operation: 2 };
      logEvent(SellEvents.SELL_CAR_CONDITION, ScreenNames.SELL_CAR_UPLOAD_CONDITION, event);
      onNext();
    },
    () => errorToast('Something went wrong'),
  );

  return (
    <>
      <FormScroll ref={page} contentContainerStyle={styles.page}>
        <View ref={contents}>
          <Section title="Condition">
            <Text style={styles.hint}>
              The following questions help the buyer better understand the state that your vehicle is in.
            </Text>
            {questions.aggregations.categories.buckets.length === 0 && (
              <Text style={styles.hint}>No Vehichle & Conditions</Text>
            )}
            {shown.map((question) => (
              <Question
                key={question._id}
                ref={question === missing ? missingBox : undefined}
                question={question}
                answer={answerTo(question)}
                onChange={(answer) => setGiven((before) => ({ ...before, [question._id]: answer }))}
              />
            ))}
          </Section>
        </View>
      </FormScroll>
      <WizardBar
        ready={!missing}
        unsaved={!isLocked && changed}
        disabled={isLocked}
        loading={submit.busy}
        onAction={submit.run}
      />
    </>
  );
}
