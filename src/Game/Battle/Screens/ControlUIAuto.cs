namespace Game;

/// <summary>The buttons that let the hero fight by itself, and the game go on after a stage. Each glows while it is on.</summary>
public class ControlUIAuto : Component
{
    const float InfoTime = 5;

    public SceneObject? btnAutoAttack, btnAutoSkill;
    public SceneObject? btnAutoNextMap, btnAutoRepeat;
    public SceneObject? effectAutoAttack, effectAutoSkill, effectAutoNextMap, effectAutoRepeat;

    /// <summary>The board they lie on in the pause. It is hidden with them.</summary>
    public SceneObject? tray;

    static TypeMode Mode => ModeManager.Instance.CurrentModePlay;
    static ControlUIModeBase Screen => ControlUIModeBase.controls!;

    public void CheckActiveAuto()
    {
        if (Hub.IsActiveAutoMode) ActiveAuto();
        else DeActiveAuto();
    }

    public void ActiveAuto()
    {
        Switch(tray, true);
        Switch(btnAutoAttack, true);
        Switch(btnAutoSkill, true);
        if (Scenes.Current != nameof(NameScene.gameplayPVEMode)) return;
        Switch(btnAutoNextMap, true);
        Switch(btnAutoRepeat, true);
    }

    public void DeActiveAuto()
    {
        Switch(tray, false);
        Switch(btnAutoAttack, false);
        Switch(btnAutoSkill, false);
        Switch(btnAutoNextMap, false);
        Switch(btnAutoRepeat, false);
    }

    // Others switch them, too: another window, or the end of the time for it.
    protected override void OnFrame(float dt)
    {
        Switch(effectAutoAttack, Hub.IsActivedAutoAttack(Mode));
        Switch(effectAutoSkill, Hub.IsActivedAutoSkill(Mode));
        Switch(effectAutoNextMap, Hub.isActivedAutoNextMap);
        Switch(effectAutoRepeat, Hub.isActivedAutoRepeat);
    }

    static void Switch(SceneObject? part, bool on)
    {
        if (part != null) part.On = on;
    }

    public void OnClickAutoPVP() => Screen.ClickAutoPVP();

    public void OnClickAutoAttack()
    {
        Explain("AutoAttack", "auto_attack_info");
        Screen.ClickAutoAttack();
    }

    public void OnClickAutoSkill()
    {
        Explain("AutoSkill", "auto_skill_info");
        Screen.ClickAutoSkill();
    }

    public void OnClickAutoNextMap()
    {
        Explain("AutoNextMap", "auto_next_map_info");
        Screen.ClickAutoNextMap();
        DataSceneManager.Instance.BeginClimb();
    }

    public void OnClickAutoRepeat()
    {
        Explain("AutoRepeat", "repeat_info");
        Screen.ClickAutoRepeat();
    }

    /// <summary>Explains a button the first time it is ever used. The fight waits meanwhile.</summary>
    void Explain(string known, string text)
    {
        if (Preferences.Whole(known) != 0) return;
        var popups = PopupManager.Instance;
        popups.UpdateInfo(Localize.Text("notice"), Localize.Text(text), 0);
        popups.OpenInfo(GoOn);
        UtilityGame.PauseGame();
        Cancel(CloseInfo);
        After(InfoTime, CloseInfo, real: true);
        Preferences.Set(known, UtilityGame.TRUE);
    }

    /// <summary>Unless the pause is open: the player reads in it, or has gone away meanwhile.</summary>
    static void GoOn()
    {
        if (ControlUIModeBase.controls is not { dialogSetting.IsOpen: true }) UtilityGame.UnPauseGame();
    }

    static void CloseInfo() => PopupManager.Instance.ClosePopup(PopupType.Info);
}
