namespace Game;

/// <summary>Who stands before whom.</summary>
public partial class EnemyController
{
    /// <summary>A little behind the heroes, so that a large monster doesn't hide them.</summary>
    public const float InSight = 0.1f;
    /// <summary>Who strikes stands before those who don't: in a crowd nobody saw his blow coming.</summary>
    const float Striking = InSight / 2;
    /// <summary>Nearer to the hero's middle one stands in his own place.</summary>
    const float Beside = 0.8f;
    /// <summary>Whoever reaches higher than such a share of the hero's height would hide him.</summary>
    const float Low = 0.75f;

    /// <summary>Steps into the battle's plane, where the camera sees it.</summary>
    public void SetPosInCam()
    {
        Cancel(appear);
        SetDepth(rootCollider is { On: true } ? Striking : InSight);
    }

    public override void ShowHitBox(bool on)
    {
        base.ShowHitBox(on);
        if (IsInSight) SetPosInCam();
    }

    bool IsInSight => !isChild && Object.ScenePlace.Z > -InSight;

    /// <summary>A low one that strikes in the hero's own place does so before him, or he would hide which way; so does one that came up there.</summary>
    void StepBeforeHero()
    {
        if (rootCollider is not { On: true } || typeMoveChar != TypeMove.None || !IsInSight) return;
        if (ManagerModeBase.Instance?.GetPlayer() is not { } hero) return;
        var isHidden = typeSpawn == TypeSpawnEnemy.POSPLAYER || LostHpPlace.Y - positionY < Low * (hero.LostHpPlace.Y - hero.positionY);
        if (isHidden && MathF.Abs(hero.transformPosAnim.ScenePlace.X - positionX) < Beside) SetDepth(-Striking);
    }

    void SetDepth(float z) => Object.ScenePlace = Object.ScenePlace with { Z = z };
}
