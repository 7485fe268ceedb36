/*
 * Builds the hero's figure, gear stats and skill slots when they are first read, or at the latest
 * in OnStarted. Gear and skills copy their levels from the hero's record, and a change of a gear
 * level dresses the figure again. The Can and Check methods then answer from these copies, so
 * after the record changes the Set methods must run before the answers are right.
 */
namespace Game;

/// <summary>The selected hero in the main menu: his figure, his gear and his skills.</summary>
public sealed partial class MainMenuController : SingletonMono<MainMenuController>
{
    PlayerController? _mController;
    Dictionary<EquipmentType, EquipmentStat>? _equipmentStatDict;
    SkillPlayer[]? _listSkillPlayer;

    /// <summary>How large he stands in the menu.</summary>
    public float size = 1;

    /// <summary>The figure is there.</summary>
    public bool isCreatePlayer;

    static GameManager Hub => GameManager.Instance;

    public PlayerController? MyController
    {
        get
        {
            InstancePlayer();
            return _mController;
        }
    }

    public SceneObject? MyTransform => MyController?.Object;

    public Dictionary<EquipmentType, EquipmentStat> EquipmentStatDict
    {
        get
        {
            if (_equipmentStatDict == null) InitEquipmentStats();
            return _equipmentStatDict!;
        }
    }

    /// <summary>By skill index.</summary>
    public SkillPlayer[] ListSkillPlayer
    {
        get
        {
            if (_listSkillPlayer == null) InitSkillPlayers();
            return _listSkillPlayer!;
        }
    }

    protected override void OnStarted()
    {
        InstancePlayer();
        _ = EquipmentStatDict;
        _ = ListSkillPlayer;
    }

    /// <summary>
    /// Does nothing while isCreatePlayer is true, so another hero appears only after the flag is
    /// cleared; the old figure is destroyed then. The flag is set before the work begins, so that a
    /// read of MyController during it doesn't start a second build. It stays set even if
    /// InstanceHero gives nothing, and MyController is null then.
    /// </summary>
    public void InstancePlayer()
    {
        if (isCreatePlayer || Hub is not { } hub) return;
        isCreatePlayer = true;
        _mController?.Object.Destroy();
        _mController = hub.InstanceHero(hub.selectedHeroId)?.Get<PlayerController>();
        _mController?.Object.Scale = new(size);
        SetCurrentEquipment(false);
    }

    public void InitEquipmentStats()
    {
        // The field must be filled before SetEquipmentStats runs: that reads EquipmentStatDict,
        // whose getter would otherwise come back here without end.
        _equipmentStatDict = new() { [EquipmentType.Weapon] = new Weapon(), [EquipmentType.Armor] = new Armor(), [EquipmentType.Ring] = new Ring(), [EquipmentType.Amulet] = new Armulet() };
        foreach (var item in _equipmentStatDict.Values) item.LevelEquip.OnLevelChange.Add(this, EquipmentStatLevelUp);
        SetEquipmentStats();
    }

    /// <summary>Follows the hero's record.</summary>
    public void SetEquipmentStats()
    {
        // Without a record the levels stay as they were.
        if (Hub.currentDataPlayer is not { } hero) return;
        Set(EquipmentType.Weapon, hero.itemWeapon);
        Set(EquipmentType.Armor, hero.itemArmor);
        Set(EquipmentType.Ring, hero.itemRing);
        Set(EquipmentType.Amulet, hero.itemVong);

        void Set(EquipmentType type, DataItemEUEquip item) => EquipmentStatDict[type].LevelEquip.SetLevel(item.level);
    }

    void EquipmentStatLevelUp(LevelBase sender, LevelChangeEventArgs args) => SetCurrentEquipment(false);

    /// <summary>Begins the skills anew, and takes over what the hero's record says. Who follows one of them goes on doing so.</summary>
    public void InitSkillPlayers()
    {
        _listSkillPlayer ??= [.. Enumerable.Range(0, UtilityGame.MAX_SKILL).Select(index => new SkillPlayer(index))];
        // SetSkillPlayers writes only the slots that have an equipped record. Without this step
        // the other slots would keep the level of the hero before.
        foreach (var skill in _listSkillPlayer) skill.Forget();
        SetSkillPlayers();
    }

    public void SetSkillPlayers()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        // ToArray fixes the set of records before any slot is updated, so a change to skillData on
        // the way can't break the loop. Records past the last slot are skipped, as the array has
        // exactly MAX_SKILL places.
        foreach (var record in hero.skillData.Where(record => record.isEquip && record.indexSkill < UtilityGame.MAX_SKILL).ToArray())
            ListSkillPlayer[record.indexSkill].UpdateInfo(true, record.IsSelectIndex, record.indexSelectLineSkill, record.level);
    }

    public bool CheckGoldUpdateSkill(int skillIndex) => Payable(skillIndex, TypeResourcesValue.Gold);
    public bool CheckSoulUpdateSkill(int skillIndex) => Payable(skillIndex, TypeResourcesValue.Soul);

    bool Payable(int skillIndex, TypeResourcesValue currency)
    {
        var skill = ListSkillPlayer[skillIndex];
        return skill.CheckLevelUpdateByGold() && skill.CheckResourceUpdate(TypeResources.Resources, (int)currency);
    }

    /// <summary>Something can be raised now.</summary>
    public bool CanUpdateSkill() => Array.Exists(ListSkillPlayer, skill => skill.CheckIsActive() && skill.CanUpdate());
    public bool CanUpdateEquipment() => EquipmentStatDict.Values.Any(item => item.CanUpdate());

    /// <summary>
    /// Ids come in the order of the slots; a slot at level 0 is left out.
    /// </summary>
    public List<int> GetEquipedSkillsId() => [.. ListSkillPlayer.Where(skill => skill.Level.Lv > 0).Select(skill => skill.Data.skillId)];
}
