import { Text, View } from 'react-native';

import { Colors } from '@/theme';
import { personName } from '@/utils/names';

import { canAnswerPrice } from '../negotiation';
import { AnswerButton } from './AnswerButton';
import { CardFrame, type CardProps } from './CardFrame';
import { styles } from './cards.styles';
import { isOwn } from './people';

/** The seller's price, or what the buyer says to it. */
export function ProposeBox({ message, index, chat }: CardProps) {
  const { talk, userType } = chat;
  const { subType, text } = message;
  const seller = userType === 'Seller' ? 'You have' : `${personName(talk.sellerData)} has`;
  const buyer =
    isOwn(message, chat) && message.userType === 'Buyer' ? 'You Have' : `${personName(talk.buyerData)} has`;
  const said = {
    propose: `${seller} made an offer of `,
    accept: `${buyer} accepted the offer of `,
    reject: `${buyer} rejected the offer of `,
  }[subType ?? 'propose'];

  return (
    <CardFrame message={message} chat={chat} title="Purchase Offer" icon="cash-outline" color={Colors.green}>
      <Text style={styles.text}>
        {said}
        <Text style={styles.strong}>₹{text}</Text>
      </Text>
      {!subType && userType === 'Buyer' && <PriceAnswer index={index} chat={chat} />}
    </CardFrame>
  );
}

function PriceAnswer({ index, chat }: Omit<CardProps, 'message'>) {
  const { busy, current, run } = chat.answers;
  const next = chat.talk.messages[index + 1]?.subType;
  const isRunning = (answer: 'accept' | 'reject') =>
    busy && current?.index === index && current.answer === answer;
  const state = { disabled: busy, past: !canAnswerPrice(chat.talk, index) };
  return (
    <View style={styles.buttons}>
      <AnswerButton
        text={next === 'accept' ? 'Accepted' : 'Accept'}
        kind="success"
        loading={isRunning('accept')}
        {...state}
        onPress={() => run({ index, to: 'price', answer: 'accept' })}
      />
      <AnswerButton
        text={next === 'reject' ? 'Rejected' : 'Reject'}
        type="outline"
        loading={isRunning('reject')}
        {...state}
        onPress={() => run({ index, to: 'price', answer: 'reject' })}
      />
    </View>
  );
}
