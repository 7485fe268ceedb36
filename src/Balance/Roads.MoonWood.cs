namespace Balance;

public static partial class Roads
{
    /// <summary>This land teaches to look up, and behind.</summary>
    static Road[] MoonWood =>
    [
        new("The axe in the stump", "b0/b0/b0 f0/bb0/b0 b0/f0/bb0", ">>=", Things: "stump 9 17 32 41 56 64"),
        new("The nut war", "n0/bb0/n0 bn0/ff0 bb0/nn0", Without: "3-mid", Things: "nut_wall 6 18 30 42 54 63", Par: 70),
        new("The tail behind you", "f0/ff0/bb0 fff0/bff0/nn0 ffff1/bbff1/F0", "<<=", Sky: 1, Air: "Leaves", Things: "tail_bush 6 15 29 40 54"),
        new("The owl takes the moon", "X0/bb1/ff0 m0/m0/bb0 mm1/Xm1/bb0", Dark: 2, Things: "feather 5 8 11 14 17 20 53 56 59 62", Field: "Thorns 33 42"),
        new("An apple tree gets up", "n0/bb0/ff0 bbn1/ffm0/bb0 ff0/O0", "^^=", Sky: 3, Hour: "e8ff90 .5", Things: "apple_ladder 9 33 57"),
        new("The spring dance", "m0/mm0/b0 mm1/bb0 m0/bm0", Traps: "2 Springcap 4", Air: "Pollen", Hour: "b0ffb0 .5", Things: "lanterns 4 11.5 19 28 35.5 43 52 59.5", Field: "Thorns 10 33 42+"),
        new("Don't dance!", "c0/bbb1/ff0 bc0/cbb1/nn0 cc1/bbb0/cff0", Hour: "ff90e0 .6", Things: "bandstand 12 36 59", Field: "Horn 15 39 62; Thorns 18.5 42.5 65.5", Par: 70),
        new("The owl is hunting", "mm0/Xmm0/bb0 fff1/Xmm0 Xff1/Xm1/X0/M0", Without: "3-mid", Things: "owl_tree 12 36 58; owl_eyes 12 36 58; feather 5 8 17 29 32 41 53 64", Field: "Thorns 14 38"),
        new("Hiccups", "p0/pp0/bb0 pppp0/ppp0/bb0 pppppp1/ppppp0", ">>>", Light: 2, Air: "Pollen", Things: "puffballs 8 18 31 42 55", Field: "Puffs 15 20.5 39 44.5 63 68.5"),
        new("The orchard's little ones", "o0/bb1/ff0 ffbb1/oo0 bbnn1/O0", Hour: "e8ff90 .6", Things: "sapling 5 9 13 17 29 33 37 41 53 57 61", Par: 70),
        new("Moths at the lanterns", "mm0/bb0/ff0 mm0/bbb0 ff0/m0/M0", Things: "thief_lantern 6 12 18 30 36 42 54 60 66", Field: "Fire 12 18 36 42 60", Par: 78),
        new("The axe brothers", "B0/b0 F0/ff0 n0/BB0", Hour: "9088ff .5", Things: "weapon_rack 8 32 56; stump 15 39 63"),
        new("The midnight chase", "ffff3/bbbb3/ffff0 ffffff3/bbbb0 fffff3/bbbbb0", "<<<", Sky: 1, Without: "3-mid", Things: "midnight_clock 11 35 57", Field: "Thorns 8.5+ 13 17.5 32 36.5+ 41 45.5++ 56 60.5+ 65"),
        new("The orchard's gardeners", "bbn1/ff0/cc0 bbpp2/nmm2/cc0 bbc1/ppO0", Sky: 2, Hour: "e8ff90 .5", Things: "apple_ladder 9 18 58; sapling 5 13.5 22; puffballs 36", Field: "Horn 15 39", Par: 75),
        new("A nest full of lamps", "mm1/b0 ff1/Xbb0 x0", Things: "nest 10 34 55; nest_lights 55; feather 5 9 13 17 30 34 38 42 51 54 57 60 63 66", Par: 85),
    ];
}
