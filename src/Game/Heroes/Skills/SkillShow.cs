namespace Game;

/// <summary>Lets a hero's figure play an active skill once.</summary>
public sealed class SkillShow : Component
{
    /// <summary>The track of attacks.</summary>
    const int Acts = 1;

    /// <summary>For loops whose length isn't in their design.</summary>
    const float ShortestLoop = 1;

    Figure? figure;
    string finish = "";

    public void Play(Figure? figure, SkillActive? skill)
    {
        Cancel(Finish);
        if (figure == null) return;
        if (this.figure != figure)
        {
            // The figure before may be shown again, and shall not go on striking.
            this.figure?.Clear(Acts);
            this.figure?.Completed.Remove(End);
            (this.figure = figure).Completed.Add(End);
        }
        figure.Clear(Acts);
        if (skill == null) return;
        finish = skill.NameAnimChar != "" ? skill.NameAnimChar : skill.NameAnimCharEnd;
        if (finish == "") return;
        SoundManager.Instance.PlayAudioFile(skill.Audio);
        if (skill.IsAnimChar || skill.NameAnimCharStart == "")
        {
            figure.Play(Acts, finish, false);
            return;
        }
        figure.Play(Acts, skill.NameAnimCharStart, false);
        figure.Queue(Acts, skill.NameAnimCharLoop, true, 0);
        After(Math.Max(skill.Time, ShortestLoop), Finish, real: true);
    }

    void Finish() => figure!.Play(Acts, finish, false);

    /// <summary>Then he stands at ease again.</summary>
    void End(TrackEntry entry)
    {
        if (entry is { Track: Acts, Loop: false, Followed: false }) figure!.Clear(entry);
    }
}
