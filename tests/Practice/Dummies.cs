static class Dummies
{
    /// <summary>The straw shows through: many that are hit at once don't dazzle.</summary>
    static readonly Colour Flash = Colour.Of(0xfff6e0, 0.72f);

    /// <summary>A straw man to practise on.</summary>
    public static SceneObject Dummy()
    {
        var life = Fighters.Life(out var bar).At(0, 2.5f, 2);
        life.On = false;
        var rules = new TrainingDummy { a_run = "idle", a_getHurt = "hurt", a_rise = "revive", getHurtColor = Flash, life = bar, lifeBar = life };
        var dummy = Fighters.Monster(rules, "dummy", voice: "Straw");
        dummy.Get<Body>()!.StoppedBy = ["Ground", "Block"];
        dummy.Add(life);
        rules.posShowLostHp!.At(0, 2.75f);
        rules.Shows("die", "e_fall", "Landing");
        rules.Shows("revive", "e_land", "Landing");
        return dummy;
    }
}
