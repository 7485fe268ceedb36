namespace Game;

/// <summary>A bonus that counts once for each stack.</summary>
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

    /// <summary>Keeps that share of the stacks, whole ones only.</summary>
    public void ReduceTheStack(float percent) => CurrentStack = (int)(CurrentStack * percent);
}

/// <summary>Grows and falls with what its owner counts.</summary>
public class CountStackBonus(int stack, float baseValue, float multiplier) : StackBonus(stack, baseValue, multiplier);

/// <summary>Grows by itself, one stack in every `time` seconds.</summary>
public class TimeStackBonus(float time, int stack, float baseValue, float multiplier) : StackBonus(stack, baseValue, multiplier)
{
    public Action? OnIncreaseStack;

    /// <summary>Starts to count, once it is added to an attribute.</summary>
    public void Run() => _parents[0].Holder!.After(time, IncreaseStack);

    public override void IncreaseStack()
    {
        if (CurrentStack == MaxStack) return;
        base.IncreaseStack();
        Run();
        OnIncreaseStack?.Invoke();
    }
}

/// <summary>Grows with every hit of a hero on a monster.</summary>
public class StackBonusPlayerEnemy(int stack, float baseValue, float multiplier) : StackBonus(stack, baseValue, multiplier)
{
    public override void AddParent(Attribute attribute)
    {
        if (_parents.Count == 0) attribute.Holder!.When(EventID.PlayerAttackNormalEnemy, IncreaseStack);
        base.AddParent(attribute);
    }
}
