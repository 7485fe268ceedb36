namespace Game;

/// <summary>Shows the buttons that the campaign has opened, and what it opens next.</summary>
public sealed class UnlockButtonControl : Component
{
    const float First = 0.1f, Again = 0.3f;

    /// <summary>The feature that was announced last, numbered from 1.</summary>
    const string KeyAnnounced = "FeatureAnnounced";

    /// <summary>The next feature: its name, its picture, and the stage that opens it.</summary>
    public Label nameUnlockNext = null!, levelUnlockNext = null!;
    public Picture iconUnlockNext = null!;
    public SceneObject next = null!;

    public List<ButtonUnlock> allButton = [];

    /// <summary>Lays out the buttons again when some have come.</summary>
    public FeatureShelf shelf = null!;

    /// <summary>The signs that lead to the other features.</summary>
    List<SignGate> gates = [];

    protected override void OnStarted()
    {
        gates = Scenes.FindAll<SignGate>(hidden: true);
        foreach (var gate in gates) gate.Entered.Add(this, () => Array.ForEach(gate.features, Enter));
        foreach (var button in allButton) button.objButton.Get<ButtonWithNotification>()?.button.Clicked.Add(this, () => Enter(button.id));
    }

    public string KeyLocalSave => "UnlockButtonAtLevel";

    static List<DataUnlock> Features => ObjectDataManager.Instance.unlockData?.listDataUnlock ?? [];

    public bool CheckUnlockFeature(int id) => Preferences.Has(KeyLocalSave + id);
    public void SetUnlockFeature(int id) => Preferences.Set(KeyLocalSave + id, 1);

    public void CalculatorButtonAllTime()
    {
        if (Opened == null && GetNextButton() is { } coming) Preferences.Set(KeyAnnounced, coming.id + 1);
        Run(CheckTypeWindowInMainMenu(Reveal));
    }

    /// <summary>Nothing changes behind an open window.</summary>
    IEnumerator<Wait> CheckTypeWindowInMainMenu(Action noneWindow)
    {
        yield return Wait.Seconds(First);
        while (!Menu.IsAllPopupClose) yield return Wait.Seconds(Again);
        noneWindow();
        shelf.LayOut();
        foreach (var feature in Features)
            if (allButton.Find(button => button.id == feature.id && button.objButton.On) is { } button && FirstUse.ComesNow($"Feature{feature.id}"))
                Fly(feature, button);
    }

    /// <summary>The picture flies from the announcement to the new button.</summary>
    void Fly(DataUnlock feature, ButtonUnlock button)
    {
        var icon = SceneObject.Make(iconUnlockNext, Object);
        icon.Sprite = feature.spriteName;
        icon.Object.ScenePlace = iconUnlockNext.Object.ScenePlace;
        icon.Object.With(new ButtonMoveUnlock
        {
            sprite = icon,
            target = button.objButton.Shown ? button.objButton : shelf.satchel.Object,
            speed = 30,
        });
    }

    void Reveal()
    {
        foreach (var feature in Features.Where(feature => feature.IsWon))
            foreach (var button in allButton.Where(button => button.id == feature.id)) Show(button);
        var coming = Opened ?? GetNextButton();
        next.On = coming != null;
        if (coming == null) return;
        nameUnlockNext.Text = Localize.Text(coming.localName);
        levelUnlockNext.Text =
            !coming.IsWon ? Localize.Text("pass_stage_unlock_feature", coming.mapId + 1, coming.stageRequired + 1)
            : Hub.HeroLv.UILevel < coming.levelRequired ? Localize.Text("level_short", coming.levelRequired)
            : Localize.Text("feature_is_open");
        iconUnlockNext.Sprite = coming.spriteName;
    }

    /// <summary>What was announced has opened, and the player hasn't been there yet. It makes room once there is something newer.</summary>
    static DataUnlock? Opened =>
        Features.Where(static feature => feature.IsWon).MaxBy(static feature => (feature.mapId, feature.stageRequired)) is { } latest && latest.id + 1 == Preferences.Whole(KeyAnnounced) ? latest : null;

    void Enter(int feature)
    {
        if (Opened?.id == feature) Preferences.Delete(KeyAnnounced);
    }

    /// <summary>Leads to what has opened, else to all that is still to come.</summary>
    public void Press()
    {
        if (Opened is not { } feature) Menu.controlPanelRight.UnlockModeOnClick();
        else if (allButton.Find(button => button.id == feature.id)?.objButton.Get<ButtonWithNotification>() is { } way) way.button.Press();
        else gates.Find(gate => gate.features.Contains(feature.id))?.Press();
    }

    void Show(ButtonUnlock button)
    {
        if (button.isShowOneTime)
        {
            if (CheckUnlockFeature(button.id)) return;
            SetUnlockFeature(button.id);
        }
        button.objButton.On = true;
    }

    /// <summary>The next feature that the campaign opens.</summary>
    public DataUnlock? GetNextButton() => Features.Find(feature => !feature.IsWon);
}
