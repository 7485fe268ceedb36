namespace Balance;

/// <summary>The stages of all lands, one idea each. What each teaches, and why it stands there: the guide to the stages.</summary>
static class Roads
{
    public static readonly IReadOnlyList<Road[]> All = [DuskRoad, MoonWood, SourFen, EmberCanyon, FrostPass, NightCitadel];

    /// <summary>Which side do they come from?</summary>
    static Road[] DuskRoad =>
    [
        new("The evening walk", "t0/tt0/ttt0 r0/tt0/rr0/tt0 tt0/rr0/trtr0", ">>=", Hour: "ff9040 .48", Without: "3-mid", Things: "sacks 9 30; coins 14 15.5 17 33 52"),
        new("The hedge that spits", "s0/s0/ttt0 stt0/tts0/ttt0 sss0/tttt0/rr0", ">>>", Things: "straw_man 8 17 32 41 56 65"),
        new("The stampede", "rrr0/tt0 rrrrrr0/tts0 ss0/rrrrrrr0", "<><", Sky: 1, Air: "Leaves", Things: "gold_cart 15 39; sacks 12 36 62; coins 13 17 41"),
        new("The Rider puts out the lamps", "X0/tt1/rtt0 g0/gg0/ggg0 Xttg1/Xgg1/tt0", Dark: 2, Without: "3-mid", Things: "hoofprint 5 8 11 14 17 20 23 26 29 53 56 59 62", Par: 70),
        new("Old Tusk's table", "ss0/ttt0 rr0/tts0 ttt0/O0", Sky: 3, Traps: "1 SugarThistle 9", Hour: "ff5a70 .48", Without: "2-far", Things: "vase 14 38; sacks 54 60 66"),
        new("The door on legs", "h0/ttt1/hh0 tts0/ttt0 hr0/hrr1/hhtt0", "=>=", Sky: 1, Without: "3-mid", Things: "weapon_rack 10 34 58", Par: 70),
        new("The witch behind the fence", "w0/ttt1/tt0 tw1/sw0/rrr0 tw1/twtw1/ttt0", Hour: "4050ff .6", Things: "thief_lantern 3 27 51", Par: 70),
        new("The run before the Rider", "rr0/Xrr0/tt0 rrr1/Xrrr0/tt0 Xrr1/Xrr1/XR0", Sky: 1, Air: "Leaves", Without: "3-mid", Things: "hoofprint 4 7 10 13 16 19 28 31 34 37 40 43 52 55 58 61 64 67"),
        new("The parade", "t0/r0/s0/g0 h0/w0/T0 trsghw1/trsghw0", ">>>", Light: 2, Hour: "ff9a60 .42", Things: "school_banner 6 14 30 38 54 62"),
        new("Old Tusk's children", "o0/tt1/ss0 ttss1/oo0 rrr1/O0", Sky: 3, Hour: "902030 .66", Things: "vase 9 33 57; sacks 60 64"),
        new("Bats over the thistles", "gg1/ggg0/tt0 ggg1/ggg0/rrr0 gg1/Ggg0", Traps: "1 SugarThistle 7", Air: "Leaves", Without: "2-far"),
        new("The siege", "ttt3/rrs3/ttg3/hrr3/ssh3/tts3/wtt3/Trr0 t0", Sky: 1, Hour: "ff3020 .36", Things: "weapon_rack 5 20; straw_man 9 15; gold_heap 36 40"),
        new("Three champions", "T0/ttts0 R0/rrrr0/ttss0 hr1/HT0", Hour: "ff2850 .6", Things: "school_banner 8 16 32 40 56 64"),
        new("Old Tusk and his witches", "ww0/ttt1/gg0 ggs1/ww1/rrr0 ttt1/Oww0", Sky: 1, Traps: "3", Hour: "00a090 .54", Things: "thief_lantern 8 16 32 40 56 64", Par: 70),
        new("The toll gate", "rrr1/ttr0 hs1/Xtt0 x0", ">==", Things: "hoofprint 8 12 16 30 34 38 42", Par: 85),
    ];

    /// <summary>Look up, and behind you.</summary>
    static Road[] MoonWood =>
    [
        new("The axe in the stump", "b0/bb0/bbb0 f0/bb0/ff0 bbf0/bbff0/ff0", ">>="),
        new("The nut war", "n0/bbb0/nn0 bbn0/bbn1/ff0 nn1/bbn1/fff0", Without: "3-mid", Things: "straw_man 12 36 60", Par: 70),
        new("The tail behind you", "f0/ff0/bb0 fff0/bff0/nn0 ffff1/bbff1/F0", "<<=", Sky: 1, Air: "Leaves"),
        new("The owl takes the moon", "X0/bb1/nn0/fff0 m0/mm0/bb0 mmb1/Xmm1/bbn0", Dark: 2, Things: "feather 5 8 11 14 17 20 53 56 59 62"),
        new("The apple tree gets up", "nn0/bbb1/ff0 bbn1/ffm1/bbb0 nff1/O0", Sky: 3, Hour: "ff8a50 .42", Things: "sacks 56 64"),
        new("The spring dance", "m0/mm0/bbb0 mmm1/bbb0 mmm0/bbbmm0", Traps: "1 Springcap 4", Air: "Pollen", Hour: "60ff90 .3"),
        new("Don't dance", "c0/bbb1/ff0 bc0/cbb1/nn0 cc1/bbb0/cff0", Hour: "ff50c0 .48", Things: "school_banner 8 16 32 40 56 64", Par: 75),
        new("The owl's hunt", "mm0/Xmm0/bbb0 ffff1/Xmm0 Xff1/Xm1/XM0", Without: "3-mid", Things: "feather 5 8 11 14 17 29 32 35 38 41 53 56 59 62"),
        new("Hiccups", "p0/pp0/bb0 pppp0/ppp0/bb0 pppppp1/ppppp0", ">>>", Light: 2, Air: "Pollen"),
        new("The orchard's saplings", "o0/bb1/ff0 ffbb1/oo0 bbnn1/O0", Hour: "c07020 .3", Things: "sacks 10 34 58"),
        new("Moths round the lanterns", "mm0/bbb1/ff0 mmm1/bbbb0 mmff1/bbb1/M0", Things: "thief_lantern 6 12 18 30 36 42 54 60 66"),
        new("The axe brothers", "B0/bbbb0/nn0 F0/ffff0 bbff1/BB0", Hour: "c03060 .36", Things: "weapon_rack 8 32 56"),
        new("The midnight chase", "ffff3/bbbb3/ffff0 ffffff3/bbbb0 fffff3/bbbbb0", "<<<", Sky: 1, Without: "3-mid"),
        new("The orchard and its gardeners", "cc0/bbn1/ff0 bbpp2/nmm2/cc0 bbc1/ppO0", Sky: 2, Traps: "2", Hour: "ff8a50 .42", Par: 75),
        new("The nest", "mm1/bbn0 ffm1/Xbb0 x0", Things: "feather 5 9 13 17 30 34 38 42", Par: 85),
    ];

    /// <summary>Mind the ground, and wait.</summary>
    static Road[] SourFen =>
    [
        new("Puddles with opinions", "m0/mm0/mmm0 h0/mm0/hh0 mmmm0/hh0/mmhh0"),
        new("Not where it stood", "s0/mmm0/hh0 s0/ssm0/hh0 ss0/mmhh0/ss0", Without: "3-mid"),
        new("The frog race", "hh0/hh0/mm0 hhhh0/hhh0/ss0 hhhhhh0/hhh0", "<<<", Sky: 1, Things: "school_banner 4 20 28 44 52 68", Par: 55),
        new("The toad on the toad", "t0/mmm0/hh0 tt0/tmm0/ss0 ttt1/mmmm0/tt0", Hour: "ff9a30 .48"),
        new("Something in the water", "mmmm0/hh0 ss0/tt0/hhh0 mmmm0/o0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "sacks 52 64"),
        new("The mushroom that sulks", "g0/mmm0/hh0 g0/ss0/mmm0 g0/hhh0/gg0", Traps: "2 Puffpod 14", Air: "Pollen", Par: 75),
        new("The drummer first", "d0/mmm1/hh0 mmd0/hhd1/mm0 hhhd1/mmmd0", Hour: "ff5050 .42"),
        new("The march of the drummers", "dhh0/hhh0 dhhh1/hhh0 ddhh1/hhh1/D0", Sky: 1, Hour: "ff3020 .42", Things: "school_banner 8 16 32 40 56 64"),
        new("The village that isn't empty", "m0/m0/mm0/m0 mm0/m0/mmm0/mmmm0", Hour: "2030a0 .75", Things: "vase 8 16 32 40", Par: 55),
        new("Two mouths", "o0/hhh0 ss0/mmm0 hh0/oo0", Air: "Rain", Without: "3-mid", Par: 70),
        new("The poisoned well", "ss0/mmm0/hh0 ss1/mmm0/ss0 mm0/Ss0", Traps: "1 Puffpod 16", Hour: "60ff20 .42"),
        new("They rise", "mmmm3/mmmm3/mmm3/Mmm0 hhhh3/mmmm3/mmmm0", Sky: 1, Air: "Rain", Without: "3-mid"),
        new("The high towers", "T0/ttt0/hhh0 ttmm1/T0 tt1/Tmm0", Sky: 2, Light: 3, Hour: "ff9a30 .48"),
        new("Old Gulp's band", "dmm1/dhhh0 ggm1/dss1/hh0 hh1/ddo0", Sky: 2, Things: "thief_lantern 8 32 56"),
        new("The egg shells", "hhhh1/mm0 hhh1/ss0 x0", Things: "shell 6 10 14 30 34 38 42", Par: 85),
    ];

    /// <summary>Fire below, and never in a straight line.</summary>
    static Road[] EmberCanyon =>
    [
        new("After the second shovel", "s0/ss0/sss0 r0/ss0/ss0 ssss0/rr0/ssr0", ">>="),
        new("Rams with the wind", "r0/rr0/ss0 rrr0/rr0/ss0 rrr1/ssr0/rr0", Without: "3-mid", Par: 70),
        new("The eyes over the vents", "e0/ee0/sss0 ee1/ess1/rr0 eee1/sss0", Traps: "1 Vent 10", Hour: "ff4010 .42"),
        new("Five heads over the rim", "X9/ss1/rr0 sss0/ee0 ssee1/rr0", Sky: 1, Dark: 2, Par: 75),
        new("The stove in the road", "ss1/ss1/rr0 sse1/rr1/ss0 ssss1/o0", Sky: 1, Air: "Ashes", Things: "sacks 54 66"),
        new("Lit fuses", "f0/ff0/sss0 fff0/ssf0/rr0 ffff1/fff1/ss0", Things: "gold_cart 12 36 60; coins 9 15 33 39 57 63"),
        new("Smoke behind the line", "t0/sss0 sst1/sss1/rr0 ssst1/eess0", Air: "Ashes", Hour: "603020 .6"),
        new("The night shift", "sssss2/sss0 sssss2/rr0 ssssss2/SS0", "><=", Sky: 1, Things: "thief_lantern 4 12 20 28 36 44 52 60 68"),
        new("The ash dance", "d0/dd0/ss0 dd0/dd0/ee0 ddd1/dd0", Air: "Ashes", Hour: "c0a0ff .36", Without: "3-mid"),
        new("Two stoves", "o0/sss0 ee0/ff0/ss0 r0/o0", Sky: 3, Hour: "ff3010 .48", Things: "sacks 8 56 66", Par: 75),
        new("The road of vents", "ss1/rr0 sss1/ff0 sss1/rr1/E0", Traps: "1 Vent 5", Hour: "ff7020 .48"),
        new("Rams in the powder", "fffrr2/ffrr0 fff2/rrrr0/R0 ffffrr2/FR0", Things: "gold_heap 9 33 57"),
        new("The storm", "ssss3/rrrr3/ssss0 rrrr3/eeee3/ssss0 ssss3/rrrr0", Sky: 1, Air: "Ashes", Without: "3-mid"),
        new("Old Furnace and his tortoises", "tt0/ss1/rr0 dss1/trr0 ss0/to0", Traps: "2", Hour: "ff3010 .36", Par: 75),
        new("The rim", "ssrr1/ee0 ffss1/ss0 x0", Par: 85),
    ];

    /// <summary>Count: two blows, three jumps, five steps.</summary>
    static Road[] FrostPass =>
    [
        new("The second mitten", "w0/ww0/www0 c0/ww0/ww0 wwww0/cc0/wwc0", ">>="),
        new("Three jumps", "c0/cc0/ww0 ccc0/cc0/ww0 ccc1/wcc0/cccc0", Without: "3-mid", Things: "lake 12 36 60; scratch 7 17 31 41 55 65"),
        new("The snowball fight", "h0/hh1/www0 hhh1/hhw1/cc0 hhh1/hhh1/www0", Things: "straw_man 8 16 32 40 56 64"),
        new("The heap that shakes", "p0/www0/p0 ww0/pp0/cc0 p0/wwp0/pp0", Sky: 1, Hour: "4060c0 .54"),
        new("The giant in wool", "wwww1/cc0 wwp1/cch1/ww0 wwww1/W0", Sky: 3, Hour: "ff8040 .36", Things: "weapon_rack 56 64"),
        new("The geese go south", "g0/gg0/ww0 gggg0/ggg0/cc0 ggggg1/ggg0/ww0", ">>>", Without: "3-mid"),
        new("Under the umbrella", "a0/www1/hh0 wwa1/caa1/gg0 aa1/wwww1/a0", Air: "Rain", Hour: "206080 .6"),
        new("Bells in the blizzard", "b0/www1 bww1/bbcc1/ww0 bbww1/ccc1/B0", Sky: 1, Without: "3-mid 2-far"),
        new("Three lessons", "W0/www0 C0/ccc0 H0/hh0/P0", ">>>", Light: 2, Things: "blackboard 10 34 58; school_banner 5 18 29 42 53 66; chalk_ring 12 36 60"),
        new("He gallops across the sky", "X9/ww1/cchh0 Xggg1/www0 Xccc1/Xww1/ggW0", Hour: "ff70a0 .48", Things: "scratch 6 10 14 30 34 38 54 58 62"),
        new("Icicle alley", "ww1/cc1/hh0 ppp1/www0 ccc1/ww1/C0", Traps: "1 Icicles 8", Hour: "40c0ff .42"),
        new("Snowed in", "wwww3/ppp3/ccw3/hhh3/wwp3/wgg3/aww0 w0", Sky: 1, Things: "weapon_rack 6 18; gold_heap 36"),
        new("The avalanche", "cccc3/wwww0 ccccc3/wwwww0 cccccc3/WW0", "<<<", Air: "Blizzard", Without: "3-mid"),
        new("The choir of the giant", "bbww1/gg1/hh0 aah1/ccc1/ww0 wwww1/bW0", Traps: "2", Hour: "8040ff .42"),
        new("The mirror lake", "gggg1/ww0 cchh1/Xww0 x0", Things: "lake 12 36", Par: 95),
    ];

    /// <summary>They come in companies: who is the one to strike first?</summary>
    static Road[] NightCitadel =>
    [
        new("The gate guard", "g0/gg0/gg0 h0/gg0/gg0 gggg0/hh0/ggg0", ">>=", Things: "weapon_rack 8 32 56"),
        new("The carpets bite", "h0/hh0/gg0 hh0/gg0/hh0 hhh0/ggh0/hh0", Things: "runner 12 36 60; vase 5 19 29 43 53 67"),
        new("The gutters", "y0/yy0/gg0 yy0/ghy0/gg0 yyy1/hhh0/yy0", Sky: 1, Air: "Rain", Without: "3-mid"),
        new("The library", "b0/bb0/bbb0 bbb1/bbb1/gg0 bbb1/bbbb0", Hour: "ff9040 .3", Things: "blackboard 8 32 56"),
        new("The captain", "gggg1/hh0 ggb1/hhy1/gg0 ggg1/G0", Sky: 3, Hour: "ff2040 .42", Things: "velvet_rope 12 36 60"),
        new("Don't shake the sack", "s0/gg1/ss0 ss1/hhh1/gg0 sss1/ggss1/hh0", Things: "sacks 6 12 18 30 36 42 54 60 66"),
        new("The fool behind the guards", "f0/ggg1/hh0 gf1/gfgf1/bb0 ggff1/hhhh1/gf0", Hour: "40ff90 .3", Things: "school_banner 8 16 32 40 56 64"),
        new("The thieves' ball", "gg1/hh1/bb0 yy1/ss1/ff0 gghh1/bb1/GG0", Light: 2, Things: "crown_dome 8 16 32 40 56 64; runner 12 36 60"),
        new("The nursery", "wwwww0/wwwww0 wwwwwwww0/wwww0/ss0 wwwwwwwwww1/W0", Without: "3-mid", Things: "cocoons 12 36 60; silk 7 17 31 41 55 65"),
        new("She looks in", "X9/gg1/hhbb0 Xggg1/yy0 Xhh1/Xgg1/bbG0", Sky: 1, Things: "cocoons 10 58; silk 6 14 30 36 42 54 62"),
        new("No hands", "gg1/hh1/bb0 gg1/yy1/ss0 hh1/gg1/H0", Traps: "1 Vent 8", Hour: "ff8020 .36", Things: "no_hands 5.4 21.4 29.4 45.4 53.4 69; vase 12 36 60"),
        new("The treasury", "G0/gggg0 Y0/ygg0 hhh0/G0", Hour: "ffc040 .42", Things: "gold_heap 6 18 30 42 54 66; crown_dome 12 36 60"),
        new("The changing of the guard", "ggggg4/hhhh3/gggg0 gggggg4/hhh0 ggggg4/hhhhh0", Light: 3, Things: "velvet_rope 12 36 60"),
        new("The last joke", "ff0/ggh1/hh0 ssyy1/ffgg0 ggg1/ffGG0", Sky: 2, Traps: "2", Hour: "40ff90 .3"),
        new("The sun in its web", "wwwww1/gghhss0 ffg1/Xg0 x0", Things: "silk 6 12 18 30 36 42", Par: 95),
    ];
}
