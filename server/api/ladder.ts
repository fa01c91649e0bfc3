/*
 * Answers what a creator sees of the ladder and lets them into rooms by three ways: starting one,
 * joining a recommended one, or following an invitation. Each way checks its reasons for a refusal
 * in a fixed order, and the first that holds decides the code. All three then end in climb.play,
 * which gives the person a room of their own; the latter two also pass the owner of the room that
 * they came by. The rooms live in the world's people, so every request sees what earlier ones
 * changed.
 */
import { Hono } from 'hono';
import { type LevelUserInfo, OPEN_LEVEL, type RecommendedRoom, RoomStatus } from '@/prizes/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { Person } from '../world/Person';
import type { Room } from '../world/Room';
import { DAY } from '../world/time';
import type { World } from '../world/World';

const { running, done, won, lost } = RoomStatus;

/** The ladder of prizes, and the ways into a room of it. */
export function ladder({ levels, people }: World) {
  const roomsOfOthers = (person: Person) =>
    people.filter((other) => other !== person).flatMap(({ climb }) => climb.rooms);

  return new Hono<Api>()
    .get('/list', (c) => answerPage(c, levels))
    .get('/user_info', (c) => {
      // Without an inviter the id is 0, and the undefined name and picture are left out of the
      // JSON.
      const { inviter } = signedIn(c).climb;
      const info: LevelUserInfo = {
        upperUserId: inviter?.id ?? 0,
        upperTiktokUserName: inviter?.profile.tiktok,
        upperUserHead: inviter?.profile.head,
      };
      return answer(c, info);
    })
    .get('/room_list', (c) => {
      const { levelId, sort } = c.req.query();
      // No levelId, or an empty one, means every level. The filter also makes a new array, so the
      // sort below can't reorder the person's own rooms.
      const rooms = signedIn(c).climb.rooms.filter(({ level }) => !levelId || level.id === Number(levelId));
      if (sort === '2') rooms.sort((a, b) => Number(b.level.award) - Number(a.level.award));
      return answerPage(
        c,
        rooms.map(({ info }) => info),
      );
    })
    .get('/recommend_room_list', (c) => {
      // A missing levelId becomes NaN, which equals no level, and the list stays empty.
      const levelId = Number(c.req.query('levelId'));
      const rooms = roomsOfOthers(signedIn(c)).filter(({ level }) => level.id === levelId);
      return answerPage(c, rooms.map(asRecommended).sort(mayJoinFirst));
    })
    .post('/create_room', async (c) => {
      const { climb } = signedIn(c);
      const { levelId } = await c.req.json();
      // Compared strictly, so the id has to come as a number. An unknown level is refused only
      // after the checks for inviter and running room.
      const level = levels.find(({ id }) => id === levelId);
      if (!climb.inviter) throw new Refusal(100200, 'Nobody has invited you yet');
      if (climb.current) throw new Refusal(109903, 'You are in a running room');
      if (!level || !climb.mayPlay(level)) throw new Refusal(100201, 'The level is not open to you');
      return answer(c, climb.play(level).info);
    })
    .post('/join_room', async (c) => {
      const person = signedIn(c);
      const { roomId } = await c.req.json();
      // The person's own rooms aren't searched, so asking for one is answered as if the room were
      // over.
      const room = roomsOfOthers(person).find(({ id }) => id === roomId);
      if (!room || room.status !== running) throw new Refusal(100305, 'The room is over');
      const { current } = person.climb;
      if (current) throw new Refusal(current.level === room.level ? 100303 : 109903, 'You are in a running room');
      if (room.isFull) throw new Refusal(100306, 'The group is full');
      return answer(c, person.climb.play(room.level, room.owner).info);
    })
    .get('/room_info_by_token', (c) => answer(c, invitingRoom(c.req.query('token'))?.info))
    .post('/join_room_by_token', async (c) => {
      const person = signedIn(c);
      const { token } = await c.req.json();
      const room = invitingRoom(token);
      if (!room) throw new Refusal(100401, 'There is no such invitation');
      const code = refusalOf(person, room);
      if (code) throw new Refusal(code, 'The invitation is not for you');
      // Set only once nothing speaks against the invitation, so a refused attempt doesn't use up a
      // link that works once.
      room.linkWasUsed = true;
      return answer(c, person.climb.play(room.level, room.owner).info);
    });

  function invitingRoom(token?: string) {
    // Searches the asker's own rooms too; otherwise following one's own link would look like an
    // unknown token instead of getting its own code.
    return people.flatMap(({ climb }) => climb.rooms).find((room) => room.token === token);
  }
}

/** Why somebody can't follow an invitation. */
function refusalOf(person: Person, room: Room) {
  const { climb } = person;
  const { level, status, members } = room;
  // Either a room of their own at this level, whatever its status, or membership in the inviting
  // group.
  const hasJoined = climb.roomOf(level) || members.some((member) => member.person === person);
  // The order is the priority. A used one-time link to a lost room gives 100403, not 100404, and
  // somebody in a running room who follows a stranger's link gets 100400 before 109903.
  const reasons: [code: number, holds: unknown][] = [
    [100402, room.owner === person],
    [100403, level.tokenValidCount === 1 && room.linkWasUsed],
    [100404, status === lost],
    [100405, status === done],
    [100407, status === won],
    [100408, level.status !== OPEN_LEVEL],
    [100406, hasJoined],
    [100400, climb.inviter && climb.inviter !== room.owner],
    [109903, climb.current],
    [100409, room.isFull],
  ];
  // Undefined when no reason holds, which the caller takes as leave to go on.
  return reasons.find(([, holds]) => holds)?.[0];
}

function asRecommended(room: Room): RecommendedRoom {
  const { owner, info, level, startedAt } = room;
  return {
    id: room.id,
    userHead: owner.profile.head,
    tiktokUserName: owner.profile.tiktok,
    followers: owner.followers,
    isInitRoom: startedAt > Date.now() - DAY,
    estimatedGmv: info.estimatedGmv,
    actualGmv: info.actualGmv,
    targetGmv: level.targetGmv,
    roomUserCount: info.roomUserCount,
    maxRoomUserCount: level.maxRoomUserCount,
    status: info.status,
  };
}

/**
 * Ascending by status number, so running must keep the lowest one. Rooms of equal status stay in
 * the order in which they were found.
 */
const mayJoinFirst = (a: RecommendedRoom, b: RecommendedRoom) => a.status - b.status;
