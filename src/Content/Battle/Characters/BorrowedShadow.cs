namespace Content;

/// <summary>The shadow that fights beside whoever has borrowed it.</summary>
static class BorrowedShadow
{
    const float Size = 0.6f, Reach = 1.4f, RunsFrom = 2.5f, Speed = 3, Critical = 1.5f, CriticalRate = 0.05f, ShadowWidth = 60;

    /// <summary>The damage of a blow, in blows of its hero: at the first level of the item and at the last.</summary>
    const float WeakestAttack = 0.8f, StrongestAttack = 2;
    const int Levels = 11;

    [Template("Accessory/Summoner")]
    static SceneObject Summoner()
    {
        var (figure, speaker, body) = (new Figure { Art = "Figures/borrowed_shadow" }, new Speaker(), new SceneObject("Body"));
        var rules = new SummonerController
        {
            typePlayer = TypeCharacter.Pet, a_idle = "idle", a_run = "run", a_die = "vanish", transformPosAnim = body, initRangeSee = RunsFrom, playEffectByFrame = new(),
            dataLevelConfig = new("shadow") { dataState = [new() { dataLevel = [.. Enumerable.Range(0, Levels).Select(Row)] }] },
        };
        rules.playEffectByFrame.playerController = rules;
        figure.Pin(body, "root");
        var shadow = new SceneObject("Borrowed Shadow", body,
                Fighters.HitBox(rules, figure, PlayerController.TagPetAttack, new(1, 1.2f), new(2.4f, 2.4f), "e_swing"), Fighters.Shadow(body, ShadowWidth))
            .With(new Body { Led = true }, figure, speaker, rules.playEffectByFrame, rules,
                new CharacterSoundController { playAudio = speaker, s_begin = Heard("Appear"), s_die = Heard("Leave") },
                new PetSkeletonView { a_start = "emerge", list_a_attack = [new() { rangeAttack = new(0, Reach), stepAttack = [new() { nameAnim = "chop", anim_sound = Heard("Fist") }] }] });
        shadow.Scale = new(Size);
        return shadow;
    }

    static DataLevel Row(int level) => new(0, float.Lerp(WeakestAttack, StrongestAttack, level / (Levels - 1f)), 0, 0, Critical, CriticalRate, 1, Speed, default, 0);

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Companions/" + name);
}
