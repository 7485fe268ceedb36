namespace Game;

/// <summary>
/// Who has only the mouse leads his hero with its left button: held away from the hero he runs there, near him he strikes to
/// that side.
/// </summary>
public sealed class MouseLead(PlayerController hero)
{
    /// <summary>The furthest place at which a held button strikes instead of running. Heroes who shoot far would never run otherwise.</summary>
    const float Furthest = 5;

    /// <summary>So near the edge of the view it leads there, if nobody is to be struck: at a gate the view stands still, and its edge comes within reach.</summary>
    const float Edge = 1.3f;

    sealed class Habit
    {
        /// <summary>The fight in which a key, a stick or a pad has moved a hero: until its end the button only strikes.</summary>
        public ManagerModeBase? LedOtherwise;
    }

    /// <summary>What the button does for as long as it is held; nothing while it isn't.</summary>
    bool? leads;

    /// <summary>Where the button is held, seen from the hero: -1 or 1; 0 while it leads nowhere.</summary>
    public float Side { get; private set; }

    /// <summary>Too far away to strike there.</summary>
    public bool IsFar { get; private set; }

    /// <summary>The button that is held has led him here: he strikes as he arrives, whether the player wants it or not.</summary>
    public bool HasLed { get; private set; }

    static Pointer Mouse => Application.Current.Input.Pointer;

    /// <summary>Until keys or a pad have moved a hero in this fight.</summary>
    public static bool IsFree => Application.State<Habit>().LedOtherwise != ManagerModeBase.Instance;

    static bool IsInUse => IsFree && Controls.Device == Device.Mouse;

    /// <summary>A blow, a dash and a skill go to where the mouse points; but ahead, if he presses their buttons on the screen.</summary>
    public void Turn()
    {
        if (Side != 0) hero.FlipPlayer(Side < 0);
        else if (IsInUse && TapArea.Under(Mouse.Place).Count == 0)
            hero.FlipPlayer(ManagerStateCamera.Instance.ToWorld(Mouse.Place).X < hero.positionX);
    }

    public void Look()
    {
        Side = 0;
        IsFar = false;
        if (!hero.inputHandler.HearsPlayer) return;
        if (Controls.Axis(InputHandler.Horizontal) != 0) Application.State<Habit>().LedOtherwise = ManagerModeBase.Instance;
        if (!Mouse.Down || !Controls.Held(InputHandler.AttackActionName))
        {
            leads = null;
            HasLed = false;
            return;
        }
        leads ??= IsInUse;
        if (leads == false) return;
        var view = ManagerStateCamera.Instance;
        var place = view.ToWorld(Mouse.Place).X;
        // In a dash the body goes ahead.
        var way = place - (hero.inputHandler.isDash ? hero.transformPosAnim.ScenePlace.X : hero.positionX);
        Side = MathF.Sign(way);
        var reach = Math.Min(hero.rangeAttack, Furthest);
        IsFar = Math.Abs(way) > reach
            || Math.Min(place - view.LeftOfView, view.RightOfView - place) < Edge && !IsAnybodyWithin(reach);
        HasLed |= IsFar;
        // It was no wish to strike.
        if (IsFar) Controls.Spend(InputHandler.AttackActionName);
    }

    /// <summary>On the side where the button is held.</summary>
    bool IsAnybodyWithin(float reach)
    {
        foreach (var foe in ManagerModeBase.Instance.listEnemies)
        {
            var ahead = (foe.positionX - hero.positionX) * Side;
            if (!foe.isDead && ahead > 0 && ahead < reach) return true;
        }
        return false;
    }
}
