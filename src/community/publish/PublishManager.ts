import { makeAutoObservable, observableRef, when } from 'mobx';
import { beingSent } from '@/app/requests/beingSent';
import { pickedFiles } from '@/platform/pickedFiles';
import type { NewPost } from './NewPost';
import { PublishJob } from './PublishJob';

/** How long the user sees how it went, in milliseconds. */
const END = 1800;

/** Publishes one post at a time, wherever the user goes meanwhile. Nobody sees another's. */
class PublishStore {
  private current?: PublishJob = undefined;
  private failed?: PublishJob = undefined;

  constructor() {
    makeAutoObservable<PublishStore, 'current' | 'failed'>(this, { current: observableRef, failed: observableRef });
  }

  /** What is being published, or has just ended. */
  get job() {
    return this.current?.isOwn ? this.current : undefined;
  }

  /** The text of a post that couldn't be published. */
  get lostText() {
    return this.failed?.isOwn ? this.failed.post.text : '';
  }

  async publish(post: NewPost) {
    const job = new PublishJob(post);
    const files = pickedFiles(); // what is picked from now on belongs to the next post
    this.current = job;
    await beingSent.during(this.send(job));
    setTimeout(() => {
      this.close(job);
      for (const file of files) if (file.exists) file.delete();
    }, END);
  }

  forgetText() {
    this.failed = undefined;
  }

  private async send(job: PublishJob) {
    if (!(await job.run())) this.keepText(job);
  }

  private keepText(job: PublishJob) {
    this.failed = job;
    beingSent.during(when(() => !this.lostText)); // it would end with the application
  }

  private close(job: PublishJob) {
    if (this.current === job) this.current = undefined;
  }
}

export const PublishManager = new PublishStore();
