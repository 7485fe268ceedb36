namespace Game;

/// <summary>One step of a lesson: what the player presses, or what his hero does.</summary>
/// <param name="Caption">The text key on the button to press.</param>
public sealed record TutorialPoint(string Caption = "")
{
    public TypeTutorials Type { get; init; }

    /// <summary>Finds a button without a caption of its own. With neither, the step takes the one that Enter would press.</summary>
    public Func<Button?>? Button { get; init; }

    /// <summary>Something that can be used besides the button.</summary>
    public Func<SceneObject?>? Beside { get; init; }

    /// <summary>The button belongs to a question, which has dimmed everything else already.</summary>
    public bool IsAnswer { get; init; }

    /// <summary>Above the button there is something to read: it stays in the light, and the text stands here, small, beside it.</summary>
    public Vector2? TextAt { get; init; }

    /// <summary>The light around the button is round, and so wide from its middle.</summary>
    public bool IsUseCircle { get; init; }
    public int CircleR { get; init; } = 75;

    /// <summary>Finds something in the fight that the step points at. It waits until there is such a thing.</summary>
    public Func<SceneObject?>? PosObj { get; init; }

    /// <summary>Without the hand, words ask for a press.</summary>
    public bool IsShowHand { get; init; } = true;

    /// <summary>The control that the hero has to use; "" when the step is about a button.</summary>
    public string EnableActionName { get; init; } = "";

    /// <summary>What has to happen in the fight before the step comes. It waits for that as long as it takes.</summary>
    public Func<bool>? Moment { get; init; }

    /// <summary>The text of the step. Without it the first step shows the lesson's own text.</summary>
    public string TextKey { get; init; } = "";

    /// <summary>Real seconds until it appears.</summary>
    public float DelayTime { get; init; } = 0.5f;

    /// <summary>Seconds until the step ends by itself; 0 waits for the player.</summary>
    public float AutoFinishTime { get; init; }

    /// <summary>Real seconds until the game is paused for the step; below 0 it goes on.</summary>
    public float DelayPauseGame { get; init; } = -1;

    /// <summary>The finger is drawn this way instead of tapping: on a touch screen, or over the button.</summary>
    public DragOutType DragOutType { get; init; }

    /// <summary>Runs at the first touch beside the button.</summary>
    public Action? OnUserClickOutSide { get; init; }

    /// <summary>The lesson can't be skipped yet.</summary>
    public bool IsHideSkipButton { get; init; }

    /// <summary>A press waits for a button, a remark only says something. All other steps are about the fight.</summary>
    public bool IsPress => !IsOfFight && AutoFinishTime == 0;
    public bool IsRemark => !IsOfFight && AutoFinishTime > 0;
    public bool IsOfFight => EnableActionName != "" || PosObj != null;

    /// <summary>Nobody knows when the fight brings it.</summary>
    public bool IsAwaited => Moment != null || PosObj != null;

    /// <summary>The step names its button, so it can be looked for before its turn.</summary>
    public bool IsNamed => Caption != "" || Button != null;

    /// <summary>The button can be pressed, or the hero be steered, and what is to be seen is there.</summary>
    public bool IsReady =>
        IsPress
            ? Find() is { } button && CanPress(button)
            : IsRemark || ManagerModeBase.Instance is { mController.isControl: true } && Moment?.Invoke() != false && (PosObj == null || PosObj() != null);

    public Button? Find() => !IsPress ? null : Button != null ? Button() : Caption != "" ? Saying() : Suggested();

    Button? Saying() => Captioned().FirstOrDefault(CanPress);

    IEnumerable<Button> Captioned() =>
        Scenes.FindAll<Localize>()
            .Where(text => text.localizationKey == Caption)
            .Select(static text => text.Object.Above<Button>())
            .OfType<Button>();

    /// <summary>Its page is open already.</summary>
    public bool IsPast => Caption != "" && Captioned().Any(IsChosen);

    /// <summary>The button that Enter presses, or would press if nothing lay over it.</summary>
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
