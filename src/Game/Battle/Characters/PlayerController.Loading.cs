namespace Game;

/// How a hero comes out of its snapshot.
public partial class PlayerController
{
    public DataPlayerInGamePlay dataPlayerIngame = new();

    public int LevelRebirth { get; private set; }

    public string Description => Localize.GetLocalizedString($"hero_description_{id}");

    public virtual void LoadDataHero(DataPlayerInGamePlay data, bool enemy)
    {
        dataPlayerIngame = data;
        nameChar = data.n;
        LevelRebirth = data.lr;
        skillController.SetSkill(data.sl);
    }

    public override void UpdateInfo()
    {
        var stats = new StatPlayerController(this);
        stat = stats;
        stats.LoadBaseStats(ObjectDataManager.Instance.GetHeroDataLevel(id, dataPlayerIngame.l), dataPlayerIngame);
        foreach (var skill in skillController.ListSkillPassive) stats.SetPassSkillType(skill.TypeName, skill.DataLevel);
        stats.LoadRebirthPassive(LevelRebirth);
    }
}
