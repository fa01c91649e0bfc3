import { HttpHelper } from '@/app/http/HttpHelper';
import type { CheckResult } from './records';

export const DiagnosisApi = {
  /** The server begins to collect the figures when it is first asked. */
  check: () => HttpHelper.get<CheckResult | null>('/api/tiktok/check_result'),
};
