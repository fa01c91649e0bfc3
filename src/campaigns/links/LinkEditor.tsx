/*
 * Draws the form's state as one numbered list: first the works that were handed in, then the
 * inputs for further links. Typing goes straight back into the form, and since the component is an
 * observer, that renders it again. While the form is outdated, a button to try again stands in
 * place of the upload button, so nothing can be sent from here until the form is up to date.
 */
import { observer } from 'mobx-react';
import { I18n } from '@/app/I18n';
import { TryAgain } from '@/ui/loading/TryAgain';
import { SendButton } from '@/ui/overlays/SendButton';
import { CampaignNote } from '../CampaignNote';
import { canChange, type LinkForm } from './LinkForm';
import { LinkRow } from './LinkRow';
import { LinkSheet } from './LinkSheet';

type Props = { form: LinkForm; onUpload: () => Promise<boolean>; onTryAgain: () => void };

/** Takes links to a campaign's videos, and others for those that aren't accepted yet. */
export const LinkEditor = observer(({ form, onUpload, onTryAgain }: Props) => {
  // linkOf can be taken off the form like this only because the form binds its methods; otherwise
  // it would lose its this.
  const { works, added, newLinks, changedWorks, linkOf, isOutdated } = form;
  const hasChanges = newLinks.length + changedWorks.length > 0;
  const upload = <SendButton title={I18n.t('mission.upload')} disabled={!hasChanges} onPress={onUpload} />;
  return (
    <LinkSheet
      foot={
        <>
          {isOutdated ? <TryAgain onPress={onTryAgain} /> : upload}
          <CampaignNote />
        </>
      }
    >
      {works.map((work, index) => (
        <LinkRow
          key={work.id}
          number={index + 1}
          work={work}
          link={linkOf(work)}
          onChange={canChange(work) ? (link) => form.change(work, link) : undefined}
        />
      ))}
      {added.map((link, index) => {
        // Numbers go on after the works: with 2 works, the first input is number 3.
        const number = works.length + index + 1;
        return <LinkRow key={number} number={number} link={link} onChange={(link) => form.add(index, link)} />;
      })}
    </LinkSheet>
  );
});
