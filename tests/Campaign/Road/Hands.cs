/// <summary>Who presses the keys.</summary>
public enum Hands
{
    /// <summary>Nobody: the hero plays himself.</summary>
    None,
    /// <summary>A clumsy player on his first evening.</summary>
    Beginner,
    /// <summary>Runs to the right, and strikes and presses skills in turn, without ever looking.</summary>
    Blind,
    /// <summary>Walks, strikes and turns in turn, without ever looking.</summary>
    Masher,
    /// <summary>Walks, turns, strikes, and presses each skill as soon as it is ready.</summary>
    Striker,
    /// <summary>The same, and answers blows and the road.</summary>
    Fencer,
}

static class Playing
{
    /// <summary>What he does in each frame.</summary>
    public static Action Of(Hands by, ManagerModeBase battle) => by switch
    {
        Hands.Beginner => new Beginner(battle).Play,
        Hands.Blind => new Blind().Play,
        Hands.Masher => new Masher().Play,
        Hands.Striker => new Striker(battle).Play,
        Hands.Fencer => new Fencer(battle).Play,
        _ => static () => { },
    };
}
