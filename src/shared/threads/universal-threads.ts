// The universal chart: threads spread evenly over what the eye tells apart, closer together among the muted colours,
// skins and browns that designs use most.
// A code's letter is the colour family, its number the depth from light to deep, its last two digits go from muted to
// bright; from 06 on they fill gaps that show in flags, signs and drawings. The families: neutrals, skins and browns, reds,
// oranges, golds, olives and limes, greens, sea greens, teals, blues, violets, pinks and plums.
import { type ThreadRow, threadRows } from './chart'

// Below the beginning of its code, such as A1, each thread has a line with its colour and name: the first is A1-01. A dash is a
// number without a thread.
const TABLE = `A1
ffffff White
e8e8ea Snow Grey
c9cacd Silver
cbc0bd Shell Grey
a9abae Aluminium
f4f3ee Chalk
d4d5d7 Pearl Grey
babbbb Light Steel
dedede Light Grey
f1f2f2 Paper Grey
cfd8dc Drizzle
b2b2b2 Medium Silver
cdcccb Pale Silver
e5e4df Pale Stone
adb2ba Blue Aluminium
eef4fd Ice White
f7fcff Snow White
cad5dd Cloud Silver
dee2e2 Dew Grey
f4eeed Shell White
d3d6dc Moon Grey
c5cfd1 Sea Silver
d7ccc8 Rose Pearl
c4c6c7 Soft Silver
e6effc Frozen White
fffef2 Cotton White
a7a6a7 Tripod Grey
a7a7ab Tinsel Grey
aeadad Spoon Silver
cfd3d4 Misty Silver
d1d2d2 Paw Grey
e2e4e5 Hail Grey
e5e5e5 Wool Grey
ececec Flour Grey
eceff1 Frosted Silver
edf2ff Glacier White
f6f8fa Porcelain White
f8f8f8 Plaster White
fef3f3 Blush White
A2
a2a098 Pebble
898b8f Steel
696b70 Slate Grey
4b4d52 Charcoal
303a37 Bottle Black
9b9b9b Dove Grey
7c7c7c Zinc
5f5f60 Iron Grey
62727a Rain Grey
78909c Quay Grey
494949 Ash Black
525252 Pencil Grey
6b6b6b Lead Grey
757575 Pavement Grey
8b8b8b Mouse Grey
94989b Cloud Grey
85939c Pigeon Grey
686f7d Blue Lead
818c9b Blue Pewter
464d51 Roof Slate
5e6367 Gravel Grey
67757f Rainy Slate
4c5359 Wet Slate
656565 Tin Grey
464a4c Cinder
8899a6 Feather Grey
848484 Stone Grey
676e72 Flint
819096 Heron Grey
58595b Lava Grey
78716c Warm Lead
64748b Harbour Steel
57534e Warm Slate
a8a29e Warm Pebble
868e96 Whale Grey
898379 Warm Stone
878773 Lichen Stone
69695f Weathered Lead
877d7d Warm Zinc
5b5c5f Anvil Grey
52525b Mole Grey
71717a Nickel
818284 Hammer Grey
939598 Bolt Silver
949494 Badger Grey
a0a0a0 Donkey Grey
72797c Sparrow Grey
8f979b Bright Cloud Grey
A3
2d2f34 Graphite
24231c Peat Black
000000 Black
-
-
3b3b3c Anthracite
1f1f1f Soot
333333 Stove Black
292f33 Coal
424242 Coal Grey
231f20 Warm Black
45413c Warm Charcoal
343030 Warm Soot
231815 Ink Brown
454140 Warm Ash
414042 Velvet Grey
4e433d Warm Peat
3f3f46 Panther Grey
212529 Liquorice
282828 Top Hat
B1
ede3d5 Ivory
d8cdbf Linen Beige
f0d2af Vanilla
f7c6a5 Apricot Cream
f1d194 Custard
fdd8be Soft Peach
fceaca Cream
ffdea7 Cream Bun
f7dece Porcelain
ffccbc Peach Blush
ffd7c2 Nude
f9ddbd Almond Milk
f3d2a2 Shortbread
d1cfc3 Limestone
fff5e3 Milk
ffdcd1 Peach Milk
ede0ba Old Paper
fed0ac Apricot Milk
ffe8a6 Vanilla Custard
ffe8bb Custard Cream
ffd3b6 Peach Skin
f2c994 Honey Milk
ffe0b2 Apricot Cream Bun
ffecb3 Butter Cream
e2d8c7 Raw Linen
ffedd5 Oat Milk
fed7aa Apricot Milkshake
eadfd6 Shell Beige
f9e7c0 Light Custard
dbd0b4 Jute Linen
fff4e6 Almond Cream
eee4a7 Parsnip Cream
f2ddd5 Rose Porcelain
edd288 Deep Custard
fee8dc Light Porcelain
f4cd88 Bright Custard
eed5b9 Deep Almond Milk
B2
bfb4a7 Oatmeal
ebc7b7 Porcelain Skin
f4b9ab Blush Peach
dab486 Wheat
f0ab87 Peach
e9b99f Light Skin
efb086 Tanned Peach
e0bb95 Cracker
bfbcaf Putty
eebfaa Rosy Skin
e5af93 Warm Skin
ffb59e Peach Sorbet
dcb67a Golden Wheat
e2c196 Light Wheat
e6b796 Sunny Skin
f4c6ad Soft Skin
e2c5b0 Powder Beige
ffb77b Peach Nectar
ecd2a7 Rice Paper
b2ad9a Plaster
c6bca5 Dry Reed
bcb29c Reed Grey
dcb89d Sunlit Skin
eabb8c Index Card Tan
f1b99b Warm Peach Skin
fbb8ab Bright Blush Peach
c8bc9e Bright Dry Reed
B3
b79c93 Rose Beige
c7b095 Sand Beige
b49978 Hessian
d8a991 Fair Skin
c39568 Honey Tan
e0a97c Light Caramel
d4ab88 Sackcloth
bcaaa4 Rose Taupe
c19a65 Golden Tan
d19b61 Light Toffee
efb682 Honey Skin
d6a57c Soft Tan
e5aa6e Caramel Cream
d19661 Toffee Tan
ddb185 Paper Bag
af9191 Dusty Rosewood
c3a591 Biscuit Rose
a59169 Jute
c1976b Ginger Biscuit
c09553 Lion Mane
c1a069 Hay Tan
B4
9a8984 Mushroom
9d937f Driftwood
bc8b79 Rosy Tan
bf7e52 Copper Tan
a88d3d Old Brass
ba8d68 Camel Tan
c68d7b Medium Skin
c48e6a Tanned Skin
b47d56 Light Copper
9e822e Aged Brass
af8b36 Harvest Brass
a1887f Cocoa Cream
b89278 Dusty Tan
b78b60 Lion Tan
b58360 Deer Tan
ab872f Old Trumpet
af7e57 Doe Brown
af7653 Hazel Tan
bf9480 Rosy Clay Skin
999588 Grey Driftwood
947e13 Dark Aged Brass
a38439 Faded Aged Brass
B5
987d70 Cocoa Milk
a97e60 Warm Tan
967c4c Antique Gold
bc7662 Terracotta Rose
a4793f Camel
a76c56 Clay
a56c43 Toffee
bb806e Rosy Clay
a86c4d Light Chestnut
c77f67 Terracotta Skin
937237 Bronze Tan
af773f Light Bronze
cf8263 Terracotta Peach
a65f3e Fox Brown
a87d51 Bear Brown
a9715f Clay Skin
d27856 Terracotta Coral
a4805e Parcel Brown
a48458 Sisal Sack
B6
7e7563 Lichen Brown
886556 Mauve Brown
927b5e Burlap
956745 Hazel
9e5c2e Amber Brown
9d6728 Saddle
8d6e63 Milk Cocoa
89664c Light Walnut
977650 Light Oak
99674f Brown Clay
8f5e42 Light Chestnut Brown
9b643c Light Saddle
8d542e Squirrel Brown
8b5e3c Pony Brown
875334 Hazelnut
9a6648 Otter Brown
a4806d Rosy Cardboard
947151 Cardboard
918769 Hemp
9b8773 Camel Grey
73735f Swamp Grey
8e6134 Saddle Tan
9c6144 Clay Pot
864f28 Acorn Brown
8c6d53 Soft Cardboard
9e6b36 Muted Saddle
926c48 Dark Cardboard
B7
755f50 Walnut Shell
765c3f Oak
6f6036 Dried Moss
855440 Brick Brown
805e2a Bronze
7d4533 Nutmeg
75590f Dark Ochre
7c543e Deep Skin
8c5543 Brick Skin
825523 Dark Camel
854d0e Dark Ginger
695f55 Bark Grey
7d694b Old Oak
84462d Fox Fur
82572f Camel Brown
B8
624b3f Cocoa
7a4a24 Saddle Brown
904b31 Rust Brown
5c4b07 Dark Bronze
754a07 Caramel Brown
594640 Soft Cocoa
574137 Dark Cocoa
664500 Dark Honey
824624 Light Mahogany
704324 Horse Chestnut
77431d Oiled Oak
934b3b Clay Rust
5f4e3d Hazel Bark
764d2a Muted Saddle Brown
B9
634729 Acorn
59391b Chestnut
6d3d2d Redwood
554210 Deep Olive Brown
7d2f1e Burnt Sienna
6a462f Bark
734834 Brown Skin
664e27 Dark Oak
623d16 Dark Saddle
60352a Deep Redwood
7a4c32 Spaniel Brown
664131 Walnut Skin
6c4433 Cocoa Skin
7c2d12 Burnt Brick
7d5233 Violin Brown
633c17 Grizzly Brown
71502b Railway Oak
5b3d2a Dark Walnut
B10
42382e Taupe Black
533328 Chocolate
4c3105 Tobacco
603208 Cinnamon Bark
661b07 Mahogany
5d4037 Cocoa Bean
533a32 Mole Brown
662214 Mahogany Red
422319 Bitter Chocolate
4e342e Cocoa Shell
593212 Dark Chestnut
38342a Olive Peat
4b412d Peat Brown
692d0f Burnt Cinnamon
6c301c Mahogany Polish
6a0101 Red Mahogany
B11
3b2813 Coffee Bean
4e270f Espresso
572015 Oxblood Brown
-
-
3c2c23 Mocha Black
402a32 Sable
49362e Dark Chocolate
422b0d Roasted Coffee
42312c Black Cocoa
332a23 Black Walnut
3e2723 Dark Cocoa Bean
451a03 Dark Molasses
431407 Cinnamon Stick
372128 Sable Plum
5a220b Warm Oxblood Brown
C1
f2d6d3 Rose Mist
d6b3af Dusty Blush
cb9798 Dusty Rose
e59b8c Coral Blush
e28e70 Melon
ffa88c Light Coral
ffcdd2 Rosewater
d19479 Rosy Peach
ffa694 Salmon Blush
de926a Peach Copper
ff8a65 Orange Coral
ffebee Rose White
d99e82 Peach Tan
ffe4e6 Rose Milk
f47a70 Blushed Coral
d7877d Faded Salmon
d7a59b Powder Coral
fbd7d7 Rose Powder
fbe9e7 Coral White
fecaca Rose Sorbet
ff9e80 Melon Coral
fff0f6 Pink White
d1b3aa Card Rose
ead8d8 Pale Rose Dust
e39d89 Peach Coral
ff8257 Vivid Orange Coral
d6a089 Muted Peach Tan
C2
c58085 Antique Rose
eb868a Soft Coral
e77d65 Coral
e9645e Watermelon
eb5b40 Tangelo Red
ff808c Soft Watermelon
ff866e Bright Coral
f46767 Soft Red
ee5948 Coral Red
ff8787 Light Watermelon
e57373 Faded Coral
ff8a80 Coral Pink
ee4c2c Bright Tangelo
ff94a4 Soft Salmon
ff5760 Hibiscus
f87171 Soft Poppy Red
d293a0 Dusty Salmon
cd7369 Baked Rose
C3
a57267 Clay Rose
c06350 Terracotta
c45562 Faded Red
e64b64 Strawberry
ff3b30 Poppy
fa3062 Neon Rose
ef4444 Light Poppy
ff6242 Light Tomato
ed4c5c Guava
ef5350 Soft Poppy
e24b4b Medium Red
ff5252 Light Red
ff473e Bright Poppy
f8312f Bright Red
bf694f Soft Terracotta
e75a70 Soft Strawberry
ed4132 Bright Vermilion
ef2d29 Balloon Red
f50057 Neon Raspberry
e05461 Soft Guava
af6969 Brick Rose
d04b62 Rose Hip
e14e61 Summer Strawberry
ee1c25 Scarlet Flag
f44336 Ladybird Red
d94040 Light Canyon Red
C4
976367 Heather Red
c8533a Paprika
e72646 Cherry Red
e0162b Signal Red
e5210a Fire Red
cc1224 Flag Red
f0131a Scarlet
e2432a Vermilion
e1000f Tricolour Red
966661 Rosy Brown
ff0000 Pure Red
c8102e Banner Red
c40308 Enamel Red
e53935 Bright Cherry
8b5c56 Rose Brown
ac0306 Deep Red
ed2939 Ribbon Red
d80027 Pennant Red
855c52 Rose Cocoa
da2f47 Redcurrant
be1931 Cranberry Red
ff1744 Neon Red
d21034 Guard Red
e63000 Flame Red
d40000 Racing Red
c51918 Engine Red
9d2003 Lacquer Red
c1272d Apple Red
d7141a Lantern Red
9b7373 Old Rosewood
992b0a Kiln Brick
bb0000 Pillar Red
be1e2d Cherry Jam
c62828 Barberry
cf142b Guardsman Red
dd2c00 Fire Opal
de374b Ripe Currant
de2010 Lobster Red
de2032 Alpine Red
df2c43 Cockade Red
f31830 Rocket Red
dc143c Banner Crimson
da0010 Fire Bucket Red
e70013 Star Red
de0000 Bright Pillar Red
f42a41 Pomegranate Red
cb0000 Bright Enamel Red
f10600 Bright Fire Red
C5
796461 Smoked Rose
a35951 Redwood Rose
aa3e39 Brick Red
bf223f Crimson
b92c0c Chilli
cb0b4b Carmine Rose
c8383f Cardinal
ae3152 Rose Red
d22f27 Postbox
d13751 Dahlia
bc3349 Muted Crimson
c94747 Soft Cardinal
cc3333 Barn Red
bf360c Rust Red
a55846 Roof Tile
d33b23 Pepper Red
da342e Letterbox
c0392b Fired Brick
c2344d Sweet Cherry
c2410c Rooftile
cd2a3e Robin Red
d32f2f Canyon Red
d52b1e Telephone Box
a8314a Dark Rose Hip
b24053 Dusky Cherry
bd3d44 Old Flag Red
d43516 Chilli Powder
c62139 Deep Robin Red
C6
5f5151 Grey Garnet
7f494a Marsala
8d3b39 Russet
8b1d0a Ember
b32023 Tomato Red
a10a22 Garnet
543636 Raisin
70534a Cocoa Rose
963b22 Brick Dust
6c4c3f Rosy Cocoa
764c49 Dusty Marsala
75443e Red Chestnut
795548 Rosy Walnut
724f3d Beaver Brown
991b1b Mulled Red
593b39 Soft Raisin
573739 Plum Cocoa
a31d2d Cherry Liqueur
b91c1c Chilli Red
af192b Cherry Sauce
8a0000 Pure Dark Red
aa151b Coat Red
C7
362121 Black Cherry
3a1211 Dark Mahogany
682a30 Wine
580912 Oxblood
8b0f22 Carmine
2d242d Black Fig
422426 Dark Cherry
35201a Dark Fig Brown
7f1d1d Sour Cherry
7d3741 Muted Claret
3d2123 Dark Cocoa Plum
450a0a Dark Oxblood
452829 Cocoa Plum
8c2029 Claret Red
341a1c Black Cocoa Plum
8b182c Claret Ruby
2a0204 Black Mahogany
2f1b0e Bitter Fig Brown
5a110c Warm Oxblood
D1
ea9c66 Cantaloupe
bc803c Butterscotch
ed9447 Mandarin Orange
d27c16 Ochre Orange
ff7a00 Orange
f99617 Bright Orange
d3883e Copper Gold
e19747 Soft Orange
bb7118 Dark Amber
d78c2a Golden Amber
f79329 Tangerine
ff822d Light Orange
ed9200 Ripe Orange
ff8a14 Vivid Orange
f57c00 Deep Orange
ff8f00 Signal Amber
dc7f27 Fox Orange
f27c21 Carrot
e48c15 Amber Orange
c58c46 Butterscotch Cream
ca8a2a Honey Gold
c47930 Light Amber
e38939 Satsuma
d68b52 Light Copper Orange
ff8101 Traffic Orange
fe953c Soft Tangerine
ff7f3d Papaya Orange
cd7428 Roof Copper
ca8a04 Dark Honey Gold
e67700 Pumpkin Orange
e88821 Carrot Cake
f57f17 Kumquat
f6921e Lifebuoy Orange
b87d2b Beer Brown
c2793e Ginger Tan
d2903f Ale Gold
ff9933 Marigold Garland
c1702a Amber Copper
ff9f2e Bright Mandarin
fea069 Light Cantaloupe
ec854e Muted Papaya Orange
b5712b Muted Amber Copper
ea8018 Light Pumpkin Orange
D2
c77241 Copper
a34720 Burnt Clay
a75b0f Cinnamon
d76724 Burnt Orange
e85515 Tangerine Orange
f86829 Flame Orange
fb4e17 Blaze
fe7043 Papaya
f47216 Clementine
ba5a20 Dark Copper
e27022 Pumpkin
dd5322 Red Orange
ff6f1f Neon Orange
ec6c30 Brick Orange
fa743e Salmon Orange
ad6327 Ginger
d9480f Ember Orange
a53d08 Burnt Rust
ff6d00 Lifeboat Orange
e96a3c Coral Copper
b55e19 Fox Red
954a06 Dark Cinnamon
ff7555 Salmon Coral
ed6d23 Squash
de4e00 Rowan Orange
fb5800 Safety Orange
f15a24 Tiger Orange
a96101 Dark Saffron
92400e Rust Ginger
b45309 Burnt Amber
a16207 Old Bronze Gold
d84213 Lava Orange
e64a19 Tomato Orange
e8590c Brazier Orange
e35200 Persimmon Red
f06e00 Roadwork Orange
f4511e Ember Fox
f84408 Bright Lava
ff5722 Kite Orange
ff6723 Goldfish
9f4e24 Rugby Ball
d65129 Rusty Orange
dc603a Campfire
d37034 Roasted Apricot
b86c3f Soft Copper
cb6000 Deep Pumpkin
99591a Muted Cinnamon
D3
7e390a Ginger Brown
E1
d2c49b Parchment
efbb7a Apricot
e9d061 Lemon Curd
e5bb25 Saffron Yellow
ffd800 Sunflower Yellow
fcc624 Amber Yellow
fae114 Canary Yellow
fcc26c Peach Yellow
fdda4a Soft Sunflower
ffdd67 Smiling Yellow
ffcc4d Honeycomb
ffc991 Light Apricot
ffcc80 Apricot Yellow
fde364 Light Canary
fbc02d Egg Yolk
facb1b Dandelion
ebcb00 Deep Yellow
ffdf85 Soft Honey
ffd03f Duckling Yellow
ffd180 Apricot Honey
ffe576 Soft Canary
fdd835 Sun Yellow
fde047 Daffodil
d5b347 Pale Brass Gold
d0a650 Map Gold
eada1b Gorse Yellow
f5c876 Creamed Honey
f9bd67 Apricot Flesh
f9cb38 Chick Yellow
fbe158 Lemon Custard
fcc204 Yolk Yellow
fcd34d Cornmeal Yellow
fcd116 Pennant Yellow
ffc078 Apricot Yoghurt
ffc83d Honeycomb Gold
ffc107 Bright Amber
ffcd00 School Bus
ffd740 Lamp Yellow
ffdc5d Beaming Yellow
ffde00 Bright Sunflower
ffe900 Taxi Yellow
e9c61c Mustard Flower
f4c484 Beach Sand
e9b93b Soft Saffron Yellow
f9c23c Soft Egg Yolk
f1bf00 Deep Yolk Yellow
d2be93 Deep Parchment
E2
cea365 Biscuit
e9b75b Maize Yellow
ca9640 Ochre
ba9e27 Citrine
e59d1c Marigold
fbb11d Mango
f3ac5f Nectar
d9c634 Acacia
ffd469 Light Honey
ffb02e Calendula
fabc3d Maize
d3a233 Golden Brass
f6a53e Cloudberry
d39b74 Suntan
bfa055 Old Gold
ffaa54 Apricot Orange
c1ab03 Mustard
f9a324 Orange Gold
e39400 Deep Marigold
f9b80c Gold
faae40 Soft Mango
ffb941 Soft Marigold
f2a25b Peach Orange
e2a610 Brass Yellow
f6a823 Bee Gold
e2a042 Golden Caramel
eda454 Golden Nectar
f09e00 Saffron Orange
ffb74d Soft Calendula
ffd983 Honey Cream
e1d037 Citron
bcab33 Dijon Mustard
d0bc30 Mimosa Gold
dcb059 Lion Sand
e19630 Tiger Gold
eab308 Saffron Gold
eea85a Peach Honey
f1c461 Lion Yellow
fea826 Ripe Papaya
ffa000 Deep Amber
ffab00 Tiger Amber
ffb300 Amber
ffab40 Soft Papaya
d4a263 Cork
e5a42d Lager Gold
f2a800 Sunset Gold
dda37c Light Suntan
c89713 Light Mustard Gold
cfad0c Warm Mustard
d5a623 Muted Brass Yellow
edae18 Light Brass Yellow
f0b961 Light Maize Yellow
c0902e Deep Ochre
df9840 Muted Tiger Gold
E3
574e2c Dark Khaki
aa9a5e Dried Grass
8c6619 Bronze Gold
a87c0e Golden Brown
-
bcae79 Flax
7f6820 Olive Bronze
8e7421 Antique Bronze
b88a05 Mustard Gold
bc8922 Muted Mustard Gold
F1
f0eecf Buttermilk
f1f5b9 Pale Yellow
e8e890 Primrose Yellow
e3eb71 Lemon Sherbet
f7ee20 Lemon Yellow
fff4c0 Vanilla Cream
fdfb10 Pure Yellow
fff48c Soft Lemon
ffef5e Sunny Lemon
fff9ba Lemon Cream
f9f3d9 Light Cream
f0f4c3 Lime Cream
ffeb3b Bright Lemon
f9fbe7 Lime White
fff478 Light Lemon
eeff41 Neon Lemon
ffea92 Vanilla Yellow
ffff8d Neon Cream
e9fac8 Lime Milk
fffacf Pale Butter
f4fce3 Pale Lime Milk
feefc2 Bread Cream
fff59d Butter Lemon
d4e157 Soft Lime Zest
e6ee9c Pale Lime Juice
f4ff81 Neon Lime Cream
f7ec35 Bright Primrose
fff9c4 Fresh Buttermilk
fff100 Signal Yellow
fffde8 Cream White
f4e345 Lemon Drop
fff3d7 Warm Cream
e6ff8c Light Lemon Sherbet
faec78 Muted Lemon Custard
F2
c3c8a9 Silver Sage
d2d59c Pale Pistachio
acc577 Apple Mint
c4e57f Lime Sorbet
bfeb37 Electric Lime
d8df30 Lime Lemon
c7e755 Lime Juice
c6ff00 Neon Chartreuse
c3d82e Tennis Ball
afb9a5 Pale Lichen
aeea00 Neon Pear
c0eb75 Lime Granita
c2d680 Dawn Meadow
F3
aaab8b Pale Moss
b5ba81 Soft Olive
cdbc6b Straw
b2b74e Avocado Cream
b6be25 Chartreuse
88b20a Lime Leaf
b1cc33 Lime Zest
94a61d Dark Lime
bdcf46 Soft Lime
c0ca33 Lime Peel
afb42b Pear Olive
cdcd73 Dry Lime
cdaf4b Wheat Gold
a5a573 Dry Moss
80a626 Muted Lime Leaf
F4
90936d Lichen
798a52 Cactus
94a157 Wasabi
6c8a31 Fern
878e1b Olive Gold
9e9d24 Bright Olive
697d05 Pickle Green
91914b Split Pea
91872d Mustard Olive
7d9b55 Cress
F5
7c7854 Khaki
676f40 Juniper
6e6527 Dark Mustard
7f7f3d Olive
787212 Mustard Green
84774f Reed
757f3f Olive Grove
918755 Dry Olive
7d8769 Herb Grey
69694b Army Olive
827717 Dark Olive Gold
7d6c00 Old Mustard
F6
5f5c48 Army Grey
45442f Thicket
4e5423 Field Green
4e560a Moss
4c6b11 Leaf Green
4b4807 Dark Olive
5f6905 Moss Olive
3f6212 Cactus Green
F7
23260c Black Olive
39340f Bracken
333e09 Deep Moss
33290a Deep Bracken
G1
d6e6bd Celery
cdf5d1 Mint Cream
b5edb2 Soft Mint
cdeba5 Pale Lime
aaf29e Spring Mint
c8e6c9 Pale Leaf
c8ffa1 Lime Ice
c9f7ca Mint Milk
c5e1a5 Celery Leaf
ccff90 Neon Celery
d8f5a2 Lime Cordial
b9f6ca Neon Mint Milk
dcedc8 Pistachio Milk
G2
c5d7c3 Frosted Sage
79e591 Fresh Mint
aaec77 Green Apple
80e85b Parrot Green
8fe522 Neon Lime
9bff00 Vivid Lime
78eb7b Shamrock Ice
9ceb60 Bright Apple
6dd627 Bright Lime
8dd737 Caterpillar Green
b2ff59 Neon Apple
76ff03 Neon Leaf
a9e34b Lime Apple
84cc16 Gecko Green
69db7c Spring Clover
bef264 Bright Pear
66cc26 Cool Gecko Green
b3ff80 Light Green Apple
G3
a8cdab Pale Jade
9bcd95 Pistachio
94c83d Lime
39e962 Neon Green
4be92b Laser Green
09d56c Vivid Green
8bc34a Spring Meadow
00cd00 Pure Green
a6d388 Light Willow
a5d6a7 Light Pistachio
9dcc66 Lettuce
51cf66 Bright Shamrock
4bd37b Parakeet Green
4ade80 Mint Drop
aed581 Birch Leaf
b9dcac Cool Celery Leaf
96c34a Muted Lime
G4
95b092 Sage
97ae7f Willow
87c875 Spring Green
8bb451 Pear
51c355 Shamrock
4caf50 Meadow Green
2ead6c Irish Green
44aa7e Soft Emerald
00c853 Traffic Green
81c784 Soft Spring Green
87b991 Spring Sage
29b473 Clover Green
30d044 Bright Clover
37b34a Cricket Green
33d94d Muted Pure Green
60bc55 Muted Shamrock
G5
759578 Thyme
76ae73 Meadow
5ea04b Garden Green
67a01a Kiwi
3db621 Grass Green
1aaf30 Signal Green
6da743 Young Leaf
7cb342 Spring Leaf
5eaa22 Frog Green
43a047 Trefoil
699635 Pea Green
77b255 Leaf
00a651 Pitch Green
5c9e31 Summer Leaf
74b816 Lime Grass
73be4a Grasshopper
5c940d Moss Leaf
009e49 Savanna Green
1ca81c Billiard Cloth
18b637 Traffic Light Green
66a80f Apple Leaf
229e45 Samba Green
689f38 Lettuce Leaf
3f9c35 Pasture Green
009a49 Parade Ground Green
809277 Sage Bush
G6
677e60 Eucalyptus
709665 Soft Fern
53894a Ivy
377d18 Clover
1f9a3d Kelly Green
239208 Lawn Green
558b2f Olive Leaf
388e3c Garden Fern
128807 Snooker Green
0d873e Football Green
44911b Clover Leaf
389e00 Banner Green
009246 Flagpole Green
5c913b Turtle Green
13a031 Bright Kelly Green
4d7c0f Jungle Leaf
199a00 Pennant Green
5f7d4b Meadow Ivy
879b73 Dry Fern
5f9b73 Soft Shamrock
298c08 Bright Grass
388d00 Chive
078930 Savanna Leaf
608842 Moss Ivy
G7
5b6a4c Dried Herb
43764a Pine Mist
506d37 Parsley
1b7738 Emerald
1c5f11 Forest Leaf
006601 Billiard Green
137a14 Turf
496e2d Palm Leaf
3f7123 Nettle
2e7d32 Fir Green
007e3a Deep Kelly Green
4b5f37 Deep Parsley
0f7b40 Shamrock Leaf
1b5e20 Fir Needle
33691e Spinach
088008 Penalty Green
0b7226 Touchline Green
4b7437 Gherkin
377e3f Garden Hedge
006000 Deep Billiard Green
085808 Deep Pine Green
166f11 Light Billiard Green
G8
314533 Dark Sage
3f4e2b Loden
315639 Spruce
18572d Holly
34571a Cypress
20603d Deep Ivy
065f46 Bottle Emerald
165d31 Ivy Leaf
005641 Malachite Night
3b5628 Soft Cypress
294527 Deep Sage
G9
253421 Hunter Black
092712 Midnight Pine
143612 Pine
104309 Forest Green
1a2e05 Black Moss
052e16 Black Fir
024919 Pine Forest
H1
e1f7e9 Ice Mint
c7e6d7 Frosted Mint
abf4e8 Aqua Mint
85f3e6 Lagoon Ice
9af3cc Seafoam
a7ffeb Neon Ice Mint
84ffff Neon Ice
e8f5e9 Mint White
c3fae8 Pale Aqua Mint
d1fae5 Mint Mist
96f2d7 Mint Sorbet
ccfbf1 Mint Frost
ecfdf5 Mint Breath
f1f8e9 Pale Lime White
8ce3d4 Lagoon Sorbet
H2
a3dfc6 Pale Seafoam
7de1ab Mint
45edcd Tropical Aqua
43f1b9 Bright Aquamarine
3cec8c Neon Mint
69f0ae Neon Seafoam
00e676 Neon Emerald
63e6be Bright Mint
64ffda Neon Aquamarine
1de9b6 Neon Lagoon Green
5eead4 Bright Lagoon Ice
86efac Bright Apple Mint
00f397 Banknote Mint
6afcac Bright Seafoam
H3
b0c0b9 Misty Sage
6dbeaf Sea Glass
7fcba7 Wintergreen
3cd2bf Turquoise Green
39d396 Bright Jade
c8d6d6 Frost Grey
b9c5c6 Misty Grey
4db6ac Soft Teal
00dba8 Neon Jade
b9ced3 Glacier Grey
00d1ae Bright Caribbean
6adbc6 Soft Turquoise
b2c1c0 Sage Silver
cedbd5 Frosted Grey
7cd2b7 Soft Wintergreen
c6dcdf Frosted Glass
47c4b7 Mint Teal
bfdde1 Misted Glass
H4
91b5aa Grey Jade
6daa8d Soft Jade
59b882 Jade
30c199 Caribbean Green
3bbc70 Peppermint
00bfa5 Caribbean Jade
66bb6a Garden Pea
00b49b Bright Lagoon
47b892 Parrot Jade
41b883 Bright Verdigris
14b8a6 Bright Jade Teal
91c3af Washed Jade
4fc180 Pea Shoot
10b981 Bright Emerald
20c997 Mermaid Green
32bea6 Bottle Glass
H5
7a887e Grey Sage
879d90 Stone Green
5d8980 Balsam
32ab91 Sea Green
2b9d5f Malachite
0b9e7a Deep Emerald
04a287 Bright Sea Green
1aa074 Spring Emerald
009e60 Parade Green
559b87 Faded Emerald
9ba59b Silver Olive
3fa26c Cedar Green
249560 Runner Green
H6
637066 Granite Green
3e7669 Sea Pine
4d8a6b Verdigris
278b7d Lagoon
289067 Viridian
028450 Flag Green
0c7a6d Deep Lagoon
049688 Deep Jade
007a5e Chalkboard Green
008463 Deep Sea Green
06927f Mallard Green
00897b Strong Teal
557d69 Old Spruce
0c7367 Dark Peacock
087f5b Pine Emerald
08946c Macaw Green
089083 Deep Lagoon Jade
656c67 Granite Moss
138475 Deep Sea Teal
H7
43524a Storm Green
476451 Highland Green
0e4532 Evergreen
156259 Deep Teal
1b6e51 Bottle Green
026836 Racing Green
006064 Dark Lagoon
004d40 Deep Evergreen
00685b Peacock Green
4f6b5d Blackboard Green
405c4f Slate Pine
4b5541 Wet Moss
555f55 Gravel Green
006a44 Baltic Green
006a4e Delta Green
006b3f Rainforest
006233 Oasis Green
1a594d Muted Malachite Night
H8
0c302a Black Spruce
042f2e Black Lagoon
J1
cff0f3 Ice Water
b7d7e4 Winter Sky
aee7e5 Pale Aqua
8de1f1 Bright Ice
3aeced Neon Aqua
dbe4ea Pale Mist
c2f3ff Glacier
b0d6dc Pale Lagoon
dde3ec Frost White
e5f8ff Ice Blue
c0dceb Light Winter Sky
b2dfdb Soft Lagoon
b4f6fc Ice Aqua
e0f7fa Icicle
97d8ea Ice Lagoon
e4eaee Frost Mist
dfecf5 Winter White
b2ebf2 Pool Ice
c4f0f5 Light Ice Aqua
e8eaf6 Lavender White
80deea Light Lagoon
18ffff Neon Water
daedf7 Frosted Sky
6ad7e5 Poolside Blue
99e9f2 Soft Glass Blue
e0f2f1 Pale Frost Green
e3f2fd Morning White
f0ffff Azure White
9ce5f4 Ice Floe
a3d5e1 Soft Ice Floe
J2
9ec9c8 Duck Egg
82cdce Soft Aqua
6ad9d5 Aqua
43d4eb Pool Blue
28c3c5 Turquoise
b2bfc7 Mist Grey
66e1ff Glass Blue
74d5f7 Soft Cyan
4fd1d9 Turquoise Sky
a2c3cb Sea Fog
80cbc4 Pale Teal
26eafc Neon Turquoise
80d8ff Light Cyan
85e4ff Bright Glacier
a0c8d6 Winter Sea
3bc9db Summer Pool
acb8bf Silver Mist
21cfee Bright Pool
b4c6d2 Winter Mist
81d4ea Light Pool
00dfeb Bright Turquoise
7db9b9 Washed Aqua
4dd0e1 Reef Cyan
6fdaf1 Diamond Blue
20e6ff Neon Cyan
40c9e7 Dolphin Cyan
67e8f9 Bright Diamond
93bbc5 Fjord Mist
6dcbde Paddling Pool
08ced6 Island Turquoise
85cfea Clear Pool
95d6dc Clear Aqua
37c9cd Muted Turquoise
95bfd0 Light Fjord Mist
J3
879fa7 Harbour Grey
7db7c9 Misty Blue
64a39f Dusty Teal
45b1c0 Lagoon Blue
33acce Scuba Blue
9ab7c3 Rain Blue
6f838d Stone Blue
00bcd4 Cyan
597b91 Steel Teal
86a7ac Lichen Grey
7094a6 Dove Blue
607d8b Harbour Slate
7ba4ae Sea Mist
82bfd9 Lake Mist
72b9d5 Lake Sky
059fba Diving Blue
21b2d1 Bright Scuba Blue
00acc1 Dark Cyan
627c7f Lake Slate
788288 Pigeon Slate
24bac5 Bright Lagoon Blue
6aa5ad Faded Teal
7c9c9f Sea Lichen
009fca Harbour Cyan
6cb5c6 Soft Scuba Blue
8ab1b7 Soft Sea Mist
8cbcd6 Cloudy Sky
25b7d3 Snorkel Blue
059bbf Deep Cyan
83a8b3 Statue Blue
617e86 Old Pewter Blue
56787f Weathered Petrol
5f9999 Verdigris Grey
13adc7 Macaw Blue
6f8a93 Picture Frame Blue
74948f Weathered Sea Green
559eaa Bright Verdigris Grey
729aaf Light Dove Blue
719198 Light Foggy Sea
J4
4a6a6d Grey Teal
5f8b98 North Sea
22757d Deep Turquoise
288d9b Peacock
00a3a0 Teal
405865 Storm Teal
59666c Storm Grey
546e7a Blue Slate
26a69a Jade Teal
2f7889 Trout Blue
0097a7 Kingfisher
65878d Foggy Sea
0b7285 Deep Peacock
3f727a Faded Petrol
2a898b Sea Teal
0c8599 Diving Teal
496170 Slate Teal
0e7490 Peacock Blue
00838f Strong Lagoon
4a6268 Misty Petrol
4b7d7d Old Petrol
00a79d Turquoise Jade
455a64 Wet Granite
1098ad Reef Teal
406677 Old Denim Teal
3b525e Rainy Harbour
4f6977 Rainy Night Blue
495e5f Lead Teal
5c8c93 Harbour Sea
106c8c Peacock Petrol
50859d Bright North Sea
396775 Deep Fjord
3f565f Deep Wet Granite
J5
0b252c Abyss
183d49 Deep Petrol
194948 Dark Spruce Teal
215865 Petrol
-
25343a Deep Slate
35484f Deep Storm
2b3b47 Slate Black
3e4347 Basalt
132028 Raven
343a40 Night Slate
1c4c5a Dark Petrol
34484c Dark Storm Teal
3a5d66 Soft Petrol
445056 Thunder Grey
384c59 Thunder Blue
2e3e44 Trench Grey
073042 Deep Abyss
375555 Lagoon Grey
1c282b Black Slate
1c323a Night Petrol
3a4e52 Banner Slate
134e4a Ivy Teal
164e63 Deep Sea Petrol
374b54 Reel Grey
27434f Harbour Night
37474f Roofing Slate
243438 Camera Black
263238 Wet Tarmac
324449 Shadow Slate
425659 Pale Banner Slate
114256 Deep Diver
K1
dae3f4 Frost Blue
a3bdd5 Cloud Blue
c7cfed Powder Lilac
97cff1 Baby Blue
56c6f1 Clear Sky
c5e0fa Pale Sky
32c9fb Bright Sky
d7e0ff Ice Lilac
deeeff Morning Blue
b3e5fc Arctic Sky
b4d7ee Light Sky
aeddff Light Baby Blue
40c0e7 Bright Cyan
00b8f0 Vivid Cyan
bbdefb Spring Sky
4fc3f7 Dolphin Sky
c5cfdd Powder Grey Blue
72c1e8 Budgie Blue
3bb2df Seaside Blue
c6ebfd Pale Arctic Sky
8cc6eb Summer Haze
9ac9e3 Soft Morning Sky
57c6e9 Lens Cyan
aad5ee Light Heart Blue
bfdbfe Milky Sky
c5cae9 Pale Hyacinth
c7d2fe Pale Bluebell
d0ebff Snowy Sky
dbe4ff Frosty Lilac
00b9e4 Signal Cyan
65cfff Island Sky
a2bbcd Drizzly Sky
K2
9da5bd Silver Blue
75aad1 Summer Sky
a1b7ec Periwinkle Ice
61aded Sky Blue
92a3ed Cornflower Mist
98a9b4 Cool Grey
b4b4e1 Pale Iris
8fbffa Light Azure
a8a8ea Light Periwinkle
88c9f9 Kite Blue
8cafbf Mist Blue
989fa7 Blue Grey
94a3b8 Faded Sky
acc4ff Periwinkle Sky
61b2e4 Soft Sky Blue
97b5fe Bright Periwinkle Ice
5fa6c9 Faded Sky Blue
9ba5a8 Heather Steel
84b0c1 Lake Haze
90a4ae Drizzle Blue
8ca4b8 Rainy Sky
969da9 Lead Blue
a7a8b7 Lilac Steel
9fa8da Soft Bluebell
75aadb Soft Azure
61c2ff Bright Kite Blue
8c9eff Neon Bluebell
afb9d7 Hazy Iris
55acee Songbird Blue
58a8e4 May Sky
64a8dc Heart Blue
64b5f6 Clear May Sky
74c0fc Bright May Sky
79b0d1 Hazy Sky
90caf9 Soft Kite Blue
91a7ff Bright Bluebell
a1a1aa Dull Lilac Steel
bac8ff Bluebell Ice
71a1b8 Hazy Sea Blue
a4aeeb Pale Periwinkle Blue
a7cfff Clear Kite Blue
509bc2 Muted Bay Blue
K3
7390b1 Faded Denim
7f8fc4 Bluebell
00a8e0 Cyan Blue
3a95e6 Azure
9187e9 Bright Periwinkle
08a8f0 Process Blue
6bafff Spring Azure
42a5f5 Summer Azure
5e97f6 Hyacinth
42ade2 Clear Blue
009fd9 Bright Cerulean
29b6f6 Vivid Sky
00b1ff Neon Sky
0092e7 Strong Azure
748ffc Bright Hyacinth
82b1ff Bright Baby Blue
58a5ff Bright Azure Sky
5b97b1 Faded Surf
6797d6 Ocean Flag Blue
2196f3 Azure Signal
00aeef Printer Cyan
7a9edd Soft Flax Blue
27a8e0 Swift Blue
818cf8 Neon Flax
4b92db Nations Blue
1791ff Baltic Blue
5092ff Clear Hyacinth
K4
828597 Pewter Blue
3c93b5 Surf Blue
3488c0 Cerulean
787fca Periwinkle
4685ec Cornflower
2588f7 Bright Azure
4f91c4 Lake Blue
0095d9 Sea Azure
0084ce Swimming Blue
6485d3 Soft Cornflower
1e88e5 Clear Azure
3b78e7 Clear Cornflower
4d80fe Neon Cornflower
468bc4 Denim Sky
039be5 Strong Cerulean
4188dc Whale Blue
448aff Neon Azure Blue
0096d1 Strong Cyan Blue
0891b2 Surf Teal
3b97d3 Clear Cerulean
1c80f8 Racing Blue
2e8ecd River Blue
3b88c3 Humpback Blue
4f8fb5 Duck Pond Blue
5c7cfa Bright Flax Blue
0288d1 Marlin Blue
2979ff Bright Racing Blue
3399cc Bay Blue
7986cb Soft Iris Blue
368eba Morning Sea Blue
4d73cc Cool Iris Blue
258ca8 Muted Surf Teal
K5
5a769f Denim
29799c Ocean Blue
3574bb True Blue
5f6bc9 Iris Blue
4e6eee Bright Cobalt
0974bf Signal Blue
2d68f5 Vivid Blue
3f56ff Neon Blue
0a84a5 Deep Lagoon Blue
1070a5 Deep Signal Blue
547dbe Soft Denim
1976d2 Medium Blue
1669c5 Strong Blue
2d6ffe Neon Azure
2262dd Strong Cobalt
007acf Sailing Blue
357baa Workwear Blue
2962ff Neon Royal
536dfe Neon Periwinkle
0b67b2 Bright Marine
6366f1 Bright Iris Blue
1080b2 Deep Whale Blue
1d4ed8 Clear Royal
1c7ed6 Spinnaker Blue
2b7f99 Bay Teal
5c6bc0 Pale Indigo
0277bd Deep Marlin Blue
0484ab Deep Reef Blue
1465c0 Postcard Blue
3a7dce Polar Blue
086cbc Bright Anchor Blue
0050f0 Bright Clear Royal
1c5cd7 Post Blue
3f5fff Bright Ink Blue
304ffe Strong Ultramarine
2075ad Bright Workwear Blue
K6
586375 Storm Blue
416f86 Fjord
6d6ca0 Dusky Iris
455ca7 Blue Iris
0a5cc4 Royal Blue
3a64a0 Dusk Blue
2a56c6 Persian Blue
3f51b5 Indigo Blue
0052b4 Ensign Blue
475569 Storm Slate
44618b Dark Denim
4568ad Faded Royal
094f9e Deep Blue
3e5eb9 Soft Royal
335599 Uniform Blue
427687 Soft Fjord
005189 Ocean Navy
0d47a1 Strong Sapphire
2b5770 Faded Ocean
7d7da5 Faded Periwinkle
5f55af Bold Iris
5f6987 Denim Grey
7d73b9 Soft Indigo
4b5563 Flagstone Blue
2859c5 Crayon Blue
3b5aa3 Skipper Blue
0053a5 Nordic Flag Blue
7167a4 Dusky Wisteria
K7
4c5677 Slate Blue
1e5a78 Deep Sea Blue
266294 Marine Blue
434dcc Ultramarine
1d24ee Electric Blue
085ca6 Lapis
2e3ecd Deep Iris
3d58db Bright Royal
4147d5 Bright Indigo
226798 Harbour Marine
155e75 Dark Fjord
075985 Deep Ocean Blue
414b7d Slate Indigo
0468a6 Seafarer Blue
01579b Mariner Blue
4338ca Neon Indigo Night
4a53e7 Vivid Iris Blue
0000ff Pure Blue
364a85 Bright Slate Indigo
K8
433d5d Twilight
1b426c Classic Navy
214b8a Sapphire
3d3f95 Blueberry
2b369f Cobalt
0438a3 Flag Blue
344054 Gunmetal
3d3c4c Dusk Grey
023b86 Nordic Blue
2e42a5 Pennant Blue
1345b7 Strong Royal
374251 Dark Gunmetal
2b3990 Banner Indigo
004880 Sailor Blue
003893 Ensign Cobalt
00319c Deep Flag Blue
0c4a6e Anchor Blue
2d3e50 Dusk Navy
244aa5 Banner Blue
4b4b5f Night Grey
1d427c Runner Navy
0038b8 Star Blue
193d6b Denim Navy
3730a3 Soft Ultramarine
3949ab Deep Iris Blue
0f47ae Pennon Blue
21468b Tulip Flag Blue
564b6b Light Twilight
2e3192 Bright Banner Indigo
K9
192b41 Blue Black
23425a Harbour Blue
18264a Midnight
292f74 Indigo
171384 Ink Blue
001e86 Deep Ultramarine
252a39 Ink Grey
03045f Midnight Blue
002c6a Admiral Blue
000091 Deep Royal
0018a8 Pure Cobalt
00024a Night Navy
002b7f Dark Flag Blue
0d3858 Whale Navy
0e2b52 Cadet Navy
00247d Pennant Navy
34495e Slate Navy
192f5d Star Navy
0000c4 Pure Royal
002395 Tricolour Blue
2d3755 Ink Navy
1a237e Deep Indigo
1f2937 Midnight Slate
082f49 Abyss Blue
311b92 Ultra Violet Blue
312e81 Soft Indigo Night
002768 Regatta Navy
111827 Starless Night
002a8f Island Flag Blue
081873 Deep Pennon Blue
171796 Checkered Blue
0000ab Pure Ultramarine
0000d6 Bright Pure Royal
K10
001f5b Navy
-
-
-
-
012169 Bright Navy
1e1b4b Black Indigo
151f6d Midnight Pennon
L1
c3b4c5 Heather Grey
beafd3 Soft Lavender
d9cbf1 Lilac Mist
d3b7ef Pale Lavender
e6a6ed Orchid Ice
e1d8ec Lavender Mist
cdc5d6 Lilac Grey
f2edf7 Lilac White
ffb0ff Candy Orchid
e1bee7 Pale Lilac
f3d9fa Pale Orchid
eebefa Candy Lilac
d8beff Bright Lavender
ddd6fe Lavender Ice
f5d0fe Orchid Milk
cdafb9 Dusky Shell
d1c4e9 Lilac Cream
d8b4fe Bright Lilac Milk
e9d5ff Lilac Ice
ede7f6 Lavender Breath
f3f0ff Violet White
fdf4ff Orchid White
e0aef8 Bubble Violet
L2
a99bcc Wisteria
b79ae7 Lavender
bd81c7 Soft Orchid
b780ea Bright Lilac
d767e8 Neon Orchid
a178c7 Light Amethyst
b4acbc Thistle Grey
a97dff Neon Lilac
c790f1 Violet Ice
b399c8 Soft Wisteria
a17fd5 Soft Amethyst
e040fb Neon Fuchsia Violet
da77f2 Bright Orchid Ice
aa8dd8 Lavender Blossom
a999be Dusty Wisteria
c4a6ff Neon Lavender
9575cd Soft Iris
b386e2 Soft Violet
9f70b8 Soft Heather
ce93d8 Light Orchid
b197fc Bright Wisteria
b39ddb Lilac Blossom
c4b5fd Soft Wisteria Blue
c275fd Neon Wisteria
b388ff Bright Lavender Blue
9e61ad Orchid Purple
9191b9 Morning Wisteria
a573a5 Heather Mauve
a59ba5 Mauve Mist
c084fc Neon Wisteria Pink
cc5de8 Bright Dahlia
ea80fc Neon Orchid Ice
ac90c3 Octopus Lilac
bca4eb Pale Lavender Blue
9787cd Deep Lavender Blossom
c191fc Cool Violet Ice
L3
9484a4 Dusty Lilac
9c7db6 Lilac
b869c4 Orchid
9562e2 Amethyst
c52ced Electric Violet
8c63c1 Iris
a587a5 Mauve
968796 Mauve Grey
b45ecb Bright Orchid
9266cc Crocus Violet
845ef7 Neon Amethyst
be4bdb Strong Orchid
998ea4 Lavender Grey
9f5ae5 Bright Amethyst
8e6ff5 Bright Amethyst Blue
87739b Lavender Smoke
a855f7 Neon Dahlia
9a83b1 Deep Octopus Lilac
a161c5 Warm Crocus Violet
8873a5 Bright Lavender Smoke
898291 Deep Mauve Grey
8e81ae Light Lavender Smoke
L4
756c87 Smoky Lilac
805c9e Heather Purple
7c5aba Crocus
ad4dbb Purple Orchid
5849e9 Electric Indigo
7d3efb Neon Violet
a653d9 Bright Violet
8967aa Soft Purple
aa00ff Neon Purple
651fff Neon Indigo
5611ef Neon Ultramarine
7950f2 Bright Iris
583ee2 Strong Iris
785dc8 Bright Crocus
9c4be0 Strong Amethyst
9e00ed Neon Pansy
ae3ec9 Bright Purple Orchid
736973 Ash Mauve
737387 Lilac Slate
7e57c2 Violet Bell
6741d9 Bright Violet Bell
7048e8 Neon Violet Bell
ab47bc Garden Dahlia
c026d3 Strong Fuchsia Violet
a629fc Bright Violet Purple
731af2 Bright Bishop Violet
802afc Clear Bishop Violet
L5
6b5679 Smoky Plum
584b82 Dusk Purple
8c479b Pansy
6a2fa0 Purple
972ac5 Vivid Purple
635994 Dusky Violet
6b448e Plum Violet
774aa6 Medium Purple
673ab7 Deep Purple
9c27b0 Bright Purple
8e24aa Strong Purple
8847b9 Petunia
7924a6 Bishop Purple
7e22ce Strong Grape
6a1b9a Strong Plum
724198 Button Violet
5f5569 Dusk Plum
554b55 Charcoal Mauve
5f5f73 Storm Violet
555f91 Dusty Indigo
5e35b1 Bishop Violet
5f3dc4 Cardinal Violet
9c36b5 Deep Dahlia
862e9c Deep Orchid Purple
ac10d6 Vivid Orchid Purple
9e3e97 Warm Pansy
9413bf Clear Bishop Purple
L6
513f51 Elderberry Grey
382b5a Blackberry
5b3073 Grape
66197c Royal Purple
3f1bb3 Deep Violet
533566 Dark Amethyst
433b6b Night Iris
553788 Dark Iris
4b0fce Electric Purple
4527a0 Strong Violet
4a148c Deep Purple Ink
4a1f63 Dark Grape
5b21b6 Strong Indigo Violet
2d2a4a Night Indigo
6a3977 Soft Grape
512da8 Deep Bishop Violet
581c87 Grape Juice
701a75 Dark Dahlia
503344 Fig Brown
633589 Clematis
5235a6 Muted Bishop Violet
L7
201b2b Night Shade
361a3a Aubergine
13092e Violet Black
3d0d46 Dark Mulberry
301163 Imperial Purple
321b41 Black Violet
2e0e75 Violet Ink
230541 Midnight Mulberry
3b0764 Midnight Violet
4a044e Midnight Orchid
M1
f4e0f0 Petal White
e1c6d9 Lilac Blush
eebbc6 Baby Pink
f0c4e7 Candy Floss
ebacd7 Sugar Pink
ffbfc5 Blossom
ffc5d3 Powder Pink
f8bbd0 Ballet Pink
ffe5ee Petal Milk
fbcfe8 Sugar Milk
f9a8d4 Sugar Candy
e8b3c7 Rose Cloud
f3e5f5 Orchid Breath
f7b4b4 Peach Blossom
fae8ff Orchid Mist
ffdeeb Marshmallow
M2
c699bf Dusty Orchid
eba3af Salmon Pink
e791b0 Rose Pink
eb8fcd Peony
e689e7 Bright Orchid Pink
f7a4a4 Light Salmon
ffa7c0 Light Pink
ffa1e0 Candy Pink
ff87af Bright Rose Pink
f5a9b8 Piglet Pink
e599f7 Bright Orchid Mist
ffb0ca Blossom Pink
f1bad8 Ice Cream Pink
d7a5b9 Ballet Rose
cd87b9 Dusky Peony
ef9a9a Rose Salmon
f29ce6 Orchid Sorbet
f48fb1 Piggy Bank Pink
f783ac Bubble Pink
fda4af Salmon Sorbet
f79392 Bright Salmon Rose
e699bf Cool Rose Pink
f99ea3 Light Rose Salmon
M3
b79cab Greyed Orchid
bc86a0 Dusty Pink
e978a6 Carnation
e964cb Bubblegum
ff4fa0 Hot Pink
ff6dc6 Sorbet Pink
ff6196 Bright Pink
ff7dda Neon Candy Pink
f06595 Tulip Pink
f472b6 Bright Sorbet
db7db2 Shaved Ice Pink
M4
a88189 Greyed Rose
bf75a3 Heather Pink
e96a82 Flamingo
cf66ad Soft Magenta
e65aa8 Azalea
ff5a79 Neon Coral
e67a94 Soft Flamingo
d15ea2 Soft Azalea
ff6e83 Bright Watermelon
e54997 Bright Azalea
c355af Dusky Magenta
cd6799 Foxglove
e07486 Guava Sorbet
f837a2 Bright Fuchsia Rose
d27996 Dusky Flamingo
d94d99 Deep Azalea
eb8697 Light Guava Sorbet
M5
-
c36b7f Tea Rose
ec5185 Bright Rose
e728a8 Shocking Pink
e12ccb Neon Magenta
d7598b Deep Rose
ff4081 Neon Rose Pink
ef5592 Gerbera
d34d75 Peony Rose
d73b9a Strong Azalea
de6498 Peony Petal
d3388b Bright Kimono Pink
dd6d94 Muted Peony Petal
f45ba1 Cool Gerbera
M6
-
8a747e Greyed Mauve
9e6a7e Dusky Rose
c44e80 Soft Cerise
eb2164 Raspberry Red
ed307c Lipstick Pink
f70a8d Neon Pink
ec407a Bright Tulip
bf4889 Kimono Pink
87697d Faded Mulberry
e63373 Muted Lipstick Pink
M7
-
95688e Soft Mulberry
a35a96 Mallow
b7409d Bright Mallow
de217e Fuchsia
b430af Strong Mallow
da2e75 Strong Cerise
cb2874 Deep Fuchsia
875587 Muted Orchid
d6336c Pomegranate Pink
e90d8c Process Magenta
M8
-
735969 Greyed Plum
a45475 Dusty Raspberry
c5285d Raspberry
bb1b88 Magenta
d81b60 Strong Raspberry
cf1285 Strong Magenta
c2185b Cherry Rose
af5f73 Rose Wine
c51162 Deep Lipstick
be5674 Faded Raspberry
M9
-
7b4d5e Dusty Plum
9e4058 Rosewood
a03773 Mulberry
a71560 Cerise
9a535f Faded Rosewood
ad1457 Bright Cerise
b03e81 Dark Kimono
875573 Vintage Plum
694b55 Raisin Grey
a61e4d Cherry Wine
9b244b Maroon Rose
7d4652 Plum Rosewood
8e5960 Grey Rosewood
a61a73 Bright Mulberry
M10
-
72466e Dusty Violet
7d376e Soft Plum
9c1b41 Ruby
951994 Bright Plum
990838 Deep Ruby
981e32 Ruby Wine
882484 Bright Boysenberry
8d1b3d Wine Ruby
86198f Neon Plum
992c3e Soft Ruby Wine
a9193b Bright Ruby Wine
972f37 Muted Ruby Wine
9b1f2e Warm Ruby Wine
992f46 Muted Ruby
M11
-
5f383f Greyed Burgundy
77344f Cranberry
7d1349 Beetroot
8d1d73 Boysenberry
880e4f Beet Juice
831843 Dark Pomegranate
M12
-
47363b Fig
552e50 Dusty Aubergine
72112d Burgundy
630f5b Deep Magenta
412d4b Night Aubergine
3f363f Aubergine Grey
M13
-
290c1b Black Plum
491f31 Bordeaux
4f0b27 Damson
5a1242 Plum
41052d Black Damson
5f2d41 Old Claret
4c0519 Black Cherry Wine
290118 Black Morello`

/**
 * The lookahead cuts at a line break only where a capital from A to M follows, and leaves that
 * capital in place, so each piece begins with its own heading: the text from A2 up to the line
 * before A3 is one piece. Rows can't be taken for headings because they begin with a digit, a
 * small letter or a dash; a colour written as C8102E would start a depth of its own. flatMap joins
 * the pieces in the order of the table, so B10 comes after B9, where sorting the codes as text
 * would put it before B2.
 */
export const UNIVERSAL_THREADS: readonly ThreadRow[] = TABLE.split(/\n(?=[A-M])/).flatMap((depth) => {
  // The first line is the heading, and what remains are the rows. The piece for D3 has just two
  // lines, so start is D3 and rows holds one entry, which becomes D3-01 Ginger Brown. Nothing
  // trims the text: a space behind a heading would get into each code below it, and a blank line
  // inside a depth would count as a row. For the same reason the table's closing backtick has to
  // stay right behind Black Morello, since a line break there would add an empty tenth row to M13.
  const [start, ...rows] = depth.split('\n')
  // A thread's number is the place of its row below the heading, counted from 1 with the dashes
  // included. In A3 rows 4 and 5 are dashes, so Anthracite in row 6 becomes A3-06; in K10 four
  // dashes lie between Navy, K10-01, and Bright Navy, K10-06. As the table doesn't spell the codes
  // out, a row put in or removed gives the threads below it in that depth other codes. So a new
  // thread belongs at the end of its depth, and one that goes must leave a dash. padStart fills up
  // to two digits but cuts nothing: row 100 would get three.
  const lines = rows.map((row, i) => `${start}-${String(i + 1).padStart(2, '0')} ${row}`)
  // Dashes may drop out only now that the numbers are given; filtering the rows first would close
  // the gaps and turn Anthracite into A3-04. The check looks at the end of the finished line, such
  // as "A3-04 -", so the dash inside the code does no harm, but a name that ended in a hyphen
  // would be lost, and a dash with a space behind it would pass as a thread. M5 to M13 begin with
  // a dash, so their first thread has the number 02: Tea Rose is M5-02. The lines passed on have
  // the form of the machine tables: code, colour, name.
  return threadRows(lines.filter((line) => !line.endsWith('-')))
})

// Colours of flags, signs and emoji that lie close to those threads, but not close enough: on a large flat area the eye sees that
// a blue is a little too violet. A line has a family's letter, the name that its threads share, and their colours. New ones come
// last, since designs keep the codes.
const CLOSE = `A Grey bec6c9 bebebe bdbec0 b6aeab a6a9b2 87989b 6e7177 5e6d72 656769 596066 4d5357 454749 2f2f2f 302424 232020
B Earth f4efe4 ffe3cf ffe1bd f6e599 ffdf99 e8e1c1 f4dc9f ddd8b1 ddd6bf e5d2c2 ddd3ca f6c799 ffc294 d3cba7 d2bfaf debb90 debb7e c8beb4 e4b29a dba689 c2aca1 e0a372 cb9753 b89558 bf8f68 ac917d bf8256 b87a66 b77846 a57939 8a7768 a56953 816e5b 8a6859 784e3d 7c4622 513f35 4c3526 f5d1ac cca686 ce9057 d18660 bf8662 ac8560 a07f4a a97a45 a87754 9e7658 9c7052 a86332 846144 89562c 602e21
C Red ff717f e08672 ff506e ff4848 ef4d3c c96365 f42f4c d8544a e04122 da4437 b35f47 e31d1c 996254 ce2b37 a74d4d 9d5044 bf2714 b61c49 be0027 b42002 6d4c41 962c2c 781e32 4e3233 681624 261819 f15a61 ff4064 e93c43 e1392d 870014 78111f
D Orange ff9800 f29a2e fe9040 ef8a45 f4764e d67d00 c58231 e75625 db5e2c ba5327 f3813b e47e00 f16e4a ff6230 b97f44 c97316 b96b29 a8521a a24300
E Gold ffe62e ffe500 ffce31 fdca5a e5d07a f3c07b f1b31c dbb471 f4aa41 e2ae57 f1a11e d9a559 d3976e bf9937 a66f00 ffda8f ffd170 edc26e e5be01 e5b265 e1ab69 c8b100 d8aa3f bca76b cc9978 c09300
F Lime f4f100 b5de24 c7d468 c2cb86 97b113 626e30 efffd9 ecffad fbec9a 95ad32
G Green b9e4c0 78d843 b6c4a7 8cc63e 83bf4f 5fbf2b 96b269 55ba07 43b764 46b000 62a76a 399408 199050 4e8b1d 009025 007847 37654b 006923 334037 94d82a 14dc5a 00dc00 97c923 29c470 00ab39 5a962a 059334 007c30 006129
H Jade a0ece6 b1e0cf abd1bc 86d0bf abc2c6 a9b5ae 38a17e 009884 3b946f 23875f 338455 186648 8cffe4 00f5bc 4ac3af 00ad85 1f8a6e
J Teal e5feff e8f4fa d6eef0 b9e8f4 4aeff7 50e2ff 75d6ff 00d1ed 98b9be 18c3df 748a93 698a98 46848f 627b8c 63797b 076170 293030 b8ecff 5df6ff 7de2f9 80ddff 38bfd6 34abc6 0099b5
K Blue b4d7f4 92d3f5 83cbff adc4d9 4acfff 66caf2 68bfe5 67b0dd 4aadd6 93a2aa 46a4fb 8b9fa5 57a1ce 5196ed 3195f9 0394bf 428bc1 467591 0072c6 0074ba 2872a0 066da3 59667c 2a5f9e 4857a1 306177 3e5698 1e50a0 3547a0 11457e 004373 3615af 28316b 00209f 00148e 000066 6ab2e7 7ca7bf 00aed9 42a6ea 6699ff 2ba5d6 439dd7 0099cc 0080ec 3a81ad 4c67e8 4257bf 265aad 39538d 005293 194992 2b409a 0c4076
L Violet c99ff7 9e6eeb 917dbc a93feb 7c4dff 785aa0 8c42b3 7742cc 803ec2 604f9e 5b4c52 89029c 492656 dabff5 bf8df2 ac97c2 6e3a84
M Pink ffccdd ff8fc1 e090d8 ff78b5 e25c82 cc4079 b6318a bb1d80 ad3e69 9b1053 ffc7ce e84d88`

/** Their codes have the depth 0. */
export const CLOSE_THREADS: readonly ThreadRow[] = CLOSE.split('\n').flatMap((family) => {
  // A word's place in the line is all that gives it its meaning: the letter, one word of name,
  // then colours up to the end. The F line gives the letter F, the name Lime and ten colours from
  // f4f100 to 95ad32. A name of two words would send its second word in among the colours, and two
  // spaces in a row would give an empty colour that still takes a number. There is no mark for a
  // gap as in the table above, so removing a colour moves all that follow it in its line to other
  // codes.
  const [letter, name, ...colours] = family.split(' ')
  // One list of numbers serves both the codes and the names, so the two can't drift apart; the
  // fifteen greys get 01 to 15. The leading zero matters where codes are compared as text, as
  // groupedThreads does for equally light threads: 02 sorts before 10, while a bare 2 would sort
  // after it. That holds up to 99 colours in a line, since a hundredth would get three digits.
  const numbers = colours.map((_, i) => String(i + 1).padStart(2, '0'))
  // The first colour of the A line becomes "A0-01 bec6c9 Grey 01", the tenth of the F line "F0-10
  // 95ad32 Lime 10". Headings in the table above count their depths from 1, so a code with 0 can't
  // meet one from there. The number at the end of the name tells threads of a family apart:
  // without it all the greys of this list would be called Grey, while with it a search for "grey
  // 07" in a chart with these rows finds one thread by its full name. Colour and name stand in the
  // order that the table's rows have, so threadRows can read both lists.
  return threadRows(colours.map((hex, i) => `${letter}0-${numbers[i]} ${hex} ${name} ${numbers[i]}`))
})
