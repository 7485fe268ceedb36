namespace Game;

/// <summary>Keeps the hero's level and experience in its records.</summary>
public partial class GameManager
{
    HeroLevel? _heroLevel;
    int heroOfLevels = -1;

    /// <summary>One and the same for the whole run; it takes the rows of whichever hero is selected.</summary>
    public HeroLevel HeroLv
    {
        get
        {
            if (_heroLevel == null)
            {
                _heroLevel = new([]);
                _heroLevel.OnLevelChange.Add(LevelChange);
            }
            if (heroOfLevels != selectedHeroId)
            {
                heroOfLevels = selectedHeroId;
                _heroLevel.ListDataLevel = [.. ObjectDataManager.Instance.GetHero(selectedHeroId).ListDataLevel];
                _heroLevel.ExpRequired = _heroLevel.GetExpRequiredForLevel(_heroLevel.Lv);
            }
            return _heroLevel;
        }
    }

    /// <summary>Follows the selected hero from where its record stands.</summary>
    void SetHeroLevel()
    {
        var hero = currentDataPlayer!;
        var exp = hero.Exp;
        HeroLv.UnlockAll = hero.rebirthLevel > 0;
        HeroLv.ExpCurrent = exp;
        HeroLv.SetLevel(hero.Level);
        HeroLv.SetCurrentExp(exp);
    }

    void LevelChange(LevelBase sender, LevelChangeEventArgs args)
    {
        if (currentDataPlayer is not { } hero) return;
        hero.Level = GetDataCreatePlayerInfo().LvPlayer = sender.Lv;
        if (hero.lastLevelShow < 1) hero.lastLevelShow = hero.Level + 1;
        var device = dataCreatePlayer!;
        if (device.bonusLevelUp < 1) device.bonusLevelUp = GetLevelMaxSlot() + 1;
        CaculatorSlotInventory();
        Deeds.Tell(QuestType.LevelHero, sender.UILevel);
        this.PostEvent(EventID.LevelUp, args);
    }

    void ExpChange()
    {
        if (currentDataPlayer is not { } hero) return;
        GetDataCreatePlayerInfo().ExpPlayer = (float)HeroLv.ExpCurrent;
        hero.Exp = (long)HeroLv.ExpCurrent;
    }

    /// <summary>What a battle has made of the hero.</summary>
    public void UpdateLevelPlayer(int level, double exp)
    {
        if (level != HeroLv.Lv) HeroLv.SetLevel(level);
        HeroLv.SetCurrentExp(exp);
    }
}
