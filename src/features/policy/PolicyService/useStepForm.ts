import { standardSchemaResolver } from '@hookform/resolvers/standard-schema';
import { type DefaultValues, type Resolver, useForm } from 'react-hook-form';
import { z } from 'zod/v3';
import { openByName } from '@/state/navigation';
import { blanks, type FormStep, type LoanDraft, useLoanDraft } from './loanDraft';
import { stepOrder } from './loanSteps';

type Settings<Step extends FormStep> = {
  /** Without a schema, all values are valid. */
  schema?: z.ZodType;
  /** Values that override those entered earlier. */
  start?: Partial<LoanDraft[Step]>;
  /** The route parameters of the next screen. */
  handOn?: (values: LoanDraft[Step]) => object;
};

/** A step's form. "Next" saves its values to the draft and opens the next step. */
export function useStepForm<Step extends FormStep>(
  step: Step,
  { schema = z.unknown(), start, handOn }: Settings<Step> = {},
) {
  const form = useForm<LoanDraft[Step]>({
    resolver: standardSchemaResolver(schema as never, undefined, { raw: true }) as Resolver<LoanDraft[Step]>,
    defaultValues: { ...(useLoanDraft.getState()[step] ?? blanks[step]), ...start } as DefaultValues<LoanDraft[Step]>,
  });
  const next = form.handleSubmit((values) => {
    useLoanDraft.setState({ [step]: values });
    const following = stepOrder[stepOrder.indexOf(step) + 1] ?? 'Summary';
    openByName(following, handOn?.(values as LoanDraft[Step]));
  });
  return { ...form, next: () => void next() };
}
