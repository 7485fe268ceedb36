namespace Game;

/// <summary>A lamp beside the road of a land that is free again. It begins to burn, and the way to it shines.</summary>
public sealed class LandLamp : Component
{
    const float Flares = 0.5f;

    /// <summary>None for the last one: there stood the thief.</summary>
    public Picture? lamp;
    public SceneObject light = null!;

    /// <summary>The shining stones that lead to it; the first one has none.</summary>
    public SceneObject? way;

    public SceneObject starsBelow = null!;
    public Picture[] stars = [];

    string look = "";

    public void Show(TypeLevelMap difficulty, int map, int stage)
    {
        var campaign = MapLevelManager.Instance;
        var won = campaign.GetMapStar(map, stage, difficulty);
        for (var i = 0; i < stars.Length; i++) stars[i].Sprite = i < won ? StageNames.StarOf(difficulty) : StageNames.MissedStar;
        look = campaign.listAllMap[map].listMapState[stage].isSpecial ? "map_quai_dac_biet" : "clear_map";
        Light(false);
    }

    public void Burn()
    {
        Light(true);
        if (lamp != null) Glide.Punch(lamp.Object, 0.3f, Flares);
    }

    void Light(bool on)
    {
        lamp?.Sprite = on ? look : look + "_dark";
        light.On = starsBelow.On = on;
        way?.On = on;
    }
}
