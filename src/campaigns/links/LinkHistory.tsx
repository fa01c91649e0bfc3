import { observer } from 'mobx-react';
import type { Works } from '../progress/Works';
import { LinkRow } from './LinkRow';
import { LinkSheet } from './LinkSheet';

/** The links that were handed in, to read and to copy. */
export const LinkHistory = observer(({ works }: { works: Works }) => (
  <LinkSheet>
    {works.list.map((work, index) => (
      <LinkRow key={work.id} number={index + 1} work={work} link={work.video} />
    ))}
  </LinkSheet>
));
