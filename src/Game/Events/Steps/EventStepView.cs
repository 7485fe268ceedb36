namespace Game;

/// <summary>One step on the page, as a lamp, a mug or a rung. It shines when the step is done.</summary>
public sealed class EventStepView : Component
{
    const float Chosen = 1.2f, Missed = 0.45f;

    public ControlTabLimitedEventSteps page = null!;
    public Picture thing = null!;
    public Colour colour = Colour.White;
    public Label nameEvent = null!;

    /// <summary>Shown when the reward can be taken, when it was taken, and around the chosen step.</summary>
    public SceneObject shine = null!, tick = null!, frame = null!;

    /// <summary>All rewards, or only the best one without `showsAll`.</summary>
    public UIShowItemsData? items;
    public bool showsAll;

    /// <summary>Drawn larger while the step is chosen.</summary>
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
        Get<Widget>()!.Alpha = step.IsMissed ? Missed : 1;
        frame.On = isChosen;
        stand?.Scale = new(isChosen ? Chosen : 1);
    }

    public void OnClick() => page.Choose(shown!.Id);
}
