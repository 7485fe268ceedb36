namespace Content;

/// <summary>The lands of the campaign.</summary>
static class Lands
{
    [Template("Map/PVE/Map0")] static SceneObject Map0() => DuskRoad().Build();
    [Template("Map/PVE/Map1")] static SceneObject Map1() => MoonWood().Build();
    [Template("Map/PVE/Map2")] static SceneObject Map2() => SourFen().Build();
    [Template("Map/PVE/Map3")] static SceneObject Map3() => EmberCanyon().Build();
    [Template("Map/PVE/Map4")] static SceneObject Map4() => FrostPass().Build();
    [Template("Map/PVE/Map5")] static SceneObject Map5() => NightCitadel().Build();

    /// <summary>The raid in the mine by night, without wind.</summary>
    [Template("Map/Raid/Map0")] static SceneObject Raid0() => EmberCanyon(TypeGround.Normal).Build(raid: 1);

    /// <summary>The raid in the school of an old master.</summary>
    [Template("Map/Raid/Map1")] static SceneObject Raid1() => FrostPass().Build(raid: 2);

    /// <summary>The raid in the treasury of the citadel.</summary>
    [Template("Map/Raid/Map2")] static SceneObject Raid2() => NightCitadel().Build(raid: 3);

    [Template("Map/PVP/Bg1")] static SceneObject Arena1() => DuskRoad().Arena();
    [Template("Map/PVP/Bg2")] static SceneObject Arena2() => MoonWood().Arena();
    [Template("Map/PVP/Bg3")] static SceneObject Arena3() => FrostPass().Arena();
    [Template("Map/PVP/Bg4")] static SceneObject Arena4() => EmberCanyon().Arena();

    /// <summary>Sunset. Somebody on a horse puts out the lamps.</summary>
    static Land DuskRoad() => new(1)
    {
        Traps = ["SugarThistle"],
        LaterWeather = Weather.Leaves,
        LaterLight = 0x3a6ab0,
        Wildlife = new("swallow", 5),
    };

    /// <summary>Midnight, until an owl takes the moon.</summary>
    public static Land MoonWood() => new(2)
    {
        Moon = "1a-moon",
        Traps = ["Springcap"],
        LaterWeather = Weather.Pollen,
        LaterLight = 0x9a4cc0,
        Wildlife = new("firefly", 18) { Size = 0.5f, Beat = 2.5f, Height = new(1, 4), Pace = new(-0.5f, 0.5f), Shines = true },
    };

    /// <summary>A stale noon over a sunken village.</summary>
    static Land SourFen() => new(3)
    {
        Mist = true,
        Traps = ["Puffpod"],
        LaterWeather = Weather.Rain,
        LaterLight = 0x1c5a6a,
        Wildlife = new("dragonfly", 12) { Size = 0.5f, Beat = 24, Height = new(1.4f, 3.8f), Pace = new(1, 3.5f) },
    };

    /// <summary>The afterglow, over a mine that five thieves quarrel about.</summary>
    public static Land EmberCanyon(TypeGround kind = TypeGround.Wind) => new(4)
    {
        Kind = kind,
        Traps = ["Vent"],
        LaterWeather = Weather.Ashes,
        LaterLight = 0x28408a,
        Wildlife = new("crow", 5),
        Moving = [new("wheel", 880, 342, Moving.Wheel), new("wheel", 1740, 332, Moving.Wheel)],
        Weather = Weather.Embers,
    };

    /// <summary>Early morning on a mountain pass.</summary>
    static Land FrostPass() => new(5)
    {
        Kind = TypeGround.Ice,
        Traps = ["Icicles", "SugarThistle"],
        LaterWeather = Weather.Blizzard,
        LaterLight = 0xd86a9a,
        Wildlife = new("finch", 7) { Size = 0.5f, Beat = 14 },
        Moving = [new("flags_0", 830, 360, Moving.Flags), new("flags_0", 1860, 346, Moving.Flags)],
        Weather = Weather.Snow,
    };

    /// <summary>The last hour before dawn, at the citadel with the stolen lights.</summary>
    public static Land NightCitadel() => new(6)
    {
        Traps = ["SugarThistle", "Springcap", "Puffpod", "Vent"],
        LaterWeather = Weather.Sparks,
        LaterLight = 0xa02a3a,
        Wildlife = new("bat", 9) { Height = new(3.6f, 5.6f), Beat = 12, Pace = new(-2.6f, 2.6f) },
        Moving =
        [
            new("web", 262, 358, Moving.Web), new("chain", 382, 350, Moving.Chain), new("web", 502, 358, Moving.Web),
            new("chain", 1288, 352, Moving.Chain), new("web", 1408, 360, Moving.Web), new("web", 1528, 360, Moving.Web),
        ],
        Dawn = "1a-dawn",
        LightRises = 1.6f,
    };
}
