/** The modules that a module uses, by place, and the files of those that it loads later. */
const NEEDS = /\{(?:"\d+":\d+,)+"paths":\{[^{}]+\}\}/g;
/** The space and the comma, which part the table, come before it. */
const FIRST_LETTER = '0'.charCodeAt();

const unique = (values) => [...new Set(values)];

/** The files of each module that a file loads later, by the module's number. */
function listsOf(source) {
  const lists = new Map();
  for (const needs of source.match(NEEDS) ?? [])
    for (const [module, files] of Object.entries(JSON.parse(needs).paths))
      lists.set(module, unique([...(lists.get(module) ?? []), ...files]));
  return lists;
}

/**
 * The first file lists the others a thousand times over all screens. In place of these lists it gets
 * one table, with a row for each module: "2091 45 FormDialogModal" stands for the module's number, a
 * letter for each file that other modules need too, and the names of its own files.
 */
exports.listOnce = (source) => {
  const lists = listsOf(source);
  if (lists.size < 2) return source;
  const all = [...lists.values()].flat();
  const shared = unique(all.filter((file, place) => all.indexOf(file) !== place));
  const [end] = /-[0-9a-f]+\.js$/.exec(all[0]);
  const nameOf = (file) => file.slice('/_expo/'.length, -end.length);
  const letterOf = (file) => String.fromCharCode(FIRST_LETTER + shared.indexOf(file));
  const rows = [...lists].map(([module, files]) => {
    const letters = files.filter((file) => shared.includes(file)).map(letterOf);
    const own = files.filter((file) => !shared.includes(file)).map(nameOf);
    return [module, letters.join(''), ...own].join(' ');
  });
  const written = source.replace(NEEDS, (needs) => {
    const { paths: _, ...modules } = JSON.parse(needs);
    return `_needs(${Object.values(modules)})`;
  });
  return `var _shared=${JSON.stringify(shared.map(nameOf).join())}.split(','),
_paths=Object.fromEntries(${JSON.stringify(rows.join())}.split(',').map((row)=>{
const [module,letters,...own]=row.split(' ');
const names=[...letters].map((letter)=>_shared[letter.charCodeAt()-${FIRST_LETTER}]).concat(own);
return [module,names.map((name)=>'/_expo/'+name+'${end}')];
})),
_needs=(...modules)=>Object.assign(modules,{paths:_paths});
${written}`;
};
