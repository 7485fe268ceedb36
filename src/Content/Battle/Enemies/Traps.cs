namespace Content;

/// <summary>What comes up in the road.</summary>
static class Traps
{
    /// <summary>Its fruit heals first, and hurts later.</summary>
    [Template("Trap/SugarThistle")]
    static SceneObject SugarThistle()
    {
        var figure = new Figure { Art = "Figures/sugar_thistle", Clip = "idle", Loop = true };
        var top = new SceneObject("Fruit").At(0, 1.1f);
        var spark = Effects.Spark(out var hurt, 110).At(0, 1);
        return new SceneObject("SugarThistle", new SceneObject("Figure").With(figure), top, spark).With(
            new BoxShape { Trigger = true, Offset = new(0, 0.75f), Size = new(0.9f, 1.5f) },
            new TrapControl
            {
                skeletonAnimation = figure, a_showTime = "appear", a_idle = "idle", a_getHurt = "hurt", a_die = "die", animGetHurt = hurt,
                s_getHurt = Assets.Get<Sound>("Sounds/Battle/Traps/Thistle"), objChild = Assets.Get<SceneObject>("Battle/Fruit"), posShow = top,
            });
    }
}
