/*
 * Lists the puppets of the present pack and lets the player claim a reward, look at a puppet or
 * start a fight. ShowItem fills one row per puppet in the order of PuppetShow.Puppets, moves the
 * view to the first row with something to do, and picks what the host says. Each row keeps its
 * puppet from SetData and passes clicks on: claims go to the page, fights to PuppetShow. The rules
 * for passing, claiming and fighting are in PuppetShow, and the rows just show their results.
 */
namespace Game;

/// <summary>The puppets of the show.</summary>
public sealed class ControlUITabLimitedEventRaidBot : Component, IControlLimitedEvent
{
    public EventRaidBotUIRow[] allRowEventRaidBot = [];
    public Grid grid = null!;
    public ScrollArea scroll = null!;

    ControlUILimitedEvent control = null!;

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void Init(ControlUILimitedEvent control, LiveEvent row) => this.control = control;

    public void SetActive(bool isActive) => Object.On = isActive;

    public void ShowItem()
    {
        EventRaidBotRow[] puppets = [.. PuppetShow.Puppets];
        GrowingList.Fill(ref allRowEventRaidBot, puppets, static (row, puppet) => row.SetData(puppet));
        grid.LayOut();
        // A reward that is ready goes before a fight, even if the fight stands higher in the list.
        // If neither exists, the view and the focus stay where they are.
        var first = Array.Find(allRowEventRaidBot, static row => row.buttonClaim.Object.On)
            ?? Array.Find(allRowEventRaidBot, static row => row.buttonFight.Object.On);
        if (first != null)
        {
            scroll.Show(first.Get<Widget>()!);
            Focus.GoTo(first.buttonClaim.Object.On ? first.buttonClaim : first.buttonFight);
        }
        // TrueForAll is also true for an empty array, so a pack without puppets gets the parting
        // words too.
        if (Array.TrueForAll(puppets, PuppetShow.IsClaimed)) Host.Part();
        else Host.Greet();
    }

    public void Refresh() { }

    public void Claim(EventRaidBotRow puppet)
    {
        // Null means that the reward can't be claimed or that taking it failed; the page then
        // stays as it is and no event is posted.
        if (PuppetShow.Claim(puppet) is not { } gift) return;
        // The claimed puppet now sorts to the end, so all rows are filled again and the one that
        // was clicked may show another puppet.
        ShowItem();
        this.PostEvent(EventID.UpdateNotiEvent);
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            gift, Localize.Text("event_raid_bot_title"), UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
    }
}

/// <summary>A puppet: who he is, what he leaves, and what can be done about him.</summary>
public sealed class EventRaidBotUIRow : Component
{
    public ControlUITabLimitedEventRaidBot page = null!;
    public Picture iconHero = null!;
    public Label nameHero = null!, levelHero = null!, fightLabel = null!, levelRequiredLabel = null!;
    public UIShowItemsData controlShowItemData = null!;

    /// <summary>Takes the puppet's reward, or begins the fight. One of these buttons or texts is shown.</summary>
    public Button buttonClaim = null!, buttonFight = null!;
    public SceneObject objLevelRequired = null!, tick = null!;

    /// <summary>
    /// Set by SetData, which must run before any click is handled.
    /// </summary>
    EventRaidBotRow dataEvent = null!;

    public void SetData(EventRaidBotRow puppet)
    {
        dataEvent = puppet;
        SetInfoCharacter(puppet.heroData);
        controlShowItemData.GenerateItems(puppet.rewardItems);
        // Exactly one of four is on: the tick if claimed, the claim button if passed but not
        // claimed, the fight button if not passed and the level is reached, and the required level
        // otherwise.
        tick.On = PuppetShow.IsClaimed(puppet);
        buttonClaim.Object.On = PuppetShow.CanClaim(puppet);
        buttonFight.Object.On = PuppetShow.CanFight(puppet);
        objLevelRequired.On = !PuppetShow.IsPassed(puppet) && !buttonFight.Object.On;
        levelRequiredLabel.Text = NumberText.Level(puppet.levelRequired);
        // The lock says it already.
        levelHero.Object.On = !objLevelRequired.On;
        fightLabel.Text = FightFor(puppet.stamina);
    }

    void SetInfoCharacter(DataPlayerInGamePlay hero)
    {
        iconHero.Sprite = UtilityGame.GetSpriteNameCharacter(hero.h);
        nameHero.Text = hero.n;
        levelHero.Text = NumberText.Level(hero.l);
    }

    /// <summary>Opens the window that shows how the puppet is built. The fight can begin there.</summary>
    public void OnClick() => this.PostEvent(EventID.ShowFightData,
        new ViewFightData(dataEvent.heroData, () => PuppetShow.Fight(dataEvent)) { isCanFight = PuppetShow.CanFight(dataEvent) });

    public void Claim() => page.Claim(dataEvent);

    static string FightFor(int stamina) => $"{Localize.Text("to_fight")}  {Currencies.Amount(TypeResourcesValue.Stamina, stamina)}";
}
