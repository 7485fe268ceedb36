/*
 * Listens to a figure's marks while shown and plays the sound listed for each; hiding ends the
 * subscription, so that showing it again doesn't make every sound play twice.
 */
namespace Game;

/// <summary>Lets sounds be heard at marks of a figure's clips.</summary>
public class PlayAudioOnEventSkeleton : Component
{
    public Figure? skeletonAnimation;
    public List<AudioEventData> audioEventData = [];

    Subscription? listening;

    protected override void OnShown()
    {
        skeletonAnimation ??= Get<Figure>();
        listening = skeletonAnimation?.Marked.Add(HandleEvent);
    }

    protected override void OnHidden() => listening?.Dispose();

    void HandleEvent(TrackEntry entry, string mark)
    {
        // Where entries share a mark, the first in the list wins.
        foreach (var sound in audioEventData)
            if (sound.e_Audio == mark)
            {
                SoundManager.Instance.PlayAudioFile(sound.clip);
                return;
            }
    }
}

public sealed record AudioEventData(string e_Audio, Sound? clip);
