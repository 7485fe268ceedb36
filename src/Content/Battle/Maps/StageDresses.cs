namespace Content;

/// <summary>What each stage of a land looks like, so that no two neighbours are alike. Zones count from 0.</summary>
static class StageDresses
{
    public static List<StageDress> Campaign =>
    [
        new(),
        new() { skyTurns = 1 },
        new() { skyTurns = 0 },
        // Here somebody passes and puts them out.
        new() { lampsOut = 1 },
        new() { skyTurns = 1, traps = 2 },
        new() { skyTurns = 0, lampsOut = 2 },
        // From here on they are out.
        new() { lampsOut = 0, traps = 1 },
        new() { lampsOut = 0, skyTurns = 1 },
        new() { lampsOut = 0, lampsBack = 1, traps = 1 },
        new() { lampsOut = 0, skyTurns = 0, traps = 1 },
        new() { lampsOut = 0, traps = 0 },
        new() { lampsOut = 0, skyTurns = 0, lampsBack = 2, traps = 1 },
        new() { lampsOut = 0, skyTurns = 1 },
        new() { lampsOut = 0, lampsBack = 1, skyTurns = 2, traps = 1 },
        new() { lampsOut = 0, traps = 1 },
    ];

    public static List<StageDress> Raid => [new() { lampsOut = 0, traps = 1 }];
}
