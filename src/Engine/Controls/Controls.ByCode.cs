namespace Engine;

/// On-screen controls and scripted players; all of it counts from the next intake on, like the devices.
public sealed partial class Controls
{
    /// An on-screen button goes down.
    public static void Press(string name) => Input.Add(new(InputKind.Press, name));

    /// Ends a `Press` or a `Hold`.
    public static void Release(string name) => Input.Add(new(InputKind.Release, name));

    /// An on-screen stick leans, -1 to 1.
    public static void SetAxis(string name, float value) => Input.Add(new(InputKind.Lean, name, X: value));

    /// Holds the control down as the player's key would.
    public static void Hold(string name) => Input.Add(new(InputKind.Hold, name));

    /// One short press of the player's key.
    public static void Tap(string name)
    {
        Hold(name);
        Release(name);
    }

    /// The player touches the screen; keys, mouse and pad rest.
    public static bool ByTouch => Input.ByTouch;

    /// The key that works it, as the player has chosen.
    public static string KeyOf(string name) => Input.Bindings.KeyOf(name);

    static Input Input => Application.Current.Input;
}
