namespace Balance;

public static partial class Roads
{
    /// <summary>This land teaches from which side monsters come.</summary>
    static Road[] DuskRoad =>
    [
        new("The evening walk", "t0/tt0/ttt0 r0/tt0/rr0/tt0 tt0/rr0/trtr0", ">>=", Dark: Road.Unlit, Light: 1, Hour: "ffb070 .4", Without: "3-mid", Things: "coins 52"),
        new("The hedge that spits", "s0/s0/ttt0 stt0/tts0/ttt0 sss0/tttt0/rr0", ">>>", Things: "hedge 8 17 31 41 55 64", Field: "FirstThorns 9; Thorns 13.5+ 18 32 36.5++ 41 45.5+++ 55++ 59.5 64+"),
        new("Hogs in a hurry", "rrr0/tt0 rrrrrr0/tts0 ss0/rrrrrrr0", "<>=", Sky: 1, Air: "Leaves", Things: "sacks 36 62; gold_cart 65"),
        new("Who put out the lamps?", "X0/tt1/rtt0 g0/gg0/ggg0 Xttg1/Xgg1/tt0", Dark: 1, Light: 3, Hour: "8090ff .4", Without: "3-mid", Things: "great_lamp 15 36; hoofprint 53 56 59 62", Field: "Thorns 33 42", Par: 70),
        new("Old Tusk's table", "ss0/tts0 rr0/ttt0 ttt0/O0", "><=", Sky: 3, Hour: "ff8a80 .4", Without: "2-far", Things: "long_table 17 35 58", Field: "Hamper 44.5 70.5"),
        new("A door with legs", "h0/tts1/hh0 ttt0/ttt0 rh0/rhr1/thth0", "><=", Sky: 1, Without: "3-mid", Things: "lone_door 12 41 63", Field: "Fire 10 15 34 39 58 63", Par: 70),
        new("The witch behind the fence", "w0/ttt1/tt0 wt1/wt0/srr0 wt1/wtwT1/ttt0", Hour: "7080ff .6", Things: "witch_house 8 32 57", Field: "Cauldron 13 37 61", Par: 70),
        new("Run before the Rider", "rr0/rr0/ttt0 Xtrr1/Xtrr0/tt0 Xtr1/Xrt1/X0/R0", "<==", Sky: 1, Traps: "1 Vent 8", Air: "Leaves", Without: "4-near 4b-lights", Things: "parapet 0 6 12 18 24 30 36 42 48 54 60 66 72; rider_statue 12 36 60"),
        new("The parade", "ttr2/rsw2/gtr0 htr2/rtt2/Tr0 trsghw3/trsghw0", "><>", Light: 2, Hour: "ffb070 .4", Things: "bunting 4 11.5 19 28 35.5 43 52 59.5", Field: "Thorns 19.5 43.5 67.5"),
        new("Old Tusk's children", "o0/ts1/ttt0 tttt1/oo0 rtrt1/O0", "=<=", Sky: 3, Hour: "d06070 .5", Things: "toys 8 18 32 41 55 63", Par: 70),
        new("Bats over the thistles", "gg1/ggt2/gtt0 ggg1/ggg0 gg1/GggT2/tt0", "<><", Air: "Leaves", Without: "2-far", Things: "bat_tree 7 18 31 42 55", Field: "Thorns 11 17+ 35 40.5+ 59", Par: 72),
        new("The siege", "ttT2/rrs2/tTg2/rrr2/sh2/tTs2/wt2/TTr0 t0", Sky: 1, Hour: "ff9080 .4", Things: "barricade 6 19; gold_heap 36 40", Field: "Fire 12"),
        new("Three champions", "T0/ttt0 R0/rs0 tt0/H0", "<=<", Hour: "ff70a0 .5", Things: "weapon_rack 6 18 30 42 54; chalk_ring 12 36 60", Field: "Fire 12 36 60"),
        new("Old Tusk and the witches", "ww0/ttt1/gg0 ttt1/ggt1/rrr0 ww1/Otw0", "=<=", Sky: 1, Traps: "3", Hour: "60d0b0 .5", Things: "witch_house 10; thief_lantern 20 32 40; long_table 58", Field: "Cauldron 15 39; Fire 57 63", Par: 75),
        new("The unpaid toll", "rrr1/tt0 hs1/Xt0 x0", "<==", Things: "toll_gate 10 34 55; hoofprint 8 12 16 30 34 38 42 53 54.3 55.6 56.9 58.2 59.5 60.8 62.1 63.4", Par: 85),
    ];
}
