// Prints one line for each figure, or only for those whose names hold one of the words given, as "garbage" or "menu".
using System.Globalization;

// A row stores the method that takes its figure without calling it, so building the table measures
// nothing and words on the command line can pick a few cheaply. The rows are also the order of
// printing. A limit of 0 bytes asks for no garbage at all, and AtLeast marks the one figure that
// should be high.
Measure[] measures =
[
    new("engine.step", "ms", 0.5, EngineStep.Milliseconds),
    new("engine.step.garbage", "bytes", 0, EngineStep.Bytes),
    new("engine.start", "ms", 5, EngineStart.Milliseconds),
    new("engine.draw", "ms", 2.5, EngineDraw.Milliseconds),
    new("engine.draw.garbage", "bytes", 0, EngineDraw.Bytes),
    new("land.draw", "ms", 2.5, LandDraw.Milliseconds),
    new("duel.draw", "ms", 10, DuelDraw.Milliseconds),
    new("duel.draw.garbage", "bytes", 0, DuelDraw.Bytes),
    new("battle.step.hero", "ms", 0.15, HeroStep.Milliseconds),
    new("battle.step.hero.garbage", "bytes", 0, HeroStep.Bytes),
    .. Enumerable.Range(0, UtilityGame.MAX_HERO).SelectMany(Fight),
    new("battle.step.survival", "ms", 0.25, SurvivalStep.Milliseconds),
    new("battle.step.survival.garbage", "bytes", 0, SurvivalStep.Bytes),
    new("battle.speed", "times real time", 400, StageSpeed.TimesRealTime, AtLeast: true),
    new("battle.load", "ms", 300, StageStart.Milliseconds),
    new("menu.enter", "s", 0.5, Menu.Enter),
    new("menu.open", "ms", 30, Menu.OpenFirst),
    new("menu.open.again", "ms", 5, Menu.OpenAgain),
    new("menu.step", "ms", 0.1, Menu.Step),
    new("menu.step.garbage", "bytes", 0, Menu.Bytes),
    new("menu.draw", "ms", 15, MenuDraw.Milliseconds),
    new("menu.draw.garbage", "bytes", 0, MenuDraw.Bytes),
    new("program.rest", "% of a core", 40, MenuAtRest.Percent),
    new("program.memory", "MB", 300, MenuAtRest.Megabytes),
    new("memory.live", "MB", 40, LiveMemory.Megabytes),
    new("save.write", "ms", 5, SaveWrite.Milliseconds),
    new("save.growth.fight", "KB a minute", 200, SaveGrowth.Fighting),
    new("save.growth.rest", "KB a minute", 10, SaveGrowth.Resting),
    new("copy.make", "ms", 8, CopyMaking.Milliseconds),
    new("account.save", "ms", 0.2, AccountSave.Milliseconds),
    new("account.unchanged", "ms", 0.1, AccountSave.Unchanged),
];

// Runs before any measuring, so a mistyped word ends the program at once. Case counts: "Menu" is
// in no name. Without words FirstOrDefault gives null and the pattern doesn't match.
if (args.FirstOrDefault(word => !measures.Any(measure => measure.Name.Contains(word))) is { } unknown)
{
    Console.Error.WriteLine($"There is no \"{unknown}\", only {string.Join(", ", measures.Select(measure => measure.Name))}.");
    return 1;
}

// Becomes the exit code, so 0 tells a script that no figure taken has missed its limit.
var missed = 0;
foreach (var measure in measures)
{
    // One matching word is enough: "menu garbage" takes the figures with either word, not just
    // those with both.
    if (args.Length > 0 && !args.Any(measure.Name.Contains)) continue;
    var value = measure.Take();
    // NaN stands for a figure that can't be taken here. It is reported, but doesn't count as
    // missed.
    if (double.IsNaN(value))
    {
        Console.WriteLine($"{measure.Name}: needs a display, as from xvfb-run");
        continue;
    }
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{measure.Name}: {value:0.###} {measure.Unit}"));
    if (measure.Holds(value)) continue;
    missed++;
    Console.Error.WriteLine($"{measure.Name} misses its limit of {measure.Limit} {measure.Unit}");
}
return missed;

// The first hero's figure has the plain name.
static Measure[] Fight(int hero)
{
    // Hero 0 gives "battle.step.stage", hero 2 "battle.step.stage.2". Both rows share one
    // StageStep, which keeps only the hero's number; each measurement begins a fight of its own.
    var (name, step) = ("battle.step.stage" + (hero > 0 ? $".{hero}" : ""), new StageStep(hero));
    return [new(name, "ms", 0.08, step.Milliseconds), new(name + ".garbage", "bytes", 0, step.Bytes)];
}
