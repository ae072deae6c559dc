import fs from 'node:fs';

const kinds = { string: 'a text', number: 'a number', object: 'a record' };

function kindOf(value) {
  if (!Array.isArray(value)) return kinds[typeof value];
  return value.every((item) => typeof item === 'string') ? 'a list of texts' : 'a list';
}

/** Without these nothing starts. Any other text may be empty, which means "none". */
const NEEDED = ['componentName', 'hosts.api'];

/**
 * A host's address as phones tell it: without a slash at its end, and without the port that its
 * scheme has anyway. Answers and pages are known by it.
 */
const plain = (address) =>
  /^https?:/i.test(address) && URL.canParse(address)
    ? new URL(address).href.replace(/\/$/, '')
    : 'https://…';

/** What is wrong with a setting, and with those within it. */
function faultsOf(name, wanted, given) {
  if (given === undefined || given === null) return `${name} is missing`;
  const kind = kindOf(wanted);
  if (kindOf(given) !== kind) return `${name} is not ${kind}`;
  if (kind === 'a record') {
    return Object.keys(wanted).flatMap((key) =>
      faultsOf(name ? `${name}.${key}` : key, wanted[key], given[key]),
    );
  }
  if (given === '') return NEEDED.includes(name) ? `${name} is empty` : [];
  const isSound = !name.startsWith('hosts.') || given === plain(given);
  return isSound ? [] : `${name} is to be written as ${plain(given)}`;
}

/** Names in `given` that nobody reads, such as those of earlier versions. */
const unread = (wanted, given, above = '') =>
  Object.entries(given).flatMap(([key, value]) => {
    if (!(key in wanted)) return above + key;
    return kindOf(value) === 'a record' ? unread(wanted[key], value, `${above}${key}.`) : [];
  });

/** A deployment's settings. Ends the process, with the reasons, when they can't be built in. */
export function readSettings(file) {
  const refuse = (why) => {
    console.error(`${file} ${why}`);
    process.exit(1);
  };
  let given;
  try {
    // Whoever unpacks an app reads what it holds: settings of earlier versions held secrets.
    given = JSON.parse(fs.readFileSync(file, 'utf8'), (name, value) =>
      name === 'secret' ? undefined : value,
    );
  } catch (error) {
    refuse(`cannot be read: ${error.message}`);
  }
  const wanted = JSON.parse(fs.readFileSync('deployment/settings.json', 'utf8'));
  const faults = [faultsOf('', wanted, given ?? {})].flat();
  if (faults.length) refuse(`cannot be built in:\n  ${faults.join('\n  ')}`);
  const extra = unread(wanted, given);
  if (extra.length) console.warn(`${file} has settings that nobody reads: ${extra.join(', ')}`);
  const bare = Object.keys(given.hosts).filter((name) => /^http:/.test(given.hosts[name]));
  if (bare.length) {
    console.warn(
      `Logins go in the clear to ${bare.join(', ')}, and no answer counts if such a host leads on to https`,
    );
  }
  return given;
}
