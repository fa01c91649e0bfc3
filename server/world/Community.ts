import { readFileSync } from 'node:fs';
import { PostKind, type PublishBody } from '@/community/records';
import { readContent } from './catalogue';
import type { Person } from './Person';
import { Comment, Post } from './Post';
import { HOUR } from './time';
import type { World } from './World';

type Remark = {
  /** A place in the list of Indonesia's creators. */
  author: number;
  text: string;
  'hours ago': number;
};

type ListedPost = Remark & {
  kind: 'picture' | 'video';
  /** The names of its pictures in `server/content/art/community`. */
  show?: number[];
  /** The name of its video in `server/content/videos`. */
  video?: string;
  tags?: string[];
  'unknown size'?: boolean;
  likes: number;
  comments: (Remark & { replies: Remark[] })[];
};

/** Tips on one subject. Those that speak of coins pay them for each video. */
type Tip = { name: string; description: string; values: string[]; background: string; posts: number[] };

type Complaint = { person: Person; post: Post; reason: string; description: string };

/** What the creators of both countries share. Its posts were written in Indonesia. */
export class Community {
  /** Newest first. */
  posts: Post[] = [];
  readonly tips = readContent<Tip[]>('tips');
  /** What was answered to the questionnaire, by the number of the question. */
  answers = new Map<Person, Map<number, number[]>>();
  complaints: Complaint[] = [];
  private lastId = 1000;

  constructor({ people, hosts, startedAt }: World) {
    const timeOf = (remark: Remark) => startedAt - remark['hours ago'] * HOUR;
    const write = (remark: Remark, source: Post | Comment) =>
      new Comment(this.newId(), people[remark.author - 1] as Person, remark.text, timeOf(remark), source);

    this.posts = readContent<ListedPost[]>('community').map((listed, index) => {
      const author = people[listed.author - 1] as Person;
      const post = new Post(index + 1, author, timeOf(listed), bodyOf(listed, hosts.files), listed.tags, listed.likes);
      for (const remark of listed.comments) {
        const comment = write(remark, post);
        for (const reply of remark.replies) {
          const others = [comment, ...comment.replies].filter(({ author }) => author !== people[reply.author - 1]);
          comment.replies.push(write(reply, others.at(-1) ?? comment));
        }
        post.add(comment);
      }
      post.state = 'public';
      return post;
    });
  }

  newId() {
    return ++this.lastId;
  }

  /** What everybody may see. */
  get publicPosts() {
    return this.posts.filter(({ state }) => state === 'public');
  }

  /** The posts of a tip, by its number. */
  postsOf(tip: number) {
    return this.publicPosts.filter(({ id }) => this.tips[tip - 1]?.posts.includes(id));
  }
}

function bodyOf({ kind, show = [], video, text, ...listed }: ListedPost, files: string): Omit<PublishBody, 'type'> {
  const [first = 1] = show;
  const size = listed['unknown size'] ? {} : video ? { coverWidth: 540, coverHeight: 960 } : sizeOf(first);
  const content = { content: text, ...size };
  if (kind === 'picture') {
    return {
      ...content,
      resourceType: PostKind.pictures,
      resourceUrlList: show.map((name) => `${files}/community/${name}.svg`),
    };
  }
  const address = `${files}/videos/${video}`;
  return { ...content, resourceType: PostKind.video, resourceUrlList: [`${address}.mp4`], coverUrl: `${address}.jpg` };
}

function sizeOf(picture: number) {
  const drawing = readFileSync(`server/content/art/community/${picture}.svg`, 'utf8');
  const [, coverWidth, coverHeight] = drawing.match(/width="(\d+)" height="(\d+)"/) ?? [];
  return { coverWidth: Number(coverWidth), coverHeight: Number(coverHeight) };
}
