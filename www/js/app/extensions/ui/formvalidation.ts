/** Checks forms against the rules of their model, its `validation`, and says in a popup what is wrong. */
import { result } from 'underscore';
import type { Extension } from '../../imra/extensions.ts';
import { problemOf, problemsOf, type Rules } from '../../libs/validation.ts';
import { Model, type View } from '../../plugins/view.overrides.ts';

type Values = Record<string, unknown>;

declare module '../../plugins/model.ts' {
  interface Model {
    /** What is wrong with a value that isn't in the model yet, or "". */
    preValidate(name: string, value: unknown): string;
    /** Messages by name, or nothing when all is right. Checks the values given, or all that have rules. */
    validate(values?: Values, options?: unknown): unknown;
  }
}
declare module '../../imra/sandbox.ts' {
  interface Sandbox {
    FormValidation: typeof FormValidation;
  }
}

const rulesOf = (model: Model): Rules => result(model as { validation?: Rules }, 'validation') ?? {};

/** What every model can do, once the app has started. */
const checks: ThisType<Model> = {
  preValidate(name: string, value: unknown): string {
    return problemOf(rulesOf(this), name, value);
  },

  validate(values?: Values): Values | undefined {
    const rules = rulesOf(this);
    return values
      ? problemsOf(
          rules,
          values,
          Object.keys(values).filter(name => name in rules),
        )
      : problemsOf(rules, this.attributes);
  },
};

export interface ValidationOptions {
  model?: Model;
  /** Checks nothing before `validate` is called. */
  noPreValidation?: boolean;
  valid?: FormValidation['valid'];
  invalid?: FormValidation['invalid'];
}

/** How long a person has to pause before what they typed is checked. */
const TYPING_PAUSE = 500;

export class FormValidation {
  declare view: View;
  declare model: Model;

  /** Fields are found by their name, which is that of the attribute. Type 2 leaves them alone until `validate`. */
  bind(view: View, options: ValidationOptions = {}, type = 1): void {
    Object.assign(this, options, { view, model: view.model ?? options.model });
    if (type !== 1 || options.noPreValidation) return;
    for (const name of Object.keys(rulesOf(this.model))) {
      let pause: ReturnType<typeof setTimeout>;
      const $field = view.$(`[name="${name}"]:not(.isValidating)`).addClass('isValidating');
      const check = () => this.tell(name, this.model.preValidate(name, $field.val()));
      $field.on('keyup', () => {
        clearTimeout(pause);
        pause = setTimeout(check, TYPING_PAUSE);
      });
    }
  }

  /** Checks the whole model. Gives nothing when all is right. */
  validate(): Values | undefined {
    const problems = this.model.validate() as Record<string, string> | undefined;
    for (const name of Object.keys(rulesOf(this.model))) this.tell(name, problems?.[name] ?? '');
    return problems;
  }

  valid(_view: View, _name: string): void {}

  invalid(view: View, _name: string, message: string): void {
    new view.sandbox.dom.Alert({ message });
  }

  private tell(name: string, problem: string): void {
    if (problem) this.invalid(this.view, name, problem);
    else this.valid(this.view, name);
  }
}

export const formValidation: Extension = {
  name: 'formvalidation',
  initialize({ sandbox }) {
    Object.assign(Model.prototype, checks);
    sandbox.FormValidation = FormValidation;
  },
};
