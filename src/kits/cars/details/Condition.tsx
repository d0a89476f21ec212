import { useQuery } from '@tanstack/react-query';
import { Text, View } from 'react-native';

import { required } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { groupedQuestions } from '@/api/records/condition';
import { publicApi } from '@/api/request';
import {
  CONDITION_EXTERNAL,
  CONDITION_INTERNAL,
  CONDITION_KEY,
  CONDITION_LIGHT,
  CONDITION_MECHANICS,
  CONDITION_MODIFY,
} from '@/assets';
import { Image } from '@/components/media/Image';
import { Loaded } from '@/components/states/Loaded';

import { styles } from './Condition.styles';
import { disclosed, KEYS_AND_MORE } from './disclosures';
import { SellerInfo } from './SellerInfo';

const pictures: Partial<Record<string, number>> = {
  'External Condition': CONDITION_EXTERNAL,
  'Mechanical Condition': CONDITION_MECHANICS,
  Modifications: CONDITION_MODIFY,
  'Internal Condition': CONDITION_INTERNAL,
  'Active Dashboard lights': CONDITION_LIGHT,
  [KEYS_AND_MORE]: CONDITION_KEY,
};

async function fetchCatalogue() {
  const reply = await publicApi.get('car/conditions', { group: true });
  return required(groupedQuestions(reply.aggregations?.group_by_field?.buckets));
}

/** What the seller says about the car's condition, and who says it. */
export function Condition({ car }: { car: CarListing }) {
  const { conditions: answers = [], sellerDetails, additionalInfo } = car;
  const hasAnswers = answers.length > 0;
  const catalogue = useQuery({ queryKey: ['conditions'], queryFn: fetchCatalogue, enabled: hasAnswers });
  return (
    <View>
      <View style={styles.panel}>
        <Text role="heading" style={styles.title}>
          Vehicle Condition
        </Text>
        <Text style={styles.text}>
          The following conditions and modifications have been disclosed by the seller.
        </Text>
        <Loaded query={hasAnswers ? catalogue : { ...catalogue, data: [] }} isEmpty={() => false}>
          {(questions) => <Disclosures {...disclosed(questions, answers)} />}
        </Loaded>
      </View>
      <SellerInfo sellerInfo={sellerDetails} addtionalInfo={additionalInfo} />
    </View>
  );
}

const Disclosures = ({ categories, keys }: ReturnType<typeof disclosed>) => (
  <>
    {categories.map(({ category, points }) => (
      <Card
        key={category}
        title={category}
        rows={points.map(({ name, applies }) => [name, applies ? 'Yes' : 'No'])}
      />
    ))}
    <Card title={KEYS_AND_MORE} rows={keys.map(({ keyword, answer }) => [keyword, answer])} />
  </>
);

interface CardProps {
  title: string;
  rows: [name: string, answer: string][];
}

const Card = ({ title, rows }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      {pictures[title] && <Image source={pictures[title]} style={styles.picture} contentFit="contain" />}
      <Text role="heading" style={styles.category}>
        {title}
      </Text>
    </View>
    {rows.map(([name, answer], index) => (
      <View key={index} style={[styles.row, index > 0 && styles.line]}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.answer}>{answer}</Text>
      </View>
    ))}
  </View>
);
