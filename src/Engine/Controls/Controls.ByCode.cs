namespace Engine;

/// <summary>On-screen controls and scripted players; all of it counts from the next intake on, like the devices.</summary>
public sealed partial class Controls
{
    /// <summary>An on-screen button goes down.</summary>
    public static void Press(string name) => Input.Add(new(InputKind.Press, name));

    /// <summary>Ends a `Press` or a `Hold`.</summary>
    public static void Release(string name) => Input.Add(new(InputKind.Release, name));

    /// <summary>An on-screen stick leans, -1 to 1.</summary>
    public static void SetAxis(string name, float value) => Input.Add(new(InputKind.Lean, name, X: value));

    /// <summary>Holds the control down as the player's key would.</summary>
    public static void Hold(string name) => Input.Add(new(InputKind.Hold, name));

    /// <summary>One short press of the player's key.</summary>
    public static void Tap(string name)
    {
        Hold(name);
        Release(name);
    }

    /// <summary>What the player used last.</summary>
    public static Device Device => Input.Device;

    /// <summary>The player touches the screen; keys, mouse and pad rest.</summary>
    public static bool ByTouch => Device == Device.Touch;

    /// <summary>The key that works it, as the player has chosen; with a pad in his hands its button.</summary>
    public static string KeyOf(string name) => Input.Bindings.KeyOf(name, Input.Device == Device.Pad);

    static Input Input => Application.Current.Input;
}
