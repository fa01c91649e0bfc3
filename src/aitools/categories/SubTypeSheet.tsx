/*
 * Lets the user tick sub types by id in a local list, and turns the ids back into records on
 * saving. The row for all is never stored among the ticked ids; it is worked out from their count
 * and added just for display.
 */
import { useState } from 'react';
import { I18n } from '@/app/I18n';
import { ChoiceList } from '@/ui/forms/ChoiceList';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import type { CategorySubType } from '../records';

type Props = { types: CategorySubType[]; chosen: CategorySubType[]; onChange: (chosen: CategorySubType[]) => void };

/** The row that ticks all others, or none of them. */
const ALL = 'all';

/** Where the user ticks the types of a category that interest them. */
export function SubTypeSheet({ types, chosen, onChange }: Props) {
  const ids = types.map(({ goodsTypeId }) => goodsTypeId);
  // Starts from `ids`, so a chosen type that isn't among `types` is dropped and can't upset the
  // count in `hasAll`.
  const [ticked, setTicked] = useState(ids.filter((id) => chosen.some(({ goodsTypeId }) => goodsTypeId === id)));
  // Without the first check, 0 of 0 would count as all ticked.
  const hasAll = ids.length > 0 && ticked.length === ids.length;

  const toggle = (row: number | typeof ALL) => {
    if (row === ALL) setTicked(hasAll ? [] : ids);
    else setTicked(ticked.includes(row) ? ticked.filter((id) => id !== row) : [...ticked, row]);
  };
  // Filters `types`, so the result has their order and not that of the ticking.
  const save = () => onChange(types.filter(({ goodsTypeId }) => ticked.includes(goodsTypeId)));

  return (
    <Sheet
      title={I18n.t('aitools.subCategory')}
      foot={<SheetButton title={I18n.t('save')} disabled={ticked.length === 0} onPress={save} />}
    >
      <ChoiceList<number | typeof ALL>
        choices={[
          { key: ALL, name: I18n.t('all') },
          ...types.map(({ goodsTypeId, goodsTypeName }) => ({ key: goodsTypeId, name: goodsTypeName })),
        ]}
        chosen={hasAll ? [ALL, ...ticked] : ticked}
        onChoose={toggle}
      />
    </Sheet>
  );
}
