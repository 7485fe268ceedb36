using static Game.UtilityGame;

namespace Game;

/// <summary>One node of the selected hero's skill tree: its level, the way chosen from it, and whether it can be raised.</summary>
public sealed partial class SkillPlayer
{
    /// <summary>Every hero knows it from the beginning.</summary>
    const int Root = 0;

    const int Gold = (int)TypeResourcesValue.Gold, Soul = (int)TypeResourcesValue.Soul, NoPrice = 9999;

    readonly int hero = Hub.selectedHeroId;

    /// <summary>All skills of the hero, by their index.</summary>
    readonly SkillPlayer[] tree;

    public SkillPlayer(int index, SkillPlayer[] tree)
    {
        this.tree = tree;
        SkillIndex = index;
        Data = ObjectDataManager.Instance.GetSkillData(hero, index);
        Level.OnLevelChange.Add(OnLevelUp);
        Resources.AddResource(Gold, 0);
        Resources.AddResource(Soul, 0);
    }

    public int SkillIndex { get; }
    public SkillData Data { get; }
    public Skill? SkillBase => ObjectDataManager.Instance.GetSkill<Skill>(hero, SkillIndex);
    public LevelBase Level { get; } = new() { LevelMax = MAX_SKILL_LEVEL };
    public ResourceCollection Resources { get; } = new();

    /// <summary>It is learned.</summary>
    public bool IsEquip { get; set; }
    public bool IsLock { get; set; }

    /// <summary>One of the ways from here is chosen, and to which node it leads.</summary>
    public bool IsSelectIndex { get; set; }
    public int IndexSelectLineSkill { get; set; }

    /// <summary>Told after each change with the index and the level.</summary>
    public readonly Notice<int, int> updateUI = new();

    Tier Price => ObjectDataManager.Instance.GetTier(SkillIndex, Level.Lv);
    public int GoldUpgrade => Price.goldUpgrade;
    public int SoulUpgrade => Price.soulUpgrade;

    public void UpdateInfo(bool isEquip, int level)
    {
        IsEquip = isEquip;
        Level.SetLevel(level);
    }

    public void UpdateInfo(bool isEquip, bool isSelectIndex, int indexSelectLineSkill, int level)
    {
        UpdateInfo(isEquip, level);
        IsSelectIndex = isSelectIndex;
        IndexSelectLineSkill = indexSelectLineSkill;
    }

    public DataSkillLevel? GetDataSkillLevel(int level)
    {
        if (SkillBase?.DataLevel.ElementAtOrDefault(Math.Min(level, MAX_SKILL_LEVEL)) is { } row) return row;
        Log.Error($"Level is not valid to get data skill man: {level}");
        return null;
    }

    public DataSkillLevel? GetDataSkillCurrentLevel() => GetDataSkillLevel(Level.Lv);

    public int GetPriceUpgrade(int id) => id switch { Soul => SoulUpgrade, Gold => GoldUpgrade, _ => NoPrice };

    public bool CheckResourceUpdate(TypeResources resource, int id) =>
        Ledger.CheckResource(resource, id, id switch { Gold => GoldUpgrade, Soul => SoulUpgrade, _ => 0 });

    /// <summary>The hero is far enough for the next step.</summary>
    public bool CheckLevelUpdateByGold() => GetDataSkillCurrentLevel() is { } row && Hub.HeroLv.UILevel >= row.nextlv;
    public bool CheckLevelUpdateBySoul() => CheckLevelUpdateByGold();

    public bool CanUpdate() =>
        Level.Lv < MAX_SKILL_LEVEL && CheckLevelUpdateByGold()
            && (CheckResourceUpdate(TypeResources.Resources, Gold) || CheckResourceUpdate(TypeResources.Resources, Soul));

    public bool CanPayInGold => GoldUpgrade > 0 && CheckResourceUpdate(TypeResources.Resources, Gold);

    /// <summary>He may learn it, or raise it, once he can pay.</summary>
    public bool IsAllowed => Level.Lv < MAX_SKILL_LEVEL && CheckIsActive() && CheckLevelUpdateByGold();

    /// <summary>One level for one of its two prices. False when it isn't allowed, or he lacks something; then he is offered it.</summary>
    public bool Raise(TypeResourcesValue currency)
    {
        if (!IsAllowed) return false;
        var price = new Item(TypeResources.Resources, (int)currency, GetPriceUpgrade((int)currency));
        return Purchase.Try(price, ItemSources.UpSkill, $"{SkillIndex}_{Level.LevelNext}", () => Level.IncreaseCurrentLevel(1));
    }

    /// <summary>Learned, or next on the way that the hero has taken.</summary>
    public bool CheckIsActive()
    {
        if (IsEquip) return true;
        if (IsLock) return false;
        foreach (var parent in Data.preConnectSkillIndex.Select(index => tree[index]))
        {
            if (parent.IsSelectIndex && parent.IndexSelectLineSkill != SkillIndex) return false;
            if (parent.IsSelectIndex || parent.IsEquip) return CheckLevelUpdateByGold();
        }
        return false;
    }

    /// <summary>The hero has taken another way at a fork before it.</summary>
    public bool IsPassedBy => !IsEquip && Data.preConnectSkillIndex is { Length: > 0 } parents
        && Array.TrueForAll(parents, index => LeadsElsewhere(tree[index]));

    bool LeadsElsewhere(SkillPlayer parent) => parent.IsSelectIndex && parent.IndexSelectLineSkill != SkillIndex || parent.IsPassedBy;

    /// <summary>Learning it now closes another way.</summary>
    public bool IsChoice => Ways.Length > 0;

    /// <summary>Those between which learning it now decides.</summary>
    public int[] Ways =>
        IsEquip || !CheckIsActive() ? []
        : Data.preConnectSkillIndex.Select(index => tree[index]).FirstOrDefault(static parent => parent is { IsSelectIndex: false, Data.connectSkillIndex.Length: > 1 })
            ?.Data.connectSkillIndex ?? [];

    /// <summary>The index of the chosen way among those that lead on from here.</summary>
    public int GetIndexSelectLineSkill() => Math.Max(0, Array.IndexOf(Data.connectSkillIndex, IndexSelectLineSkill));

    /// <summary>As if it had never been raised. The record isn't touched.</summary>
    public void Forget()
    {
        IsEquip = SkillIndex == Root;
        IsSelectIndex = false;
        IndexSelectLineSkill = 0;
        Level.Lv = 0;
        Refresh();
    }

    void OnLevelUp(LevelBase sender, LevelChangeEventArgs args)
    {
        UpdateSkillDataPlayer();
        Refresh();
    }

    void Refresh()
    {
        Resources.UpdateResource(Gold, GoldUpgrade);
        Resources.UpdateResource(Soul, SoulUpgrade);
        updateUI.Send(SkillIndex, Level.Lv);
    }
}
