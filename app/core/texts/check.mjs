// Says what is wrong with the files of the languages, in a form that the build understands: node check.mjs
// English is the list of all texts. A language without one of them breaks the build, unless the first line of its file says "unfinished".
import { readFileSync, readdirSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

const here = dirname(fileURLToPath(import.meta.url));
const root = join(here, '../../..');
const folder = join(here, 'languages');
const original = 'en-US';
const ending = '.texts';

// What friends say at home: the code puts these keys together from a name and a word.
const put = /^[A-Z][a-z]+(Hello|Tickles|Yummy)$/;

const read = language => {
    const file = join(folder, language + ending);
    const lines = readFileSync(file, 'utf8').split('\n');
    const texts = new Map();
    const isUnfinished = /unfinished/i.test(lines[0]);
    lines.forEach((line, i) => {
        if (!line.trim() || line.startsWith('#'))
            return;
        const [key, text, ...more] = line.split('|').map(cell => cell.trim());
        if (!text || more.length > 0)
            tell(file, i, 'error', `"${line}" is not a key, a "|" and a text`);
        else if (texts.has(key))
            tell(file, i, 'error', `${key} stands here twice`);
        else
            texts.set(key, { text, line: i });
    });
    return { file, texts, isUnfinished };
};

const english = read(original);
const offered = readFileSync(join(root, 'engine/Text/Locales.cs'), 'utf8');
for (const language of languages()) {
    const { file, texts, isUnfinished } = read(language);
    if (!offered.includes(`"${language}"`))
        tell(file, 0, 'error', `engine/Text/Locales.cs doesn't offer ${language}`);
    const missing = [...english.texts.keys()].filter(key => !texts.has(key));
    if (missing.length > 0)
        tell(file, 0, isUnfinished ? 'warning' : 'error', `${missing.length} texts are missing, such as ${missing.slice(0, 12).join(', ')}: write them in English where nobody speaks the language`);
    for (const [key, { text, line }] of texts) {
        const model = english.texts.get(key)?.text;
        if (model === undefined)
            tell(file, line, 'error', `nobody asks for ${key}`);
        else if (gaps(text) !== gaps(model))
            tell(file, line, 'error', `${key} must have the gaps of "${model}"`);
    }
}

const words = new Set(sources().flatMap(file => readFileSync(file, 'utf8').match(/\w+/g) ?? []));
// What parents read about a row of the home screen stands under its name, too.
for (const name of readFileSync(join(root, 'app/data/catalogue/series.list'), 'utf8').match(/^\w+/gm))
    words.add(`${name}_0`);
// SubjectName{subject} and the like: the code knows only how they begin.
for (const [key, { line }] of english.texts)
    if (!words.has(key) && !put.test(key) && !['SubjectName', 'Month', 'Achievement'].some(start => key.startsWith(start) && words.has(start)))
        tell(english.file, line, 'error', `nobody asks for ${key}`);

function languages() {
    return readdirSync(folder).filter(file => file.endsWith(ending)).map(file => file.slice(0, -ending.length)).filter(language => language !== original);
}

function gaps(text) {
    return (text.match(/\{[^}]*\}?/g) ?? []).sort().join(' ');
}

function sources() {
    return ['app', 'lobby', 'desktop', 'kits', 'contents'].flatMap(top => readdirSync(join(root, top), { recursive: true })
        .filter(file => /\.(cs|lectures|days|list)$/.test(file) && !file.endsWith('GlobalStringKeyDefine.cs')).map(file => join(root, top, file)));
}

function tell(file, line, kind, what) {
    console.log(`${relative(process.cwd(), file)}(${line + 1}): ${kind} TEXT1: ${what}.`);
}
