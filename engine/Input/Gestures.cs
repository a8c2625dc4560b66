namespace Tovana.Engine;

/// <summary>What a hand does, over several frames, put in where the window puts its pointers. Each answers true when it was cancelled.</summary>
public static class Gestures
{
    /// <summary>Touches a point and lets go.</summary>
    public static Task<bool> Tap(this Input input, Vector2 point, int pointer = Input.Mouse, CancellationToken token = default) =>
        input.Hold(point, 0.05f, pointer, token);

    /// <summary>Touches a point for some seconds.</summary>
    public static async Task<bool> Hold(this Input input, Vector2 point, float seconds, int pointer = Input.Mouse, CancellationToken token = default)
    {
        input.Press(pointer, point);
        var isCancelled = await Wait.Seconds(seconds, token);
        input.Release(pointer, point);
        return isCancelled;
    }
}
