namespace Content;

/// <summary>Where raids lead: a stretch of some land, and what makes it worth the way.</summary>
static class RaidPlaces
{
    static Atlas Things => Assets.Get<Atlas>("Maps/raids")!;

    /// <summary>The mine by night. Thieves carry it away.</summary>
    [Template("Map/Raid/Map0")]
    static SceneObject Gold()
    {
        var mine = Lands.EmberCanyon();
        (mine.Kind, mine.Traps) = (TypeGround.Normal, []);
        return mine.Raided(
            Beside("thief_lantern", [5, 19, 30, 43, 54, 67], Land.Shining),
            Beside("gold_cart", [10, 35.5f, 61], Land.Shining),
            Beside("sacks", [14, 27, 40, 51, 65]),
            Beside("gold_heap", [7.4f, 16.6f, 32.4f, 45.5f, 57.5f, 69], Land.Shining),
            OnRoad("coins", [.. Enumerable.Range(0, 26).Select(i => 4 + i * 2.6f)]));
    }

    /// <summary>An old master keeps a school up there.</summary>
    [Template("Map/Raid/Map1")]
    static SceneObject Lessons()
    {
        var school = Lands.FrostPass();
        school.Traps = [];
        return school.Raided(
            Beside("school_banner", [4.5f, 19, 28.5f, 43, 52.5f, 67]),
            Beside("straw_man", [7.5f, 32, 46]),
            Beside("weapon_rack", [15.5f, 39.5f, 63]),
            Beside("blackboard", [11.5f, 35.6f, 56]), OnRoad("chalk_ring", [12, 36, 60]));
    }

    /// <summary>The treasury of the citadel. Nothing may be touched.</summary>
    [Template("Map/Raid/Map2")]
    static SceneObject Treasures() => Lands.NightCitadel().Raided(
        OnRoad("runner", [12, 36, 60]), Beside("crown_dome", [8, 16, 32, 40, 56, 64], Land.Shining), Beside("velvet_rope", [12, 36, 60]),
        Beside("vase", [19, 29, 43, 53, 67]), Beside("no_hands", [5.4f, 21.4f, 45.4f]));

    /// <summary>At these places, from left to right. Only what shines is as bright as the fighters.</summary>
    static SceneObject Beside(string thing, float[] places, int order = Backdrops.Roadside) => Row(thing, places, order, Land.Edge);

    static SceneObject OnRoad(string thing, float[] places) => Row(thing, places, Backdrops.OnRoad, -0.16f);

    static SceneObject Row(string thing, float[] places, int order, float above) =>
        new(thing, [.. places.Select(x => Land.Prop(Things, thing, order).At(x, Land.Ground + above))]);
}
