/*
 * Puts together a person's notifications anew for each request: first what leaders have decided
 * about them, then the general messages meant for them, in the language of the request. Both the
 * list and the unread count come from messagesOf, so they can't disagree. What has been read is
 * kept apart from the messages, as a set of ids per person in memory, which the update route adds
 * to. The set lasts as long as the routes made by one call of messages.
 */
import { type Context, Hono } from 'hono';
import type { MessageItem } from '@/app/messages/MessageApi';
import type { LinkedName } from '@/app/navigation/linkedPages';
import { answer, answerPage } from '../answer';
import { type Api, signedIn } from '../session';
import { readContent } from '../world/catalogue';
import type { Person } from '../world/Person';
import type { Decision } from '../world/Team';
import { formatTime } from '../world/time';
import type { World } from '../world/World';

type Texts = Pick<MessageItem, 'title' | 'content'>;
/**
 * The kind is the key into the targets below and has to match it exactly; an unmatched kind
 * becomes a message without a page that goes to everybody.
 */
type Message = { kind: string } & Record<'id' | 'th' | 'en', Texts>;

const HOUR = 3_600_000;

/** The tickers that show a message: that of the profile and those of the team homes. */
const MY_PAGE = 302;
const TEAM_HOME = 301;

/**
 * Creators start out unnotified: at grade 1 the message is left out, from grade 2 on it is shown.
 */
const hasLevelledUp = ({ profile }: Person) => profile.grade > 1;
const leads = ({ team }: Person) => team.members.length > 0;

/** Where a message leads, which ticker shows it, and who gets it. The others lead nowhere, and are for everybody. */
const targets: Record<string, { page?: LinkedName; params?: object; site?: number; isFor?: typeof leads }> = {
  'level-up': { page: 'Level', site: MY_PAGE, isFor: hasLevelledUp },
  'sample approved': { page: 'ApplyList' },
  'sample sent': { page: 'ApplyList' },
  'sample rejected with a reason': { page: 'ApplyList' },
  'sample video due': { page: 'ApplyList', site: MY_PAGE },
  'campaign accepted': { page: 'MyTaskListPage' },
  'campaign video approved': { page: 'MyTaskListPage' },
  'campaign video to correct': { page: 'MyTaskListPage', site: MY_PAGE },
  'new campaign': { page: 'CompaignPage', params: { minVersion: '9.9.9' } },
  'withdrawal paid': { page: 'MyIncomePage' },
  'withdrawal refused': { page: 'MyIncomePage' },
  'commission settled': { page: 'MyIncomePage' },
  'new member': { page: 'TollanPage', site: TEAM_HOME, isFor: leads },
  'member wants to join': { page: 'MemberApplyPage', params: { tabIndex: 1 }, isFor: leads },
  'member wants to leave': { page: 'MemberApplyPage', params: { tabIndex: 0 }, isFor: leads },
  'team goal reached': { page: 'TollanPage', site: TEAM_HOME, isFor: leads },
  'reward unlocked': { page: 'ActivityDetailPage', params: { roomId: 1 } },
  'fast-selling product': { page: 'MsgWebViewPage', params: { url: '/notice/7' } },
};

/** The page that tells a creator what a leader has decided. */
const DECISION_PAGES: Record<Decision['kind'], [action: LinkedName, pageType: number]> = {
  'not released': ['MsgTeamPage', 0],
  joined: ['MsgTeamPage', 1],
  released: ['RecommandTeamPage', 0],
  'not accepted': ['RecommandTeamPage', 1],
  removed: ['RecommandTeamPage', 2],
};

/**
 * Read once when the module loads, and keyed by the kind of decision, so each kind needs an entry
 * with at least English texts.
 */
const decisionTexts = readContent<Record<Decision['kind'], Omit<Message, 'kind'>>>('decisions');

/** How many messages nobody has read yet. */
const UNREAD = 7;

/** The creators' notifications, in the language that they read. */
export function messages(world: World) {
  const contents = readContent<Message[]>('messages');
  // An id is the message's position in the content plus 1, so moving messages there changes what
  // the read marks refer to.
  const ids = contents.map((_, index) => index + 1);
  // Keyed by the person object itself, not by an id, so people of different worlds never share
  // marks.
  const readByPerson = new Map<Person, Set<number>>();

  function readBy(person: Person) {
    // Whoever asks for the first time has read everything but the first seven: of ten messages, 8,
    // 9 and 10 are read, and 1 to 7 are not.
    const read = readByPerson.get(person) ?? new Set(ids.slice(UNREAD));
    // The new set has to be stored, or a mark added to it later would be lost with the next
    // request.
    readByPerson.set(person, read);
    return read;
  }

  function messagesOf(c: Context<Api>) {
    const person = signedIn(c);
    const read = readBy(person);
    // The cast only satisfies the types. The header may be missing or name another language, and
    // the texts then fall back to English.
    const language = c.req.header('lang') as 'id';
    // Decisions have no entry in the targets, so they get the profile's ticker here.
    const fromLeaders = person.decisions.map((decision) => ({ ...aboutDecision(decision, language), site: MY_PAGE }));
    const others = contents.flatMap((message, index) => {
      const { page, params, site, isFor } = targets[message.kind] ?? {};
      // Compares with false on purpose: without isFor the result is undefined, and the message
      // goes to everybody.
      if (isFor?.(person) === false) return [];
      const { title, content } = message[language] ?? message.en;
      // The id comes from the position before anybody is filtered out, so it stays the same when a
      // person gains a member or a grade. Times go back seven hours per message: the third is 14
      // hours older than the start.
      const item: MessageItem = {
        id: index + 1,
        title,
        content: content.replace('{level}', `${person.profile.grade}`),
        imgUrl: '',
        createTime: formatTime(world.startedAt - index * 7 * HOUR),
        readStatus: false,
        redirectUrl: page ? JSON.stringify({ action: page, params }) : '',
      };
      return { ...item, site };
    });
    // Here the real read status replaces the false that both kinds of message were built with.
    return [...fromLeaders, ...others].map((message) => ({ ...message, readStatus: read.has(message.id) }));
  }

  return new Hono<Api>()
    .get('/message/list', (c) => {
      const { site, readStatus } = c.req.query();
      // Without a site or a readStatus, that filter lets everything through. A readStatus of 1
      // keeps the read messages, any other value the unread ones.
      const found = messagesOf(c)
        .filter((message) => !site || message.site === Number(site))
        .filter((message) => !readStatus || message.readStatus === (readStatus === '1'));
      return answerPage(c, found);
    })
    .get('/message/unread_count', (c) =>
      answer(c, { totalCount: messagesOf(c).filter(({ readStatus }) => !readStatus).length }),
    )
    .post('/message/update_read_status', async (c) => {
      const { messageId } = await c.req.json();
      // A set compares strictly, so the id has to arrive as a number, as the list gave it out.
      readBy(signedIn(c)).add(messageId);
      return answer(c);
    });
}

function aboutDecision({ id, kind, leader, time }: Decision, language: 'id'): MessageItem {
  const { title, content } = decisionTexts[kind][language] ?? decisionTexts[kind].en;
  const [action, pageType] = DECISION_PAGES[kind];
  // The leader's name is put in by a function because a plain string would have patterns such as
  // $& in it interpreted.
  return {
    id,
    title,
    content: content.replace('{1}', () => leader),
    imgUrl: '',
    createTime: formatTime(time),
    readStatus: false,
    redirectUrl: JSON.stringify({ action, params: { pageType, userName: leader } }),
  };
}
