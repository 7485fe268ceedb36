namespace Game;

/// <summary>Shows the buttons that the campaign has opened, and what it opens next.</summary>
public sealed class UnlockButtonControl : Component
{
    const float First = 0.1f, Again = 0.3f;

    /// <summary>The next feature: its name, its picture, and the stage that opens it.</summary>
    public Label nameUnlockNext = null!, levelUnlockNext = null!;
    public Picture iconUnlockNext = null!;
    public SceneObject next = null!;

    public List<ButtonUnlock> allButton = [];

    /// <summary>Lays out the buttons again when some have come.</summary>
    public FeatureShelf shelf = null!;

    public string KeyLocalSave => "UnlockButtonAtLevel";

    static List<DataUnlock> Features => ObjectDataManager.Instance.unlockData?.listDataUnlock ?? [];

    public bool CheckUnlockFeature(int id) => Preferences.Has(KeyLocalSave + id);
    public void SetUnlockFeature(int id) => Preferences.Set(KeyLocalSave + id, 1);

    /// <summary>What has come before stands in its place at once: later it would push others away from under the player's finger.</summary>
    public void CalculatorButtonAllTime()
    {
        foreach (var feature in Features)
            if (FirstUse.HasCome(Way(feature))) Show(feature);
        shelf.LayOut();
        Run(CheckTypeWindowInMainMenu(Reveal));
    }

    static string Way(DataUnlock feature) => $"Feature{feature.id}";

    /// <summary>What is new doesn't come behind an open window.</summary>
    IEnumerator<Wait> CheckTypeWindowInMainMenu(Action noneWindow)
    {
        yield return Wait.Seconds(First);
        while (!Menu.IsAllPopupClose) yield return Wait.Seconds(Again);
        noneWindow();
        shelf.LayOut();
        foreach (var feature in Features)
            if (allButton.Find(button => button.id == feature.id && button.objButton.On) is { } button && FirstUse.ComesNow(Way(feature)))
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
        foreach (var feature in Features) Show(feature);
        var coming = GetNextButton();
        next.On = coming != null;
        if (coming == null) return;
        nameUnlockNext.Text = Localize.Text(coming.localName);
        levelUnlockNext.Text = Localize.Text("pass_stage_unlock_feature", coming.mapId + 1, coming.stageRequired + 1);
        iconUnlockNext.Sprite = coming.spriteName;
    }

    void Show(DataUnlock feature)
    {
        if (!feature.IsWon) return;
        foreach (var button in allButton.Where(button => button.id == feature.id)) Show(button);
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
