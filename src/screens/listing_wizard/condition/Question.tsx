import type { Ref } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { ConditionQuestion } from '@/api/records';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { choose, type Answer } from '@/kits/listing/answers';
import { onKeys } from '@/platform/keys';

import { styles } from './ConditionTab.styles';

interface QuestionProps {
  ref?: Ref<View>;
  question: ConditionQuestion;
  answer: Answer;
  onChange: (answer: Answer) => void;
}

const yesOrNo = [
  { value: true, text: 'Yes' },
  { value: false, text: 'No' },
];

export function Question({ ref, question, answer, onChange }: QuestionProps) {
  const { question: text, hasSubQuestion, subQuestion, options = [] } = question._source;
  const press = (position: number) => onChange(choose(question, answer, position));
  return (
    <View ref={ref} style={styles.question}>
      <Text style={styles.text}>{text}</Text>
      {hasSubQuestion ? (
        <ChoiceButtons
          label={text}
          options={yesOrNo}
          value={answer.choice === true}
          onChange={(choice) => onChange({ ...answer, choice })}
        />
      ) : (
        <ChoiceButtons
          label={text}
          options={options.map(({ name }, value) => ({ value, text: name }))}
          value={answer.options[0]}
          onChange={press}
        />
      )}
      {hasSubQuestion && answer.choice && (
        <>
          <Text style={styles.text}>{subQuestion}</Text>
          <View role="group" aria-label={subQuestion} style={styles.tiles}>
            {options.map(({ name }, position) => {
              const isChosen = answer.options.includes(position);
              return (
                <Pressable
                  key={position}
                  role="checkbox"
                  aria-checked={isChosen}
                  style={[styles.tile, isChosen && styles.chosenTile]}
                  onPress={() => press(position)}
                  {...onKeys({ ' ': () => press(position) })}
                >
                  <Text style={styles.tileText}>{name}</Text>
                </Pressable>
              );
            })}
          </View>
        </>
      )}
    </View>
  );
}
