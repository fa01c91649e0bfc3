import { observer } from 'mobx-react';
import { Look, lookOf } from '@/ui/Look';
import { Loading } from './Loading';
import { LoadingSign } from './LoadingSign';

/** Draws `Loading` above everything else. */
export const LoadingHost = observer(
  () =>
    Loading.isShown && (
      <Look.Provider value={lookOf(Loading.note === 'dark')}>
        <LoadingSign />
      </Look.Provider>
    ),
);
