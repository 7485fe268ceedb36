/*
 * Gives the game its view of the desktop: facts about the build, the language and the folders are
 * set once in the constructor, and later requests go to the window, the key file, the toasts or
 * SDL. Begin must succeed before anything that needs the window, as only then is it stored.
 */
using System.Runtime.InteropServices;
using Content;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>What the game may ask of the player's machine.</summary>
sealed class DesktopHost : Host
{
    const string SaveName = "save";

    public readonly KeyFile Keys;

    /// <summary>
    /// Null until Begin succeeds. FullScreen and ChooseFolder fail without it, while LiesAside
    /// answers false and AskForAttention does nothing.
    /// </summary>
    Window? window;

    public DesktopHost(string folder, bool forTests = false)
    {
        ForTests = forTests;
        ForDevelopers = About.ForDevelopers;
        IsPaid = About.IsPaid;
        (Language, Region) = Preferred();
        Version = typeof(DesktopHost).Assembly.GetName().Version!.ToString(3);
        BundleName = About.Bundle;
        Computer = Environment.MachineName;
        SaveFile = Path.Combine(folder, SaveName);
        // The names of keys, pads and pointers form one set, so a name found in several of them
        // counts once.
        Keys = new(folder, Keyboard.Names.Concat(Pads.Names).Concat(Pointers.Names).ToHashSet());
        Folder = Path.GetFullPath(folder);
        HasNetwork = true;
        Content = GameContent.Sources;
    }

    /// <summary>Begins the game. Nothing when the saved game can't be used; the player was told why.</summary>
    public Application? Begin(Window window)
    {
        try
        {
            // The constructor throws when the save can't be used, which the catches below turn
            // into a message. While it runs the window isn't stored yet, so it must not ask for
            // FullScreen.
            var game = new Application(this);
            this.window = window;
            window.Restore();
            return game;
        }
        catch (SaveInUseException)
        {
            window.Excuse(About.RunsAlready);
        }
        catch (SaveHeldException error)
        {
            window.Excuse(About.SaveIsHeld, error.Message);
        }
        catch (NewerSaveException error)
        {
            window.Excuse(About.SaveIsNewer, error.Message);
        }
        return null;
    }

    public override bool FullScreen
    {
        get => window!.FullScreen;
        set => window!.FullScreen = value;
    }

    public override bool LiesAside => window is { LiesAside: true };
    public override void AskForAttention() => window?.AskForAttention();

    public override void Keep(Bindings keys) => Keys.Keep(keys);

    /// <summary>The letter on this keyboard, as other countries have other layouts.</summary>
    public override string Printed(string key) =>
        key is not [>= 'A' and <= 'Z'] ? key : SDL_GetKeyName(SDL_GetKeyFromScancode(SDL_GetScancodeFromName(key), SDL_Keymod.SDL_KMOD_NONE, false)) ?? key;

    public override string Clipboard
    {
        // SDL may return null, which becomes an empty text.
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>
    /// The namespace is needed, because within this class Toast alone means this method.
    /// </summary>
    public override void Toast(string text, bool isLong = false) => Desktop.Toast.Show(text, isLong);

    /// <summary>
    /// Opens only addresses that start with one of three prefixes, written in small letters. Others
    /// are logged and dropped, and so is a failure to open; the caller isn't told.
    /// </summary>
    public override void OpenPage(string address)
    {
        if (!address.StartsWith("https://") && !address.StartsWith("http://") && !address.StartsWith("mailto:"))
            Log.Warning($"Not a page: {address}");
        else if (!SDL_OpenURL(address))
            Log.Warning($"No browser opened {address}: {SDL_GetError()}");
    }

    public override void ChooseFolder(string start, Action<string?> chosen) => window!.ChooseFolder(start, chosen);

    /// <summary>
    /// Takes the first locale, the one the player prefers most. Without a list, or with an empty
    /// one, it is English with no region; a locale without a country also gives an empty region.
    /// </summary>
    static unsafe (string Language, string Region) Preferred()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return ("en", "");
        var found = count == 0 ? ("en", "") : (Text(locales[0]->language) ?? "en", Text(locales[0]->country) ?? "");
        // The list belongs to the caller and must be freed, but only after Text has copied the
        // strings out of it.
        SDL_free(locales);
        return found;
    }

    static unsafe string? Text(byte* utf8) => Marshal.PtrToStringUTF8((nint)utf8);
}
