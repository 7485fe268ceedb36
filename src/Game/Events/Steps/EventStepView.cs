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

    /// <summary>The step's own picture. Its atlas has one for each step, in several kinds.</summary>
    public Picture? art;

    /// <summary>Shown instead of that picture until the reward is taken.</summary>
    public SceneObject? cover;

    /// <summary>Drawn larger while the step is chosen.</summary>
    public SceneObject? stand;

    EventStep? shown;

    public void Show(EventStep step, bool isChosen)
    {
        if (shown?.Id != step.Id || shown.Rewards != step.Rewards)
            items?.GenerateItems(showsAll ? step.Rewards : new() { allItem = [step.Best ?? step.Rewards.allItem[^1]] });
        shown = step;
        nameEvent.Text = step.Name;
        art?.Sprite = ArtOf(step);
        if (cover != null) (cover.On, art!.Object.On) = (!step.IsTaken, step.IsTaken);
        thing.Colour = step.IsDone || step.IsTaken ? colour : Tints.NotReached;
        shine.On = step.IsReady;
        tick.On = step.IsTaken;
        Get<Widget>()!.Alpha = step.IsMissed ? Missed : 1;
        frame.On = isChosen;
        stand?.Scale = new(isChosen ? Chosen : 1);
    }

    /// <summary>Another server may name a kind that isn't drawn: then it is the first one.</summary>
    string ArtOf(EventStep step) => art!.Atlas!.Find($"{step.Art}_{step.Id}") != null ? $"{step.Art}_{step.Id}" : $"0_{step.Id}";

    public void OnClick() => page.Choose(shown!.Id);
}
