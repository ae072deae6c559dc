import type { NationEntry } from '../../shared/worker/filterRecords';

/**
 * The nations with the keys that group and order them. Six keys differ from
 * the name's initials; users know these places, so they stay.
 */
const table = `acz 阿昌族,baz 保安族,blz 布朗族,byz 布依族,bz 白族,cxz 朝鲜族,daz 德昂族,dlz 独龙族,
dwez 达斡尔族,dxz 东乡族,dz 侗族,dz 傣族,elcz 鄂伦春族,elsz 俄罗斯族,ewkz 鄂温克族,gsz 高山族,
haz 汉族,hnz 哈尼族,hskz 哈萨克族,hz 回族,hzz 赫哲族,jnz 基诺族,jpz 景颇族,jz 京族,
kekzz 柯尔克孜族,lbz 珞巴族,lsz 傈僳族,lz 黎族,lzz 拉祜族,mbz 门巴族,mgz 蒙古族,mnz 毛南族,
mz 满族,mz 苗族,nlz 仫佬族,nxz 纳西族,nz 怒族,pmz 普米族,qz 羌族,slz 撒拉族,sz 水族,sz 畲族,
tjkz 塔吉克族,tjz 土家族,ttez 塔塔尔族,tz 土族,wwez 维吾尔族,wz 壮族,wzbkz 乌孜别克族,xbz 锡伯族,
ygz 裕固族,yz 彝族,yz 瑶族,zlz 仡佬族,zz 佤族,zz 藏族`;

export const nations: NationEntry[] = table.split(/,\s*/).map((entry) => {
  const [pinyin, text] = entry.split(' ');
  return { value: '', text: text!, pinyin: pinyin! };
});

export const nationLetters = [...'ABCDEFGHJKLMNOPQRSTWXYZ'];

/** The entries whose key begins with the letter. */
export const nationsUnder = (letter: string, entries: readonly NationEntry[]): NationEntry[] =>
  entries.filter(({ pinyin }) => pinyin?.startsWith(letter.toLowerCase()));
