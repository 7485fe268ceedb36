/*
 * Shows the selected hero's name, level, stats and rebirth title, and keeps them up to date.
 * OnStarted subscribes to equipment, skills, the name and messages, then draws once. Most changes
 * end in UpdateInfoPlayerOnLevelChange, which reads the values anew from Hub, so its callers pass
 * no details; a new name alone takes the shorter way through UpdateInfoPlayerOnNameChange.
 */
namespace Game;

/// <summary>The selected hero in short: name, level, strength, and his title after a rebirth. A press opens his record.</summary>
public sealed class ControlUIPlayer : Component
{
    /// <summary>Where the hero stands.</summary>
    public SceneObject posShowPlayerUI = null!;
    public Label txtTilePlayer = null!, txtAttackPlayer = null!, txtDefPlayer = null!, txtHPPlayer = null!;

    /// <summary>The title of his rebirth, on its plate.</summary>
    public Label nameRebirth = null!;
    public SceneObject rebirth = null!;
    public Bar sdExpPlayer = null!;
    public Picture portrait = null!;

    static MainMenuController Hero => SceneMainMenu.Instance.mainMenuController;

    /// <summary>
    /// The player whose name is listened to. Kept because Hub may hold another one by the time of
    /// OnDestroyed, and the handler has to come off the one it was added to.
    /// </summary>
    DataPlayer? renamed;

    protected override void OnStarted()
    {
        foreach (var item in Hero.EquipmentStatDict.Values)
            item.LevelEquip.OnLevelChange.Add(this, (_, _) => UpdateInfoPlayerOnLevelChange());
        foreach (var skill in Hero.ListSkillPlayer) skill.updateUI.Add(this, UpdateInfoPlayerOnUpgradeSkillSuccess);
        renamed = Hub.currentDataPlayer;
        renamed?.onNameChange += UpdateInfoPlayerOnNameChange;
        this.When(EventID.LevelUp, () =>
        {
            UpdateInfoPlayerOnLevelChange();
            Hub.CheckLevelUp();
        });
        this.When(EventID.ChangeEXP, UpdateInfoPlayerOnLevelChange);
        this.When(EventID.ChangeAccessoryEquipped, UpdateInfoPlayerOnLevelChange);
        portrait.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        UpdateInfoPlayerOnLevelChange();
        // Whoever left the result screen quickly hasn't seen his new level yet.
        Hub.CheckLevelUp();
    }

    protected override void OnDestroyed()
    {
        // Without this the player's data would go on calling a destroyed component. Taking off the
        // last handler leaves null, hence the mark that quiets the compiler.
        if (renamed != null) renamed.onNameChange = (renamed.onNameChange - UpdateInfoPlayerOnNameChange)!;
    }

    public void UpdateInfoPlayerOnLevelChange()
    {
        // Without stats the old texts stay, and the quest below is told nothing.
        if (Hub.GetHeroStat() is not { } stats)
        {
            Log.Error("Stats can't be null");
            return;
        }
        // Level and name share one label, so a new level has to write the name again.
        UpdateInfoPlayerOnNameChange(Hub.currentDataPlayer!.Name);
        // 99999 is written in full, 100000 goes through ConvertKMT.
        txtAttackPlayer.Text = Short(stats[StatType.PhysicalDamage]);
        txtDefPlayer.Text = Short(stats[StatType.PhysicalDefense]);
        txtHPPlayer.Text = Short(stats[StatType.Health]);
        sdExpPlayer.Value = Hub.HeroLv.GetPercentExp();
        UpdateRebirthData(Hub.currentDataPlayer.rebirthLevel);
        Deeds.Tell(QuestType.AtkNumber, stats[StatType.PhysicalDamage]);
    }

    /// <summary>There is room for five digits.</summary>
    static string Short(int value) => value < 100_000 ? $"{value}" : UtilityGame.ConvertKMT(value);

    /// <summary>Only passive skills change what is shown.</summary>
    void UpdateInfoPlayerOnUpgradeSkillSuccess(int skillIndex, int level)
    {
        if (Hero.ListSkillPlayer[skillIndex].SkillBase?.Type == SkillType.Passive) UpdateInfoPlayerOnLevelChange();
    }

    void UpdateInfoPlayerOnNameChange(string newName) => txtTilePlayer.Text = $"{NumberText.Level(Hub.HeroLv.Lv)}  {newName}";

    public void UpdateRebirthData(int levelRebirth)
    {
        rebirth.On = levelRebirth > 0;
        if (levelRebirth == 0) return;
        nameRebirth.Text = Localize.Text(ObjectDataManager.Instance.rebirthData.GetRebirthLeveData(levelRebirth).title);
        if (Hero.MyController?.heart is not { } heart) return;
        // This runs at each refresh of a reborn hero, so the old effect goes before the new one
        // comes, or they would pile up. It counts backwards so that a child leaving the list
        // doesn't shift those still to be destroyed.
        for (var i = heart.Children.Count - 1; i >= 0; i--) heart.Children[i].Destroy();
        ObjectDataManager.Instance.GetRebirthVfx(levelRebirth)?.MoveTo(heart, keepPlace: false);
    }

    public void OnClickPlayer() =>
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PersonalRecord);
}
