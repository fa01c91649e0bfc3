/*
 * Edits one price range in a sheet, either typed into two fields or picked from chips. `chosen`
 * and `typed` exclude each other: typing clears the chip, and picking a chip empties the fields.
 * The owner hears nothing until the user saves, which refuses a reversed range, closes the sheet
 * and then hands over a single `PriceBand`.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { getPriceUnit } from '@/app/tools/money';
import { ResetButton } from '@/products/market/ResetButton';
import { Chip } from '@/ui/buttons/Chip';
import { MainButton } from '@/ui/buttons/MainButton';
import { RangeFields } from '@/ui/forms/RangeFields';
import { isReversed, type Range } from '@/ui/forms/ranges';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import type { PriceBand } from '../records';
import { ANY_PRICE, bandOf, choiceText, isSameBand, typedOf } from './priceRange';

type Props = {
  /** The usual ranges of the category. */
  bands: PriceBand[];
  price: PriceBand;
  onChange: (price: PriceBand) => void;
};

/** Where a price range is typed, or chosen among the usual ones. */
export function PriceSheet({ bands, price, onChange }: Props) {
  const close = useContext(CloseOverlay);
  const choices = [...bands, ANY_PRICE];
  // Keeps the object out of `choices` and not `price` itself, because the chips below compare by
  // identity.
  const [chosen, setChosen] = useState(choices.find((band) => isSameBand(band, price)));
  const [typed, setTyped] = useState<Range>(chosen ? {} : typedOf(price));

  const type = ({ min, max }: Range) => {
    // A minimum of 0 is kept as a missing one. The reset button comes here with `{}`: no chip is
    // chosen then, and saving gives 0 to `NO_LIMIT`.
    setTyped({ min: min || undefined, max });
    setChosen(undefined);
  };
  const choose = (band: PriceBand) => {
    setTyped({});
    setChosen(band);
  };
  const save = () => {
    if (isReversed(typed)) return Toast.info(I18n.t('aitools.priceTip'));
    // The change is passed on only if `close()` answers with a truthy value.
    if (close()) onChange(chosen ?? bandOf(typed));
  };

  return (
    <Sheet
      title={I18n.t('aitools.setPrice')}
      heading={<ResetButton onPress={() => type({})} />}
      foot={<MainButton title={I18n.t('save')} onPress={save} />}
    >
      <View style={styles.content}>
        <RangeFields before={getPriceUnit()} range={typed} onChange={type} />
        <View style={styles.choices}>
          {choices.map((band) => (
            <Chip
              key={choiceText(band)}
              radio
              text={choiceText(band)}
              chosen={band === chosen}
              onPress={() => choose(band)}
            />
          ))}
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
