namespace Game;

/// <summary>Does something to the hero who comes near the monster that sent it out.</summary>
public abstract class ManagerDebuffSkill : MonsterField
{
    protected override void OnTouch(Shape own, Shape other) => Execute(other);

    public abstract void Execute(Shape other);
}

/// <summary>Left is right, for a while.</summary>
public class ManagerStunSkill : ManagerDebuffSkill
{
    public override void Execute(Shape other) => other.Object.Get<BuffStuning>()?.Execute(timeEffect, 0);
}
