namespace Content;

/// <summary>The lands of the campaign.</summary>
static class Lands
{
    /// <summary>Sunset. Somebody on a horse puts out the lamps.</summary>
    [Template("Map/PVE/Map0")]
    static SceneObject DuskRoad() => new Land(1)
    {
        Traps = ["SugarThistle"],
        Wildlife = new("swallow", 5),
        LastStage = TollGate,
    }.Build();

    /// <summary>He didn't pay.</summary>
    static SceneObject TollGate(Land land)
    {
        var place = new SceneObject("Toll gate", land.Stand("toll_gate", land.LastZone + 7));
        for (var step = 0; step < 12; step++)
            place.Add(land.Lie("hoofprint", land.LastZone + 5 + step * 1.3f, step % 2 == 0 ? 0.05f : 0.2f));
        return place;
    }

    /// <summary>Midnight, until an owl takes the moon.</summary>
    [Template("Map/PVE/Map1")]
    static SceneObject MoonWood() => new Land(2)
    {
        Moon = "1a-moon",
        Traps = ["Springcap"],
        Wildlife = new("firefly", 18) { Size = 0.5f, Beat = 2.5f, Height = new(1, 4), Pace = new(-0.5f, 0.5f), Shines = true },
        LastStage = Nest,
    }.Build();

    /// <summary>All lamps that he could carry.</summary>
    static SceneObject Nest(Land land)
    {
        var place = new SceneObject("Nest", land.Stand("nest", land.LastZone + 7), land.Shine("nest_lights", land.LastZone + 7));
        for (var i = 0; i < 7; i++) place.Add(land.Lie("feather", land.LastZone + 3 + i * 2.6f, i * 3 % 4 * 0.08f));
        return place;
    }

    /// <summary>A noon gone off, over a village that has gone under.</summary>
    [Template("Map/PVE/Map2")]
    static SceneObject SourFen() => new Land(3)
    {
        Mist = true,
        Traps = ["Puffpod"],
        Wildlife = new("dragonfly", 12) { Size = 0.5f, Beat = 24, Height = new(1.4f, 3.8f), Pace = new(1, 3.5f) },
        LastStage = EggShells,
    }.Build();

    /// <summary>As big as boats. Whatever was in them has left.</summary>
    static SceneObject EggShells(Land land)
    {
        var place = new SceneObject("Egg shells", land.Stand("egg_shells", land.LastZone + 7));
        for (var i = 0; i < 6; i++) place.Add(land.Lie("shell", land.LastZone + 4 + i * 2.8f, i * 3 % 4 * 0.08f));
        return place;
    }
}
