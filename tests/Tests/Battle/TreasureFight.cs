/*
 * Runs a practice fight in which the hero wears chosen treasure powers, and notes the extremes and
 * sums of what they change. OneByOne replaces the treasure tables, so that each power can be worn
 * alone. The constructor sets hero and foes to known values and takes the first note; Play then
 * works through a script word by word and takes a note after each frame. Each note compares with
 * the one before and sets healths back, so the order within Note matters. Results are read from
 * the public fields afterwards.
 */
using Content;

/// <summary>A fight in which a hero wears single powers of the treasures, at their best, and everything that changes is written down.</summary>
sealed class TreasureFight : IDisposable
{
    const int Best = 10;
    const float Strong = 1e5f, FoeAttack = 100, Blow = 100;

    /// <summary>Each power as a piece of its own. What happens by chance happens surely.</summary>
    sealed class OneByOne : IAssetSource
    {
        /// <summary>
        /// These keep their chance in the values per level, those in the next list in valueCustom;
        /// each is set to 1 where it is kept.
        /// </summary>
        static readonly StatType[] Chances = [StatType.RateMultiMagicDamage, StatType.RateStun, StatType.ExcaliburRate, StatType.MagicArmorRate, StatType.Crossbow];
        static readonly StatType[] CustomChances = [StatType.DodgeAttack, StatType.BlockDamage, StatType.SpikeArmor, StatType.GriffinFeather];

        readonly AccessoriesData tables = Real;

        public OneByOne()
        {
            tables.listPropertiesData.Clear();
            tables.listAccessoriesData.Clear();
            foreach (var power in Powers)
            {
                // A new object instead of a changed one, so that Powers keeps the real numbers for
                // tests to compare with.
                var sure = new PropertyData
                {
                    id = (int)power.statType, statType = power.statType, isNormal = power.isNormal, applyToUnit = power.applyToUnit, applyToHero = power.applyToHero,
                    valueCustom = CustomChances.Contains(power.statType) ? 1 : power.valueCustom,
                    valuePerLevel = Chances.Contains(power.statType) ? [.. power.valuePerLevel.Select(_ => 1f)] : power.valuePerLevel,
                };
                tables.listPropertiesData.Add(sure);
                // The treasure gets the same number as its power, so a power can be worn by the
                // number of its StatType.
                tables.listAccessoriesData.Add(new() { id = sure.id, listIdsPropertype = [sure.id] });
            }
        }

        public IEnumerable<string> Paths => ["Accessories/AccessoriesData"];
        /// <summary>
        /// Answers for this one table only and returns null for any other type.
        /// </summary>
        public object? Load(string path, Type type) => type == typeof(AccessoriesData) ? tables : null;
    }

    static AccessoriesData Real => (AccessoriesData)GameContent.Tables.Import("Accessories/AccessoriesData", typeof(AccessoriesData));

    /// <summary>All that treasures can do.</summary>
    public static IReadOnlyList<PropertyData> Powers { get; } =
        [.. Real is var tables ? tables.listAccessoriesData.SelectMany(treasure => treasure.listIdsPropertype).Select(id => tables.PropertiesDataDict[id]) : []];

    readonly PracticeFight fight;
    readonly List<EnemyController> foes;

    // The most and the least that was ever seen.
    public float Attack, Defence, Health, Pace, Haste, CritChance = -9, Crit, FoeStrength = 1e9f, FoeDefence = 1e9f, FoeHealth = 1e9f, FoePace = 1e9f, FoeHaste = 1e9f;
    public float Lights, Healed, Lost, Dealt, MostAtOnce, Way;
    public int Blows, Dashes, DazedFrames, Potions;
    public bool Lives;
    /// <summary>The bar of his health, as players see it.</summary>
    public float Gold, Experience, Bar;

    /// <summary>What such a fight has brought. It is over.</summary>
    public static TreasureFight Of(string script, int hero, params IEnumerable<StatType> powers)
    {
        // The fight is disposed on return, so only the noted fields are of use in the result, not
        // Game, Hero or Foe.
        using var fight = new TreasureFight(hero, powers);
        return fight.Play(script);
    }

    public TreasureFight(int hero, params IEnumerable<StatType> powers)
    {
        // Each power becomes two numbers, its treasure and the level: powers A and B give A, 10,
        // B, 10.
        fight = new(hero, [], [.. powers.SelectMany(power => new[] { (int)power, Best })], [new OneByOne()]);
        // The hero and the foes are changed only after these frames, once the fight stands.
        fight.Play("60");
        // The same place as the first value of x, or the first note would add a way he never
        // walked.
        Hero.SetPosition(Hero.Object.ScenePlace with { X = -1.2f });
        var battle = ManagerModeBase.Instance;
        battle.fieldLoot = new() { objCoin = Assets.Get<SceneObject>("Battle/Coin"), objDropHPB = Assets.Get<SceneObject>("Battle/PotionHealth") };
        foes = [.. battle.listEnemies.Cast<EnemyController>()];
        foreach (var foe in foes)
        {
            foe.UpdateInfo();
            foe.stat.physicalDamage.BaseValue = FoeAttack;
            // So much health that ordinary blows cannot kill, and each loss can be measured and
            // filled up again.
            foe.stat.health.BaseValue = Strong;
            foe.stat.SetFullHp();
        }
        // Chance decides nothing here.
        Hero.stat.criticalRate.AddBonus(new(-1, 0, 0));
        // Half full, so that there is room both to heal and to lose.
        Hero.stat.health.SetPercent(0.5f);
        // Taken after the health was set and before the first note, which therefore finds no
        // change.
        hp = Hero.stat.health.Hp;
        Hero.When(EventID.PlayerAttackNormalEnemy, () => Blows++);
        // The first reading replaces the starting values: the least begin at 1e9, and CritChance
        // at -9 because the bonus above can take it below zero.
        Note();
    }

    public Headless Game => fight.Game;
    public PlayerController Hero => fight.Hero;
    public EnemyController Foe => foes[0];
    public IReadOnlyList<EnemyController> Foes => foes;

    float hp, x = -1.2f;
    bool dashes;

    /// <summary>A number passes frames, a control is tapped or held as ever; the rest is what is done to the hero.</summary>
    public TreasureFight Play(string script)
    {
        foreach (var word in script.Split(' '))
            if (int.TryParse(word, out var frames))
                for (var i = 0; i < frames; i++)
                {
                    // One frame at a time, so that a change that lasts a single frame is still
                    // seen: "12" makes twelve steps and twelve notes.
                    fight.Play("1");
                    Note();
                }
            else if (!Happens(word)) fight.Play(word);
        // Catches what the last word did when no frames follow it.
        Note();
        return this;
    }

    /// <summary>
    /// Does what a word stands for and returns true. For an unknown word it returns false, and Play
    /// hands it to the practice fight as a control.
    /// </summary>
    bool Happens(string word)
    {
        var battle = ManagerModeBase.Instance;
        switch (word)
        {
            case "Hit": Strike(new()); break;
            case "HardHit": Strike(new() { isCrit = true, crit = 2 }); break;
            case "Magic": Strike(new() { isSkill = true }); break;
            case "Shot":
                // The foe stays a shooter for the rest of the fight, so later hits in the script
                // come from one too.
                Foe.typeAttack = TypeAttack.Shoot;
                Strike(new());
                break;
            case "Touch":
                // A real contact instead of a direct call: the box stands over him for three
                // frames, so what depends on touching is tried as well.
                var box = new SceneObject("Blow") { Tag = PlayerController.TagEnemyAttack }.With(new BoxShape { Trigger = true, Size = new(2, 2) }, new DamageController { typePlayer = TypeCharacter.Enemy, characterController = Foe });
                box.MoveTo(null);
                box.ScenePlace = Hero.Object.ScenePlace + new Vector3(0, 1, 0);
                Play("3");
                box.Destroy();
                break;
            case "Weak": Hero.stat.health.SetPercent(hp = 0.2f); break;
            case "Won": battle.isWinGame = true; break;
            case "Finish": Hero.FinishGamePlay(); break;
            case "Loot": Lights = Loot(); break;
            case "Die": Hero.stat.health.Minus(1e9f); break;
            // The last foe dies, so with several of them the first, whose values are noted, lives
            // on.
            case "Kill": foes[^1].stat.health.Minus(1e9f); break;
            // Outweighs the -1 from the constructor, so that his hits become critical.
            case "Lucky": Hero.stat.criticalRate.AddBonus(new(3, 0, 0)); break;
            case "Learned": (Hero.statPlayer.lifeSteal.Rate, Hero.statPlayer.desolator.Rate) = (1, 1); break;
            case "Coin": battle.DropGold(10, new(1, 1), Hero.Object.ScenePlace + new Vector3(0.3f, 1, 0)); break;
            case "Experience": battle.AddExpToPlayer(100, true); break;
            case "Potion": Hero.buffController.buffHealth!.Execute(0, 0.1f); break;
            case "Wind": (ManagerMapBase.Instance.mapSpeed, ManagerMapBase.Instance.moveEnvironment) = (1, new MoveWind()); break;
            default: return false;
        }
        return true;
    }

    /// <summary>Which share of the materials are lights.</summary>
    float Loot()
    {
        var (battle, all, lights) = (ManagerModeBase.Instance, 0, 0);
        Hub.dataCreatePlayer ??= new() { slotInventoryPurchase = 99 };
        battle.fieldLoot!.objAccessory = Assets.Get<SceneObject>("Battle/Accessory");
        for (var i = 0; i < 1500; i++)
        {
            battle.fieldLoot.ThrowItemInMap(Foe);
            // A throw may bring no accessory at all; such a round counts for nothing.
            if (Scenes.Find<AccessoryInGame>() is not { } item) continue;
            // Only materials enter the share, and those numbered 10 or higher are the lights: 3
            // among 12 give 0.25.
            if (item.type == TypeResources.Materials) (all, lights) = (all + 1, lights + (item.id >= 10 ? 1 : 0));
            // Taken away at once, or the next search could find the same item again.
            SmartPool.Despawn(item.Object);
        }
        return lights / (float)all;
    }

    /// <summary>
    /// The caller chooses only the kind of hit; strength and striker are the same for each, so
    /// differences in the loss come from the powers.
    /// </summary>
    void Strike(DamageAttack hit) => Hero.TakeDamageCharacter(hit with { damage = Blow, canHurt = true, reduceDamage = 1, characterController = Foe });

    /// <summary>
    /// Widens the extremes, replaces the states that only count at the end, and adds up what
    /// happened since the last note.
    /// </summary>
    void Note()
    {
        var (own, foe) = (Hero.stat, Foe.stat);
        Keep(ref Attack, own.physicalDamage.GetFinal());
        Keep(ref Defence, own.physicalDefense.FinalValue);
        Keep(ref Health, own.health.GetFinal());
        Keep(ref Pace, own.moveSpeed.FinalValue);
        Keep(ref Haste, own.attackSpeed.FinalValue);
        Keep(ref CritChance, own.criticalRate.FinalValue);
        Keep(ref Crit, own.critical.FinalValue);
        Drop(ref FoeStrength, foe.physicalDamage.FinalValue);
        Drop(ref FoeDefence, foe.physicalDefense.FinalValue);
        Drop(ref FoeHealth, foe.health.GetFinal());
        Drop(ref FoePace, foe.moveSpeed.FinalValue);
        Drop(ref FoeHaste, foe.attackSpeed.FinalValue);
        Lives = !Hero.isDead;
        Gold = ManagerModeBase.Instance.goldEndGame;
        Experience = ManagerModeBase.Instance.expEndGame;
        Bar = ManagerModeBase.Instance.controlUI!.SliderHpPlayer.Value;
        // Ways in both directions add up: one step right and one back are two, though he stands
        // where he began.
        Way += MathF.Abs(Hero.positionX - x);
        x = Hero.positionX;
        if (Foe.isStun) DazedFrames++;
        // Counts the start of a dash only, so one that lasts ten frames is still one.
        if (Hero.inputHandler.isDash && !dashes) Dashes++;
        dashes = Hero.inputHandler.isDash;
        // Says whether a bonus was ever seen, 0 or 1, not how many there were.
        Potions = Math.Max(Potions, Scenes.Find<BonusInGame>() == null ? 0 : 1);

        // The difference between two notes: 5 healed and 20 lost in the same frame appear as 15
        // lost.
        var change = own.health.Hp - hp;
        if (change > 0) Healed += change;
        else Lost -= change;
        // Always ready for more of either, except where the script wants him weak.
        if (Lives && own.health.GetPercent() > 0.35f) own.health.SetPercent(0.5f);
        // Read after the health was set back to half, so that this step is not taken for healing
        // or loss next time.
        hp = own.health.Hp;

        foreach (var other in foes)
        {
            // Measured from the foe's present maximum, so a power that lowers it to 90000 is not
            // counted as a blow of 10000. Above Strong the maximum is cut to it.
            var loss = Math.Min(Strong, other.stat.health.GetFinal()) - other.stat.health.Hp;
            if (other.isDead || loss <= 0) continue;
            Dealt += loss;
            // The largest loss of a single foe in one note; a blow that meets three foes is not
            // summed here, but is in Dealt.
            MostAtOnce = Math.Max(MostAtOnce, loss);
            // Full again, so that the next note sees only new losses.
            other.stat.SetFullHp();
        }

        static void Keep(ref float most, float now) => most = Math.Max(most, now);
        static void Drop(ref float least, float now) => least = Math.Min(least, now);
    }

    public void Dispose() => fight.Dispose();
}
