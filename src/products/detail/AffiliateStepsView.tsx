/*
 * Hands four fixed steps, each a bundled picture and a translation key, to PictureSteps.
 */
import { PictureSteps } from '@/ui/display/PictureSteps';

/**
 * The order here is the order handed on. "as const" keeps the keys as literal types.
 */
const steps = [
  { picture: require('@/res/good/step1.png'), text: 'goods.copyUrl' },
  { picture: require('@/res/good/step2.png'), text: 'goods.addProduct' },
  { picture: require('@/res/good/step3.png'), text: 'goods.shortVideo' },
  { picture: require('@/res/good/step4.png'), text: 'goods.generateCommission' },
] as const;

/** From the product's link to the first commission. */
export const AffiliateStepsView = () => <PictureSteps steps={steps} />;
