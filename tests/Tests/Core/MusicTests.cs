/// <summary>
/// Checks the volume levels and the fades between tunes, counted frame by frame. Start runs a
/// headless game with the real content and initialises SoundManager, whose state the tests then
/// read through Sounds. A fade-out takes 80 frames, after which the tune in bgmAudio replaces the
/// playing one; the tests act before, at and after that point. The last test plays a whole fight
/// and notes the tunes in order.
/// </summary>
public class MusicTests
{
    const float Silence = -80;

    static Headless Start()
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        SoundManager.Instance.Init();
        return game;
    }

    static SoundManager Sounds => SoundManager.Instance;

    [Fact]
    public void Levels_are_the_players_own_and_last()
    {
        using var game = Start();
        game.Frames(1);
        Assert.Equal((-20, 0), (Sounds.GetAudioBGM(), Sounds.GetAudioSE()));
        // Sliders map evenly onto -80 to 0: -20 is 0.75 and 0 is 1, and so 0.5 further down gives
        // -80 + 0.5 * 80 = -40.
        Assert.Equal((0.75f, 1), (Sounds.GetValueSliderBGM(), Sounds.GetValueSliderSE()));
        Sounds.SetSoundBGMUI(0.5f);
        Sounds.SetMinVolume();
        Assert.Equal(Silence, Sounds.GetAudioBGM());
        // SetMinVolume mutes without touching the player's level, which is why that level can be
        // brought back here.
        Sounds.SetCurrentVolume();
        Assert.Equal(-40, Sounds.GetAudioBGM());
        game.Restart();
        // Something may be heard before the levels are read.
        Sounds.PlayAudioSE(TypeSoundSE.ClickButton);
        game.Frames(1);
        Sounds.Init();
        game.Frames(1);
        Assert.Equal(-40, Sounds.GetAudioBGM());
    }

    [Fact]
    public void The_next_tune_begins_in_silence()
    {
        using var game = Start();
        game.Frames(1);
        Assert.Equal(0, Sounds.GetAudioTransVal());
        var (old, next) = (Sounds.audioPlayBgm.Clip, Assets.Get<Sound>("Music/DuskRoad"));
        // The next tune is set before the fade-out; it is what plays once the fade is over.
        Sounds.bgmAudio = next;
        Sounds.AudioFadeOut();
        Sounds.AudioFadeIn();
        // A stage asks for its tune as soon as it has begun.
        Sounds.PlayAudioBGM();
        // One frame short of the end the old tune still plays: neither the fade-in nor the request
        // above may cut the transition short.
        game.Frames(79);
        Assert.Equal((old, true), (Sounds.audioPlayBgm.Clip, Sounds.isTransition));
        game.Frames(1);
        Assert.Equal((next, Silence, false), (Sounds.audioPlayBgm.Clip, Sounds.GetAudioTransVal(), Sounds.isTransition));
        // The new tune starts at the silent level and stays there until a fade-in is asked for
        // after the swap; that one needs a single frame.
        Sounds.AudioFadeIn();
        game.Frames(1);
        Assert.Equal((0, false), (Sounds.GetAudioTransVal(), Sounds.isTransition));
    }

    [Fact]
    public void A_tune_that_both_scenes_have_plays_on()
    {
        using var game = Start();
        game.Frames(1);
        Sounds.AudioFadeOut();
        game.Frames(40);
        Assert.Equal(0, Sounds.GetAudioTransVal());
        // Entering the scene halfway through the fade ends the transition, so the tune is not
        // swapped or silenced at frame 80.
        Sounds.AudioEnter();
        Assert.Equal((0, false), (Sounds.GetAudioTransVal(), Sounds.isTransition));
    }

    [Fact]
    public void A_change_within_a_scene_replaces_a_running_fade()
    {
        using var game = Start();
        var tune = Assets.Get<Sound>("Music/Menu");
        Sounds.AudioFadeOut();
        game.Frames(40);
        Sounds.AudioFadeChange(tune);
        // The first fade would have ended after 40 of these frames. The new tune must still be
        // playing after 80, which shows that the old fade no longer acts.
        game.Frames(80);
        Assert.Equal((tune, true), (Sounds.audioPlayBgm.Clip, Sounds.audioPlayBgm.Playing));
        game.Frames(20);
        Assert.Equal(0, Sounds.GetAudioTransVal());
    }

    /// <summary>The scene is left two frames after the player has asked for it.</summary>
    [Theory, InlineData(10), InlineData(79)]
    public void Leaving_a_scene_ends_a_change_within_it(int frames)
    {
        using var game = Start();
        Sounds.AudioFadeChange(Assets.Get<Sound>("Music/Menu"));
        game.Frames(frames);
        var next = Sounds.bgmAudio = Assets.Get<Sound>("Music/DuskRoad");
        // After 10 frames the change is still under way when the fade-out starts. After 79, the
        // 80th frame falls between setting bgmAudio and the fade-out; both ways must end with the
        // next scene's tune.
        game.Frames(2);
        Sounds.AudioFadeOut();
        game.Frames(100);
        Assert.Equal(next, Sounds.audioPlayBgm.Clip);
    }

    [Fact]
    public void A_thief_brings_his_tune_and_the_fanfare_is_heard_alone()
    {
        using var fight = new StageFight(UtilityGame.MAX_STAGE_ID);
        List<string> heard = [];
        fight.FightUntil(() =>
        {
            Listen();
            return fight.Battle.canBackToMenu;
        });
        // The menu is allowed before the last tune has begun, so listening goes on for another 100
        // frames.
        for (var i = 0; i < 100; i++)
        {
            fight.Game.Frames(1);
            Listen();
        }
        Assert.Equal(["Music/DuskRoad3", "Music/Boss", "", "Music/Camp"], heard);

        void Listen()
        {
            // A speaker without a clip is noted as an empty name; that is the gap between the
            // boss's tune and the camp's. A tune is added only when it differs from the last one
            // noted, so a list entry means a change.
            var tune = Sounds.audioPlayBgm.Clip?.Name ?? "";
            if (heard.LastOrDefault() != tune) heard.Add(tune);
        }
    }
}
