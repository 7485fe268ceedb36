namespace Game;

/// <summary>The page of an event with steps: all of them side by side, and a card for the chosen one.</summary>
public class ControlTabLimitedEventSteps : Component, IControlLimitedEvent
{
    const int None = -1;

    public EventStepView[] views = [];
    public Grid grid = null!;

    /// <summary>Moves the shelves when there are more steps than fit. Without it each step has a place of its own.</summary>
    public ScrollArea? scroll;
    public int shelves = 1, perShelf;
    public Label task = null!, progressText = null!;
    public Bar progress = null!;
    public UIShowItemsData rewards = null!;

    /// <summary>Takes the reward, leads to where the step is done, or closes the window. One of them is shown.</summary>
    public Button buttonClaim = null!, buttonGo = null!, buttonClose = null!;

    AnimatorPanel window = null!;
    protected EventSteps guest = null!;

    /// <summary>The text key above the gifts.</summary>
    string title = "";

    EventStep[] steps = [];

    bool isTaking;

    /// <summary>The id of the chosen step.</summary>
    int chosen = None;

    EventStep? Chosen => Array.Find(steps, step => step.Id == chosen);

    public virtual void Init(ControlUILimitedEvent control, LiveEvent row) => Init(control, row.Steps!, row.Title);

    public void Init(AnimatorPanel window, EventSteps guest, string title) => (this.window, this.guest, this.title) = (window, guest, title);

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void SetActive(bool isActive) => Object.On = isActive;

    public int Places => scroll == null ? views.Length : int.MaxValue;

    /// <summary>Begins with a step whose reward can be taken, else with the next one to do.</summary>
    public virtual void ShowItem()
    {
        if (!isTaking) guest.Arrange();
        guest.Visit();
        steps = [.. guest.Now];
        var first = Array.Find(steps, static step => step.IsReady)
            ?? Array.Find(steps, static step => step is { IsTaken: false, IsMissed: false })
            ?? Array.Find(steps, static step => !step.IsMissed)
            ?? steps.FirstOrDefault();
        Select(first?.Id ?? None);
        if (Array.TrueForAll(steps, static step => step.IsTaken) || Array.TrueForAll(steps, static step => step.IsMissed)) Host.Part();
        else if (Array.Exists(steps, static step => step.IsTaken)) Speak();
        else Host.Greet();
        if (scroll != null) grid.PerLine = Math.Max(perShelf, (steps.Length + shelves - 1) / shelves);
        grid.LayOut();
        BringIntoView();
        LeadKeys();
    }

    void BringIntoView()
    {
        var place = Array.FindIndex(steps, step => step.Id == chosen);
        if (place >= 0) scroll?.Show(views[place].Get<Widget>()!);
    }

    public virtual void Refresh()
    {
        var was = Chosen?.IsReady;
        steps = [.. guest.Now];
        if (Chosen == null)
        {
            ShowItem();
            return;
        }
        ShowSteps();
        if (Chosen?.IsReady != was) LeadKeys();
    }

    public void Choose(int id)
    {
        Select(id);
        BringIntoView();
        Speak();
        // Without anything to do the keys stay where they are.
        if (!buttonClose.Object.On) LeadKeys();
    }

    void Select(int id)
    {
        chosen = id;
        ShowSteps();
        if (Chosen is not { } step) return;
        rewards.GenerateItems(step.Rewards, Box(step));
        FitRewards(rewards.Icons.Count());
    }

    /// <summary>Two have room beside the task. More are smaller, in two lines.</summary>
    void FitRewards(int count)
    {
        const int beside = 2;
        const float half = 0.74f;
        var (perLine, grid) = ((count + 1) / 2, rewards.itemsGrid);
        (grid.PerLine, grid.CellHeight) = (count > beside ? perLine : 0, grid.CellWidth);
        grid.LayOut();
        rewards.Object.Scale = new(count > beside ? Math.Min(half, (float)beside / perLine) : 1);
    }

    /// <summary>The host speaks of the best thing that the chosen step brings. He promises nothing that is missed, and invites nobody once nothing is left.</summary>
    void Speak()
    {
        var thing = rewards.Icons.Last().txtName.Text;
        if (Chosen!.IsMissed)
        {
            if (Array.Exists(steps, static step => step is { IsTaken: false, IsMissed: false })) Host.Greet();
        }
        else if (Chosen.IsTaken) Host.Remember(thing);
        else if (Chosen.IsReady) Host.Offer(thing);
        else Host.Promise(thing);
    }

    void ShowSteps()
    {
        GrowingList.Fill(ref views, steps, (view, step) => view.Show(step, step.Id == chosen));
        var (ready, way) = (Chosen is { IsReady: true }, Chosen is { IsTaken: false, IsMissed: false, Way: not null });
        buttonClaim.Object.On = ready;
        buttonGo.Object.On = !ready && way;
        buttonClose.Object.On = !ready && !way;
        if (Chosen is not { } step) return;
        task.Text = step.IsMissed ? Localize.Text("event_missed") : step.Task;
        progress.Value = Math.Min(1, (float)step.Done / step.Needed);
        progressText.Text = step.Progress;
        progress.Object.On = step is { IsTaken: false, IsMissed: false, Needed: > 1 };
    }

    void LeadKeys() => Focus.GoTo(
        buttonClaim.Object.On ? buttonClaim
        : buttonGo.Object.On ? buttonGo
        : buttonClose);

    public void Go() => Chosen?.Way?.Invoke();
    public void Leave() => window.Close();

    public void Claim()
    {
        if (Chosen is not { IsReady: true } step) return;
        if (step.Choice.allItem.Count == 0) Take(step, step.Rewards.allItem);
        else Menu.chooseRandomBoxItems?.Open(Box(step), step.Id, thing =>
            Take(step, [.. step.Rewards.allItem.Where(static item => item.type != TypeResources.Random), thing]));
    }

    static ItemRandomBoxDataPost Box(EventStep step) => new()
    {
        data = step.Rewards,
        dataRandomBox = step.Choice,
        isShowSkinOfAllHero = true,
        title = Localize.Text("box_random_rewards_title"),
        descriptions = Localize.Text("box_random_rewards_des"),
        isKeepParent = true,
    };

    void Take(EventStep step, IEnumerable<Item> things) => Tell(guest.Take(step, things));

    protected void Tell(ItemGroup? gift)
    {
        if (gift == null) return;
        isTaking = true;
        ShowItem();
        isTaking = false;
        this.PostEvent(EventID.UpdateNotiEvent);
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            gift, Localize.Text(title), UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
    }
}
