import type { GoodsSku, SkuAttribute } from '../records';

/** What there is to choose from, such as the colours. */
export type AttributeGroup = { name: string; values: SkuAttribute[] };

/** The chosen value of each group, at the group's place. */
export type Choice = (string | undefined)[];

/** All attributes of the variants and their values, in the order in which they first appear. */
export function groupsOf(skuList: GoodsSku[]): AttributeGroup[] {
  const groups = new Map<string, Map<string, SkuAttribute>>();
  for (const attribute of skuList.flatMap(({ attributeList = [] }) => attributeList)) {
    const { name, valueName } = attribute;
    if (!name) continue;
    const values = groups.get(name) ?? new Map<string, SkuAttribute>();
    if (!values.has(valueName)) values.set(valueName, attribute);
    groups.set(name, values);
  }
  return [...groups].map(([name, values]) => ({ name, values: [...values.values()] }));
}

/** Where there is a single value, nobody has to choose it. */
export const firstChoice = (groups: AttributeGroup[]): Choice =>
  groups.map(({ values }) => (values.length === 1 ? values[0]?.valueName : undefined));

/** The variant that the choice leads to. */
export const chosenSku = (skuList: GoodsSku[], choice: Choice) =>
  skuList
    .filter(({ attributeList = [] }) => attributeList.every(({ valueName }, place) => valueName === choice[place]))
    .at(-1);

/** Whether a value of the group at `place` can be had together with what is chosen in the other one. */
export function isOffered(skuList: GoodsSku[], choice: Choice, place: number, valueName: string) {
  const other = choice[place === 0 ? 1 : 0];
  if (!other) return true;
  return skuList.some(({ attributeList = [] }) => {
    const values = attributeList.map((attribute) => attribute.valueName);
    return values.includes(valueName) && values.includes(other);
  });
}
