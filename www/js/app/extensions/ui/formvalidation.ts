/** Checks forms against the rules of their model, its `validation`, and says in a popup what is wrong. */
import $ from 'jquery';
import { result } from 'underscore';
import type { Values } from '../../../common/device_record.ts';
import type { Extension } from '../../imra/extensions.ts';
import { problemOf, problemsOf, type Rules } from '../../libs/validation.ts';
import { Model, type View } from '../../plugins/view.overrides.ts';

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

type Hooks = 'valid' | 'invalid' | 'preValidationValid' | 'preValidationInvalid' | 'defaultInvalid';

export interface ValidationOptions extends Partial<Pick<FormValidation, Hooks>> {
  model?: Model;
  /** Checks nothing before `validate` is called. */
  noPreValidation?: boolean;
}

/** How long a person has to pause before what they entered is checked. */
const PAUSE = 500;

export class FormValidation {
  declare view: View;
  declare model: Model;

  /**
   * An element's name is that of its attribute. Before `validate`, type 1 checks a field that is typed in, and
   * type 2 a `.validation-btn` that is pressed.
   */
  bind(view: View, options: ValidationOptions = {}, type = 1): void {
    Object.assign(this, options, { view, model: view.model ?? options.model });
    if (options.noPreValidation) return;
    const rules = rulesOf(this.model);
    const $named = view.$('[name]').filter((_, element) => element.getAttribute('name')! in rules);
    if (type === 1) this.checkOn('keyup', $named);
    if (type === 2 && $named.length) this.checkOn('click', view.$('.validation-btn'));
  }

  /** Checks the whole model. Gives nothing when all is right. */
  validate(): Values | undefined {
    const problems = this.model.validate() as Record<string, string> | undefined;
    for (const name of Object.keys(rulesOf(this.model)))
      if (problems?.[name]) this.invalid(this.view, name, problems[name]);
      else this.valid(this.view, name);
    return problems;
  }

  valid(_view: View, _name: string): void {}

  invalid(view: View, name: string, message: string): void {
    this.defaultInvalid(view, name, message);
  }

  preValidationValid(_view: View, _name: string, _message: string, _element: HTMLElement): void {}

  preValidationInvalid(view: View, name: string, message: string, _element: HTMLElement): void {
    this.defaultInvalid(view, name, message);
  }

  defaultInvalid(view: View, _name: string, message: string): void {
    new view.sandbox.dom.Alert({ title: '', message });
  }

  private checkOn(event: 'keyup' | 'click', $elements: JQuery): void {
    for (const element of $elements.not('.isValidating').addClass('isValidating')) {
      let pause: ReturnType<typeof setTimeout>;
      $(element).on(event, () => {
        clearTimeout(pause);
        pause = setTimeout(() => this.check(element), PAUSE);
      });
    }
  }

  private check(element: HTMLElement): void {
    const name = element.getAttribute('name') ?? '';
    const message = this.model.preValidate(name, $(element).val());
    if (message) this.preValidationInvalid(this.view, name, message, element);
    else this.preValidationValid(this.view, name, message, element);
  }
}

export const formValidation: Extension = {
  name: 'formvalidation',
  initialize({ sandbox }) {
    Object.assign(Model.prototype, checks);
    sandbox.FormValidation = FormValidation;
  },
};
