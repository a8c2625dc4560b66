// Fetches the pictures and the fonts, and packs them into the form in which the app opens them: node pack.mjs FOLDER
// pictures.index has a line for each picture (name, category, where its drawing starts, how long it is),
// pictures.pack all drawings one after the other. Pictures.g.cs names them for the compiler.
import { execSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, readFileSync, readdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const pictures = '@iconify-json/fluent-emoji-flat';
// The package names its licence without the text.
const licenceOfPictures = new URL('../build/packing/licences/MIT.txt', import.meta.url);
const fonts = {
    Baloo: 'baloo-2/600SemiBold/Baloo2_600SemiBold.ttf',
    BalooBold: 'baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
    Letters: 'quicksand/700Bold/Quicksand_700Bold.ttf',
    Jua: 'jua/400Regular/Jua_400Regular.ttf',
    Rounded: 'm-plus-rounded-1c/700Bold/MPLUSRounded1c_700Bold.ttf',
    Sans: 'noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
    Traditional: 'noto-sans-tc/700Bold/NotoSansTC_700Bold.ttf',
};

// Colours that mislead children: with its dark ears the polar bear passed for a panda.
// A peach had the orange of a tangerine, and a white flower was grey.
const recoloured = {
    'polar-bear': { '#9b9b9b': '#cfd8e6', '#636363': '#f3b9c8' },
    peach: { '#ff822d': '#ffa3a6', '#ff6723': '#f27f8e' },
    blossom: { '#d3d3d3': '#ece7fa' },
};

// Green and pink that are louder than all else in the app, and for children who see red and green alike hardly differ from grass.
const softened = { '#00d26a': '#2fbf6b', '#00f397': '#4fc97f', '#f70a8d': '#ee4f9a' };

// What comes out of an oven or is carried about doesn't burn: "unlit-birthday-cake" is the cake without flames.
const unlit = ['birthday-cake'];
const flame = /<path fill="#(fcd53f|ffb02e)"[^>]*>/g;

// An octopus has eight arms and a squid ten, and children count them. These are those on the left, drawn before the part of a colour;
// the octopus gets all of them anew.
const arms = {
    octopus: {
        before: '#ff8257',
        areAll: true,
        left: [
            ['#f8312f', 'M8 13Q4 17 3.6 10.6Q2.4 8.6 1 10.6Q.4 20 10 18z'],
            ['#ff5e59', 'M9 16Q5 21.5 2.6 17.6Q1.2 16.8 .4 18.4Q2 25.8 11 20z'],
            ['#f8312f', 'M10.5 18.5Q8 25 4 23.6Q2.4 23.8 2.8 25.4Q7.5 29.6 13.5 21z'],
            ['#ff5e59', 'M12 20Q12.5 26.8 9 27.6Q7.6 28.6 9 30Q15.9 31 16 21z'],
        ],
    },
    squid: {
        before: '#ff6dc6',
        left: [
            ['#d93a92', 'M12.6 20Q8.5 23.8 5.8 20.6Q4 20 3.9 22Q7.5 26.6 13.5 23z'],
            ['#d93a92', 'M14.6 24Q14.6 28.5 12.4 29.5Q11.5 31.5 13.4 31.8Q16.2 31 16.1 24z'],
        ],
    },
};

// Pictures that show something else than their name says: the "white flower" was a stamp with writing on it.
const redrawn = { 'white-flower': 'blossom' };

const here = dirname(fileURLToPath(import.meta.url));
const target = process.argv[2];
mkdirSync(target, { recursive: true });

// Each build works in a folder of its own and then moves whole files, so that two at a time do no harm.
const work = mkdtempSync(join(target, 'work-'));
const packed = join(work, 'packed');
try {
    mkdirSync(packed);
    for (const file of ['package.json', 'package-lock.json'])
        copyFileSync(join(here, file), join(work, file));
    console.log('Fetching pictures and fonts');
    execSync('npm ci --prefer-offline --no-audit --no-fund --loglevel=error', { cwd: work, stdio: ['ignore', 'ignore', 'inherit'] });
    packPictures();
    for (const [name, file] of Object.entries(fonts))
        copyFileSync(fetched('@expo-google-fonts', file), join(packed, `${name}.ttf`));
    // The licences come last: they tell the build that all is there.
    for (const file of readdirSync(packed))
        renameSync(join(packed, file), join(target, file));
    writeFileSync(join(work, 'licences.txt'), licences());
    renameSync(join(work, 'licences.txt'), join(target, 'licences.txt'));
} finally {
    rmSync(work, { recursive: true, force: true });
}

function recolour(name, body) {
    return Object.entries({ ...softened, ...recoloured[name] }).reduce((drawing, [from, to]) => drawing.replaceAll(from, to), body);
}

function withArms(name, body) {
    if (!(name in arms))
        return body;
    const { before, areAll, left } = arms[name];
    const start = body.indexOf(`<path fill="${before}"`);
    const both = left.map(([color, arm]) => `<path fill="${color}" d="${arm}"/><path fill="${color}" d="${arm}" transform="translate(32.3 0) scale(-1 1)"/>`);
    return (areAll ? '<g fill="none">' : body.slice(0, start)) + both.join('') + body.slice(start);
}

function packPictures() {
    const { icons } = JSON.parse(readFileSync(fetched(pictures, 'icons.json'), 'utf8'));
    const { categories } = JSON.parse(readFileSync(fetched(pictures, 'metadata.json'), 'utf8'));
    const categoryOf = new Map(Object.entries(categories).flatMap(([category, names]) => names.map(name => [name, category])));
    for (const name of unlit) {
        icons[`unlit-${name}`] = { body: icons[name].body.replace(flame, '') };
        categoryOf.set(`unlit-${name}`, categoryOf.get(name));
    }
    const index = [], constants = [], drawings = [];
    let start = 0;
    for (const name of Object.keys(icons).sort()) {
        const look = redrawn[name] ?? name;
        const drawing = Buffer.from(outlined(recolour(look, withArms(look, icons[look].body))), 'utf8');
        index.push([name, categoryOf.get(name) ?? '', start, drawing.length].join('\t'));
        drawings.push(drawing);
        start += drawing.length;
        // The variants by tone of skin are found by text, and so is the pick: Pictures.Pick is a method.
        if (name !== 'pick' && !/-(dark|medium-dark|medium|medium-light|light)(-|$)/.test(name))
            constants.push(`    public static Picture ${pascal(name)} => Get("${name}");`);
    }
    writeFileSync(join(packed, 'pictures.pack'), Buffer.concat(drawings));
    writeFileSync(join(packed, 'pictures.index'), index.join('\n'));
    writeFileSync(join(packed, 'Pictures.g.cs'), `// <auto-generated/>
namespace Tovana.Stock;

public static partial class Pictures
{
${constants.join('\n')}
}
`);
}

// Round shapes and boxes become paths, so that most drawings hold nothing else and open fast.
function outlined(body) {
    return body.replace(/<(circle|ellipse|rect) ([^>]*)\/>/g, (all, shape, text) => {
        const { fill, transform, ...rest } = Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]));
        const { x, y, width, height, cx, cy, r, rx = r ?? 0, ry = r ?? rx } = Object.fromEntries(Object.entries(rest).map(([key, value]) => [key, Number(value)]));
        const turn = transform === undefined ? 0 : shape !== 'rect' && transform.endsWith(` ${rest.cx} ${rest.cy})`) ? parseFloat(transform.slice('rotate('.length)) : NaN;
        if (!fill || Number.isNaN(turn) || rest.stroke)
            return all;
        if (shape === 'rect')
            return `<path fill="${fill}" d="M${x + rx} ${y}h${width - 2 * rx}a${rx} ${rx} 0 0 1 ${rx} ${rx}v${height - 2 * rx}a${rx} ${rx} 0 0 1 ${-rx} ${rx}h${2 * rx - width}a${rx} ${rx} 0 0 1 ${-rx} ${-rx}v${2 * rx - height}a${rx} ${rx} 0 0 1 ${rx} ${-rx}z"/>`;
        const [dx, dy] = [rx * Math.cos(turn * Math.PI / 180), rx * Math.sin(turn * Math.PI / 180)];
        return `<path fill="${fill}" d="M${cx - dx} ${cy - dy}A${rx} ${ry} ${turn} 1 0 ${cx + dx} ${cy + dy}A${rx} ${ry} ${turn} 1 0 ${cx - dx} ${cy - dy}z"/>`;
    });
}

function licences() {
    const info = JSON.parse(readFileSync(fetched(pictures, 'info.json'), 'utf8'));
    // What lies in the project itself tells its licence in a notice beside it.
    const notices = readdirSync(here, { recursive: true }).filter(file => /^[A-Z].*NOTICE\.txt$/.test(file)).sort();
    const families = [...new Set(Object.values(fonts).map(file => file.split('/')[0]))];
    return [
        `Pictures: ${info.name}, ${info.author.url}\n\nCopyright (c) ${info.author.name}\n\n${readFileSync(licenceOfPictures, 'utf8').trim()}`,
        ...families.map(family => `Font ${family}:\n\n${readFileSync(fetched('@expo-google-fonts', family, 'LICENSE_FONT'), 'utf8')}`),
        ...notices.map(file => readFileSync(join(here, file), 'utf8')),
    ].join('\n\n----\n\n');
}

function fetched(...path) {
    return join(work, 'node_modules', ...path);
}

function pascal(name) {
    return name.split('-').map(word => word[0].toUpperCase() + word.slice(1)).join('').replace(/^(\d)/, 'N$1');
}
