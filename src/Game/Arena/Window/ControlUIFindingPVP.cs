namespace Game;

/// <summary>Two wings that meet in the middle of the screen, with a word about what goes on behind them.</summary>
public sealed class ControlUIFindingPVP : Component
{
    const float Seconds = 0.45f, DotPace = 0.3f;
    const int MostDots = 3;

    /// <summary>They stand in the middle when they are closed, and so far from it when they are open.</summary>
    public SceneObject left = null!, right = null!;
    public float way = 1000;

    /// <summary>The two swords that meet there.</summary>
    public SceneObject crest = null!;
    public Label searchingEnemy = null!;

    string says = "";
    int dots;

    /// <summary>Behind it the music is silent; who goes on to a fight hears it again after the banner.</summary>
    public void Close(string text, Action closed)
    {
        (says, dots) = (text, 0);
        Cancel(Write);
        searchingEnemy.Text = "";
        Object.On = true;
        crest.On = false;
        (left.Place, right.Place) = (new(-way, 0, 0), new(way, 0, 0));
        SoundManager.Instance.SetMinVolume();
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPCloseGate);
        Glide.Move(left, default, Seconds).Ease(Curve.In);
        Glide.Move(right, default, Seconds).Ease(Curve.In).Then(() =>
        {
            SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPKiemDat);
            crest.On = true;
            crest.Scale = new(1.6f);
            Glide.Scale(crest, 1, Seconds / 2).Ease(Curve.Over);
            if (says != "") Every(0, DotPace, Write, real: true);
            closed();
        });
    }

    public void Open()
    {
        Cancel(Write);
        searchingEnemy.Text = "";
        crest.On = false;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPOpenGate);
        Glide.Move(left, new(-way, 0, 0), Seconds).Ease(Curve.In);
        Glide.Move(right, new(way, 0, 0), Seconds).Ease(Curve.In).Then(Vanish);
    }

    /// <summary>The music comes back. Into a fight it does when that begins.</summary>
    public void Vanish()
    {
        Cancel(Write);
        Glide.Stop(left);
        Glide.Stop(right);
        Object.On = false;
        SoundManager.Instance.SetCurrentVolume();
    }

    void Write() => searchingEnemy.Text = says + new string('.', dots++ % (MostDots + 1));
}
