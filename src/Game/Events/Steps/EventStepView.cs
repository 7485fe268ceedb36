namespace Game;

/// <summary>A lamp, a mug, a rung: it shines when its step is done.</summary>
public sealed class EventStepView : Component
{
    const float Chosen = 1.2f;

    public ControlTabLimitedEventSteps page = null!;
    public Picture thing = null!;
    public Colour colour = Colour.White;
    public Label nameEvent = null!;

    /// <summary>Behind what can be taken, on what was taken, and around the chosen one.</summary>
    public SceneObject shine = null!, tick = null!, frame = null!;

    /// <summary>All that it brings, or the best of it, where there is room for that.</summary>
    public UIShowItemsData? items;
    public bool showsAll;

    /// <summary>Grows under the player's eyes.</summary>
    public SceneObject? stand;

    EventStep? shown;

    public void Show(EventStep step, bool isChosen)
    {
        if (shown?.Id != step.Id || shown.Rewards != step.Rewards)
            items?.GenerateItems(showsAll ? step.Rewards : new() { allItem = [step.Rewards.allItem[^1]] });
        shown = step;
        nameEvent.Text = step.Name;
        thing.Colour = step.IsDone || step.IsTaken ? colour : Tints.NotReached;
        shine.On = step.IsReady;
        tick.On = step.IsTaken;
        frame.On = isChosen;
        stand?.Scale = new(isChosen ? Chosen : 1);
    }

    public void OnClick() => page.Choose(shown!.Id);
}
