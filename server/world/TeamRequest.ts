import type { Person } from './Person';
import { DAY } from './time';

/** So long a leader may think about it. */
const DAYS_TO_ANSWER = 3;

/** A creator asks to join a leader's team, or to leave it. */
export class TeamRequest {
  state: 'open' | 'granted' | 'granted by time' | 'refused' | 'lapsed' = 'open';

  constructor(
    readonly kind: 'joining' | 'leaving',
    readonly creator: Person,
    readonly leader: Person,
    public time = Date.now(),
    readonly id = creator.world.newId(),
  ) {}

  get isOpen() {
    return this.state === 'open';
  }

  grant(state: 'granted' | 'granted by time' = 'granted') {
    const { kind, creator, leader } = this;
    this.state = state;
    if (kind === 'joining') leader.team.add(creator);
    else leader.team.release(creator);
    leader.team.tell(creator, kind === 'joining' ? 'joined' : 'released');
  }

  refuse(state: 'refused' | 'lapsed' = 'refused') {
    this.state = state;
    this.leader.team.tell(this.creator, this.kind === 'joining' ? 'not accepted' : 'not released');
  }

  /**
   * A day passes. When nobody has answered in time, a member may leave, and a stranger may ask another leader.
   */
  moveOn(isRefused = false) {
    this.time -= DAY;
    if (!this.isOpen) return;
    const isLate = Date.now() - this.time >= DAYS_TO_ANSWER * DAY;
    if (isRefused) this.refuse();
    else if (isLate && this.kind === 'leaving') this.grant('granted by time');
    else if (isLate) this.refuse('lapsed');
  }
}
