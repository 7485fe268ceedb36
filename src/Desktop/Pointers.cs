/*
 * Passes SDL's mouse and finger events on to Input. The public Take picks them by type; its
 * private overloads treat buttons and fingers. Places are turned into pixels of the window first,
 * then into units of the interface by the window's View. The left button and each finger act as
 * pointers with an id, while the middle and right buttons are reported by name, without a place.
 */
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The mouse, and fingers on a screen.</summary>
sealed class Pointers(Input input, Window window)
{
    const string Left = "MouseLeft", Middle = "MouseMiddle", Right = "MouseRight";

    public static IEnumerable<string> Names => [Left, Middle, Right];

    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                var place = OfMouse(e.motion.x, e.motion.y);
                input.PointerMoved(Input.Mouse, place.X, place.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP: Take(e.button); break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: input.Wheel(e.wheel.y); break;
            // SDL numbers the finger events in a row, so one range covers down, up, motion and
            // cancelled.
            case >= SDL_EventType.SDL_EVENT_FINGER_DOWN and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED: Take(e.tfinger); break;
        }
    }

    void Take(in SDL_MouseButtonEvent mouse)
    {
        var place = OfMouse(mouse.x, mouse.y);
        // Further buttons of a mouse match no case and are ignored.
        switch ((int)mouse.button, (bool)mouse.down)
        {
            case (SDL_BUTTON_LEFT, true): input.PointerDown(Input.Mouse, place.X, place.Y); break;
            case (SDL_BUTTON_LEFT, false): input.PointerUp(Input.Mouse, place.X, place.Y); break;
            case (SDL_BUTTON_MIDDLE, true): input.ButtonDown(Middle); break;
            case (SDL_BUTTON_MIDDLE, false): input.ButtonUp(Middle); break;
            case (SDL_BUTTON_RIGHT, true): input.ButtonDown(Right); break;
            case (SDL_BUTTON_RIGHT, false): input.ButtonUp(Right); break;
        }
    }

    void Take(in SDL_TouchFingerEvent touch)
    {
        var finger = (long)touch.fingerID;
        var (width, height) = window.Pixels;
        // SDL gives a touch as a fraction of the window: 0.5 in a window of 1280 pixels is pixel
        // 640.
        var place = window.View.ToInterface(touch.x * width, touch.y * height);
        switch (touch.type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN: input.PointerDown(finger, place.X, place.Y); break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION: input.PointerMoved(finger, place.X, place.Y); break;
            case SDL_EventType.SDL_EVENT_FINGER_UP: input.PointerUp(finger, place.X, place.Y); break;
            // A cancelled touch was not lifted by the player, so it is lost and not released.
            default: input.PointerLost(finger); break;
        }
    }

    /// <summary>
    /// The mouse comes in window units: at a density of 2, x = 100 is pixel 200.
    /// </summary>
    Vector2 OfMouse(float x, float y) => window.View.ToInterface(x * window.PixelDensity, y * window.PixelDensity);
}
