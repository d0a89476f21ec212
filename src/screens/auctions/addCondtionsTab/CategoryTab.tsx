import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { StarRating } from '@/components/fields/StarRating';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors, Fonts, Texts } from '@/theme';

import { answerQuestion, pressOption, rate, removePhoto, type Category, type Question } from './checklist';
import type { TabProps } from './Findings';
import { Options } from './Options';
import { PhotoSlot } from './PhotoSlot';

const report = (event: string) => logEvent(event, ScreenNames.ADD_CONDITION);

const marks = [
  {
    value: 'Good',
    text: 'Good',
    icon: () => <Ionicons name="checkmark-circle" size={20} color={Colors.green} />,
  },
  {
    value: 'Average',
    text: 'Average',
    icon: () => <Ionicons name="checkmark-circle" size={20} color={Colors.yellow} />,
  },
  { value: 'Bad', text: 'Bad', icon: () => <Ionicons name="remove-circle" size={20} color={Colors.red} /> },
] as const;

/** One category of the checklist, section by section. Each section shows the stars that the category has. */
export const CategoryTab = ({ category, ...tab }: TabProps & { category: Category }) =>
  category.list.map(({ title, list }) => (
    <View key={title} style={styles.section}>
      {category.isRatingExist && (
        <StarRating
          label={`${category.category}, stars`}
          value={category.rating}
          onChange={(stars) => tab.edit(rate(category.id, stars))}
        />
      )}
      <Text role="heading" style={styles.tag}>
        {title}
      </Text>
      {list.map((question, index) => (
        <QuestionBox key={index} category={category.id} section={title} question={question} {...tab} />
      ))}
    </View>
  ));

type QuestionBoxProps = TabProps & { category: Category['id']; section: string; question: Question };

function QuestionBox({ category, section, question, edit, askPhoto }: QuestionBoxProps) {
  const { question: text, keyword, options, choice, subQuestion, photo, image } = question;
  const press = (option: string, several: boolean) => {
    edit(pressOption({ category, section, keyword, option }, { several }));
    report(several ? 'edit_condition_mobile_click' : 'handle_option_selection_mobile_click');
  };
  return (
    <View style={styles.question}>
      <Text style={styles.text}>{text}</Text>
      <Options label={text} options={options} onPress={(name) => press(name, false)} />
      {question.optionRating && (
        <ChoiceButtons
          label={text}
          look="framed"
          options={marks}
          value={question.optionRatingValue}
          onChange={(optionRatingValue) => {
            edit(answerQuestion(category, text, { optionRatingValue }));
            report('handle_option_value_mobile_click');
          }}
        />
      )}
      <PhotoSlot
        label={text}
        photo={photo}
        image={typeof image === 'string' ? image : undefined}
        onAdd={() => askPhoto((taken) => answerQuestion(category, text, { photo: taken }))}
        onRemove={() => {
          edit(removePhoto(category, text));
          report('remove_image_mobile_click');
        }}
      />
      {choice && (
        <>
          <Text style={styles.text}>{subQuestion}</Text>
          <Options grid label={subQuestion} options={options} onPress={(name) => press(name, true)} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  tag: {
    ...Fonts.fontMedium,
    ...Fonts.sub2,
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    color: Colors.labelColor,
    backgroundColor: Colors.secondLightGray,
  },
  question: { gap: 10, paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: Colors.lightBackground },
  text: { ...Texts.text, ...Fonts.fontSemiBold, color: Colors.darkText },
});
