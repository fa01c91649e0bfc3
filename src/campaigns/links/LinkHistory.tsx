import type { TaskWork } from '../records';
import { LinkRow } from './LinkRow';
import { LinkSheet } from './LinkSheet';

/** The links that were handed in, to read and to copy. */
export const LinkHistory = ({ works }: { works: TaskWork[] }) => (
  <LinkSheet>
    {works.map((work, index) => (
      <LinkRow key={work.id} number={index + 1} work={work} link={work.video} />
    ))}
  </LinkSheet>
);
