// The universal chart: threads spread evenly over what the eye tells apart, closer together among the muted colours,
// skins and browns that designs use most.
// A code's letter is the colour family, its number the depth from light to deep, its last two digits go from muted to
// bright; from 06 on they fill gaps that show in flags, signs and drawings. The families: neutrals, skins and browns, reds,
// oranges, golds, olives and limes, greens, sea greens, teals, blues, violets, pinks and plums.
import type { ThreadRow } from './chart'

// The window reads this before its first picture, so it is written as short as can be: code, colour, name.
const ROWS = `
A1-01 ffffff White
A1-02 e8e8ea Snow Grey
A1-03 c9cacd Silver
A1-04 cbc0bd Shell Grey
A1-05 a9abae Aluminium
A1-06 f4f3ee Chalk
A1-07 d4d5d7 Pearl Grey
A1-08 babbbb Light Steel
A1-09 dedede Light Grey
A1-10 f1f2f2 Paper Grey
A1-11 cfd8dc Drizzle
A1-12 b2b2b2 Medium Silver
A1-13 cdcccb Pale Silver
A1-14 e5e4df Pale Stone
A1-15 adb2ba Blue Aluminium
A1-16 eef4fd Ice White
A2-01 a2a098 Pebble
A2-02 898b8f Steel
A2-03 696b70 Slate Grey
A2-04 4b4d52 Charcoal
A2-05 303a37 Bottle Black
A2-06 9b9b9b Dove Grey
A2-07 7c7c7c Zinc
A2-08 5f5f60 Iron Grey
A2-09 62727a Rain Grey
A2-10 78909c Quay Grey
A2-11 494949 Ash Black
A2-12 525252 Pencil Grey
A2-13 6b6b6b Lead Grey
A2-14 757575 Pavement Grey
A2-15 8b8b8b Mouse Grey
A2-16 94989b Cloud Grey
A2-17 85939c Pigeon Grey
A2-18 686f7d Blue Lead
A2-19 818c9b Blue Pewter
A3-01 2d2f34 Graphite
A3-02 24231c Peat Black
A3-03 000000 Black
A3-06 3b3b3c Anthracite
A3-07 1f1f1f Soot
A3-08 333333 Stove Black
A3-09 292f33 Coal
A3-10 424242 Coal Grey
A3-11 231f20 Warm Black
A3-12 45413c Warm Charcoal
B1-01 ede3d5 Ivory
B1-02 d8cdbf Linen Beige
B1-03 f0d2af Vanilla
B1-04 f7c6a5 Apricot Cream
B1-05 f1d194 Custard
B1-06 fdd8be Soft Peach
B1-07 fceaca Cream
B1-08 ffdea7 Cream Bun
B1-09 f7dece Porcelain
B1-10 ffccbc Peach Blush
B1-11 ffd7c2 Nude
B1-12 f9ddbd Almond Milk
B1-13 f3d2a2 Shortbread
B1-14 d1cfc3 Limestone
B1-15 fff5e3 Milk
B1-16 ffdcd1 Peach Milk
B1-17 ede0ba Old Paper
B1-18 fed0ac Apricot Milk
B1-19 ffe8a6 Vanilla Custard
B2-01 bfb4a7 Oatmeal
B2-02 ebc7b7 Porcelain Skin
B2-03 f4b9ab Blush Peach
B2-04 dab486 Wheat
B2-05 f0ab87 Peach
B2-06 e9b99f Light Skin
B2-07 efb086 Tanned Peach
B2-08 e0bb95 Cracker
B2-09 bfbcaf Putty
B2-10 eebfaa Rosy Skin
B2-11 e5af93 Warm Skin
B2-12 ffb59e Peach Sorbet
B2-13 dcb67a Golden Wheat
B3-01 b79c93 Rose Beige
B3-02 c7b095 Sand Beige
B3-03 b49978 Hessian
B3-04 d8a991 Fair Skin
B3-05 c39568 Honey Tan
B3-06 e0a97c Light Caramel
B3-07 d4ab88 Sackcloth
B3-08 bcaaa4 Rose Taupe
B3-09 c19a65 Golden Tan
B3-10 d19b61 Light Toffee
B4-01 9a8984 Mushroom
B4-02 9d937f Driftwood
B4-03 bc8b79 Rosy Tan
B4-04 bf7e52 Copper Tan
B4-05 a88d3d Old Brass
B4-06 ba8d68 Camel Tan
B4-07 c68d7b Medium Skin
B4-08 c48e6a Tanned Skin
B4-09 b47d56 Light Copper
B4-10 9e822e Aged Brass
B5-01 987d70 Cocoa Milk
B5-02 a97e60 Warm Tan
B5-03 967c4c Antique Gold
B5-04 bc7662 Terracotta Rose
B5-05 a4793f Camel
B5-06 a76c56 Clay
B5-07 a56c43 Toffee
B5-08 bb806e Rosy Clay
B5-09 a86c4d Light Chestnut
B5-10 c77f67 Terracotta Skin
B5-11 937237 Bronze Tan
B5-12 af773f Light Bronze
B6-01 7e7563 Lichen Brown
B6-02 886556 Mauve Brown
B6-03 927b5e Burlap
B6-04 956745 Hazel
B6-05 9e5c2e Amber Brown
B6-06 9d6728 Saddle
B6-07 8d6e63 Milk Cocoa
B6-08 89664c Light Walnut
B6-09 977650 Light Oak
B6-10 99674f Brown Clay
B6-11 8f5e42 Light Chestnut Brown
B6-12 9b643c Light Saddle
B7-01 755f50 Walnut Shell
B7-02 765c3f Oak
B7-03 6f6036 Dried Moss
B7-04 855440 Brick Brown
B7-05 805e2a Bronze
B7-06 7d4533 Nutmeg
B7-07 75590f Dark Ochre
B8-01 624b3f Cocoa
B8-02 7a4a24 Saddle Brown
B8-03 904b31 Rust Brown
B8-04 5c4b07 Dark Bronze
B8-05 754a07 Caramel Brown
B8-06 594640 Soft Cocoa
B8-07 574137 Dark Cocoa
B9-01 634729 Acorn
B9-02 59391b Chestnut
B9-03 6d3d2d Redwood
B9-04 554210 Deep Olive Brown
B9-05 7d2f1e Burnt Sienna
B9-06 6a462f Bark
B9-07 734834 Brown Skin
B9-08 664e27 Dark Oak
B9-09 623d16 Dark Saddle
B10-01 42382e Taupe Black
B10-02 533328 Chocolate
B10-03 4c3105 Tobacco
B10-04 603208 Cinnamon Bark
B10-05 661b07 Mahogany
B10-06 5d4037 Cocoa Bean
B11-01 3b2813 Coffee Bean
B11-02 4e270f Espresso
B11-03 572015 Oxblood Brown
B11-06 3c2c23 Mocha Black
B11-07 402a32 Sable
B11-08 49362e Dark Chocolate
C1-01 f2d6d3 Rose Mist
C1-02 d6b3af Dusty Blush
C1-03 cb9798 Dusty Rose
C1-04 e59b8c Coral Blush
C1-05 e28e70 Melon
C1-06 ffa88c Light Coral
C1-07 ffcdd2 Rosewater
C1-08 d19479 Rosy Peach
C1-09 ffa694 Salmon Blush
C1-10 de926a Peach Copper
C1-11 ff8a65 Orange Coral
C2-01 c58085 Antique Rose
C2-02 eb868a Soft Coral
C2-03 e77d65 Coral
C2-04 e9645e Watermelon
C2-05 eb5b40 Tangelo Red
C2-06 ff808c Soft Watermelon
C2-07 ff866e Bright Coral
C2-08 f46767 Soft Red
C3-01 a57267 Clay Rose
C3-02 c06350 Terracotta
C3-03 c45562 Faded Red
C3-04 e64b64 Strawberry
C3-05 ff3b30 Poppy
C3-06 fa3062 Neon Rose
C3-07 ef4444 Light Poppy
C3-08 ff6242 Light Tomato
C3-09 ed4c5c Guava
C3-10 ef5350 Soft Poppy
C3-11 e24b4b Medium Red
C3-12 ff5252 Light Red
C3-13 ff473e Bright Poppy
C3-14 f8312f Bright Red
C4-01 976367 Heather Red
C4-02 c8533a Paprika
C4-03 e72646 Cherry Red
C4-04 e0162b Signal Red
C4-05 e5210a Fire Red
C4-06 cc1224 Flag Red
C4-07 f0131a Scarlet
C4-08 e2432a Vermilion
C4-09 e1000f Tricolour Red
C4-10 966661 Rosy Brown
C4-11 ff0000 Pure Red
C4-12 c8102e Banner Red
C4-13 c40308 Enamel Red
C4-14 e53935 Bright Cherry
C4-15 8b5c56 Rose Brown
C4-16 ac0306 Deep Red
C4-17 ed2939 Ribbon Red
C4-18 d80027 Pennant Red
C5-01 796461 Smoked Rose
C5-02 a35951 Redwood Rose
C5-03 aa3e39 Brick Red
C5-04 bf223f Crimson
C5-05 b92c0c Chilli
C5-06 cb0b4b Carmine Rose
C5-07 c8383f Cardinal
C5-08 ae3152 Rose Red
C5-09 d22f27 Postbox
C5-10 d13751 Dahlia
C5-11 bc3349 Muted Crimson
C6-01 5f5151 Grey Garnet
C6-02 7f494a Marsala
C6-03 8d3b39 Russet
C6-04 8b1d0a Ember
C6-05 b32023 Tomato Red
C6-06 a10a22 Garnet
C6-07 543636 Raisin
C6-08 70534a Cocoa Rose
C6-09 963b22 Brick Dust
C6-10 6c4c3f Rosy Cocoa
C6-11 764c49 Dusty Marsala
C6-12 75443e Red Chestnut
C7-01 362121 Black Cherry
C7-02 3a1211 Dark Mahogany
C7-03 682a30 Wine
C7-04 580912 Oxblood
C7-05 8b0f22 Carmine
C7-06 2d242d Black Fig
C7-07 422426 Dark Cherry
D1-01 ea9c66 Cantaloupe
D1-02 bc803c Butterscotch
D1-03 ed9447 Mandarin Orange
D1-04 d27c16 Ochre Orange
D1-05 ff7a00 Orange
D1-06 f99617 Bright Orange
D1-07 d3883e Copper Gold
D1-08 e19747 Soft Orange
D1-09 bb7118 Dark Amber
D1-10 d78c2a Golden Amber
D1-11 f79329 Tangerine
D1-12 ff822d Light Orange
D1-13 ed9200 Ripe Orange
D1-14 ff8a14 Vivid Orange
D1-15 f57c00 Deep Orange
D2-01 c77241 Copper
D2-02 a34720 Burnt Clay
D2-03 a75b0f Cinnamon
D2-04 d76724 Burnt Orange
D2-05 e85515 Tangerine Orange
D2-06 f86829 Flame Orange
D2-07 fb4e17 Blaze
D2-08 fe7043 Papaya
D2-09 f47216 Clementine
D2-10 ba5a20 Dark Copper
D2-11 e27022 Pumpkin
D2-12 dd5322 Red Orange
D2-13 ff6f1f Neon Orange
D3-01 7e390a Ginger Brown
E1-01 d2c49b Parchment
E1-02 efbb7a Apricot
E1-03 e9d061 Lemon Curd
E1-04 e5bb25 Saffron Yellow
E1-05 ffd800 Sunflower Yellow
E1-06 fcc624 Amber Yellow
E1-07 fae114 Canary Yellow
E1-08 fcc26c Peach Yellow
E1-09 fdda4a Soft Sunflower
E1-10 ffdd67 Smiling Yellow
E1-11 ffcc4d Honeycomb
E1-12 ffc991 Light Apricot
E1-13 ffcc80 Apricot Yellow
E1-14 fde364 Light Canary
E1-15 fbc02d Egg Yolk
E1-16 facb1b Dandelion
E1-17 ebcb00 Deep Yellow
E2-01 cea365 Biscuit
E2-02 e9b75b Maize Yellow
E2-03 ca9640 Ochre
E2-04 ba9e27 Citrine
E2-05 e59d1c Marigold
E2-06 fbb11d Mango
E2-07 f3ac5f Nectar
E2-08 d9c634 Acacia
E2-09 ffd469 Light Honey
E2-10 ffb02e Calendula
E2-11 fabc3d Maize
E2-12 d3a233 Golden Brass
E2-13 f6a53e Cloudberry
E2-14 d39b74 Suntan
E2-15 bfa055 Old Gold
E2-16 ffaa54 Apricot Orange
E2-17 c1ab03 Mustard
E2-18 f9a324 Orange Gold
E2-19 e39400 Deep Marigold
E2-20 f9b80c Gold
E3-01 574e2c Dark Khaki
E3-02 aa9a5e Dried Grass
E3-03 8c6619 Bronze Gold
E3-04 a87c0e Golden Brown
E3-06 bcae79 Flax
E3-07 7f6820 Olive Bronze
E3-08 8e7421 Antique Bronze
E3-09 b88a05 Mustard Gold
F1-01 f0eecf Buttermilk
F1-02 f1f5b9 Pale Yellow
F1-03 e8e890 Primrose Yellow
F1-04 e3eb71 Lemon Sherbet
F1-05 f7ee20 Lemon Yellow
F1-06 fff4c0 Vanilla Cream
F1-07 fdfb10 Pure Yellow
F1-08 fff48c Soft Lemon
F1-09 ffef5e Sunny Lemon
F1-10 fff9ba Lemon Cream
F1-11 f9f3d9 Light Cream
F1-12 f0f4c3 Lime Cream
F1-13 ffeb3b Bright Lemon
F2-01 c3c8a9 Silver Sage
F2-02 d2d59c Pale Pistachio
F2-03 acc577 Apple Mint
F2-04 c4e57f Lime Sorbet
F2-05 bfeb37 Electric Lime
F2-06 d8df30 Lime Lemon
F3-01 aaab8b Pale Moss
F3-02 b5ba81 Soft Olive
F3-03 cdbc6b Straw
F3-04 b2b74e Avocado Cream
F3-05 b6be25 Chartreuse
F3-06 88b20a Lime Leaf
F3-07 b1cc33 Lime Zest
F4-01 90936d Lichen
F4-02 798a52 Cactus
F4-03 94a157 Wasabi
F4-04 6c8a31 Fern
F4-05 878e1b Olive Gold
F5-01 7c7854 Khaki
F5-02 676f40 Juniper
F5-03 6e6527 Dark Mustard
F5-04 7f7f3d Olive
F5-05 787212 Mustard Green
F5-06 84774f Reed
F5-07 757f3f Olive Grove
F6-01 5f5c48 Army Grey
F6-02 45442f Thicket
F6-03 4e5423 Field Green
F6-04 4e560a Moss
F6-05 4c6b11 Leaf Green
F6-06 4b4807 Dark Olive
F7-01 23260c Black Olive
F7-02 39340f Bracken
F7-03 333e09 Deep Moss
G1-01 d6e6bd Celery
G1-02 cdf5d1 Mint Cream
G1-03 b5edb2 Soft Mint
G1-04 cdeba5 Pale Lime
G1-05 aaf29e Spring Mint
G1-06 c8e6c9 Pale Leaf
G1-07 c8ffa1 Lime Ice
G2-01 c5d7c3 Frosted Sage
G2-02 79e591 Fresh Mint
G2-03 aaec77 Green Apple
G2-04 80e85b Parrot Green
G2-05 8fe522 Neon Lime
G2-06 9bff00 Vivid Lime
G2-07 78eb7b Shamrock Ice
G2-08 9ceb60 Bright Apple
G2-09 6dd627 Bright Lime
G3-01 a8cdab Pale Jade
G3-02 9bcd95 Pistachio
G3-03 94c83d Lime
G3-04 39e962 Neon Green
G3-05 4be92b Laser Green
G3-06 09d56c Vivid Green
G3-07 8bc34a Spring Meadow
G3-08 00cd00 Pure Green
G4-01 95b092 Sage
G4-02 97ae7f Willow
G4-03 87c875 Spring Green
G4-04 8bb451 Pear
G4-05 51c355 Shamrock
G4-06 4caf50 Meadow Green
G4-07 2ead6c Irish Green
G4-08 44aa7e Soft Emerald
G4-09 00c853 Traffic Green
G5-01 759578 Thyme
G5-02 76ae73 Meadow
G5-03 5ea04b Garden Green
G5-04 67a01a Kiwi
G5-05 3db621 Grass Green
G5-06 1aaf30 Signal Green
G5-07 6da743 Young Leaf
G5-08 7cb342 Spring Leaf
G5-09 5eaa22 Frog Green
G5-10 43a047 Trefoil
G5-11 699635 Pea Green
G5-12 77b255 Leaf
G5-13 00a651 Pitch Green
G5-14 5c9e31 Summer Leaf
G6-01 677e60 Eucalyptus
G6-02 709665 Soft Fern
G6-03 53894a Ivy
G6-04 377d18 Clover
G6-05 1f9a3d Kelly Green
G6-06 239208 Lawn Green
G6-07 558b2f Olive Leaf
G6-08 388e3c Garden Fern
G6-09 128807 Snooker Green
G6-10 0d873e Football Green
G6-11 44911b Clover Leaf
G6-12 389e00 Banner Green
G7-01 5b6a4c Dried Herb
G7-02 43764a Pine Mist
G7-03 506d37 Parsley
G7-04 1b7738 Emerald
G7-05 1c5f11 Forest Leaf
G7-06 006601 Billiard Green
G7-07 137a14 Turf
G7-08 496e2d Palm Leaf
G8-01 314533 Dark Sage
G8-02 3f4e2b Loden
G8-03 315639 Spruce
G8-04 18572d Holly
G8-05 34571a Cypress
G9-01 253421 Hunter Black
G9-02 092712 Midnight Pine
G9-03 143612 Pine
G9-04 104309 Forest Green
H1-01 e1f7e9 Ice Mint
H1-02 c7e6d7 Frosted Mint
H1-03 abf4e8 Aqua Mint
H1-04 85f3e6 Lagoon Ice
H1-05 9af3cc Seafoam
H1-06 a7ffeb Neon Ice Mint
H2-01 a3dfc6 Pale Seafoam
H2-02 7de1ab Mint
H2-03 45edcd Tropical Aqua
H2-04 43f1b9 Bright Aquamarine
H2-05 3cec8c Neon Mint
H3-01 b0c0b9 Misty Sage
H3-02 6dbeaf Sea Glass
H3-03 7fcba7 Wintergreen
H3-04 3cd2bf Turquoise Green
H3-05 39d396 Bright Jade
H3-06 c8d6d6 Frost Grey
H3-07 b9c5c6 Misty Grey
H3-08 4db6ac Soft Teal
H3-09 00dba8 Neon Jade
H4-01 91b5aa Grey Jade
H4-02 6daa8d Soft Jade
H4-03 59b882 Jade
H4-04 30c199 Caribbean Green
H4-05 3bbc70 Peppermint
H4-06 00bfa5 Caribbean Jade
H4-07 66bb6a Garden Pea
H5-01 7a887e Grey Sage
H5-02 879d90 Stone Green
H5-03 5d8980 Balsam
H5-04 32ab91 Sea Green
H5-05 2b9d5f Malachite
H5-06 0b9e7a Deep Emerald
H5-07 04a287 Bright Sea Green
H6-01 637066 Granite Green
H6-02 3e7669 Sea Pine
H6-03 4d8a6b Verdigris
H6-04 278b7d Lagoon
H6-05 289067 Viridian
H6-06 028450 Flag Green
H6-07 0c7a6d Deep Lagoon
H6-08 049688 Deep Jade
H6-09 007a5e Chalkboard Green
H6-10 008463 Deep Sea Green
H7-01 43524a Storm Green
H7-02 476451 Highland Green
H7-03 0e4532 Evergreen
H7-04 156259 Deep Teal
H7-05 1b6e51 Bottle Green
H7-06 026836 Racing Green
H8-01 0c302a Black Spruce
J1-01 cff0f3 Ice Water
J1-02 b7d7e4 Winter Sky
J1-03 aee7e5 Pale Aqua
J1-04 8de1f1 Bright Ice
J1-05 3aeced Neon Aqua
J1-06 dbe4ea Pale Mist
J1-07 c2f3ff Glacier
J1-08 b0d6dc Pale Lagoon
J1-09 dde3ec Frost White
J1-10 e5f8ff Ice Blue
J1-11 c0dceb Light Winter Sky
J1-12 b2dfdb Soft Lagoon
J1-13 b4f6fc Ice Aqua
J2-01 9ec9c8 Duck Egg
J2-02 82cdce Soft Aqua
J2-03 6ad9d5 Aqua
J2-04 43d4eb Pool Blue
J2-05 28c3c5 Turquoise
J2-06 b2bfc7 Mist Grey
J2-07 66e1ff Glass Blue
J2-08 74d5f7 Soft Cyan
J2-09 4fd1d9 Turquoise Sky
J2-10 a2c3cb Sea Fog
J2-11 80cbc4 Pale Teal
J2-12 26eafc Neon Turquoise
J3-01 879fa7 Harbour Grey
J3-02 7db7c9 Misty Blue
J3-03 64a39f Dusty Teal
J3-04 45b1c0 Lagoon Blue
J3-05 33acce Scuba Blue
J3-06 9ab7c3 Rain Blue
J3-07 6f838d Stone Blue
J3-08 00bcd4 Cyan
J3-09 597b91 Steel Teal
J3-10 86a7ac Lichen Grey
J3-11 7094a6 Dove Blue
J3-12 607d8b Harbour Slate
J3-13 7ba4ae Sea Mist
J3-14 82bfd9 Lake Mist
J3-15 72b9d5 Lake Sky
J3-16 059fba Diving Blue
J3-17 21b2d1 Bright Scuba Blue
J4-01 4a6a6d Grey Teal
J4-02 5f8b98 North Sea
J4-03 22757d Deep Turquoise
J4-04 288d9b Peacock
J4-05 00a3a0 Teal
J4-06 405865 Storm Teal
J4-07 59666c Storm Grey
J4-08 546e7a Blue Slate
J4-09 26a69a Jade Teal
J5-01 0b252c Abyss
J5-02 183d49 Deep Petrol
J5-03 194948 Dark Spruce Teal
J5-04 215865 Petrol
J5-06 25343a Deep Slate
J5-07 35484f Deep Storm
J5-08 2b3b47 Slate Black
J5-09 3e4347 Basalt
J5-10 132028 Raven
K1-01 dae3f4 Frost Blue
K1-02 a3bdd5 Cloud Blue
K1-03 c7cfed Powder Lilac
K1-04 97cff1 Baby Blue
K1-05 56c6f1 Clear Sky
K1-06 c5e0fa Pale Sky
K1-07 32c9fb Bright Sky
K1-08 d7e0ff Ice Lilac
K1-09 deeeff Morning Blue
K1-10 b3e5fc Arctic Sky
K1-11 b4d7ee Light Sky
K1-12 aeddff Light Baby Blue
K1-13 40c0e7 Bright Cyan
K1-14 00b8f0 Vivid Cyan
K2-01 9da5bd Silver Blue
K2-02 75aad1 Summer Sky
K2-03 a1b7ec Periwinkle Ice
K2-04 61aded Sky Blue
K2-05 92a3ed Cornflower Mist
K2-06 98a9b4 Cool Grey
K2-07 b4b4e1 Pale Iris
K2-08 8fbffa Light Azure
K2-09 a8a8ea Light Periwinkle
K2-10 88c9f9 Kite Blue
K2-11 8cafbf Mist Blue
K2-12 989fa7 Blue Grey
K2-13 94a3b8 Faded Sky
K2-14 acc4ff Periwinkle Sky
K2-15 61b2e4 Soft Sky Blue
K2-16 97b5fe Bright Periwinkle Ice
K3-01 7390b1 Faded Denim
K3-02 7f8fc4 Bluebell
K3-03 00a8e0 Cyan Blue
K3-04 3a95e6 Azure
K3-05 9187e9 Bright Periwinkle
K3-06 08a8f0 Process Blue
K3-07 6bafff Spring Azure
K3-08 42a5f5 Summer Azure
K3-09 5e97f6 Hyacinth
K3-10 42ade2 Clear Blue
K3-11 009fd9 Bright Cerulean
K3-12 29b6f6 Vivid Sky
K3-13 00b1ff Neon Sky
K4-01 828597 Pewter Blue
K4-02 3c93b5 Surf Blue
K4-03 3488c0 Cerulean
K4-04 787fca Periwinkle
K4-05 4685ec Cornflower
K4-06 2588f7 Bright Azure
K4-07 4f91c4 Lake Blue
K4-08 0095d9 Sea Azure
K4-09 0084ce Swimming Blue
K4-10 6485d3 Soft Cornflower
K4-11 1e88e5 Clear Azure
K4-12 3b78e7 Clear Cornflower
K4-13 4d80fe Neon Cornflower
K5-01 5a769f Denim
K5-02 29799c Ocean Blue
K5-03 3574bb True Blue
K5-04 5f6bc9 Iris Blue
K5-05 4e6eee Bright Cobalt
K5-06 0974bf Signal Blue
K5-07 2d68f5 Vivid Blue
K5-08 3f56ff Neon Blue
K5-09 0a84a5 Deep Lagoon Blue
K5-10 1070a5 Deep Signal Blue
K5-11 547dbe Soft Denim
K5-12 1976d2 Medium Blue
K5-13 1669c5 Strong Blue
K5-14 2d6ffe Neon Azure
K6-01 586375 Storm Blue
K6-02 416f86 Fjord
K6-03 6d6ca0 Dusky Iris
K6-04 455ca7 Blue Iris
K6-05 0a5cc4 Royal Blue
K6-06 3a64a0 Dusk Blue
K6-07 2a56c6 Persian Blue
K6-08 3f51b5 Indigo Blue
K6-09 0052b4 Ensign Blue
K6-10 475569 Storm Slate
K6-11 44618b Dark Denim
K6-12 4568ad Faded Royal
K6-13 094f9e Deep Blue
K6-14 3e5eb9 Soft Royal
K7-01 4c5677 Slate Blue
K7-02 1e5a78 Deep Sea Blue
K7-03 266294 Marine Blue
K7-04 434dcc Ultramarine
K7-05 1d24ee Electric Blue
K7-06 085ca6 Lapis
K7-07 2e3ecd Deep Iris
K7-08 3d58db Bright Royal
K8-01 433d5d Twilight
K8-02 1b426c Classic Navy
K8-03 214b8a Sapphire
K8-04 3d3f95 Blueberry
K8-05 2b369f Cobalt
K8-06 0438a3 Flag Blue
K8-07 344054 Gunmetal
K8-08 3d3c4c Dusk Grey
K8-09 023b86 Nordic Blue
K8-10 2e42a5 Pennant Blue
K8-11 1345b7 Strong Royal
K9-01 192b41 Blue Black
K9-02 23425a Harbour Blue
K9-03 18264a Midnight
K9-04 292f74 Indigo
K9-05 171384 Ink Blue
K9-06 001e86 Deep Ultramarine
K9-07 252a39 Ink Grey
K9-08 03045f Midnight Blue
K9-09 002c6a Admiral Blue
K9-10 000091 Deep Royal
K9-11 0018a8 Pure Cobalt
K9-12 00024a Night Navy
K9-13 002b7f Dark Flag Blue
K10-01 001f5b Navy
K10-06 012169 Bright Navy
L1-01 c3b4c5 Heather Grey
L1-02 beafd3 Soft Lavender
L1-03 d9cbf1 Lilac Mist
L1-04 d3b7ef Pale Lavender
L1-05 e6a6ed Orchid Ice
L1-06 e1d8ec Lavender Mist
L1-07 cdc5d6 Lilac Grey
L1-08 f2edf7 Lilac White
L1-09 ffb0ff Candy Orchid
L1-10 e1bee7 Pale Lilac
L2-01 a99bcc Wisteria
L2-02 b79ae7 Lavender
L2-03 bd81c7 Soft Orchid
L2-04 b780ea Bright Lilac
L2-05 d767e8 Neon Orchid
L2-06 a178c7 Light Amethyst
L2-07 b4acbc Thistle Grey
L2-08 a97dff Neon Lilac
L2-09 c790f1 Violet Ice
L2-10 b399c8 Soft Wisteria
L2-11 a17fd5 Soft Amethyst
L3-01 9484a4 Dusty Lilac
L3-02 9c7db6 Lilac
L3-03 b869c4 Orchid
L3-04 9562e2 Amethyst
L3-05 c52ced Electric Violet
L3-06 8c63c1 Iris
L3-07 a587a5 Mauve
L3-08 968796 Mauve Grey
L3-09 b45ecb Bright Orchid
L4-01 756c87 Smoky Lilac
L4-02 805c9e Heather Purple
L4-03 7c5aba Crocus
L4-04 ad4dbb Purple Orchid
L4-05 5849e9 Electric Indigo
L4-06 7d3efb Neon Violet
L4-07 a653d9 Bright Violet
L4-08 8967aa Soft Purple
L4-09 aa00ff Neon Purple
L4-10 651fff Neon Indigo
L5-01 6b5679 Smoky Plum
L5-02 584b82 Dusk Purple
L5-03 8c479b Pansy
L5-04 6a2fa0 Purple
L5-05 972ac5 Vivid Purple
L5-06 635994 Dusky Violet
L5-07 6b448e Plum Violet
L5-08 774aa6 Medium Purple
L5-09 673ab7 Deep Purple
L5-10 9c27b0 Bright Purple
L6-01 513f51 Elderberry Grey
L6-02 382b5a Blackberry
L6-03 5b3073 Grape
L6-04 66197c Royal Purple
L6-05 3f1bb3 Deep Violet
L6-06 533566 Dark Amethyst
L6-07 433b6b Night Iris
L7-01 201b2b Night Shade
L7-02 361a3a Aubergine
L7-03 13092e Violet Black
L7-04 3d0d46 Dark Mulberry
L7-05 301163 Imperial Purple
L7-06 321b41 Black Violet
M1-01 f4e0f0 Petal White
M1-02 e1c6d9 Lilac Blush
M1-03 eebbc6 Baby Pink
M1-04 f0c4e7 Candy Floss
M1-05 ebacd7 Sugar Pink
M1-06 ffbfc5 Blossom
M1-07 ffc5d3 Powder Pink
M2-01 c699bf Dusty Orchid
M2-02 eba3af Salmon Pink
M2-03 e791b0 Rose Pink
M2-04 eb8fcd Peony
M2-05 e689e7 Bright Orchid Pink
M2-06 f7a4a4 Light Salmon
M2-07 ffa7c0 Light Pink
M2-08 ffa1e0 Candy Pink
M2-09 ff87af Bright Rose Pink
M3-01 b79cab Greyed Orchid
M3-02 bc86a0 Dusty Pink
M3-03 e978a6 Carnation
M3-04 e964cb Bubblegum
M3-05 ff4fa0 Hot Pink
M3-06 ff6dc6 Sorbet Pink
M3-07 ff6196 Bright Pink
M3-08 ff7dda Neon Candy Pink
M4-01 a88189 Greyed Rose
M4-02 bf75a3 Heather Pink
M4-03 e96a82 Flamingo
M4-04 cf66ad Soft Magenta
M4-05 e65aa8 Azalea
M4-06 ff5a79 Neon Coral
M4-07 e67a94 Soft Flamingo
M4-08 d15ea2 Soft Azalea
M4-09 ff6e83 Bright Watermelon
M5-02 c36b7f Tea Rose
M5-03 ec5185 Bright Rose
M5-04 e728a8 Shocking Pink
M5-05 e12ccb Neon Magenta
M5-06 d7598b Deep Rose
M5-07 ff4081 Neon Rose Pink
M6-02 8a747e Greyed Mauve
M6-03 9e6a7e Dusky Rose
M6-04 c44e80 Soft Cerise
M6-05 eb2164 Raspberry Red
M6-06 ed307c Lipstick Pink
M6-07 f70a8d Neon Pink
M7-02 95688e Soft Mulberry
M7-03 a35a96 Mallow
M7-04 b7409d Bright Mallow
M7-05 de217e Fuchsia
M8-02 735969 Greyed Plum
M8-03 a45475 Dusty Raspberry
M8-04 c5285d Raspberry
M8-05 bb1b88 Magenta
M9-02 7b4d5e Dusty Plum
M9-03 9e4058 Rosewood
M9-04 a03773 Mulberry
M9-05 a71560 Cerise
M10-02 72466e Dusty Violet
M10-03 7d376e Soft Plum
M10-04 9c1b41 Ruby
M10-05 951994 Bright Plum
M10-06 990838 Deep Ruby
M11-02 5f383f Greyed Burgundy
M11-03 77344f Cranberry
M11-04 7d1349 Beetroot
M11-05 8d1d73 Boysenberry
M12-02 47363b Fig
M12-03 552e50 Dusty Aubergine
M12-04 72112d Burgundy
M12-05 630f5b Deep Magenta
M13-02 290c1b Black Plum
M13-03 491f31 Bordeaux
M13-04 4f0b27 Damson
M13-05 5a1242 Plum
`

export const UNIVERSAL_THREADS: readonly ThreadRow[] = ROWS.trim()
  .split('\n')
  .map((row) => {
    const [code, hex, ...name] = row.split(' ')
    return [code, name.join(' '), `#${hex}`]
  })
