import $ from 'jquery';

declare global {
  interface JQuery {
    /** Whether the first element holds more than it shows. */
    hasScrollBar(): boolean;
  }
}

$.fn.hasScrollBar = function (this: JQuery) {
  const [first] = this;
  return first !== undefined && first.scrollHeight > first.clientHeight;
};
