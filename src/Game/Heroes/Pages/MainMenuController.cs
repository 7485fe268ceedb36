namespace Game;

/// <summary>The selected hero in the main menu: his figure, his gear and his skills.</summary>
public sealed partial class MainMenuController : SingletonMono<MainMenuController>
{
    PlayerController? _mController;
    HeroGrowth? _growth;

    /// <summary>How large he stands in the menu.</summary>
    public float size = 1;

    /// <summary>The figure is there.</summary>
    public bool isCreatePlayer;

    public PlayerController? MyController
    {
        get
        {
            InstancePlayer();
            return _mController;
        }
    }

    /// <summary>The hero's gear and skills. His figure changes when gear is raised.</summary>
    HeroGrowth Growth
    {
        get
        {
            if (_growth != null) return _growth;
            _growth = new();
            foreach (var item in _growth.Gear.Values) item.LevelEquip.OnLevelChange.Add(this, (_, _) => SetCurrentEquipment());
            return _growth;
        }
    }

    public Dictionary<EquipmentType, EquipmentStat> EquipmentStatDict => Growth.Gear;

    /// <summary>By skill index.</summary>
    public SkillPlayer[] ListSkillPlayer => Growth.Skills;

    protected override void OnStarted()
    {
        InstancePlayer();
        _ = Growth;
    }

    public void InstancePlayer()
    {
        if (isCreatePlayer || Hub is not { } hub) return;
        isCreatePlayer = true;
        _mController?.Object.Destroy();
        _mController = hub.InstanceHero(hub.selectedHeroId)?.Get<PlayerController>();
        _mController?.Object.Scale = new(size);
        SetCurrentEquipment();
    }

    /// <summary>Follows the hero's record.</summary>
    public void SetEquipmentStats() => Growth.ReadGear();
    public void InitSkillPlayers() => Growth.ReadSkills();

    public bool CheckGoldUpdateSkill(int skillIndex) => Payable(skillIndex, TypeResourcesValue.Gold);
    public bool CheckSoulUpdateSkill(int skillIndex) => Payable(skillIndex, TypeResourcesValue.Soul);

    bool Payable(int skillIndex, TypeResourcesValue currency)
    {
        var skill = ListSkillPlayer[skillIndex];
        return skill.CheckLevelUpdateByGold() && skill.CheckResourceUpdate(TypeResources.Resources, (int)currency);
    }

    /// <summary>What the hero has learned.</summary>
    public List<int> GetEquipedSkillsId() => [.. ListSkillPlayer.Where(static skill => skill.Level.Lv > 0).Select(static skill => skill.Data.skillId)];

    [Command("tells the ids of the skills that the hero has learned, and the places in his tree that he has the gems and the level for")]
    static string TellSkills() =>
        $"Learned: {string.Join(' ', Instance.GetEquipedSkillsId())}. Gems: {string.Join(' ', Enumerable.Range(0, UtilityGame.MAX_SKILL).Where(Instance.CheckSoulUpdateSkill))}";

    /// <summary>Something can be raised now.</summary>
    public bool CanUpdateSkill() => Growth.CanRaiseSkill;
    public bool CanUpdateEquipment() => Growth.CanRaiseGear;
}
