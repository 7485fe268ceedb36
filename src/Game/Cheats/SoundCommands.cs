/*
 * Puts the playing tune and the levels that SoundManager reports into one line, rounded to whole
 * numbers; without a clip the tune reads "no tune".
 */
namespace Game;

/// <summary>Tells developers why they hear what they hear.</summary>
static class SoundCommands
{
    [Command("tells the tune, and how loud music and effects are, in decibels")]
    static string GetAudio()
    {
        var sounds = SoundManager.Instance;
        return $"{sounds.audioPlayBgm.Clip?.Name ?? "no tune"}: music {sounds.GetAudioBGM():0}, faded by {sounds.GetAudioTransVal():0}, "
            + $"effects {sounds.GetAudioSE():0}. Full is {sounds.GetAudioMaxVol():0}, silence {sounds.GetAudioMinVol():0}.";
    }
}
