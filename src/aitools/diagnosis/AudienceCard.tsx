import { AgeRing } from './AgeRing';
import { GenderBar } from './GenderBar';
import { ResultCard } from './ResultCard';
import type { CheckResult } from './records';

/** Who watches the account's videos. Without the creator marketplace nobody knows, and all is grey. */
export function AudienceCard({ result }: { result: CheckResult }) {
  const { femaleRate, maleRate, ageRate1, ageRate2, ageRate3 } = result.creatorStatus ? result : nobody;
  const isKnown = !!result.creatorStatus;
  return (
    <ResultCard title="diagnosis.audience">
      <GenderBar rates={[femaleRate, maleRate]} isKnown={isKnown} />
      <AgeRing rates={[ageRate1, ageRate2, ageRate3]} isKnown={isKnown} />
    </ResultCard>
  );
}

const nobody: CheckResult = { femaleRate: 0, maleRate: 0, ageRate1: 0, ageRate2: 0, ageRate3: 0 };
