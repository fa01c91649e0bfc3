import { Component, createRef, type ReactElement } from 'react';
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { codeOf } from '@/app/requests/codeOf';
import { oneAtATime } from '@/app/requests/oneAtATime';
import type { CountedPage, PageQuery } from '@/app/requests/Pager';
import { LList } from '@/ui/lists/LList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { RootTop } from '@/ui/overlays/RootTop';
import { Toast } from '@/ui/overlays/Toast';
import type { BindRequest } from '../records';
import type { Reply } from '../TeamApi';
import { type Outcome, RequestRow } from './RequestRow';
import { RequestSheet } from './RequestSheet';

type Props<Request> = {
  page: Page;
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
  /** Tells the leader what came of their answer: 0 when it counts, else the server's code. */
  tell: (isAgree: boolean, code: number) => void;
};

/** What creators ask of the user, who leads a team or could. A press on a request leads to the answer. */
export class RequestList<Request extends BindRequest> extends Component<Props<Request>> {
  private list = createRef<LList<Request>>();

  render() {
    const { header, api, arrange } = this.props;
    return (
      <LList
        ref={this.list}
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
    RootTop.show(<RequestSheet request={request} title={question} agree={agree} onAnswer={answer} />);
  }

  /** The sheet has closed, and the spinner covers the rows: no request gets a second answer meanwhile. */
  _answer = oneAtATime(async (reply: Reply) => {
    const { page, answer, tell } = this.props;
    const code = await LoadingToast.during(codeOf(answer(reply)));
    if (reply.isAgree && !code) AppEventBus.activate('refreshTollanEvent');
    this.list.current?.renew();
    if (page.isFocused()) tell(reply.isAgree, code);
    else if (code) Toast.info(I18n.t('fail'));
  });
}
