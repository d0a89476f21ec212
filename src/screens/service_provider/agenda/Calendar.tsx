import Ionicons from '@expo/vector-icons/Ionicons';
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { UIButton } from '@/components/buttons/UIButton';
import { SwipeTabs } from '@/components/lists/SwipeTabs';
import { choiceKeys } from '@/platform/keys';
import { Colors } from '@/theme';

import { dayKey } from './bookings';
import { styles } from './Calendar.styles';
import { canBeChosen, monthsUntil, weekAround, weekNumber, weeksOf } from './month';

interface CalendarProps {
  /** As `dayKey` writes it. */
  day: string;
  onChange: (day: string) => void;
}

/** The chosen day's week, which unfolds to months that a swipe turns. */
export function Calendar({ day, onChange }: CalendarProps) {
  const today = dayjs();
  const months = monthsUntil(today).map((month) => ({ value: dayKey(month) }));
  const monthOf = (of: Dayjs) => dayKey(of.startOf('month'));
  const [unfolded, setUnfolded] = useState(false);
  const [turned, setTurned] = useState(monthOf(today));
  const month = unfolded ? turned : monthOf(dayjs(day));
  const place = months.findIndex(({ value }) => value === month);

  const choose = (next: Dayjs) => {
    onChange(dayKey(next));
    setTurned(monthOf(next));
  };
  const fold = () => {
    setUnfolded(!unfolded);
    setTurned(monthOf(dayjs(day)));
  };
  const turn = (label: string, icon: 'chevron-back' | 'chevron-forward', to?: { value: string }) =>
    unfolded &&
    to && (
      <CardButton label={label} onPress={() => setTurned(to.value)}>
        <Ionicons name={icon} size={20} color={Colors.labelColor} />
      </CardButton>
    );

  const weeks = unfolded ? weeksOf(dayjs(month)) : [weekAround(dayjs(day))];
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <View style={styles.side}>{turn('Last month', 'chevron-back', months[place - 1])}</View>
        <Text role="heading" aria-live="polite" style={styles.month}>
          {dayjs(month).format('MMMM YYYY')}
        </Text>
        <View style={styles.side}>{turn('Next month', 'chevron-forward', months[place + 1])}</View>
        <UIButton
          text="Today"
          type="outline"
          size="small"
          containerStyle={styles.today}
          disabled={day === dayKey(today) && month === monthOf(today)}
          onPress={() => choose(today)}
        />
      </View>
      <SwipeTabs
        options={months}
        value={month}
        onChange={setTurned}
        disabled={!unfolded}
        style={styles.weeks}
      >
        <View style={styles.week}>
          <View style={styles.number} />
          {weeks[0]?.map((weekday) => (
            <Text key={weekday.day()} style={styles.weekday}>
              {weekday.format('ddd')}
            </Text>
          ))}
        </View>
        {weeks.map((week) => (
          <Week
            key={dayKey(week[0]!)}
            week={week}
            month={unfolded ? dayjs(month) : undefined}
            chosen={day}
            choose={choose}
          />
        ))}
      </SwipeTabs>
      <Pressable
        role="button"
        aria-label={unfolded ? 'Show the week' : 'Show the month'}
        aria-expanded={unfolded}
        style={styles.knob}
        onPress={fold}
      >
        <Ionicons name={unfolded ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.lightText} />
      </Pressable>
    </View>
  );
}

interface WeekProps {
  week: Dayjs[];
  /** Days of other ones are drawn lighter. */
  month?: Dayjs;
  chosen: string;
  choose: (day: Dayjs) => void;
}

const Week = ({ week, month, chosen, choose }: WeekProps) => (
  <View style={styles.week}>
    <Text aria-label={`Week ${weekNumber(week)}`} style={styles.number}>
      {weekNumber(week)}
    </Text>
    <View role="radiogroup" aria-label={`Days of week ${weekNumber(week)}`} style={styles.days}>
      {week.map((day) => {
        const isChosen = dayKey(day) === chosen;
        const disabled = !canBeChosen(day, dayjs());
        const isFaint = disabled || (month && !day.isSame(month, 'month'));
        return (
          <Pressable
            key={dayKey(day)}
            role="radio"
            aria-label={day.format('dddd, D MMMM YYYY')}
            aria-checked={isChosen}
            disabled={disabled}
            style={[styles.day, isChosen && styles.chosen]}
            onPress={() => choose(day)}
            {...choiceKeys(() => !disabled && choose(day))}
          >
            <Text style={[styles.date, isFaint && styles.faint, isChosen && styles.chosenDate]}>
              {day.date()}
            </Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);
