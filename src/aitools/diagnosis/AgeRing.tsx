import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Text } from '@/ui/Text';
import { ArcGauge } from './ArcGauge';
import { shareOf } from './figures';
import { ShareView } from './ShareView';

type Props = {
  /** Of those below 25, below 35, and above, in hundredths of a percent. */
  rates: (number | undefined)[];
  isKnown: boolean;
};

const ages = [
  { name: '18-24', color: '#7ED3F6' },
  { name: '25-34', color: '#009AE0' },
  { name: '35+', color: '#005698' },
];

/** How old those are who watch. Each age begins where the one before it ends. */
export function AgeRing({ rates, isKnown }: Props) {
  const endOf = (index: number) => rates.slice(0, index + 1).reduce<number>((sum, rate) => sum + shareOf(rate), 0);
  const arcs = ages.map(({ color }, index) => ({ color, from: endOf(index - 1), to: endOf(index) }));
  return (
    <>
      <ArcGauge size={180} strokeWidth={18} trackColor="#EBEBEB" arcs={arcs}>
        <Text>{I18n.t('diagnosis.age')}</Text>
      </ArcGauge>
      <View style={styles.ages}>
        {ages.map(({ name, color }, index) => (
          <ShareView key={name} rate={rates[index]} name={name} color={isKnown ? color : undefined} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  ages: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
});
