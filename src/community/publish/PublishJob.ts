import { makeAutoObservable } from 'mobx';
import { failureOf, NO_ANSWER, NOT_SENT, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import type { MediaFile } from '@/platform/PickedMedia';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { PostKind, type PublishBody } from '../records';
import { type NewPost, sizeOf } from './NewPost';
import { Silence, uploadMedia } from './uploadMedia';

/** Uploads the files of one post, one after the other, and publishes it: all in the name of the user who wrote it. */
export class PublishJob {
  /** What it is doing, or why it has ended. */
  state: TextKey = 'community.uploading';
  /** How many bytes of each file have gone. */
  private sent = new Map<MediaFile, number>();
  private readonly owner = UserModel.userInfo.userId;

  constructor(readonly post: NewPost) {
    makeAutoObservable(this, { post: false });
  }

  get percent() {
    const size = sizeOf([...this.post.media, this.post.cover]);
    return size > 0 ? Math.min(100, Math.round((100 * sumOf(...this.sent.values())) / size)) : 0;
  }

  /** Whether it is the present user's. */
  get isOwn() {
    return UserModel.userInfo.userId === this.owner;
  }

  /** Says whether the post was published. If not, the user knows why. */
  async run() {
    try {
      return await (this.post.kind === PostKind.video ? this.publishVideo() : this.publishPictures());
    } catch (failure) {
      if (failure instanceof Silence) return this.end('community.uploadFailed');
      const mayHaveArrived = failureOf(failure).code === NO_ANSWER;
      return this.end(mayHaveArrived ? 'error.mayHaveArrived' : 'community.publishFailed');
    }
  }

  /** A picture that can't be uploaded is left out. */
  private async publishPictures() {
    const uploaded = [];
    for (const picture of this.post.media) {
      const url = await this.upload(picture);
      if (url) uploaded.push({ url, picture });
    }
    const [first] = uploaded;
    if (!first) return this.end('community.uploadFailed');

    const isWhole = uploaded.length === this.post.media.length;
    if (isWhole) this.setState('community.uploadSuccess');
    const files = {
      resourceUrlList: uploaded.map(({ url }) => url),
      coverWidth: first.picture.width,
      coverHeight: first.picture.height,
    };
    return this.publish(files, isWhole ? 'community.publishSuccess' : 'community.somePublishSuccess');
  }

  private async publishVideo() {
    const { media, cover } = this.post;
    const [video] = media;
    const url = video && (await this.upload(video));
    if (!url) return this.end('community.videoUploadFailed');

    const coverUrl = cover && (await this.upload(cover));
    if (cover && !coverUrl) this.tell('community.photoUploadFailed');
    const { width, height } = (coverUrl && cover) || video;
    const files = {
      resourceUrlList: [url],
      coverUrl: coverUrl || stillOf(url, video),
      coverWidth: width,
      coverHeight: height,
      videoCoverWidth: video.width,
      videoCoverHeight: video.height,
    };
    return this.publish(files, 'community.publishSuccess');
  }

  private async publish(files: Omit<PublishBody, 'type' | 'content' | 'resourceType'>, success: TextKey) {
    const { kind, text } = this.post;
    this.checkOwner();
    await CommunityApi.publish({ type: 0, content: text, resourceType: kind, ...files });
    this.tell(success);
    return true;
  }

  /** Gives the public address, or nothing after the second failure. On a dead line the other files aren't tried. */
  private async upload(file: MediaFile) {
    let failure: unknown;
    for (let attempt = 0; attempt < 2; attempt++) {
      this.checkOwner();
      try {
        return await uploadMedia(file, (sent) => this.setSent(file, sent));
      } catch (next) {
        if (failure instanceof Silence && next instanceof Silence) throw next;
        failure = next;
      }
    }
  }

  /** Nothing is sent for somebody who has signed out, and nothing in the name of the next one. */
  private checkOwner() {
    if (!this.isOwn) throw new RequestFailure(NOT_SENT, 'Somebody else uses the application');
  }

  private setState(state: TextKey) {
    this.state = state;
  }

  private end(reason: TextKey) {
    this.setState(reason);
    this.tell(reason);
    return false;
  }

  /** Its owner may be on any page by now, also on the sign-in after the end of a session. No other user hears of it. */
  private tell(text: TextKey) {
    if (this.isOwn || !UserModel.isLogin) Toast.info(I18n.t(text));
  }

  private setSent(file: MediaFile, bytes: number) {
    this.sent.set(file, bytes);
  }
}

/** The object store takes it from the video. */
const stillOf = (url: string, { width, height }: MediaFile) =>
  `${url}?x-oss-process=video/snapshot,t_700,w_${width || 600},h_${height || 600},m_fast`;
