namespace Game;

/// A bonus that counts once for each stack.
public abstract class StackBonus(int stack, float baseValue, float multiplier) : Bonus(baseValue, multiplier, 0), IItemEffect
{
    public int MaxStack => stack;

    public int CurrentStack
    {
        get;
        protected set
        {
            field = value;
            foreach (var parent in _parents) parent.Calculate();
        }
    }

    public override float BaseValue { get => _baseValue * CurrentStack; set => _baseValue = value; }
    public override float Multiplier { get => _multiplier * CurrentStack; set => _multiplier = value; }

    public virtual void IncreaseStack()
    {
        if (CurrentStack < MaxStack) CurrentStack++;
    }

    public void ResetStack() => CurrentStack = 0;

    void IItemEffect.End() => ResetStack();

    /// Keeps that share of the stacks, whole ones only.
    public void ReduceTheStack(float percent) => CurrentStack = (int)(CurrentStack * percent);
}

/// Grows and falls with what its owner counts.
public class CountStackBonus(int stack, float baseValue, float multiplier) : StackBonus(stack, baseValue, multiplier);

/// Grows by itself, one stack in every `time` seconds.
public class TimeStackBonus(float time, int stack, float baseValue, float multiplier) : StackBonus(stack, baseValue, multiplier)
{
    public Action? OnIncreaseStack;

    /// Starts to count, once it is added to an attribute.
    public void Run() => _parents[0].Holder!.After(time, IncreaseStack);

    public override void IncreaseStack()
    {
        if (CurrentStack == MaxStack) return;
        base.IncreaseStack();
        Run();
        OnIncreaseStack?.Invoke();
    }
}

/// Grows with every hit of a hero on a monster.
public class StackBonusPlayerEnemy(int stack, float baseValue, float multiplier) : StackBonus(stack, baseValue, multiplier)
{
    public override void AddParent(Attribute attribute)
    {
        if (_parents.Count == 0) attribute.Holder!.RegisterListener(EventID.PlayerAttackNormalEnemy, (_, _) => IncreaseStack());
        base.AddParent(attribute);
    }
}
