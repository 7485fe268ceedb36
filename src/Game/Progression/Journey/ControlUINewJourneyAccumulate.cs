namespace Game;

/// <summary>The road of the journey: points lead the hero's pin from chest to chest.</summary>
public sealed class ControlUINewJourneyAccumulate : Component
{
    /// <summary>How far before or behind a chest the pin stands.</summary>
    const float Beside = 60, Walk = 0.6f;

    const int PointsForTesters = 6;

    public NewJourneyManager journey = null!;
    public Label txtCurrency = null!;

    /// <summary>Gives testers some points.</summary>
    public Button buttonCurrency = null!;

    /// <summary>In the order in which they are reached.</summary>
    public ControlUINewJourneyChest[] controlUiNewJourneyChests = [];

    public SceneObject pin = null!;
    public Picture hero = null!;

    /// <summary>Stones of the road. They shine as far as the hero has come.</summary>
    public Picture[] stones = [];

    static List<NewJourneyAccumulateData> Chests => ObjectDataManager.Instance.dataNewJourney.accumulateDatas;

    protected override void OnCreated() => this.When(EventID.ChangeNewJourneyPoint, () =>
    {
        if (Shown) Glide.Move(pin, Init(), Walk);
    });

    protected override void OnShown()
    {
        buttonCurrency.On = Hub.isTest;
        hero.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        pin.Place = Init();
    }

    public void OnClickCurrency() => Ledger.AddResource(
        TypeResources.Resources, (int)TypeResourcesValue.NewJourneyPoint, PointsForTesters, "new_journey_point", "a_new journey", isBuy: false);

    /// <summary>Shows chests, stones and points, and returns the place of the pin.</summary>
    Vector3 Init()
    {
        var points = Ledger.GetResourceNewJourneyPoint;
        txtCurrency.Text = UtilityGame.ConvertKMT(points);
        for (var i = 0; i < controlUiNewJourneyChests.Length; i++) controlUiNewJourneyChests[i].Init(Chests[i]);
        var place = PlaceOf(points);
        foreach (var stone in stones) stone.Sprite = stone.Object.Place.X <= place ? "step" : "step_dark";
        return pin.Place with { X = place };
    }

    float PlaceOf(long points)
    {
        var (passed, from) = (0, stones[0].Object.Place.X);
        foreach (var (chest, data) in controlUiNewJourneyChests.Zip(Chests))
        {
            var x = chest.Object.Place.X;
            if (points < data.point) return from + (x - Beside - from) * (points - passed) / (data.point - passed);
            (passed, from) = (data.point, x + Beside);
        }
        return from;
    }

    /// <summary>Opens one preview and closes the others.</summary>
    public void Show(ControlUINewJourneyChest preview)
    {
        foreach (var chest in controlUiNewJourneyChests) chest.ShowPreview(chest == preview && !chest.onOff);
    }
}
