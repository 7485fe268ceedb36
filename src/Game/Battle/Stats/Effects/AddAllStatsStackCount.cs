/*
 * Three effects each build a stack bonus when they are set up and put it into the hero's
 * attributes through `AddToAll`. The first and the last add theirs once and let the bonus itself
 * grow, by blows or by its own timer. The middle one adds the same bonus again with each hit, so
 * it must also take it out as often. Until an effect is set up its stack is null, which `Enable`
 * or `IsEnable` tells.
 */
namespace Game;

/// <summary>Raises the hero's damage, defence and health with each blow.</summary>
public sealed class AddAllStatsStackCount(PlayerController hero) : IItemEffect
{
    CountStackBonus? stack;

    public bool Enable => stack != null;

    public void Run(float baseValue, float multipleValue, int count)
    {
        stack = new(count, baseValue, multipleValue);
        hero.statPlayer.AddToAll(stack);
    }

    public void IncreaseStack() => stack?.IncreaseStack();

    public void ReduceTheStack(float percent) => stack?.ReduceTheStack(percent);

    void IItemEffect.End() => stack?.ResetStack();
}

/// <summary>Raises them with each critical hit, again and again: it counts once for each hit, and is worth more each time.</summary>
public sealed class AddAllStatsStackCountTime(PlayerController hero) : IItemEffect
{
    const float Lasts = 10;

    CountStackBonus? stack;

    public bool Enable => stack != null;

    public void Init(float baseValue, float multipleValue, int count) => stack = new(count, baseValue, multipleValue);

    /// <summary>
    /// `Init` must come first, as a missing stack isn't checked here.
    /// </summary>
    public void Run()
    {
        var holder = hero.stat.Holder;
        // Comes before the return below, so a hit at the full stack still restarts the ten
        // seconds.
        holder.Cancel(Lapse);
        holder.After(Lasts, Lapse);
        if (stack!.CurrentStack == stack.MaxStack) return;
        hero.statPlayer.AddToAll(stack);
        // Each add needs its increase: `Lapse` reads from `CurrentStack` how many copies to
        // remove.
        stack.IncreaseStack();
    }

    void Lapse()
    {
        if (stack == null) return;
        // Must run before the reset, since the loop takes its count from the stack.
        for (var i = 0; i < stack.CurrentStack; i++) hero.statPlayer.RemoveFromAll(stack);
        stack.ResetStack();
    }

    void IItemEffect.End() => Lapse();
}

/// <summary>Raises them as time goes by.</summary>
public sealed class HolyGrail(PlayerController hero) : IItemEffect
{
    TimeStackBonus? stack;

    public bool IsEnable => stack != null;

    /// <summary>The first item counts.</summary>
    public void Run(float time, int count, float baseValue, float multiplier)
    {
        if (IsEnable) return;
        stack = new(time, count, baseValue, multiplier) { OnIncreaseStack = Tell };
        hero.statPlayer.AddToAll(stack);
    }

    void Tell() => ManagerModeBase.Instance?.SetPowerBuffInMap(hero.LostHpPlace);

    public void ReduceTheStack(float percent) => stack?.ReduceTheStack(percent);

    void IItemEffect.Begin() => stack?.Run();

    void IItemEffect.End() => stack?.ResetStack();
}
