namespace Game;

/// <summary>From its call until it is gone.</summary>
public partial class PetController
{
    /// <summary>Seconds that it stays, and how long before the end it grows stronger.</summary>
    public float timeLife, timeChangeRate;
    /// <summary>What that adds to the factor on its stats.</summary>
    public float percentRate;
    public float rate { get; private set; } = 1;

    /// <summary>Told when it has been called and knows its hero.</summary>
    public readonly Notice beginLife = new();

    /// <summary>Begins a new life beside its hero.</summary>
    public void InitUpdateInfo()
    {
        isFinishShowTime = isAttack = isDead = false;
        rate = 1;
        reduceDamge = 1;
        MoveDir = default;
        eventAttackFinish = null;
        GetInfoSkill();
        UpdateInfo();
        SetSpeed(SpeedType.DefaultSpeed, 0);
        ShowSide(isRival: playerController is not { isEnemy: false });
        skeletonAnimation?.Restart();
        skeletonController?.SetAnimIdle();
        skeletonController?.SetAnimation(Tracks.Arrival, petSkeletonController!.View.a_start, false);
        soundController?.PlayShow();
        beginLife.Send();
        Run(GrowStronger());
        Run(Live());
    }

    /// <summary>Its level and its time, by the skill that has called it.</summary>
    protected virtual void GetInfoSkill()
    {
        if (playerController?.skillController.GetSkill(UseSkill.Ultimate) is not { } skill) return;
        Level.SetLevel(skill.Level);
        var row = skill.DataLevel;
        timeLife = row.duration;
        timeChangeRate = row.rateChange;
        percentRate = row.enumPassivePer;
    }

    public override void UpdateInfo()
    {
        if (playerController is not { } hero) return;
        var stats = new StatPetController(this, hero);
        stats.InitStats(dataLevel[Math.Min(Level.Lv, dataLevel.Count - 1)], rate);
        var reborn = ObjectDataManager.Instance.rebirthData.GetShare(hero.LevelRebirth, GodPassiveId.GodDamage);
        if (reborn > 0) stats.physicalDamage.AddBonus(new(0, reborn, 0));
        stat = stats;
    }

    IEnumerator<Wait> GrowStronger()
    {
        yield return Wait.Seconds(Math.Max(0, timeLife - timeChangeRate));
        rate += percentRate;
        UpdateInfo();
    }

    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(timeLife);
        PetDie();
    }

    /// <summary>Its time is over. A blow that has begun is finished first.</summary>
    public void PetDie()
    {
        isDead = true;
        if (isAttack) return;
        ControlFinishAllSound();
        ShowHitBox(false);
        soundController?.PlayDie();
        skeletonController?.ClearTrack(Tracks.Acts);
        skeletonController?.SetAnimation(Tracks.Death, a_die, false);
        this.PostEvent(EventID.KillPet, this);
    }

    public void SetDeactive()
    {
        isDead = true;
        StopCallFunctions();
        SmartPool.Despawn(Object);
    }
}
