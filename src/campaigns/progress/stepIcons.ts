/** The signs of a campaign's steps: reviews that have ended, and those that are running or still to come. */
export const stepIcons = {
  passed: require('@/res/home/Mission/step_right.png'),
  failed: require('@/res/home/Mission/fail_img.png'),
  videos: require('@/res/home/Mission/video_icon_1.png'),
  online: require('@/res/home/Mission/video_icon_2_on.png'),
  onlineLater: require('@/res/home/Mission/video_icon_2.png'),
  bonus: require('@/res/home/Mission/video_icon_3_on.png'),
  bonusLater: require('@/res/home/Mission/video_icon_3.png'),
};
