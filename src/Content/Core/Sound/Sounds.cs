/*
 * Builds the SoundManager with two speakers, one for music and one for effects, and decides which
 * tune belongs to which scene. The list of scenes in ScenesOfGame asks MusicOf too, so a change
 * there reaches both.
 */
namespace Content;

static class Sounds
{
    /// <summary>
    /// Each member of TypeSoundSE needs a sound of the same name under "Sounds/", as the list takes
    /// it for granted that one is found.
    /// </summary>
    [Template("Managers/SoundManager")]
    static SceneObject SoundManager()
    {
        // Only the music loops and is put on the music bus.
        Speaker music = new() { Bus = Bus.Music, Loop = true }, effects = new();
        return new SceneObject("SoundManager").With(music, effects, new SoundManager
        {
            audioPlayBgm = music,
            audioPlaySE = effects,
            bgmAudio = MusicOf(NameScene.loadingMenu),
            listAudio =
            [
                .. Enum.GetValues<TypeSoundSE>()
                    .Select(type => new SoundInfoSE { typeSound = type, audio = [Assets.Get<Sound>("Sounds/" + type)!] }),
            ],
        });
    }

    /// <summary>Nothing for battles whose stage has its own music.</summary>
    public static Sound? MusicOf(NameScene scene) => scene switch
    {
        NameScene.loadingMenu or NameScene.SelectCharacter => Tune("Menu"),
        NameScene.mainMenu => Tune("Camp"),
        NameScene.gameplayPVPMode or NameScene.gameplayAutoMode => Tune("Arena"),
        NameScene.gameplayServivalMode => Tune("MoonWood"),
        NameScene.gameplayTrickGameMode => Tune("Wheel"),
        _ => null,
    };

    static Sound? Tune(string name) => Assets.Get<Sound>("Music/" + name);
}
