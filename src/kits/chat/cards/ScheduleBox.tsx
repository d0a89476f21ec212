import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { Colors } from '@/theme';
import { personName } from '@/utils/names';
import { scheduledClock } from '@/utils/schedule';

import { canAnswerSchedule } from '../negotiation';
import { AnswerButton } from './AnswerButton';
import { CardFrame, type CardProps } from './CardFrame';
import { styles } from './cards.styles';
import { partyOf, senderName } from './people';

interface ScheduleBoxProps extends CardProps {
  /** Opens the form for another date. */
  onReschedule: () => void;
  /** Where the card leads, below what it says. */
  links?: ReactNode;
}

/** A date that one side proposes, or what the other one says to it. */
export function ScheduleBox({ message, index, chat, onReschedule, links }: ScheduleBoxProps) {
  const { words } = chat.settings;
  const { methodType, userType, scheduleDate = '', scheduleTime = '', isDateConfirmed } = message;
  const isFromViewer = userType === chat.userType;
  const date = `${scheduleDate} at ${scheduledClock(scheduleTime)}`;
  const asks = methodType === 'propose' && !isFromViewer && !isDateConfirmed;

  return (
    <CardFrame
      message={message}
      chat={chat}
      sender={senderName(message, chat)}
      title={words.title}
      icon="calendar-outline"
      color={Colors.purple}
    >
      {methodType === 'accept' && <Dated text={words.agreed} date={date} />}
      {methodType === 'propose' && (
        <Dated
          text={`${isFromViewer ? 'You' : personName(partyOf(chat.talk, userType ?? 'Buyer'))} have ${words.requested}`}
          date={date}
        />
      )}
      {methodType !== 'accept' && methodType !== 'propose' && (
        <Text style={styles.text}>
          {isFromViewer ? 'You have rejected this schedule.' : `${userType} has rejected the schedule.`}
        </Text>
      )}
      <View style={styles.buttons}>
        {links}
        {asks && <ScheduleAnswer message={message} index={index} chat={chat} onReschedule={onReschedule} />}
      </View>
    </CardFrame>
  );
}

const Dated = ({ text, date }: { text: string; date: string }) => (
  <Text style={styles.text}>
    {text} <Text style={styles.strong}>{date}</Text>
  </Text>
);

function ScheduleAnswer({ message, index, chat, onReschedule }: Omit<ScheduleBoxProps, 'links'>) {
  const { busy, current, run } = chat.answers;
  const isRunning = (answer: 'accept' | 'reject') =>
    busy && current?.index === index && current.answer === answer;
  const state = { disabled: busy, past: !canAnswerSchedule(chat.talk, chat.userType, message) };
  return (
    <>
      <AnswerButton
        text="Accept"
        containerStyle={styles.accept}
        loading={isRunning('accept')}
        {...state}
        onPress={() => run({ index, to: 'schedule', answer: 'accept' })}
      />
      <ButtonPair style={styles.pair}>
        <AnswerButton text="Reschedule" {...state} onPress={onReschedule} />
        <AnswerButton
          text="Decline"
          type="outline"
          loading={isRunning('reject')}
          {...state}
          onPress={() => run({ index, to: 'schedule', answer: 'reject' })}
        />
      </ButtonPair>
    </>
  );
}
