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

    /// <summary>The last frames in which the hero had his hands full, and in which he was in the air.</summary>
    long busyAt, flownAt;

    /// <summary>For how many frames a press counts now. What waits behind a skill or a dash has a second from that one's beginning on.</summary>
    int Window => (int)Math.Min(
        Clock.Frame - heardFrom,
        Clock.Frame - busyAt > Recovery ? Patience : Clock.Frame - actedAt > Memory ? Memory : int.MaxValue);

    /// <summary>A skill that needs the ground waits for it, and one that is asked for during another one for its end, however long that lasts.</summary>
    int SkillWindow =>
        Clock.Frame - flownAt <= Recovery ? Memory
        : Clock.Frame - busyAt <= Recovery ? Math.Max(Window, (int)(Clock.Frame - Math.Max(heardFrom, actedAt)))
        : Window;

    static bool AsksToStrike => Controls.Held(AttackActionName) || Controls.Asked(AttackActionName, DashLength);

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
                if (!Controls.Asked(skillNames[i], SkillWindow) || !control.skillController.CanBegin(i)) continue;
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
        TurnLate();
    }
}
