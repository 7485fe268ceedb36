namespace Game;

/// <summary>Its heads hear their clips themselves. What is left are sounds, and the ground that shakes.</summary>
public class Boss4SkeletonController(Boss4Controller boss, Figure figure) : EnemySkeletonController(boss, figure)
{
    protected override void CompleteAnimation(TrackEntry entry)
    {
        if (entry.Track > 0) CheckState(entry);
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        for (var i = 0; i < Math.Min(boss.e_sound.Count, boss.clips.Count); i++)
            if (boss.e_sound[i] == mark) boss.soundController?.PlayAudioFileSpecial(boss.clips[i], false);
        if (mark == boss.e_equake && !ManagerStateCamera.IsNull) ManagerStateCamera.Instance.Shake();
    }
}
