namespace Game;

/// <summary>Which presses still count. Nobody presses in the very frame in which the hero can obey.</summary>
public partial class InputHandler
{
    /// <summary>Frames in which a jump, a dash or a skill waits for its moment; and for the end of a blow, a dash or a skill.</summary>
    const int Patience = 10, Memory = 60;
    /// <summary>Frames in which a blow does: whoever strikes in the middle of a dash means the end of it.</summary>
    const int DashLength = 20;
    /// <summary>Frames from such an end, or from a landing, until the hero can act again.</summary>
    const int Recovery = 2;

    /// <summary>What was pressed before this frame is done or forgotten.</summary>
    long heardFrom;

    /// <summary>The last frame in which the hero had his hands full.</summary>
    long busyAt;

    /// <summary>Skills have been waiting for his hands or for the ground since then, and until then.</summary>
    (long From, long To) waiting;

    /// <summary>For how many frames a press counts now. What waits behind a skill or a dash has a second from that one's beginning on.</summary>
    int Window => (int)Math.Min(
        Clock.Frame - heardFrom,
        Clock.Frame - busyAt > Recovery ? Patience : Clock.Frame - actedAt > Memory ? Memory : int.MaxValue);

    /// <summary>Skills wait for as long as it takes, also for each other.</summary>
    int SkillWindow => Clock.Frame - waiting.To <= Recovery ? Math.Max(Window, (int)(Clock.Frame - waiting.From)) : Window;

    void LetSkillsWait() => waiting = (Clock.Frame - waiting.To <= Recovery ? waiting.From : Clock.Frame, Clock.Frame);

    static bool AsksToStrike => Controls.Held(AttackActionName) || Controls.Asked(AttackActionName, DashLength);

    /// <summary>Held on, it comes again whenever it is ready.</summary>
    bool AsksToCast(string skill) => Controls.Held(skill) || Controls.Asked(skill, SkillWindow);

    bool Asked(string action) => HearsPlayer && Controls.Asked(action, Window);

    /// <summary>Of the skills that can begin now, the one that the player asked for first.</summary>
    int AskedSkill
    {
        get
        {
            var (first, since) = (NoSkill, long.MaxValue);
            if (!HearsPlayer) return first;
            for (var i = 0; i < skillNames.Length; i++)
            {
                if (!AsksToCast(skillNames[i]) || !control.skillController.CanBegin(i)) continue;
                var pressed = Controls.PressedAt(skillNames[i]);
                if (pressed < since) (first, since) = (i, pressed);
            }
            return first;
        }
    }

    /// <summary>A fresh press goes before an attack that is held on.</summary>
    public bool JumpsFirst => HearsPlayer && Controls.PressedAt(JumpActionName) is var pressed
        && Clock.Frame - pressed <= Window && pressed != Controls.PressedAt(AttackActionName);

    /// <summary>Each frame of a blow, a dash or a skill: what is asked for meanwhile comes right after it.</summary>
    public void KeepBusy()
    {
        busyAt = Clock.Frame;
        LetSkillsWait();
        TurnLate();
    }
}
