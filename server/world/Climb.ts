import { OPEN_LEVEL, RoomStatus } from '@/prizes/records';
import type { Level } from './levels';
import type { Person } from './Person';
import { Room } from './Room';

/** A creator's way up the ladder of prizes. */
export class Climb {
  /** Newest first. */
  rooms: Room[] = [];
  /** Who has brought them. From then on they follow nobody else's invitations. */
  inviter?: Person;
  /** The numbers of the products in their TikTok showcase, and since when these are there. */
  showcase = new Map<number, number>();
  /** What they have gone to TikTok for: the server looks into the showcase within a day. */
  adding = new Set<number>();

  constructor(private readonly person: Person) {}

  get current() {
    return this.rooms.find(({ status }) => status === RoomStatus.running);
  }

  roomOf(level: Level) {
    return this.rooms.find((room) => room.level === level);
  }

  /** Levels are played in their order, each once. A lost one is tried again before the next, and some at any time. */
  mayPlay(level: Level) {
    const levels = this.person.world.levels.filter(({ status }) => status === OPEN_LEVEL);
    const place = levels.indexOf(level);
    const last = this.roomOf(level);
    const isPassed = levels.slice(place + 1).some((higher) => this.roomOf(higher));
    if (place < 0) return false;
    if (last || isPassed) return level.isAllowRepeatCreate || (last?.status === RoomStatus.lost && !isPassed);
    return place === 0 || !!this.roomOf(levels[place - 1] as Level)?.isDone;
  }

  /** Opens a room of their own. Whoever has invited them gets them into the group, if there is one of this level. */
  play(level: Level, inviter = this.inviter) {
    this.inviter = inviter;
    const group = inviter?.climb.roomOf(level);
    const isIn = group?.members.some(({ person }) => person === this.person);
    if (group?.status === RoomStatus.running && !group.isFull && !isIn) group.invite(this.person);

    const room = new Room(this.person, level);
    const [last] = this.rooms;
    if (last?.prize) for (const { person } of last.succeeded) room.invite(person); // who has won together stays together
    this.rooms.unshift(room);
    return room;
  }

  moveOn() {
    for (const id of this.adding) this.showcase.set(id, Date.now());
    this.adding.clear();
    for (const room of this.rooms) room.moveOn();
  }
}
