static class Dummies
{
    /// <summary>The straw shows through: many that are hit at once don't dazzle.</summary>
    static readonly Colour Flash = Colour.Of(0xfff6e0, 0.72f);

    const float LifeWidth = 112, LifeHeight = 24, LifeRim = 8;

    /// <summary>A straw man to practise on.</summary>
    public static SceneObject Dummy()
    {
        var life = Life(out var bar).At(0, 2.5f, 2);
        life.On = false;
        var rules = new TrainingDummy { a_run = "idle", a_getHurt = "hurt", a_rise = "revive", getHurtColor = Flash, life = bar, lifeBar = life };
        var dummy = Fighters.Monster(rules, "dummy", voice: "Straw");
        dummy.Get<Body>()!.StoppedBy = ["Ground", "Wall"];
        dummy.Add(life);
        rules.posShowLostHp!.At(0, 2.75f);
        rules.Shows("die", "e_fall", "Landing");
        rules.Shows("revive", "e_land", "Landing");
        return dummy;
    }

    /// <summary>The health that floats over his head.</summary>
    static SceneObject Life(out Picture fill)
    {
        var inside = Kit.Sheet("fill_red", LifeWidth - LifeRim, LifeHeight - LifeRim);
        fill = inside.Get<Picture>()!;
        fill.Way = FillWay.FromLeft;
        var life = Kit.Sheet("bar", LifeWidth, LifeHeight, inside);
        life.DrawLayer = DrawLayer.Front;
        return life;
    }
}
