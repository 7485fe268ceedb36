namespace Game;

/// <summary>A lamp, a mug, a rung: it shines when its step is done.</summary>
public sealed class EventStepView : Component
{
    static readonly Colour Dark = Colour.Of(0x6878b8);

    public ControlTabLimitedEventSteps page = null!;
    public Picture thing = null!;
    public Colour colour = Colour.White;
    public Label nameEvent = null!;

    /// <summary>Behind what can be taken, on what was taken, and around the chosen one.</summary>
    public SceneObject shine = null!, tick = null!, frame = null!;

    /// <summary>The best of what it brings, where there is room for that.</summary>
    public UIShowItemsData? items;

    EventStep? shown;

    public void Show(EventStep step, bool isChosen)
    {
        if (shown?.Id != step.Id || shown.Rewards != step.Rewards) items?.GenerateItems(new() { allItem = [step.Rewards.allItem[^1]] });
        shown = step;
        nameEvent.Text = step.Name;
        thing.Colour = step.IsReady || step.IsTaken ? colour : Dark;
        shine.On = step.IsReady;
        tick.On = step.IsTaken;
        frame.On = isChosen;
    }

    public void OnClick() => page.Choose(shown!.Id);
}
