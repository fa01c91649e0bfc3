/*
 * Handles requests to join or leave a team from the asking to the answer. A creator's request is
 * added to the requests of the world, where the leader finds it in a list and grants or refuses it
 * by id. The rules are tested when a creator asks, and those for joining partly again when the
 * leader approves, since things may have changed in between. The functions at the end turn a
 * request into the row that a list shows.
 */
import { type Context, Hono } from 'hono';
import type { BindRequest, UnbindRequest, UpperUserInfo } from '@/team/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { contributionOf, profileOf, teamRevenue } from '../world/memberRecords';
import type { Person } from '../world/Person';
import { figuresOf, periodOf } from '../world/statistics';
import { TeamRequest } from '../world/TeamRequest';
import { asLeader, rankedLeaders } from '../world/teamRecords';
import { DAY, formatTime, midnight } from '../world/time';
import type { World } from '../world/World';

/** How the states are numbered in the lists of those who want to join, and of those who want to leave. */
const STATUS = {
  joining: { open: 0, granted: 1, 'granted by time': 1, refused: 2, lapsed: 3 },
  leaving: { open: 0, granted: 1, 'granted by time': 2, refused: 3, lapsed: 4 },
};

/** So long a member has to stay. */
const DAYS_TO_STAY = 3;

/** Joining teams and leaving them: what creators ask, and what leaders answer. */
export function teamRequests(world: World) {
  const { people, requests } = world;
  // Both apply routes ask this before they add a request, so through them a creator has at most
  // one open request of each kind.
  const findOpen = (kind: TeamRequest['kind'], creator: Person) =>
    requests.find((request) => request.isOpen && request.kind === kind && request.creator === creator);

  function findAsked(c: Context<Api>, kind: TeamRequest['kind'], id: number) {
    const request = requests.find((request) => request.id === id && request.leader === signedIn(c));
    // An unknown id, the request of another leader, the wrong kind and a closed request all end in
    // the same refusal.
    if (request?.kind !== kind || !request.isOpen) throw new Refusal(500, 'This request has been answered');
    return request;
  }

  /** Newest first. */
  function answerRequests(c: Context<Api>, kind: TeamRequest['kind'], row: (request: TeamRequest) => BindRequest) {
    const { status, type } = c.req.query();
    // Type 1 lists the requests that the signed-in person has made, anything else those that they
    // have to answer as leader.
    const side = type === '1' ? 'creator' : 'leader';
    // The status arrives as text, so "0" counts as given and picks the open requests, while a
    // missing one shows all states. For joining, 1 covers both ways of being granted. For leaving,
    // 1 means granted by the leader and 2 granted by time.
    const found = requests
      .filter((request) => request.kind === kind && request[side] === signedIn(c))
      .filter(({ state }) => !status || STATUS[kind][state] === Number(status))
      .sort((a, b) => b.time - a.time);
    return answerPage(c, found.map(row));
  }

  return new Hono<Api>()
    .get('/team/upper_user_info', (c) => {
      const leader = people.find(({ id }) => id === Number(c.req.query('upperUserId')));
      const unbindStatus = Number(!!findOpen('leaving', signedIn(c)));
      // When nobody has this id, the answer succeeds but carries no leader.
      return answer(c, leader && { ...asLeader(leader), unbindStatus });
    })
    .get('/team/recommend_list', (c) => {
      const person = signedIn(c);
      const asked = findOpen('joining', person)?.leader;
      // Ranks are given after this filter, so they count only the leaders shown. If the person who
      // asks is second in the ranking, the third leader appears with rank 2. From the fourth shown
      // onwards the rank is 0.
      const leaders = rankedLeaders(world).filter((leader) => leader.leader && leader !== person);
      return answerPage(
        c,
        leaders.map(
          (leader, index): UpperUserInfo => ({
            ...asLeader(leader),
            rank: index < 3 ? index + 1 : 0,
            isBinding: leader === asked,
          }),
        ),
      );
    })
    .post('/team/bind_apply', async (c) => {
      const person = signedIn(c);
      const { upperUserId } = await c.req.json();
      // The comparison is strict, so an id sent as text finds nobody and ends in 1001.
      const leader = people.find(({ id }) => id === upperUserId);
      if (!leader) throw new Refusal(1001, 'There is no such leader');
      if (leader === person) throw new Refusal(110103, 'This is your own team');
      // Without this a leader could join the team of their own member, and the two would lead each
      // other.
      if (person.team.members.includes(leader)) throw new Refusal(110104, 'This is a member of yours');
      if (person.leader) throw new Refusal(110201, 'You are in a team already');
      if (findOpen('joining', person)) throw new Refusal(110202, 'You have asked another leader');
      if (!leader.team.hasRoom) throw new Refusal(110204, 'The team is full');
      requests.push(new TeamRequest('joining', person, leader));
      return answer(c);
    })
    .get('/team/bind_list', (c) => answerRequests(c, 'joining', c.req.query('type') === '1' ? asOwn : asJoining))
    .post('/team/bind_check', async (c) => {
      const { id, isAgree } = await c.req.json();
      const request = findAsked(c, 'joining', id);
      const { creator, leader } = request;
      if (!isAgree) request.refuse();
      else {
        // The creator may have found another leader since asking. The state is set before the
        // refusal is thrown, so the request stays closed although the call fails.
        if (creator.leader) {
          request.state = 'lapsed';
          throw new Refusal(110403, 'The creator has joined another team');
        }
        // This refusal and the next do not touch the request, so the leader can approve it later,
        // once the obstacle is gone.
        if (!leader.leader && !leader.leadsLeaders) throw new Refusal(110105, 'You have no leader yourself');
        if (!leader.team.hasRoom) throw new Refusal(110402, 'Your team is full');
        request.grant();
      }
      return answer(c);
    })
    .post('/team/unbind_apply', (c) => {
      const person = signedIn(c);
      // The leader is needed below as the addressee of the request, so somebody without a team is
      // turned away here.
      if (!person.leader || findOpen('leaving', person)) throw new Refusal(500, 'There is nothing to ask');
      // The time counts in milliseconds, not in calendar days: who joined 71 hours ago is refused,
      // who joined 72 hours ago is not.
      if (Date.now() - person.joinedAt < DAYS_TO_STAY * DAY) throw new Refusal(110502, 'You have only just joined');
      requests.push(new TeamRequest('leaving', person, person.leader));
      return answer(c);
    })
    .get('/team/unbind_list', (c) => answerRequests(c, 'leaving', asLeaving))
    .post('/team/unbind_check', async (c) => {
      const { id, isAgree } = await c.req.json();
      const request = findAsked(c, 'leaving', id);
      if (isAgree) request.grant();
      else request.refuse();
      return answer(c);
    });
}

/** "Monthly" means the last 30 days. */
const month = () => ({ start: midnight(30), end: Infinity });

/**
 * The quantity is taken over periodOf(0) but the revenue over the last 30 days. Rows for leaving
 * build on this too, and the kind of the request picks the right numbering of states.
 */
const asJoining = ({ id, kind, state, creator }: TeamRequest): BindRequest => ({
  ...profileOf(creator),
  id,
  status: STATUS[kind][state],
  salesQuantity: figuresOf(creator.ledger.entries, periodOf(0)).salesQuantity,
  estGmv: teamRevenue(creator, month().start),
});

/** The creator's own request names the leader. */
const asOwn = (request: TeamRequest) => ({ ...asJoining(request), userName: request.leader.profile.name });

/**
 * The coins are those that the creator brings to the leader named in the request, by the same 30
 * days as the revenue.
 */
const asLeaving = (request: TeamRequest): UnbindRequest => ({
  ...asJoining(request),
  createTime: formatTime(request.time),
  estCoin: contributionOf(request.creator, request.leader, 'all', month()).estimated,
});
