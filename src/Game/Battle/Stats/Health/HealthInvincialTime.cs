namespace Game;

/// <summary>Saves the hero once when little health is left: nothing hurts for a while.</summary>
public class HealthInvincialTime(PlayerController hero) : IItemEffect
{
    const float LeastShare = 0.3f;
    const int HeroId = 1;

    /// <summary>A bonus on the hero's damage, and for how long.</summary>
    public Bonus? addDamage;
    public float time;

    public bool Enable { get; private set; }
    public bool IsRunning { get; private set; }

    /// <summary>Seconds without harm. Setting them arms the rescue.</summary>
    public float Time
    {
        get;
        set { field = value; Enable = true; }
    }

    public void CheckInvincial()
    {
        if (!Enable || IsRunning || hero.id != HeroId) return;
        var stat = hero.statPlayer;
        if (stat.health.GetFinal() <= 0 || stat.health.GetPercent() >= LeastShare) return;
        IsRunning = true;
        stat.health.SetPercent(LeastShare);
        stat.Holder.After(Time, SetDisable);
        if (addDamage == null) return;
        stat.physicalDamage.AddBonus(addDamage);
        addDamage.StartTimer(stat.physicalDamage, time);
    }

    void SetDisable() => Enable = IsRunning = false;

    void IItemEffect.End()
    {
        if (IsRunning) SetDisable();
    }
}
