namespace Game;

/// <summary>
/// Who has only the mouse leads his hero with its left button: held away from the hero he runs there, near him he strikes to
/// that side.
/// </summary>
public sealed class MouseLead(PlayerController hero)
{
    /// <summary>Whose shots reach further would never run.</summary>
    const float Furthest = 5;

    sealed class Habit
    {
        /// <summary>A key, a stick or a pad has moved a hero since the game was started: from then on the button only strikes.</summary>
        public bool IsLedOtherwise;
    }

    /// <summary>What the button does for as long as it is held; nothing while it isn't.</summary>
    bool? leads;

    /// <summary>Where the button is held, seen from the hero: -1 or 1; 0 while it leads nowhere.</summary>
    public float Side { get; private set; }

    /// <summary>Too far away to strike there.</summary>
    public bool IsFar { get; private set; }

    public void Look()
    {
        Side = 0;
        IsFar = false;
        if (!hero.inputHandler.HearsPlayer) return;
        var habit = Application.State<Habit>();
        habit.IsLedOtherwise |= Controls.Axis(InputHandler.Horizontal) != 0;
        var mouse = Application.Current.Input.Pointer;
        if (!mouse.Down || !Controls.Held(InputHandler.AttackActionName))
        {
            leads = null;
            return;
        }
        leads ??= !habit.IsLedOtherwise && Controls.Device == Device.Mouse;
        if (leads == false) return;
        var way = ManagerStateCamera.Instance.ToWorld(mouse.Place).X - hero.positionX;
        Side = MathF.Sign(way);
        IsFar = Math.Abs(way) > Math.Min(hero.rangeAttack, Furthest);
    }
}
