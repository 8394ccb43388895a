/** The rules that an appliance keeps and runs by itself. This is also the form in which the shell gets them. */
export interface EngineRule {
  /** Unique on the appliance. */
  id: string;
  name: string;
  /** The rule template that runs it: "do", "do_if" or "do_unless". */
  template: string;
  enabled: 'true' | 'false';
  min_version?: string;
  max_version?: string;
  parameters: Parameters;
}

/** The script by which an appliance runs the rules that name it. */
export interface RuleTemplate {
  id: string;
  description: string;
  min_version: string;
  max_version: string;
  body: string;
}

export interface Parameters {
  /** "sunday" to "saturday". */
  'when-days'?: string[];
  /** Seconds after midnight. */
  'when-time'?: string;
  /** Seconds from the start action to the done action. */
  'when-duration'?: string;
  /** Every group is a list of terms. */
  conditions?: { condition: Term[][] };
  'action-start'?: Action;
  'action-done'?: Action;
  'action-fail'?: Action;
}

export type Value = string | number | boolean;

/** The attributes that it sets, by name, and what it tells people's phones. */
export interface Action {
  notifications?: Notification[];
  [attribute: string]: Value | Notification[] | undefined;
}

export interface Notification {
  platform: 'BOTH' | 'ANDROID' | 'IOS';
  message: string;
  /** Attributes whose values are sent along. */
  replacements: string[];
}

export interface Term {
  /** An attribute's name. */
  key: string;
  /** A "!" before it means "anything but". */
  value: Value;
  /** How it joins the terms before it. */
  logic?: 'and' | 'or';
  /** Holds at the moment of the change only, not for as long as the attribute has the value. */
  method?: 'attribute_changes_to';
}
