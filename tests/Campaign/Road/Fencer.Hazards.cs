/// <summary>He jumps over what rolls at him, dashes through webs, and waits beside a fire that is soon over.</summary>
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

    /// <summary>Whether he is busy with it.</summary>
    bool Passes(float x, int side, float? goal)
    {
        foreach (var fire in Scenes.FindAll<StrikeInTime>())
        {
            if (fire is not { lasts: <= Brief, box: BoxShape box } || fire.Object.Tag == PlayerController.TagPlayerAttack) continue;
            var (middle, edge) = (fire.Object.ScenePlace.X, box.Size.X / 2 + Body + Clear);
            var away = (middle - x) * side;
            if (MathF.Abs(away) < edge) Leave(x < middle ? -1 : 1);
            else if (away > 0 && away < edge + Edge) Wait(goal);
            else continue;
            return true;
        }
        foreach (var ball in Scenes.FindAll<Rolling>())
        {
            var (away, speed) = (x - ball.Object.ScenePlace.X, ball.Get<Body>()!.Velocity.X);
            var seconds = (MathF.Abs(away) - Touches) / MathF.Abs(speed);
            if (away * speed < 0 || seconds > RollsIn + Swing) continue;
            if (seconds < RollsIn) Leap(0);
            else Wait(null);
            return true;
        }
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
}
