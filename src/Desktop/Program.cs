/*
 * Starts the game, runs its main loop and ends it. A headless run is left to Rehearsal and opens
 * no window. Otherwise each round of the loop hands SDL's events to the devices, advances the game
 * with Show as its way to draw, and waits for the next frame. Show also finishes the start, once
 * the first picture is visible.
 */
using System.Runtime.InteropServices;
using Desktop;
using Game;

var options = Options.Read(args);
if (options.Headless) return Rehearsal.Run(options);

NativeHeaps.KeepFew();
// It works on another thread and stops after its first picture, until Show calls GoOn.
WarmUp.Begin(options.Scene);
using var window = Window.Open();
if (window == null) return About.NoDisplay();
using var log = new LogFile(options.Data);
AppDomain.CurrentDomain.UnhandledException += (_, failure) =>
{
    // Written first, because Excuse doesn't return until the player has closed the box.
    log.Write($"{failure.ExceptionObject}");
    window.Excuse(About.Failed, log.Path);
};

var host = new DesktopHost(options.Data, options.Cheats);
var art = host.Content.OfType<ArtLibrary>().First();
art.Density = window.Density;
using var game = host.Begin(window);
if (game == null) return 1;
log.Begin(About.Machine);
game.Log.Output = log.Write;
if (window.DrawsSlowly) Log.Warning("There is no graphics card to draw with: the processor draws, coarser and slower.");

DeveloperConsole.Open(game);
game.Input.Bindings = host.Keys.Read();
var reminders = StandIns.All.Begin(options.Data);
if (!Opening.Begin(game, options.Scene)) return 2;
Scenes.Loaded.Add(static scene => { if (scene == nameof(NameScene.loadingScene)) NativeHeaps.GiveBack(); });
if (options.Tour) Tour.Begin();

using var server = new GameServer(options);
using var audio = new Audio();
game.Paused.Add(audio.Rest);
var keyboard = new Keyboard(game.Input, window);
var pointers = new Pointers(game.Input, window);
var pads = new Pads(game);
var pace = new Pace();
// The machine shuts down: there is time for a last copy.
var isEnding = false;
// Cancel keeps the signal from ending the process. The handler runs on another thread, so it only
// sets a flag, and the loop quits the game.
using var ending = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => signal.Cancel = isEnding = true);
SessionEnd.Leave = () =>
{
    SaveCloudManager.Instance?.Leave();
    game.Preferences.Flush();
};

while (!game.Quitting)
{
    if (isEnding) game.Quit();
    while (window.Next(game, out var happened))
    {
        keyboard.Take(happened);
        pointers.Take(happened);
        pads.Take(happened);
        audio.Take(happened);
    }
    // Nothing is advanced or drawn while minimised, so the round ends here with a rest of its own.
    if (window.Minimised)
    {
        Pace.Rest();
        reminders.Look();
        continue;
    }
    (Screen.Size, art.Density) = (window.View.Units, window.Density);
    // A chosen rate counts only below the usual one, and 0 becomes 1. Otherwise the screen sets
    // the rate.
    var rate = window.LiesAside ? Pace.Aside : host.FrameRate < Pace.Usual ? Math.Max(1, host.FrameRate) : window.Rate;
    game.Advance(pace.Elapsed(rate), Show, between: Pace.WholeSteps(rate) == 0);
    pace.Wait(rate, window.LeadsPictures);
}
window.Hide();
audio.Rest(true);
SaveCloudManager.Instance?.Leave();
return 0;

void Show()
{
    window.Show(game);
    host.PictureTime = pace.PictureTime();
    // The count is 1 right after the first picture, so the rest runs once.
    if (window.Pictures > 1) return;
    if (options.MeasureStart) About.TellStart(game);
    // The player sees the first scene now, so the next one can be prepared.
    WarmUp.GoOn();
    window.ShowIcon();
    audio.Open(Application.State<Mixer>());
    pads.Open();
    server.Open(game);
}
