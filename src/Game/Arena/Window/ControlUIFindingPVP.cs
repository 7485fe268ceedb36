namespace Game;

/// <summary>A gate of two wings that closes in the middle of the screen, and says what is going on behind it.</summary>
public sealed class ControlUIFindingPVP : Component
{
    const float Seconds = 0.45f, DotPace = 0.3f;
    const int MostDots = 3;

    /// <summary>The wings. When the gate is open, they stand `way` to the left and right of the middle.</summary>
    public SceneObject left = null!, right = null!;
    public float way = 1000;

    /// <summary>Two swords on the closed gate.</summary>
    public SceneObject crest = null!;
    public Label searchingEnemy = null!;

    string says = "";
    int dots;

    /// <summary>Closes the gate. The music is quiet until `Vanish`.</summary>
    public void OnCloseGate(string text, Action closed)
    {
        // It may still be opening, and would vanish at the end of that.
        Glide.Stop(left);
        Glide.Stop(right);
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

    public void OnOpenGate()
    {
        Cancel(Write);
        searchingEnemy.Text = "";
        crest.On = false;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPOpenGate);
        Glide.Move(left, new(-way, 0, 0), Seconds).Ease(Curve.In);
        Glide.Move(right, new(way, 0, 0), Seconds).Ease(Curve.In).Then(Vanish);
    }

    /// <summary>Takes the gate away, and lets the music come back.</summary>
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
