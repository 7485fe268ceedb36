namespace Game;

/// <summary>A monster that has found a potion strikes harder.</summary>
public class EnemyBuffAttack : BuffAttack
{
    const float Share = 0.3f;

    protected override float Bonus => control.stat.physicalDamage.GetFinal() * Share;

    public override void Add(float bonus)
    {
        control.bonusAttack = bonus;
        ShowImages(true);
    }

    public override void Remove() => ClearEffect();

    public override void ClearEffect()
    {
        control.bonusAttack = 0;
        ShowImages(false);
    }

    void ShowImages(bool on)
    {
        if (control is EnemyController { isUseGhost: true, skeletonAnimation.Ghost: { } ghost }) ghost.On = on;
    }
}

/// <summary>Lets monsters take such a potion away, without any use to them.</summary>
public class EnemyBuffSpeed : BuffSpeed
{
    protected override float Bonus => 0;
    public override void Add(float bonus) { }
    public override void Remove() { }
    public override void ClearEffect() { }
}
