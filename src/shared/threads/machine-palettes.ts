// The thread tables of two machine file formats, in the order in which the files index them.
import { type ThreadRow, threadRows } from './chart'

/** PES and PEC files: the codes are the table's slot numbers, from 1. */
export const PEC_THREADS: readonly ThreadRow[] = threadRows(
  `1 0e1f7c Prussian Blue
2 0a55a3 Blue
3 008777 Teal Green
4 4b6baf Cornflower Blue
5 ed171f Red
6 d15c00 Reddish Brown
7 913697 Magenta
8 e49acb Light Lilac
9 915fac Lilac
10 9ed67d Mint Green
11 e8a900 Deep Gold
12 feba35 Orange
13 ffff00 Yellow
14 70bc1f Lime Green
15 ba9800 Brass
16 a8a8a8 Silver
17 7d6f00 Russet Brown
18 ffffb3 Cream Brown
19 4f5556 Pewter
20 000000 Black
21 0b3d91 Ultramarine
22 770176 Royal Purple
23 293133 Dark Gray
24 2a1301 Dark Brown
25 f64a8a Deep Rose
26 b27624 Light Brown
27 fcbbc5 Salmon Pink
28 fe370f Vermilion
29 f0f0f0 White
30 6a1c8a Violet
31 a8ddc4 Seacrest
32 2584bb Sky Blue
33 feb343 Pumpkin
34 fff36b Cream Yellow
35 d0a660 Khaki
36 d15400 Clay Brown
37 66ba49 Leaf Green
38 134a46 Peacock Blue
39 878787 Gray
40 d8ccc6 Warm Gray
41 435607 Dark Olive
42 fdd9de Flesh Pink
43 f993bc Pink
44 003822 Deep Green
45 b2afd4 Lavender
46 686ab0 Wisteria Violet
47 efe3b9 Beige
48 f73866 Carmine
49 b54b64 Amber Red
50 132b1a Olive Green
51 c70156 Dark Fuchsia
52 fe9e32 Tangerine
53 a8deeb Light Blue
54 00673e Emerald Green
55 4e2990 Purple
56 2f7e20 Moss Green
57 ffcccc Flesh Pink
58 ffd911 Harvest Gold
59 095ba6 Electric Blue
60 f0f970 Lemon Yellow
61 e3f35b Fresh Green
62 ff9900 Orange
63 fff08d Cream Yellow`.split('\n'),
)

/** JEF files: the codes are the thread numbers that the table gives; its order is not theirs. */
export const JEF_THREADS: readonly ThreadRow[] = threadRows(
  `002 000000 Black
001 ffffff White
204 ffff17 Yellow
203 ff6600 Orange
219 2f5933 Olive Green
226 237336 Green
217 65c2c8 Sky
208 ab5a96 Purple
201 f669a0 Pink
225 ff0000 Red
214 b1704e Brown
207 0b2f84 Blue
003 e4c35d Gold
205 481a05 Dark Brown
209 ac9cc7 Pale Violet
210 fcf294 Pale Yellow
211 f999b7 Pale Pink
212 fab381 Peach
213 c9a480 Beige
215 970533 Wine Red
216 a0b8cc Pale Sky
218 7fc21c Yellow Green
220 e5e5e5 Silver Gray
221 889b9b Gray
227 98d6bd Pale Aqua
228 b2e1e3 Baby Blue
229 368ba0 Powder Blue
230 4f83ab Bright Blue
231 386a91 Slate Blue
232 071650 Navy Blue
233 f999a2 Salmon Pink
234 f9676b Coral
235 e3311f Burnt Orange
236 e2a188 Cinnamon
237 b59474 Umber
238 e4cf99 Blond
239 ffcb00 Sunflower
240 e1add4 Orchid Pink
241 c3007e Peony Purple
242 80004b Burgundy
243 540571 Royal Purple
244 b10525 Cardinal Red
245 cae0c0 Opal Green
246 899856 Moss Green
247 5c941a Meadow Green
248 003114 Dark Green
249 5dae94 Aquamarine
250 4cbf8f Emerald Green
251 007772 Peacock Green
252 595b61 Dark Gray
253 fffff2 Ivory White
254 b15818 Hazel
255 cb8a07 Toast
256 986c80 Salmon
257 98692d Cocoa Brown
258 4d3419 Sienna
259 4c330b Sepia
260 33200a Dark Sepia
261 523a97 Violet Blue
262 0d217c Blue Ink
263 1e77ac Solar Blue
264 b2dd53 Green Dust
265 f33689 Crimson
266 de649e Floral Pink
267 984161 Wine
268 4c5612 Olive Drab
269 4c881f Meadow
270 e4de79 Mustard
271 cb8a1a Yellow Ocher
272 cba21c Old Gold
273 ff9805 Honey Dew
274 fcb257 Tangerine
275 ffe505 Canary Yellow
202 f0331f Vermilion
206 1a842d Bright Green
222 386cae Ocean Blue
223 e3c4b4 Beige Gray
224 e3ac81 Bamboo`.split('\n'),
)
