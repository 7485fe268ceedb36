/*
 * Shows one chest of the road and opens it when enough points are there. The road calls Init with
 * the chest's row whenever it redraws, and Init takes the look from the saved journey. A press
 * either claims the chest or goes back to the road, which shows this preview and closes the
 * others.
 */
namespace Game;

/// <summary>A chest at the road. Until it is reached a press tells what is in it.</summary>
public sealed class ControlUINewJourneyChest : Component
{
    public ControlUINewJourneyAccumulate road = null!;
    public Button button = null!;
    public Label txtCurrency = null!;

    /// <summary>Shut, open, and the shine and the mark of one that can be opened.</summary>
    public SceneObject chestShut = null!, chestOpened = null!, effectCanReward = null!, mark = null!;

    public SceneObject preview = null!;
    public UIShowItemsData items = null!;

    NewJourneyAccumulateData? data;

    /// <summary>Its preview is open.</summary>
    public bool onOff { get; private set; }

    public bool IsReady => data != null && Journey.CanOpen(data);

    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    public void Init(NewJourneyAccumulateData data)
    {
        this.data = data;
        txtCurrency.Text = $"{data.point}";
        var (opened, ready) = (Journey.IsOpened(data), Journey.CanOpen(data));
        chestOpened.On = opened;
        chestShut.On = button.On = !opened;
        effectCanReward.On = mark.On = ready;
        Get<TapArea>()!.Control = ready ? Controls.Confirm : "";
        ShowPreview(false);
    }

    /// <summary>
    /// Init must have run before a preview is opened, since the items come from its row.
    /// </summary>
    public void ShowPreview(bool on)
    {
        preview.On = onOff = on;
        if (!on) return;
        items.GenerateItems(data!.Rewards);
        Glide.Punch(preview, 0.4f, 0.2f);
    }

    public void OnClick()
    {
        if (data == null) return;
        if (Journey.CanOpen(data)) Claim(data);
        else road.Show(this);
    }

    void Claim(NewJourneyAccumulateData data)
    {
        // Read before the claim, because Rewards is worked out anew at each call: a costume
        // without a hero becomes the next one he lacks, which may be another once this one is his.
        var rewards = data.Rewards;
        if (!Hub.questManager!.ClaimMilestone(data)) return;
        Init(data);
        // Init has just hidden this chest's button, so the keys need a new place.
        road.journey.controlUiNewJourneyQuest.LeadKeys();
        var title = Localize.Text("a_new_journey");
        var told = new ItemDataPost(rewards, title, UtilityGame.NotificationRecieved, isKeepParent: true);
        this.PostEvent(EventID.ReceiveItemData, told);
        this.PostEvent(EventID.UpdateNotiNewJourney, told);
    }
}
