import { capitalised } from '../../../src/shared/localisation/capitalised'

/** How letters without a plain one under their accent are spelled. Signs that stand for nothing are left out. */
const SPELLINGS = new Map(
  Array.from(
    `ł=l đ=d ð=d ø=o ı=i ß=ss æ=ae œ=oe þ=th ’=' ‘=' “=" ”=" –=- —=- ×=x
    а=a б=b в=v г=g ґ=g д=d е=e є=ye ж=zh з=z и=i і=i к=k л=l м=m н=n о=o п=p р=r с=s т=t у=u ф=f х=kh ц=ts ч=ch ш=sh
    щ=shch ъ= ы=y ь= э=e ю=yu я=ya ђ=dj ј=j љ=lj њ=nj ћ=c џ=dz
    α=a β=v γ=g δ=d ε=e ζ=z η=i θ=th ι=i κ=k λ=l μ=m ν=n ξ=x ο=o π=p ρ=r σ=s ς=s τ=t υ=y φ=f χ=ch ψ=ps ω=o`.matchAll(
      /(\S)=(\S*)/g,
    ),
    ([, letter, spelling]) => [letter, spelling] as const,
  ),
)

function spelled(sign: string): string {
  const small = sign.toLowerCase()
  const spelling = SPELLINGS.get(small) ?? '_'
  return small === sign ? spelling : capitalised(spelling)
}

/** The text in letters that every machine can show. */
export const plainText = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^ -~]/gu, spelled)

/** What tells the files of a set apart: "-2", "_2.5in", " (3)". */
const NUMBER_AT_END = /[ _-]\(?\d[\w.]{0,5}\)?$/

/** A name, cut or padded to its place. A long one is cut before its number. */
export function plainName(name: string, length: number): string {
  const text = plainText(name)
  const end = text.length > length ? (NUMBER_AT_END.exec(text)?.[0] ?? '') : ''
  return (text.slice(0, length - end.length) + end).padEnd(length)
}
