/*
 * Reads the JSON content synchronously, by paths relative to the working directory, and loads the
 * whole product catalogue once, on first import.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { SampleCountry } from './World';

type Texts = { id: string; th: string };
type Category = { key: string; category: Texts; subcategories: Texts[]; products: CatalogueProduct[] };

/** A product as `server/content/products` describes it, in the main unit of each country's money. */
export type CatalogueProduct = {
  key: string;
  subcategory: number;
  name: Texts;
  price: Record<SampleCountry, [lowest: number, highest: number]>;
  commissionPct: number;
  sold: number;
  monthly: number;
  stock: number;
  variants: { name: Texts; values: Texts[] }[];
  hashtags: string[];
  description: Texts;
};

/**
 * The type parameter is a promise by the caller: nothing checks the parsed JSON against it.
 */
export const readContent = <Content>(name: string): Content =>
  JSON.parse(readFileSync(`server/content/${name}.json`, 'utf8'));

/**
 * Sorting makes the order independent of the file system. The key comes last, so the file's name
 * wins over a key inside it.
 */
export const catalogue = readdirSync('server/content/products')
  .sort()
  .map((file) => file.replace('.json', ''))
  .map((key) => ({ ...readContent<Category>(`products/${key}`), key }));
