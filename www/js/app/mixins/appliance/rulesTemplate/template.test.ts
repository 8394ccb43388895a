import { md5 } from 'js-md5';
import { expect, test } from 'vitest';
import xml from './template.xml?raw';

const scripts = import.meta.glob<string>('./*.script', { query: '?raw', import: 'default', eager: true });

test('each template holds its script as it is now, under the digest that an appliance checks', () => {
  const templates = [...new DOMParser().parseFromString(xml, 'text/xml').querySelectorAll('template')];
  const ids = templates.map(template => template.querySelector('id')!.textContent);
  expect(ids).toEqual(['do', 'do_if', 'do_unless']);
  for (const [index, id] of ids.entries()) {
    const [header, ...block] = templates[index]!.querySelector('body')!.textContent.split('\n');
    expect(header).toBe(`FMT=01, MD5='${md5(`${block.join('\n')}\n`)}'`);
    expect(atob(block.slice(1, -1).join(''))).toBe(scripts[`./${id}.script`]);
  }
});
