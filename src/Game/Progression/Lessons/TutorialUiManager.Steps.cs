namespace Game;

public sealed partial class TutorialUiManager
{
    /// <summary>Real seconds between two looks at the screen, and until a search for the button is given up.</summary>
    const float Look = 0.1f, Patience = 4;

    /// <summary>Real seconds between what the hero has done and the next step.</summary>
    const float Joy = 1.2f;

    /// <summary>The step that is shown, or was shown last.</summary>
    public TutorialPoint? step { get; private set; }

    Button? target;

    /// <summary>What the step points at in the fight.</summary>
    SceneObject? sight;

    Subscription? pressed;
    Action? clickedOutSide;
    bool isDone, isLast;

    static IReadOnlyList<Pointer> Fingers => Application.Current.Input.Pointers;

    /// <summary>Runs while the game is paused for the step, or soon will be.</summary>
    Routine? pause;

    /// <summary>The player's own pause ends, but this one doesn't.</summary>
    public bool HoldsFight => pause != null;

    /// <summary>The step's number, from 1.</summary>
    int number;

    IEnumerator<Wait> Teach(TutorialController lesson)
    {
        var (steps, text) = (lesson.steps, lesson.GetKey());
        (locker.On, MaySkip) = (steps[0].IsPress, !steps[0].IsHideSkipButton);
        for (var i = 0; i < steps.Length; i++)
        {
            yield return Wait.RealSeconds(steps[i].DelayTime);
            var (since, ready) = (Clock.Real, lesson.Ready(i));
            // Nothing is to be seen of it meanwhile.
            if (steps[i].IsAwaited) MaySkip = false;
            for (; ready < 0; ready = deeds.Contains(steps[i].EnableActionName) ? i : lesson.Ready(i))
            {
                if (!steps[i].IsAwaited && Clock.Real > since + Patience)
                {
                    BreakOff();
                    yield break;
                }
                yield return Wait.RealSeconds(Look);
            }
            i = ready;
            if (deeds.Contains(steps[i].EnableActionName)) continue;
            number = i + 1;
            isLast = number == steps.Length;
            Begin(steps[i], text);
            if (text != "" && type != TypeTutorials.NONE) Tracking.LogBeginTutorial(Lesson);
            text = "";
            if (step!.IsPress) yield return Wait.For(Run(AwaitPress()));
            else
            {
                var end = step.AutoFinishTime > 0 ? Clock.Real + step.AutoFinishTime : double.PositiveInfinity;
                yield return Wait.Until(() => isDone || Clock.Real >= end);
                TellComplete();
                GoOn();
                if (step.PosObj != null) locker.On = false;
                else if (isDone) yield return Wait.RealSeconds(Joy);
                HideTutorial();
            }
        }
        EndTutorial();
    }

    void Begin(TutorialPoint next, string text)
    {
        (step, target, isDone) = (next, next.Find(), false);
        sight = next.PosObj?.Invoke();
        locker.Control = sight != null ? Controls.Confirm : "";
        enableActionName = next.EnableActionName;
        ShowClickHere(next.TextKey != "" ? next.TextKey : text);
        clickedOutSide = next.OnUserClickOutSide;
        if (next.DelayPauseGame >= 0) Restart(ref pause, Pause(next.DelayPauseGame));
        if (target == null) return;
        if (number > 1 || Focus.Leading?.Pressed?.Get<Button>() == target) Focus.GoTo(target);
        else Focus.CallTo(target);
        pressed = target.Clicked.Add(Press);
        if (next.DragOutType != DragOutType.None) Run(HearDrag(target, next));
    }

    /// <summary>A finger that is drawn over the button presses it, too. It is heard until it is up, or it would press once more.</summary>
    IEnumerator<Wait> HearDrag(Button button, TutorialPoint asked)
    {
        var way = asked.DragOutType == DragOutType.Left ? -1 : 1;
        var drawn = button.Get<TapArea>()!.DraggedOver.Add(this, () =>
        {
            if (IsAsked() && Fingers.Any(finger => finger.Down && (finger.Place.X - finger.Start.X) * way >= 1)) button.Press();
        });
        yield return Wait.Until(() => !IsAsked() && !Fingers.Any(static finger => finger.Down));
        drawn.Dispose();

        bool IsAsked() => isPlaying && !isDone && step == asked;
    }

    /// <summary>The button has done its own work before, and may have ended the scene: so the last press ends the lesson at once.</summary>
    void Press()
    {
        isDone = true;
        pressed?.Dispose();
        TellComplete();
        HideTutorial();
        if (isLast) EndTutorial();
    }

    /// <summary>Hides while something lies over the button, and breaks off when the button is gone.</summary>
    IEnumerator<Wait> AwaitPress()
    {
        for (var seen = Clock.Real; !isDone; )
        {
            yield return Wait.RealSeconds(Look);
            if (isDone) yield break;
            if (target is { On: true, Shown: true })
            {
                seen = Clock.Real;
                // Some buttons are chosen as soon as the keys reach them.
                if (TutorialPoint.IsChosen(target)) Press();
            }
            else if (Clock.Real > seen + Rest) BreakOff();
            if (!isDone && isPlaying) locker.On = face.Object.On = TutorialPoint.CanPress(target!);
        }
    }

    /// <summary>Told by the hero when he has done something. Only what the player meant needn't be asked for later.</summary>
    public void See(string action, bool isMeant = true)
    {
        if (!isPlaying) return;
        if (isMeant) deeds.Add(action);
        if (step?.EnableActionName != action) return;
        isDone = true;
        GoOn();
    }

    /// <summary>Pauses the game until the player presses the control: in a paused game the hero couldn't end the blow that he is in.</summary>
    IEnumerator<Wait> Pause(float delay)
    {
        yield return Wait.RealSeconds(delay);
        UtilityGame.PauseGame();
        yield return Wait.Until(() => enableActionName != "" && Controls.Pressed(enableActionName));
        GoOn();
    }

    /// <summary>Ends the lesson's own pause, but not that of the player.</summary>
    void GoOn()
    {
        if (pause == null) return;
        pause.Stop();
        pause = null;
        if (!Waits) UtilityGame.UnPauseGame();
    }

    /// <summary>The player has touched the screen beside the button. What he was only to see he has seen then.</summary>
    void ClickOutSide()
    {
        if (sight != null) isDone |= Clock.Real >= seenAt;
        if (clickedOutSide is not { } answer) return;
        clickedOutSide = null;
        answer();
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.TutorialClickOutSide);
    }
}
