namespace Balance;

/// <summary>The stages of all lands. Each has one idea, which its first ten seconds show.</summary>
public static class Roads
{
    public static IEnumerable<string> Names => All.SelectMany(land => land).Select(road => road.Idea);

    internal static readonly IReadOnlyList<Road[]> All = [DuskRoad, MoonWood, SourFen, EmberCanyon, FrostPass, NightCitadel];

    /// <summary>This land teaches from which side monsters come.</summary>
    static Road[] DuskRoad =>
    [
        new("The evening walk", "t0/tt0/ttt0 r0/tt0/rr0/tt0 tt0/rr0/trtr0", ">>=", Dark: Road.Unlit, Light: 1, Hour: "ffb070 .4", Without: "3-mid", Things: "coins 52"),
        new("The hedge that spits", "s0/s0/ttt0 stt0/tts0/ttt0 sss0/tttt0/rr0", ">>>", Things: "hedge 8 17 31 41 55 64", Field: "Thorns 9 13.5+ 18 32 36.5++ 41 45.5+++ 55++ 59.5 64+"),
        new("Hogs in a hurry", "rrr0/tt0 rrrrrr0/tts0 ss0/rrrrrrr0", "<><", Sky: 1, Air: "Leaves", Things: "sacks 36 62; gold_cart 65"),
        new("Who put out the lamps?", "X0/tt1/rtt0 g0/gg0/ggg0 Xttg1/Xgg1/tt0", Dark: 1, Light: 3, Hour: "8090ff .4", Without: "3-mid", Things: "great_lamp 15 36; hoofprint 53 56 59 62", Par: 70),
        new("Old Tusk's table", "ss0/ttt0 rr0/tts0 ttt0/O0", Sky: 3, Traps: "1 SugarThistle 9", Hour: "ff8a80 .4", Without: "2-far", Things: "long_table 17 35 58", Field: "Hamper 13 37 54 62"),
        new("A door with legs", "h0/ttt1/hh0 tts0/ttt0 hr0/hrr1/hhtt0", "=>=", Sky: 1, Without: "3-mid", Things: "lone_door 12 41 63", Par: 70),
        new("The witch behind the fence", "w0/ttt1/tt0 tw1/sw0/rrr0 tw1/twtw1/ttt0", "<==", Hour: "7080ff .6", Things: "witch_house 8 32 57", Field: "Cauldron 13 37 61", Par: 70),
        new("Run before the Rider", "rr0/Xrr0/tt0 rrr1/Xrrr0/tt0 Xrr1/Xrr1/XR0", Sky: 1, Traps: "1 Vent 8", Air: "Leaves", Without: "4-near 4b-lights", Things: "parapet 0 6 12 18 24 30 36 42 48 54 60 66 72; rider_statue 12 36 60"),
        new("The parade", "ttr2/rst2/gtr0 htr2/rwt2/Tr0 trsghw3/trsghw0", ">>>", Light: 2, Hour: "ffb070 .4", Things: "bunting 4 11.5 19 28 35.5 43 52 59.5", Field: "Drum 16 40 64"),
        new("Old Tusk's children", "o0/tt1/ss0 ttss1/oo0 rrr1/O0", Sky: 3, Hour: "d06070 .5", Things: "toys 8 18 32 41 55 63"),
        new("Bats over the thistles", "gg1/ggg0/tt0 ggg1/ggg0/rrr0 gg1/Ggg0", Traps: "1 SugarThistle 7", Air: "Leaves", Without: "2-far", Things: "bat_tree 7 18 31 42 55"),
        new("The siege", "ttT2/rrs2/tTg2/rrr2/sh2/tTs2/wt2/TTr0 t0", Sky: 1, Hour: "ff9080 .4", Things: "barricade 6 19; gold_heap 36 40", Field: "Keg 7 10 13 16 19"),
        new("Three champions", "T0/ts0 R0/rr0 t0/H0", Hour: "ff70a0 .5", Things: "weapon_rack 6 18 30 42 54; chalk_ring 12 36 60"),
        new("Old Tusk and the witches", "ww0/ttt1/gg0 ggs1/ww1/rrr0 ttt1/Oww0", Sky: 1, Traps: "3", Hour: "60d0b0 .5", Things: "witch_house 10; thief_lantern 20 32 40; long_table 58", Par: 70),
        new("The unpaid toll", "rrr1/tt0 hs1/Xt0 x0", ">==", Things: "toll_gate 10 34 55; hoofprint 8 12 16 30 34 38 42 53 54.3 55.6 56.9 58.2 59.5 60.8 62.1 63.4", Par: 85),
    ];

    /// <summary>This land teaches to look up, and behind.</summary>
    static Road[] MoonWood =>
    [
        new("The axe in the stump", "b0/b0/bb0 f0/bb0/f0 bb0/bf0/ff0", ">>=", Things: "stump 9 17 32 41 56 64"),
        new("The nut war", "n0/bb0/n0 bn0/ff0 bb0/nn0", Without: "3-mid", Things: "nut_wall 6 18 30 42 54 63", Par: 70),
        new("The tail behind you", "f0/ff0/bb0 fff0/bff0/nn0 ffff1/bbff1/F0", "<<=", Sky: 1, Air: "Leaves", Things: "tail_bush 6 15 29 40 54"),
        new("The owl takes the moon", "X0/bb1/ff0 m0/m0/bb0 mm1/Xm1/bb0", Dark: 2, Things: "feather 5 8 11 14 17 20 53 56 59 62"),
        new("An apple tree gets up", "n0/bb0/ff0 bbn1/ffm0/bb0 ff0/O0", "^^=", Sky: 3, Hour: "e8ff90 .5", Things: "apple_ladder 9 33 57"),
        new("The spring dance", "m0/mm0/bb0 mm1/bb0 mm0/bbm0", Traps: "1 Springcap 4", Air: "Pollen", Hour: "b0ffb0 .5", Things: "lanterns 4 11.5 19 28 35.5 43 52 59.5", Field: "Thorns 10 14.5+ 33 37.5++ 42+ 57 61.5+"),
        new("Don't dance!", "c0/bbb1/ff0 bc0/cbb1/nn0 cc1/bbb0/cff0", Hour: "ff90e0 .6", Things: "bandstand 12 36 59", Field: "Horn 15 39 62", Par: 62),
        new("The owl is hunting", "mm0/Xmm0/bb0 fff1/Xmm0 Xff1/Xm1/XM0", Without: "3-mid", Things: "owl_tree 12 36 58; owl_eyes 12 36 58; feather 5 8 17 29 32 41 53 64"),
        new("Hiccups", "p0/pp0/bb0 pppp0/ppp0/bb0 pppppp1/ppppp0", ">>>", Light: 2, Air: "Pollen", Things: "puffballs 8 18 31 42 55"),
        new("The orchard's little ones", "o0/bb1/ff0 ffbb1/oo0 bbnn1/O0", Hour: "e8ff90 .6", Things: "sapling 5 9 13 17 29 33 37 41 53 57 61"),
        new("Moths at the lanterns", "mm0/bb0/ff0 mm0/bbb0 ff0/m0/M0", Things: "thief_lantern 6 12 18 30 36 42 54 60 66"),
        new("The axe brothers", "B0/b0 F0/ff0 n0/BB0", Hour: "9088ff .5", Things: "weapon_rack 8 32 56; stump 15 39 63"),
        new("The midnight chase", "ffff3/bbbb3/ffff0 ffffff3/bbbb0 fffff3/bbbbb0", "<<<", Sky: 1, Without: "3-mid", Things: "midnight_clock 11 35 57", Field: "Thorns 8.5+ 13 17.5 32 36.5+ 41 45.5++ 56 60.5+ 65; Keg 21.5 48"),
        new("The orchard's gardeners", "bbn1/ff0/cc0 bbpp2/nmm2/cc0 bbc1/ppO0", Sky: 2, Traps: "2", Hour: "e8ff90 .5", Things: "apple_ladder 9 18 58; sapling 5 13.5 22; puffballs 36", Par: 75),
        new("A nest full of lamps", "mm1/b0 ff1/Xbb0 x0", Things: "nest 10 34 55; nest_lights 55; feather 5 9 13 17 30 34 38 42 51 54 57 60 63 66", Par: 85),
    ];

    /// <summary>This land teaches to watch the ground, and to wait.</summary>
    static Road[] SourFen =>
    [
        new("Puddles with opinions", "m0/mm0/mmm0 h0/mm0/hh0 mmmm0/hh0/mmhh0", Things: "puddle 7 12 18 31 37 43 55 61"),
        new("Not where it stood", "s0/mmm0/hh0 s0/ssm0/hh0 ss0/mmhh0/ss0", Without: "3-mid", Things: "trail 6 13 19 31 37 43 55 61"),
        new("The frog race", "hh0/hh0/mm0 hhhh0/hhh0/ss0 hhhhhh0/hhh0", "<<<", Sky: 1, Things: "finish 7 61; bunting 15 28 36 44 52", Par: 55),
        new("A toad on a toad", "t0/mmm0/hh0 tt0/tmm0/ss0 ttt1/mmmm0/tt0", Hour: "ffc070 .5", Things: "cairn 7 17 31 41 55 63"),
        new("Something in the water", "o0/hh0 mmmm0/tt0/hhh0 ss0/mmmm0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "puddle 7 11 15 19; sunk_boat 13 34 58"),
        new("Mushrooms that sulk", "g0/hh0/g0 mmm1/gg0 hh0/gg0", Traps: "2 Puffpod 14", Air: "Pollen", Things: "toadstools 7 17 31 41 55 63", Par: 75),
        new("The drummer first", "d0/mmm1/hh0 mmd0/hhd1/mm0 hhhd1/mmmd0", ">>>", Hour: "ff9080 .5", Things: "drums 7 18 31 42 55"),
        new("The great drum", "dhh0/hhh0 dhhh1/hhh0 ddhh1/hhh1/D0", Sky: 1, Hour: "ff9080 .5", Things: "great_drum 11 36 58"),
        new("Is anybody home?", "m0/m0/mm0/m0 mm0/m0/mmm0/mmmm0", Hour: "7080ff .6", Things: "crooked_house 7 17 31 41", Par: 55),
        new("Two mouths", "oo0/hhh0 ss0/mmm0 hh0/o0", Air: "Rain", Without: "3-mid", Things: "sunk_boat 12", Par: 70),
        new("Don't drink here", "ss0/mmm0/hh0 ss1/mmm0/ss0 mm0/Ss0", Traps: "1 Puffpod 16", Hour: "a0ff70 .5", Things: "bad_well 8 33 57"),
        new("The puddles rise", "mmmm3/mmmm3/mmm3/Mmm0 hhhh3/mmmm3/mmmm0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "puddle 5 10 14 19 30 34 39 43"),
        new("Three high towers", "T0/ttt0/hhh0 ttmm1/T0 tt1/Tmm0", Sky: 2, Light: 3, Hour: "ffc070 .5", Things: "cairn 5 9 13 17 29 33 37 41 53 57 61"),
        new("Old Gulp's band", "ddm1/mhhh0 ggm1/dss1/hh0 hh1/ddo0", Sky: 2, Things: "great_drum 16 59; drums 9 21 33 41; bunting 4 11.5 19 28 35.5 43"),
        new("Eggs as big as boats", "hhhh1/mm0 hhh1/ss0 x0", Things: "egg_shells 9 33 55; shell 6 14 30 38 42 52 58 61 64", Par: 85),
    ];

    /// <summary>This land has fire from below, and monsters that don't come straight.</summary>
    static Road[] EmberCanyon =>
    [
        new("After the second shovel", "s0/ss0/sss0 r0/ss0/ss0 ssss0/rr0/ssr0", ">>=", Things: "coal_heap 7 17 31 41 55 63"),
        new("Rams with the wind", "r0/rr0/ss0 rrr0/rr0/ss0 rrr1/ssr0/rr0", Without: "3-mid", Things: "windsock 7 18 31 42 55", Par: 70),
        new("Eyes above, fire below", "e0/ee0/sss0 ee1/ess1/rr0 eee1/sss0", Traps: "1 Vent 10", Hour: "ff9060 .4"),
        new("Five heads look in", "X9/ss1/rr0 sss0/ee0 ssee1/rr0", Sky: 1, Dark: 2, Par: 75),
        new("A stove in the road", "ss1/ss1/rr0 sse1/rr1/ss0 ssss1/o0", Sky: 1, Air: "Ashes", Things: "kitchen 9 33 57"),
        new("Lit fuses", "f0/ff0/sss0 fff0/ssf0/rr0 ffff1/fff1/ss0", Things: "kegs 6 18 30 42 54; gold_cart 12 36 60; coins 9 15 33 39 57 63"),
        new("Smoke behind the line", "t0/sss0 sst1/sss1/rr0 ssst1/eess0", ">>>", Air: "Ashes", Hour: "c0a0a0 .6"),
        new("The night shift", "sssss2/sss0 sssss2/rr0 ssssss2/SS0", "><=", Sky: 1, Things: "mine_gate 12 36 58; thief_lantern 5 19 29 43 53"),
        new("The ash dance", "dd0/d0/ss0 dd0/dd0/ee0 ddd1/dd0", Air: "Ashes", Hour: "ffc080 .3", Without: "3-mid", Things: "burnt_tree 6 17 30 41 54 63"),
        new("Two stoves", "o0/sss0 ee0/ff0/ss0 r0/o0", Sky: 3, Hour: "ff9070 .4", Things: "kitchen 11 58", Par: 75),
        new("Mind your feet", "ss1/rr0 sss1/ff0 sss1/rr1/E0", Traps: "1 Vent 5", Hour: "ffb060 .5", Things: "boot_sign 8 18 32 42 56"),
        new("Rams among the powder", "fffrr2/ffrr0 fff2/rrrr0/R0 ffffrr2/FR0", Things: "kegs 6 12 18 30 36 42 54 60; gold_heap 9 33 57"),
        new("The ash storm", "ssss3/rrrr3/ssss0 rrrr3/eeee3/ssss0 ssss3/rrrr0", Sky: 1, Air: "Ashes", Without: "3-mid", Things: "windsock 7 31 55"),
        new("Everything smokes", "t0/tss1/ss0 tst1/rr0 ss0/to0", Air: "Ashes", Hour: "ff9070 .4", Things: "chimneys 7 17 31 41 55", Par: 75),
        new("Five bowls, one spoon", "sssss2/ee0 fffff2/ss0 x0", Things: "five_bowls 11 35 56", Par: 85),
    ];

    /// <summary>This land teaches to count the blows and jumps of monsters.</summary>
    static Road[] FrostPass =>
    [
        new("The second mitten", "w0/ww0/www0 c0/ww0/ww0 wwww0/cc0/wwc0", ">>=", Things: "mitten 7 16 32 41 57 62"),
        new("Three jumps", "c0/cc0/ww0 ccc0/cc0/ww0 ccc1/wcc0/cccc0", Without: "3-mid", Things: "lake 12 36 60; scratch 7 17 31 41 55 65"),
        new("The snowball fight", "h0/hh1/www0 hhh1/hhw1/cc0 hhh1/hhh1/www0", Things: "snow_fort 6 18 30 42 54 62"),
        new("The snow has teeth", "p0/www0/p0 ww0/pp0/cc0 p0/wwp0/pp0", Sky: 1, Hour: "90a0ff .4", Things: "snow_heap 6 12 18 30 36 42 54 60"),
        new("The giant's washing day", "wwww1/cc0 wwp1/cch1/ww0 wwww1/W0", Sky: 3, Hour: "ffd0a0 .4", Things: "washing 11 35 58"),
        new("The geese go south", "g0/gg0/ww0 gggg0/ggg0/cc0 ggggg1/ggg0/ww0", ">>>", Without: "3-mid", Things: "goose_sign 8 18 32 42 56"),
        new("Under the umbrella", "a0/www1/hh0 wwa1/caa1/gg0 aa1/wwww1/a0", Air: "Rain", Hour: "90c0d0 .5", Things: "umbrellas 7 17 31 41 55 63"),
        new("Bells in the blizzard", "b0/www1 bww1/bbcc1/ww0 bbww1/ccc1/B0", Sky: 1, Without: "3-mid 2-far", Things: "bell_gate 11 36 58"),
        new("Three lessons", "W0/www0 C0/ccc0 H0/hh0/P0", ">>>", Light: 2, Things: "blackboard 10 34 58; school_banner 5 18 29 42 53; chalk_ring 12 36 60"),
        new("Hoofs across the sky", "X9/ww1/cchh0 Xggg1/www0 Xccc1/Xww1/ggW0", Hour: "ffa0c0 .5", Things: "hoof_stars 12 36 58; scratch 6 10 14 30 34 38 54 58 62"),
        new("Icicle lane", "ww1/cc1/hh0 ppp1/www0 ccc1/ww1/C0", Traps: "1 Icicles 8", Hour: "80e0ff .5", Things: "icicles 4 13.5 23 32.5 42 51.5 61"),
        new("Snowed in", "wwww3/ppp3/ccw3/hhh3/wwp3/wgg3/aww0 w0", Sky: 1, Things: "snowed_hut 8 18; gold_heap 36"),
        new("The avalanche", "cccc3/wwww0 ccccc3/wwwww0 cccccc3/WW0", "<<<", Air: "Blizzard", Without: "3-mid", Things: "snow_wave 3 27 51"),
        new("The giant's choir", "bbb1/wgg1/hh0 aah1/ccc1/ww0 wwww1/wW0", Traps: "2", Hour: "b080ff .5", Things: "bell_gate 17; umbrellas 36; washing 58"),
        new("The mirror lake", "gggg1/ww0 cchh1/Xww0 x0", Things: "lake 5 14 23 32 41 50 59; sunk_boat 18.5; ice_gate 11 59; antler_marks 52; scratch 51 54 57 60 63 66", Par: 95),
    ];

    /// <summary>This land's monsters come in groups, and teach whom to strike first.</summary>
    static Road[] NightCitadel =>
    [
        new("Halberds at the gate", "g0/gg0/gg0 h0/gg0/gg0 gggg0/hh0/ggg0", ">>=", Things: "sentry_box 5 19 29 43 53 63; weapon_rack 12 36 58"),
        new("Carpets that bite", "h0/hh0/gg0 hh0/gg0/hh0 hhh0/ggh0/hh0", Things: "runner 12 36 60; vase 5 19 29 43 53 67"),
        new("Rain from the gutters", "y0/yy0/gg0 yy0/ghy0/gg0 yyy1/hhh0/yy0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "waterspout 6 16 30 40 54 62"),
        new("Silence in the library", "b0/bb0/bbb0 bbb1/bbb1/gg0 bbb1/bbbb0", Hour: "ffc090 .6", Things: "bookcase 5 10 15 20 29 34 39 44 53 58 63"),
        new("The captain himself", "gggg1/hh0 ggb1/hhy1/gg0 ggg1/G0", Sky: 3, Hour: "ff7090 .5", Things: "portrait 7 17 31 41 55"),
        new("Don't shake the sack", "s0/gg1/ss0 ss1/hhh1/gg0 sss1/ggss1/hh0", Things: "sacks 6 12 18 30 36 42 54 60 66"),
        new("The fool behind the guards", "f0/ggg1/hh0 gf1/gfgf1/bb0 ggff1/hhhh1/gf0", ">>>", Hour: "80b0ff .5", Things: "puppet_stage 8 33 57"),
        new("The thieves' ball", "gg1/hh1/bb0 yy1/ss1/ff0 gghh1/bb1/GG0", Light: 2, Things: "chandelier 6 18 30 42 54 64; feast_table 12 36 59; runner 12 36 60"),
        new("The nursery", "wwwww0/wwwww0 wwwwwwww0/wwww0/ss0 wwwwwwwwww1/W0", Without: "3-mid", Things: "cocoons 12 36 60; silk 7 17 31 41 55 65"),
        new("She only looks in", "X9/gg1/hhbb0 Xggg1/yy0 Xhh1/Xgg1/bbG0", Sky: 1, Things: "cocoons 10 58; silk 6 14 30 36 42 54 62"),
        new("Touch nothing", "gg1/hh1/bb0 gg1/yy1/ss0 hh1/gg1/H0", Traps: "1 Vent 8", Hour: "ffb060 .5", Things: "no_hands 5.4 21.4 29.4 45.4 53.4; vase 12 36 60; crown_dome 16 40"),
        new("The treasury", "G0/gggg0 Y0/ygg0 hhh0/G0", Hour: "ffd080 .6", Things: "gold_heap 6 18 30 42 54 66; crown_dome 12 36 60"),
        new("The changing of the guard", "gggg2/hhh1/gggg0 gggg1/hhh0/gg0 gggg1/hhhh0/gg0", Light: 3, Things: "sentry_box 4 8 16 20 28 32 40 44 52 56 62", Par: 80),
        new("The last joke", "ff0/ggh1/hh0 ssyy1/ffgg0 ggg1/ffGG0", Sky: 2, Traps: "2", Hour: "ff90c0 .5", Things: "puppet_stage 12 36 58"),
        new("The sun in its web", "wwwww1/gghhss0 ffg1/Xg0 x0", Things: "great_web 12 36 57; cocoons 6 30 52; silk 6 14 18 29 37 42 52 55 58 61 64", Par: 95),
    ];
}
