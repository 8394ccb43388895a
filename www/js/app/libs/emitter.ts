import Backbone from 'backbone';

/** The base of what has events like a model's, and no attributes. */
export const Emitter = class {} as unknown as new () => Backbone.Events;
Object.assign(Emitter.prototype, Backbone.Events);
