/** Packs the scripts that appliances run their rules with into the file that the app sends them. */
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

const folder = new URL('../www/js/app/mixins/appliance/rulesTemplate/', import.meta.url);

const templates = ['do', 'do_if', 'do_unless'].map(id => {
  const lines = readFileSync(new URL(`${id}.script`, folder), 'base64').match(/.{1,60}/g) ?? [];
  const block = [`begin-base64 644 ${id}`, ...lines, '===='].join('\n');
  // The digest covers a last line feed that isn't sent.
  const digest = createHash('md5').update(`${block}\n`).digest('hex');
  return `  <template>
    <id>${id}</id>
    <description>template description</description>
    <min_version>1</min_version>
    <max_version>2</max_version>
    <body><![CDATA[FMT=01, MD5='${digest}'\n${block}]]></body>
  </template>\n`;
});

writeFileSync(
  new URL('template.xml', folder),
  `<templates action="SetTemplates">\n${templates.join('')}</templates>\n`,
);
