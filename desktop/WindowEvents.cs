using SDL;
using Tovana.Common.Script.Manager.CommonUI;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>Hands the window's events to the game: mouse, fingers, keys, and the wish to close.</summary>
internal sealed unsafe class WindowEvents(Window window, Game game)
{
    private readonly List<SDL_FingerID> _fingers = [];

    public void Take()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Take(e);
        window.OffersKeyboard = game.Input.IsTypingAwaited;
    }

    /// <summary>Lets the window come to the front. May be called on any thread.</summary>
    public static void AskForFront()
    {
        var e = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
        SDL_PushEvent(&e);
    }

    /// <summary>Lets the app end as when its window is closed. May be called on any thread.</summary>
    public static void AskForEnd()
    {
        var e = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&e);
    }

    /// <summary>Sleeps until something happens to the window, and hands it on.</summary>
    public void Await()
    {
        SDL_WaitEvent(null);
        Take();
    }

    /// <summary>Sleeps for some seconds, or until something happens to the window.</summary>
    public static void Await(double seconds) => SDL_WaitEventTimeout(null, (int)Math.Ceiling(seconds * 1000));

    private void Take(in SDL_Event e)
    {
        var input = game.Input;
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                game.Quit();
                break;
            case SDL_EventType.SDL_EVENT_USER:
                window.Raise();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                game.Notices.SetFocus(e.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                window.Surface.Forget();
                game.Notices.SetHidden(window.IsHidden);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED:
                game.Notices.SetHidden(window.IsHidden);
                break;
            // A finger also moves the mouse; the game makes that of fingers itself.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                input.Move(Input.Mouse, FromMouse(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.which != SDL_TOUCH_MOUSEID:
                input.Press(Input.Mouse, FromMouse(e.button.x, e.button.y), ToButton(e.button.Button));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.which != SDL_TOUCH_MOUSEID:
                input.Release(Input.Mouse, FromMouse(e.button.x, e.button.y), ToButton(e.button.Button));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.Scroll(FromMouse(e.wheel.mouse_x, e.wheel.mouse_y), new Vector2(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                input.Press(NumberOf(e.tfinger.fingerID), FromFinger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                input.Move(NumberOf(e.tfinger.fingerID), FromFinger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                var finger = NumberOf(e.tfinger.fingerID);
                input.Release(finger, FromFinger(e.tfinger));
                _fingers[finger] = default;
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.Compose("");
                input.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                input.Compose(e.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.key == SDL_Keycode.SDLK_BACKSPACE:
                input.Type("\b");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !e.key.repeat:
                // Where there is no other step back, the key leads out of full screen.
                if (e.key.key == SDL_Keycode.SDLK_F11 || (e.key.key == SDL_Keycode.SDLK_ESCAPE && window.IsFullScreen && !StepBack.IsPossible))
                    window.IsFullScreen = !window.IsFullScreen;
                else
                    input.Press(ToKey(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                input.Release(ToKey(e.key.key));
                break;
        }
    }

    private Vector2 FromMouse(float x, float y) =>
        game.Screen.FromWindow(new Vector2(x, y) * window.PixelDensity, window.PixelSize);

    private Vector2 FromFinger(in SDL_TouchFingerEvent finger) =>
        game.Screen.FromWindow(new Vector2(finger.x, finger.y) * window.PixelSize, window.PixelSize);

    /// <summary>The lowest number that no other finger has.</summary>
    private int NumberOf(SDL_FingerID id)
    {
        var number = _fingers.IndexOf(id);
        if (number >= 0)
            return number;
        number = _fingers.IndexOf(default);
        if (number < 0)
        {
            _fingers.Add(id);
            return _fingers.Count - 1;
        }
        _fingers[number] = id;
        return number;
    }

    private static PointerButton ToButton(SDLButton button) => button switch
    {
        SDLButton.SDL_BUTTON_RIGHT => PointerButton.Right,
        SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
        _ => PointerButton.Left,
    };

    private static Key ToKey(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_LCTRL => Key.LeftControl,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_B => Key.B,
        SDL_Keycode.SDLK_F1 => Key.F1,
        SDL_Keycode.SDLK_F11 => Key.F11,
        _ => Key.None,
    };
}
