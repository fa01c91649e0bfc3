import type { Person } from './Person';

/** The leader has let a creator into the team or out of it, or hasn't. */
export type Decision = {
  id: number;
  kind: 'joined' | 'not accepted' | 'released' | 'not released' | 'removed';
  /** The leader's name. */
  leader: string;
  time: number;
};

/** Whom a creator leads: nobody, at first. */
export class Team {
  members: Person[] = [];
  /** How many members there may be, this month and last, and how often it can be raised to the latter on trial. */
  limit = { now: 10, lastMonth: 10, raises: 3 };

  constructor(private readonly leader: Person) {}

  get hasRoom() {
    return this.members.length < this.limit.now;
  }

  /** Their former leaders lose them. */
  add(...members: Person[]) {
    for (const member of members) member.leader?.team.release(member);
    this.members.push(...members);
    for (const member of members) Object.assign(member, { leader: this.leader, joinedAt: Date.now() });
  }

  /** Lets a member go, whether they have asked for it or not. */
  release(member: Person) {
    this.members = this.members.filter((one) => one !== member);
    member.leader = undefined;
    member.profile.currentPct = 0;
    for (const request of member.world.requests)
      if (request.creator === member && request.kind === 'leaving' && request.isOpen) request.state = 'granted';
  }

  /** The leader is gone: nobody leads the members any more, and who has asked the leader for something learns that. */
  dissolve() {
    for (const member of this.members) this.release(member);
    for (const request of this.leader.world.requests)
      if (request.leader === this.leader && request.isOpen) request.refuse('lapsed');
  }

  /** Lets a creator know what has been decided about them. */
  tell({ decisions, world }: Person, kind: Decision['kind']) {
    decisions.unshift({ id: world.newId(), kind, leader: this.leader.profile.name, time: Date.now() });
  }
}
