namespace Game;

/// <summary>One step of a lesson: what the player presses, or what his hero does.</summary>
/// <param name="Says">The caption of the button to press, by its key.</param>
public sealed record TutorialPoint(string Says = "")
{
    public TypeTutorials Type { get; init; }

    /// <summary>A button without a caption of its own. With neither it is the one that the open window suggests.</summary>
    public Func<Button?>? Button { get; init; }

    /// <summary>Can be used meanwhile, too.</summary>
    public Func<SceneObject?>? Beside { get; init; }

    /// <summary>The one thing that the hero may do now.</summary>
    public string EnableActionName { get; init; } = "";

    /// <summary>The first step says the sentence of its lesson without it.</summary>
    public string TextKey { get; init; } = "";

    /// <summary>Real seconds until it appears.</summary>
    public float DelayTime { get; init; } = 0.5f;

    /// <summary>Seconds after which it is over by itself; 0 waits for the player.</summary>
    public float AutoFinishTime { get; init; }

    /// <summary>Real seconds until the game stands still for it; below 0 it goes on.</summary>
    public float DelayPauseGame { get; init; } = -1;

    /// <summary>A finger does it by being drawn this way.</summary>
    public DragOutType DragOutType { get; init; }

    /// <summary>Answers the first touch beside the button.</summary>
    public Action? OnUserClickOutSide { get; init; }

    /// <summary>The player doesn't know yet what he would skip.</summary>
    public bool IsHideSkipButton { get; init; }

    /// <summary>Asks for a button; only says something. All others wait for what the hero does.</summary>
    public bool IsPress => EnableActionName == "" && AutoFinishTime == 0;
    public bool IsRemark => EnableActionName == "" && AutoFinishTime > 0;

    /// <summary>Tells by itself whether it is its turn.</summary>
    public bool IsNamed => Says != "" || Button != null;

    /// <summary>What it is about is there.</summary>
    public bool IsReady =>
        IsPress
            ? Find() is { } button && CanPress(button)
            : IsRemark || ManagerModeBase.Instance is { mController.isControl: true };

    public Button? Find() => !IsPress ? null : Button != null ? Button() : Says != "" ? Saying() : Suggested();

    Button? Saying() => Captioned().FirstOrDefault(CanPress);

    IEnumerable<Button> Captioned() =>
        Scenes.FindAll<Localize>()
            .Where(text => text.localizationKey == Says)
            .Select(static text => text.Object.Above<Button>())
            .OfType<Button>();

    /// <summary>A page that is open already.</summary>
    public bool IsPast => Says != "" && Captioned().Any(IsChosen);

    /// <summary>What Enter presses, or would if nothing lay over it.</summary>
    static Button? Suggested()
    {
        if (Focus.Leading is not { } focus) return null;
        var area = focus.Pressed ?? focus.Object.AllBelow<TapArea>().Find(static area => area.Control == Controls.Confirm);
        return area?.Get<Button>();
    }

    /// <summary>Not what is open or chosen already.</summary>
    public static bool CanPress(Button button) =>
        button is { On: true, Shown: true } && !IsChosen(button) && button.Get<TapArea>()!.IsFree(TutorialUiManager.Instance.locker);

    public static bool IsChosen(Button button) => button.Get<TapArea>()!.Chosen || button.Object.Below<Toggle>() is { Value: true };
}
