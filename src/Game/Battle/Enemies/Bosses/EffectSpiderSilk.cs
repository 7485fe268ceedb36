namespace Game;

/// <summary>A web. Whoever walks into it is wrapped up; who dashes tears through.</summary>
public class EffectSpiderSilk : LeftBehind
{
    protected override float timeEnd => 2;

    public List<Shape> collider = [];
    /// <summary>What becomes of him. Carries an <see cref="EffectSilk"/>.</summary>
    public SceneObject cocoon = null!;

    protected override void OnCreated()
    {
        foreach (var web in collider) web.Touched.Add(this, Catch);
    }

    void Catch(Shape own, Shape other)
    {
        if (other.Tag != PlayerController.TagPlayer || other.Object.Get<PlayerController>() is not { CanHurt: true } hero) return;
        Affliction.Of<SkillSpiderSilk>(hero).StartSilk(cocoon);
        if (isIdle) Vanish();
    }
}

/// <summary>The silk around a hero.</summary>
public class EffectSilk : LeftBehind
{
    protected override float timeEnd => 0.9f;

    /// <summary>Told when it is open. He takes it off then.</summary>
    public Action? finish;

    protected override void Leave() => finish?.Invoke();
}
