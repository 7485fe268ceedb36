using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The ways out: the signs beside the hero, and the doors to his gear, his skills and the shop.</summary>
public sealed class ControlUIPanelBottom : Component
{
    public SceneObject? notiSurvival, notiPVP, notiUpdate, notiSkill;

    /// <summary>Names the stage where the hero goes on.</summary>
    public Label campaignStage = null!;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    protected override void OnStarted()
    {
        NameNext();
        // A reborn hero loses his gear right after his levels.
        this.When(EventID.LevelUp, () => After(0, () => NameNext()));
        Run(NameAgain());
    }

    /// <summary>Who comes back from his gear may be strong enough for another lamp.</summary>
    IEnumerator<Wait> NameAgain()
    {
        while (true)
        {
            yield return Wait.Until(static () => !Menu.IsAllPopupClose);
            yield return Wait.Until(static () => Menu.IsAllPopupClose);
            NameNext();
        }
    }

    StageOnOffer NameNext()
    {
        var next = Campaign.WhereHeGoesOn();
        campaignStage.Text = next.Sign;
        return next;
    }

    public void UpgradeOnclick() => Instead(Update);
    public void SkillOnClick() => Instead(TypeWindowInMainMenu.Skill);
    public void ShopOnClick() => Instead(Shop);
    public void SurvivalOnClick() => Instead(Mode);
    public void PVPOnClick() => Instead(ArenaMode);

    /// <summary>To the stage that the sign names. The first lamp of all the player presses himself: so he learns what lamps are.</summary>
    public void StartPVEOnClick()
    {
        Instead(MapSelect);
        var next = NameNext();
        if (next != new StageOnOffer(TypeLevelMap.Normal, 0, 0)) Menu.controlMapLevel?.Lead(next);
    }

    public void SetNotiSurvivalMode(bool value) => Mark(notiSurvival, value);
    public void SetNotiPVPMode(bool value) => Mark(notiPVP, value);
    public void SetNotificationUpdate(bool value) => Mark(notiUpdate, value);
    public void SetNotificationSkill(bool value) => Mark(notiSkill, value);

    /// <summary>Opens the window in place of the present one. The way back from it never leads through gear, skills or shop.</summary>
    static void Instead(TypeWindowInMainMenu window)
    {
        if (window == Navigator.currentWindow) return;
        Navigator.Leave(() =>
        {
            if (Navigator.currentWindow is Update or TypeWindowInMainMenu.Skill or Shop) Navigator.CloseToNonePopup();
            Navigator.OpenPopupAndCloseParent(window);
        });
    }

    static void Mark(SceneObject? dot, bool on)
    {
        if (dot != null) dot.On = on;
    }
}
