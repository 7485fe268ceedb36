namespace Game;

/// <summary>
/// How a hero's stats come together when it enters a battle: level and gear first, then passive skills,
/// accessories, power-ups and what it kept from its rebirths.
/// </summary>
public partial class StatPlayerController
{
    const float SecondsToMeetOpponent = 2;

    public void LoadBaseStats(DataLevel row, DataPlayerInGamePlay snapshot)
    {
        var main = Hub.GetStatsByDataPlayerInGame(snapshot, ModeManager.Instance.IsFightingMode);
        var amulet = ObjectDataManager.Instance.equipmentCollection.GetDataLevel(snapshot.v);
        physicalDamage = new PlayerPhysicalDamage(main[StatType.PhysicalDamage], 0);
        physicalDefense = new(main[StatType.PhysicalDefense], 0);
        health = new PlayerHealth(hero, main[StatType.Health], 0);
        critical = new(row.Crit + amulet.Critical, 0);
        criticalRate = new(row.CritRate);
        moveSpeed = new(row.Speed, 0);
        attackSpeed = new(row.SpeedAttack, 0);
        magicResistance = new(row.reduceMagic);
        if (!ModeManager.Instance.IsFightingMode) return;
        Holder.After(SecondsToMeetOpponent, MeetOpponent);
        // Made without such an item, too: through it the hero suffers from the opponent's.
        _ = hpToDamageLoop;
    }

    /// <summary>In a team fight the next opponent has come.</summary>
    public void MeetNext()
    {
        MeetOpponent();
        hpToDamageLoop.Meet();
    }

    /// <summary>What the opponent's items have taken.</summary>
    readonly List<(Attribute Attribute, Bonus Loss)> taken = [];

    /// <summary>Lets the opponent's items take their share, and gives back what those of the opponent before him took.</summary>
    void MeetOpponent()
    {
        foreach (var (attribute, loss) in taken) attribute.RemoveBonus(loss);
        taken.Clear();
        var battle = ManagerModeBase.Instance;
        if ((hero.isEnemy ? battle.GetPlayer() : battle.GetEnemy()) is not { } opponent)
        {
            Log.Error("Wrong wrong");
            return;
        }
        Suffer(opponent.statPlayer.reduceAttackEnemyInit, physicalDamage);
        Suffer(opponent.statPlayer.reduceDefenseEnemyInit, physicalDefense);
        Suffer(opponent.statPlayer.reduceHealthEnemyInit, health);
        playerHealth.Settle();

        void Suffer(ReduceStatEnemyInit theirs, Attribute own)
        {
            if (theirs.Weaken(own) is { } loss) taken.Add((own, loss));
        }
    }

    /// <summary>One passive skill of the hero. Flat health, damage and defence are in the base stats already.</summary>
    public void SetPassSkillType(SkillTypeName type, DataSkillLevel data)
    {
        attackSpeed.AddBonus(new(0, data.attackSpeed, 0));
        var bonus = new Bonus(data.enumPassive, data.enumPassivePer, 0);
        switch (type)
        {
            case SkillTypeName.AddExpRecieve: addExpRecieve.AddBonus(bonus); break;
            case SkillTypeName.AddGoldDrop: addGoldDrop.AddBonus(bonus); break;
            case SkillTypeName.MoveSpeed: moveSpeed.AddBonus(bonus); break;
            case SkillTypeName.CriticalRate: criticalRate.AddBonus(new(data.enumPassive, 0, 0)); break;
            case SkillTypeName.BoostBonus: bonusPercentOfBonusItem = data.enumPassivePer; break;
            case SkillTypeName.MagicArmor: magicArmor.Learn(data.rateChange, bonus); break;
            case SkillTypeName.MagicDamage: magicDamage.Learn(data.rateChange, bonus); break;
            case SkillTypeName.LifeSteal: lifeSteal.Learn(data.rateChange, bonus); break;
            case SkillTypeName.Desolator: desolator.Learn(data.rateChange, bonus); break;
            case SkillTypeName.SpikeArmor: spikeArmor.Learn(data.rateChange, bonus); break;
        }
    }

    public void LoadPowerUps()
    {
        if (ManagerModeBase.Instance?.dataPowerUp is { Count: > 0 } bought)
            LoadPowerUps(bought, ObjectDataManager.Instance.GetDataPowerUp(MapLevelManager.Instance.GetLevelMap()));
    }

    /// <summary>Power-ups that were bought for this battle; the same one twice counts twice.</summary>
    public void LoadPowerUps(List<int> ids, CSVDataPowerUp row)
    {
        foreach (var id in ids)
        {
            switch (id)
            {
                case 0: Raise(physicalDamage, row.percentDamage); break;
                case 1: Raise(health, row.percentHP); break;
                case 2: Raise(attackSpeed, row.percentSpeed); break;
                case 3: Raise(physicalDefense, row.percentDef); break;
                default: Log.Error($"ReloadUpdatePowerInGamePlay failed: {id}"); break;
            }
        }

        void Raise(Attribute stat, float share) => stat.AddBonus(new(0, share * (1 + bonusPercentOfBonusItem), 0));
    }

    /// <summary>What the video brings, of all that he has.</summary>
    public const float VideoShare = 0.2f;

    /// <summary>Never in fights between heroes.</summary>
    public void LoadPowerUpVideo()
    {
        if (DataSceneManager.Instance.isPowerUpVideo && !ModeManager.Instance.IsFightingMode) AddToAll(new(0, VideoShare, 0));
    }

    /// <summary>What the hero kept from its rebirths: an aura, and a share on the damage of its skills.</summary>
    public void LoadRebirthPassive(int level)
    {
        if (level < 1) return;
        rebirthSkillDamage = ObjectDataManager.Instance.rebirthData.GetShare(level, GodPassiveId.SkillDamage);
        aura = ObjectDataManager.Instance.GetRebirthVfx(level);
        aura?.MoveTo(hero.heart ?? hero.Object, keepPlace: false);
    }

    SceneObject? aura;

    public override void End()
    {
        aura?.Destroy();
        foreach (var model in models) model.Destroy();
        base.End();
    }
}
