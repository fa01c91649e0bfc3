import { Component, type ReactElement } from 'react';
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import type { Showable } from '@/app/navigation/whenShown';
import type { CountedPage, PageQuery } from '@/app/requests/Pager';
import { submit } from '@/app/requests/submit';
import type { TextKey } from '@/i18n/Translations';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import type { BindRequest } from '../records';
import type { Reply } from '../TeamApi';
import { type Outcome, RequestRow } from './RequestRow';
import { RequestSheet } from './RequestSheet';

type Outcomes = {
  /** That of the request, once the answer counts. */
  status: number;
  success: TextKey;
  failure: TextKey;
};

type Props<Request> = {
  page: Showable;
  /** What the leader has to know, above the list. */
  header: ReactElement;
  api: (query: PageQuery) => Promise<CountedPage<Request>>;
  arrange?: (requests: Request[]) => Request[];
  /** What became of a request, by its status. One of status 0 waits for an answer. */
  outcomeOf: (status: number) => Outcome | undefined;
  /** What the sheet asks, and the button that agrees. */
  question: string;
  agree: string;
  answer: (reply: Reply) => Promise<unknown>;
  /** What comes of a yes, and of a no. */
  yes: Outcomes;
  no: Outcomes;
  /** What there is to say about certain refusals, by code, while the page is in sight. */
  explanations?: Record<number, () => void>;
};

/** What creators ask of the user, who leads a team or could. A press on a request leads to the answer. */
export class RequestList<Request extends BindRequest> extends Component<Props<Request>> {
  render() {
    const { page, header, api, arrange } = this.props;
    return (
      <PagedList
        navigation={page}
        header={header}
        api={api}
        arrange={arrange}
        placeholder={<RowPlaceholders />}
        renderItem={this._renderRequest}
      />
    );
  }

  _renderRequest = ({ item }: { item: Request }) => (
    <RequestRow request={item} outcome={this.props.outcomeOf(item.status)} onPress={() => this._show(item)} />
  );

  _show(request: Request) {
    const { question, agree } = this.props;
    const answer = (isAgree: boolean) => this._answer({ id: request.id, isAgree });
    PageOverlay.show(<RequestSheet request={request} title={question} agree={agree} onAnswer={answer} />);
  }

  _answer(reply: Reply) {
    const { page, api, answer, yes, no, explanations } = this.props;
    const { status, success, failure } = reply.isAgree ? yes : no;
    submit(page, {
      name: `request ${reply.id}`,
      content: reply.isAgree,
      send: () => answer(reply),
      hasArrived: async () => {
        const { list } = await api({ page: 1, limit: 100 });
        return list.some((request) => request.id === reply.id && request.status === status);
      },
      renew: () => reply.isAgree && AppEventBus.activate('teamChanged'),
      success: I18n.t(success),
      refusal: ({ code }) => {
        const explain = page.isFocused() && explanations?.[code];
        return explain ? void explain() : I18n.t(failure);
      },
    });
  }
}
