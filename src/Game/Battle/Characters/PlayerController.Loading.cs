/*
 * Copies a snapshot into the hero and works out his stats from it. LoadDataHero stores the data,
 * level, rebirths and skills that UpdateInfo later reads, so stats follow a change only once
 * UpdateInfo runs after it. Level changes come back through the listener that InitLevel adds.
 */
namespace Game;

/// <summary>How a hero comes out of its snapshot.</summary>
public partial class PlayerController
{
    const float LevelUpHeal = 0.3f, CompanionSize = 0.3f;

    public DataPlayerInGamePlay dataPlayerIngame = new();

    public int LevelRebirth { get; private set; }

    public override List<DataLevel> dataLevel => ObjectDataManager.Instance.GetHero(id).ListDataLevel;

    public virtual void LoadDataHero(DataPlayerInGamePlay data, bool enemy)
    {
        dataPlayerIngame = data;
        nameChar = data.n;
        Level.SetLevel(data.l);
        Level.SetCurrentExp(data.e);
        LevelRebirth = data.lr;
        skillController.SetSkill(data.sl);
        SkinController?.Dress(data);
        BringCompanion(data.ps);
    }

    /// <summary>The small one who goes with the hero, if he has one.</summary>
    public PetSupportController? petSupportController { get; private set; }

    void BringCompanion(int pet)
    {
        // The earlier companion goes back to the pool first, or loading again would leave two. An
        // id of 0 or less brings none.
        if (petSupportController is { } earlier) SmartPool.Despawn(earlier.Object);
        petSupportController = pet > 0 ? Hub.InstancePetSupport(pet)?.Get<PetSupportController>() : null;
        if (petSupportController is not { } companion) return;
        companion.id = pet;
        companion.Object.Scale = new(CompanionSize);
        companion.SetOwner(heart ?? Object);
    }

    public override void UpdateInfo()
    {
        // Starts from a fresh object each time, so repeated calls don't add the same bonuses
        // twice; whatever was added only to the old one is lost.
        var stats = new StatPlayerController(this);
        stat = stats;
        stats.LoadBaseStats(ObjectDataManager.Instance.GetHeroDataLevel(id, Level.Lv), dataPlayerIngame);
        foreach (var skill in skillController.ListSkillPassive) stats.SetPassSkillType(skill.TypeName, skill.DataLevel);
        stats.LoadAccessory(dataPlayerIngame);
        stats.LoadPowerUps();
        stats.LoadPowerUpVideo();
        stats.LoadRebirthPassive(LevelRebirth);
    }

    protected override CharacterLevel InitLevel()
    {
        var level = new HeroLevel(dataLevel);
        level.OnLevelChange.Add(this, (_, change) => OnLevelChange(change));
        return level;
    }

    /// <summary>Each new level heals.</summary>
    void OnLevelChange(LevelChangeEventArgs change)
    {
        // Levels set while he isn't playing, as in loading, don't heal.
        if (!isPlaying || change.NewLevel <= change.OldLevel) return;
        ManagerModeBase.Instance.OnLevelUp();
        // Several levels at once heal once, by the newest level's HpMax: 1000 gives 300.
        AddHealth(LevelUpHeal * dataLevel[change.NewLevel].HpMax);
    }

    public float GetPercentEXP() => Level.GetPercentExp();
}
