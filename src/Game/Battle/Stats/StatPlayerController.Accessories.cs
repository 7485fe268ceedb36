namespace Game;

/// <summary>
/// What a hero's companion and accessories bring into a battle. Their health, damage and defence are in the base stats
/// already.
/// </summary>
public partial class StatPlayerController
{
    const float GrailStackEvery = 10;
    const int MostPlainBlows = 1000;

    public void LoadAccessory(DataPlayerInGamePlay snapshot)
    {
        hero.isInfluencedByEnvironment = true;
        if (snapshot.ps > 0) Load(ObjectDataManager.Instance.GetPetSuportData(snapshot.ps)?.listIdsPropertype ?? [], level: 0);
        for (var i = 0; i + 1 < snapshot.al.Count; i += 2)
            if (snapshot.al[i] >= 0) Wear(AccessoriesHelper.GetAccessoryData(snapshot.al[i]), snapshot.al[i + 1]);
    }

    void Wear(AccessoryData accessory, int level)
    {
        if (accessory.Name != "") Attach(accessory.Name);
        Load(accessory.listIdsPropertype, level);
    }

    void Load(List<int> properties, int level)
    {
        foreach (var id in properties)
        {
            var property = AccessoriesHelper.GetPropertyData(id);
            if (IsApplyToUnit(property.applyToUnit) && IsApplyToHero(property.applyToHero)) Load(property, level);
        }
    }

    static bool IsApplyToUnit(ApplyType unit) => unit switch
    {
        ApplyType.ALL => true,
        ApplyType.ENEMIES => !ModeManager.Instance.IsFightingMode,
        ApplyType.PLAYER => ModeManager.Instance.IsFightingMode,
        _ => false,
    };

    bool IsApplyToHero(int id) => id == PropertyData.EveryHero || id == hero.id;

    void Load(PropertyData property, int level)
    {
        var measure = ModeManager.Instance.IsFightingMode ? property.betweenHeroes : 1;
        var (value, custom) = (property.At(level) * measure, property.valueCustom);
        var (amount, share) = property.isNormal ? (value, 0f) : (0, value);
        var (gain, loss) = (new Bonus(amount, share, 0), new Bonus(-amount, -share, 0));
        switch (property.statType)
        {
            case StatType.AttackSpeed: attackSpeed.AddBonus(gain); break;
            case StatType.MoveSpeed: moveSpeed.AddBonus(gain); break;
            case StatType.NotInfluentedWeather: hero.isInfluencedByEnvironment = false; break;
            case StatType.DoubleDash: doubleDash.Time = amount; break;

            case StatType.CritRate: criticalRate.AddBonus(new(share, 0, 0)); break;
            case StatType.CritDamage: critical.AddBonus(gain); break;
            case StatType.CriticalRateStackCount:
                criticalRate.AddBonus(criticalRate.countDownStack = Lived(new CountStackBonus(MostPlainBlows, share, 0)));
                break;
            case StatType.Trishul: trishul.Init(amount, share, (int)custom); break;
            case StatType.Crossbow: crossbow.Init(share, custom); break;
            case StatType.TheLastBullet:
                theLastBullet.Init((int)MathF.Round(custom), gain);
                Strength.damageSuper = theLastBullet;
                break;

            case StatType.ComboHit:
                comboHit.Percent = share;
                Strength.comboHit = comboHit;
                break;
            case StatType.MaskOfGreed: maskOfGreed.Run(amount, share, (int)custom); break;
            case StatType.PandoraBox: pandoraBox.Run(amount, share, (int)custom); break;
            case StatType.HolyGrail: holyGrail.Run(GrailStackEvery, (int)MathF.Round(custom), amount, share); break;
            case StatType.GriffinFeather: griffinFeather.Learn(custom, gain); break;
            case StatType.PhysicalDamageStackPlayerEnemy: Grow(physicalDamage); break;
            case StatType.PhysicalDefenseStackPlayerEnemy: Grow(physicalDefense); break;
            case StatType.HealthStackPlayerEnemy: Grow(health); break;
            case StatType.EnvyTimeAddAttackPlayer: maskOfEnvy.SetTimeAddAttack(custom, gain); break;
            case StatType.EnvyTimeAddDefensePlayer: maskOfEnvy.SetTimeAddDefense(custom, gain); break;
            case StatType.EnvyTimeAddHealthPlayer: maskOfEnvy.SetTimeAddHealth(custom, gain); break;
            case StatType.LustTimeAddAttackPlayer: maskOfLust.SetTimeAddAttack(custom, gain); break;

            case StatType.EnvyTimeReduceAttackEnemy: maskOfEnvy.SetTimeReduceAttack(custom, loss); break;
            case StatType.EnvyTimeReduceDefenseEnemy: maskOfEnvy.SetTimeReduceDefense(custom, loss); break;
            case StatType.EnvyTimeReduceHealthEnemy: maskOfEnvy.SetTimeReduceHealth(custom, loss); break;
            // Its table says itself that it takes.
            case StatType.LustTimeReduceDefenseEnemy: maskOfLust.SetTimeReduceDefense(custom, gain); break;
            case StatType.OneTimeReduceDefensePlayerEnemy: oneTimeReduceDefensePlayerEnemy.rawBonus = loss; break;
            case StatType.OneTimeReduceAttackPlayerEnemy: oneTimeReduceAttackPlayerEnemy.rawBonus = loss; break;
            case StatType.ChaosGloves: chaosgloves.rawBonus = new CountStackBonus((int)amount, 0, -custom); break;
            case StatType.AncientCrown: ancientCrown.rawBonus = new CountStackBonus((int)custom, -amount, -share); break;
            case StatType.ReduceAttackSpeedEnemyTime: snowFlower.SetReduceAttackSpeed(custom, loss); break;
            case StatType.ReduceMoveSpeedEnemyTime: snowFlower.SetReduceMoveSpeed(custom, loss); break;
            case StatType.ReduceAttackEnemyInit: reduceAttackEnemyInit.AddBonus(loss); break;
            case StatType.ReduceDefenseEnemyInit: reduceDefenseEnemyInit.AddBonus(loss); break;
            case StatType.ReduceHealthEnemyInit: reduceHealthEnemyInit.AddBonus(loss); break;

            case StatType.Katana: katana.SetBleed(custom, amount); break;
            case StatType.BlackAcid: blackAcid.Init(custom, amount); break;
            case StatType.Gungnir: gungnir.Damage += amount; break;
            case StatType.MaskOfSevenSins: maskOfSevenSins.Init(custom, gain); break;
            case StatType.CursedDoll: cursedDoll.Init(custom, gain); break;
            case StatType.HealthToDamageLoop: hpToDamageLoop.Init(custom, gain); break;
            case StatType.RateStun: rateAttackStun.Rate = share; break;
            case StatType.DurationStun: rateAttackStun.Duration = amount; break;
            case StatType.ExcaliburRate: excalibur.Rate = share; break;
            case StatType.ExcaliburHealthToDamage: excalibur.AddBonus(gain); break;
            case StatType.Desolator: desolator.AddBonus(gain); break;
            case StatType.AddDamageMagic: addMagicDamageAccessory.Learn(1, gain); break;
            case StatType.RateMultiMagicDamage: rateMultiMagicDamage.Rate = share; break;
            case StatType.MultiMagicDamage: rateMultiMagicDamage.Multiplier = amount; break;
            case StatType.SpikeArmor: spikeArmor.Learn(custom, gain); break;
            case StatType.AddDamageSpikeArmor: addDamageSpikeArmorAccessory.Learn(0, gain); break;
            case StatType.DongSonDrum: Drum(custom, gain); break;
            case StatType.Summoner: (summoner.Level, summoner.Duration, summoner.TimeSpawn) = (level, amount, custom); break;

            case StatType.MagicResistance: magicResistance.AddBonus(gain); break;
            case StatType.PhysicalResistance: physicalResistance.AddBonus(gain); break;
            case StatType.RangerResistance: physicalResistance.SetRangerResistance(gain); break;
            case StatType.CritResistance: critResistance.AddBonus(gain); break;
            case StatType.DodgeAttack: Dodge.Learn(custom, gain); break;
            case StatType.DodgeAttackLoopTime: Dodge.SetDodgeAttackLoopTime(amount); break;
            case StatType.BlockDamage:
                Block.Learn(custom, gain);
                Block.Run();
                break;
            case StatType.HealthInvincialTime: healthInvincialTime.Time = amount; break;
            case StatType.AddDamageInvincialTime: (healthInvincialTime.addDamage, healthInvincialTime.time) = (gain, custom); break;

            case StatType.AddHealthLoopTime:
                addHealthLoopTime.Init(addHealthLoopTime.Enable ? addHealthLoopTime.Time : custom, gain);
                break;
            case StatType.PlayerReduceTimeHealthLoop: playerReduceTimeHealthLoop.Init(custom, gain); break;
            case StatType.AddHealthAttack: (playerHealth.ValueWhenAttack = new()).AddBonus(gain); break;
            case StatType.AddHealthBeAttacked: (playerHealth.ValueWhenBeAttacked = new()).AddBonus(gain); break;
            case StatType.AddHealthKilledEnemy: (playerHealth.ValueWhenKillEnemy = new()).AddBonus(gain); break;
            case StatType.AddHealthGold: addHealthGold.AddBonus(gain); break;
            case StatType.LifeSteal: lifeSteal.AddBonus(gain); break;
            case StatType.MagicArmorRate: magicArmorItem.Rate = share; break;
            case StatType.MagicArmorDamageToHp: magicArmorItem.AddBonus(gain); break;
            case StatType.PhilosopherStone:
                philosopherStone.Init(custom, gain);
                Strength.philosopherStone = philosopherStone;
                break;
            case StatType.RebornPhilosopherStone: philosopherStone.PercentRebornHp = share; break;

            case StatType.AddGoldDrop: addGoldDrop.AddBonus(gain); break;
            case StatType.AddExpReceive: addExpRecieve.AddBonus(gain); break;
            case StatType.DropGold: dropGold.Init((int)custom, gain); break;
            case StatType.DropBonusItem: dropItem.Time = amount; break;
            case StatType.DropRateNoel: dropRateMaterial.Rate = share / 10; break;
            case StatType.ChaosStaff: bonusPercentOfBonusItem += amount; break;
        }

        void Grow(Attribute attribute) => attribute.AddBonus(Lived(new StackBonusPlayerEnemy((int)MathF.Round(custom), amount, share)));
    }

    void Drum(float time, Bonus gain)
    {
        if (dongSonDrum == null)
        {
            dongSonDrum = Attach("Special/Dong Son Drums")?.Get<DongSonDrum>();
            if (dongSonDrum == null) return;
            Lived(dongSonDrum).Init(hero, time);
        }
        dongSonDrum.AddBonus(gain);
    }

    readonly List<SceneObject> models = [];

    /// <summary>An item's model, if it has one. It goes with the set.</summary>
    public SceneObject? Attach(string name)
    {
        var model = ObjectDataManager.Instance.GetAccessory(name);
        if (model == null) return null;
        model.MoveTo(hero.heart ?? hero.Object, keepPlace: false);
        models.Add(model);
        return model;
    }
}
