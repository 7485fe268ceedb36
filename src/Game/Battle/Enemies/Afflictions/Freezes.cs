namespace Game;

/// <summary>The hero stands still and can do nothing, until it is over or somebody frees him.</summary>
public abstract class Freeze : Affliction
{
    protected override bool Goes => base.Goes && characterGetDamage.isFreeze;

    protected bool Begin()
    {
        if (isPlay) return false;
        characterGetDamage.SetFreeze();
        return isPlay = characterGetDamage.isFreeze;
    }

    protected override void End()
    {
        characterGetDamage.EndFreeze();
        base.End();
    }
}

/// <summary>The breath of ice. A second one while it lasts changes nothing.</summary>
public class SkillDragonBlue : Freeze
{
    Routine? thaw;

    public void StartIce(float timeDelay, SceneObject? effect = null, Action? finish = null)
    {
        if (!Begin()) return;
        if (effect != null) Show(effect);
        thaw = Run(Thaw(timeDelay, finish));
    }

    IEnumerator<Wait> Thaw(float time, Action? finish)
    {
        yield return Wait.FrameEnd;
        for (; time > 0; time--) yield return Wait.Seconds(1);
        Stop();
        finish?.Invoke();
    }

    protected override void End()
    {
        thaw?.Stop();
        base.End();
    }
}

/// <summary>Wrapped up in silk, until the cocoon opens.</summary>
public class SkillSpiderSilk : Freeze
{
    /// <param name="cocoon">Carries an <see cref="EffectSilk"/>.</param>
    public void StartSilk(SceneObject cocoon)
    {
        if (Begin()) Show(cocoon, height: 0).Get<EffectSilk>()!.finish = Stop;
    }
}
