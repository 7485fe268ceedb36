/// <summary>He jumps over what rolls or flies at him, dashes through webs, walks out of rain, and waits beside a fire that is soon over.</summary>
public sealed partial class Fencer
{
    /// <summary>Seconds before it reaches him.</summary>
    const float RollsIn = 0.3f;

    /// <summary>From how far he dashes at a web, and how near it or a ball touches him.</summary>
    const float WebNear = 1.6f, Touches = 0.9f;

    /// <summary>Seconds of a fire that he waits for. Over others he jumps.</summary>
    const float Brief = 2;

    /// <summary>How far from its edge nobody is singed.</summary>
    const float Clear = 0.35f;

    /// <summary>How far from its middle a falling stone hits.</summary>
    const float Stone = 0.3f;

    /// <summary>From gate to gate.</summary>
    const float Zone = 24;

    /// <summary>Whether he is busy with it.</summary>
    bool Passes(float x, int side, float? goal)
    {
        foreach (var fire in Scenes.FindAll<StrikeInTime>())
            if (fire is { lasts: <= Brief, box: BoxShape box } && fire.Object.Tag != PlayerController.TagPlayerAttack
                && Avoids(fire.Object.ScenePlace.X, box.Size.X / 2, x, side, goal)) return true;
        if (Rain() is var (left, right) && left < right && Avoids((left + right) / 2, (right - left) / 2, x, side, goal)) return true;
        foreach (var ball in Scenes.FindAll<Rolling>())
            if (Dodges(ball, x, dashes: false)) return true;
        foreach (var missile in Scenes.FindAll<ArrowController>())
            if (missile.Object.Tag == PlayerController.TagEnemyAttack && Dodges(missile, x, Hero.inputHandler.CanDash)) return true;
        foreach (var web in Scenes.FindAll<EffectSpiderSilk>())
            foreach (var silk in web.collider)
            {
                var away = (silk.Object.ScenePlace.X - x) * side;
                if (!silk.On || away < 0 || away > WebNear || goal is { } near && MathF.Abs(near - x) < Near) continue;
                if (Hero.inputHandler.CanDash)
                {
                    Leave(side);
                    Controls.Tap("Dash");
                    return true;
                }
                if (away > Touches) continue;
                Wait(goal);
                return true;
            }
        return false;
    }

    /// <summary>Jumps over what comes, or dashes through it.</summary>
    bool Dodges(Component thing, float x, bool dashes)
    {
        var (away, speed) = (x - thing.Object.ScenePlace.X, thing.Get<Body>()!.Velocity.X);
        var seconds = (MathF.Abs(away) - Touches) / MathF.Abs(speed);
        if (away * speed < 0 || seconds > RollsIn + Swing) return false;
        if (seconds > RollsIn) Wait(null);
        else if (dashes)
        {
            Leave(away > 0 ? -1 : 1);
            Controls.Tap("Dash");
        }
        else Leap(0);
        return true;
    }

    /// <summary>Steps out of it, or stands beside it until it is over.</summary>
    bool Avoids(float middle, float half, float x, int side, float? goal)
    {
        var (away, edge) = ((middle - x) * side, half + Body + Clear);
        if (MathF.Abs(away) < edge)
        {
            // Nobody gets out through a gate.
            var (left, right) = (MathF.Floor(x / Zone) * Zone, MathF.Ceiling(x / Zone) * Zone);
            Leave(middle + edge > right ? -1 : middle - edge < left || x > middle ? 1 : -1);
            return true;
        }
        if (away < 0 || away > edge + Edge) return false;
        Fight(goal);
        // To turn round he would step into it.
        Steer(0);
        return true;
    }

    /// <summary>Where it falls.</summary>
    static (float Left, float Right) Rain()
    {
        var (left, right) = (float.PositiveInfinity, float.NegativeInfinity);
        foreach (var drop in Scenes.FindAll<ItemRainDrop>())
            if (!drop.isTake) (left, right) = (MathF.Min(left, drop.Object.ScenePlace.X - Stone), MathF.Max(right, drop.Object.ScenePlace.X + Stone));
        return (left, right);
    }
}
