namespace Game;

/// <summary>Who has only the mouse leads his hero with its left button: held away from the hero he runs there, near him he strikes to that side.</summary>
public sealed class MouseLead(PlayerController hero)
{
    /// <summary>After so many seconds of fighting without a step by key, stick or pad. Before, the button only strikes, wherever it points.</summary>
    const float Alone = 20;

    /// <summary>Whose shots reach further would never run.</summary>
    const float Furthest = 5;

    sealed class Habit
    {
        public float WithoutStep = Alone;
    }

    /// <summary>Where the button is held, seen from the hero: -1 or 1; 0 while it leads nowhere.</summary>
    public float Side { get; private set; }

    /// <summary>Too far away to strike there.</summary>
    public bool IsFar { get; private set; }

    public void Look(float dt)
    {
        (Side, IsFar) = (0, false);
        if (hero.isEnemy) return;
        var (habit, mouse) = (Application.State<Habit>(), Application.Current.Input.Pointer);
        habit.WithoutStep = Controls.Axis(InputHandler.Horizontal) != 0 ? 0 : habit.WithoutStep + dt;
        if (habit.WithoutStep < Alone || !mouse.Down || Controls.Device != Device.Mouse || !Controls.Held(InputHandler.AttackActionName)) return;
        var way = ManagerStateCamera.Instance.ToWorld(mouse.Place).X - hero.positionX;
        (Side, IsFar) = (MathF.Sign(way), Math.Abs(way) > Math.Min(hero.rangeAttack, Furthest));
    }
}
