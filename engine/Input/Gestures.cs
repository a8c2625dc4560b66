namespace Tovana.Engine;

/// <summary>
/// What a hand does in several frames, put in where the window puts its pointers. Each gesture ends when the scene has heard
/// of its last part, lets go in any case, and answers true when it was cancelled.
/// </summary>
public static class Gestures
{
    /// <summary>Touches a point and lets go.</summary>
    public static Task<bool> Tap(this Input input, Vector2 point, int pointer = Input.Mouse, CancellationToken token = default) =>
        input.Draw([point], pointer: pointer, token: token);

    /// <summary>Keeps touching a point for some seconds.</summary>
    public static async Task<bool> Hold(this Input input, Vector2 point, float seconds, int pointer = Input.Mouse, CancellationToken token = default)
    {
        input.Press(pointer, point);
        return await Wait.RealSeconds(seconds, token) | await LetGo(input, point, pointer);
    }

    /// <summary>Takes what lies at one point to another one.</summary>
    /// <param name="step">How far the pointer moves in a frame.</param>
    public static Task<bool> Drag(this Input input, Vector2 from, Vector2 to, float step = 60, int pointer = Input.Mouse, CancellationToken token = default) =>
        input.Draw([from, to], step, pointer, token);

    /// <summary>Moves along a way from its first point to its last, touching all the time.</summary>
    public static async Task<bool> Draw(
        this Input input, IReadOnlyList<Vector2> way, float step = 60, int pointer = Input.Mouse, CancellationToken token = default)
    {
        var place = way[0];
        input.Press(pointer, place);
        var isCancelled = await Wait.NextFrame(token);
        foreach (var corner in way)
        {
            while (place != corner && !isCancelled)
            {
                var rest = corner - place;
                place = rest.Length() <= step ? corner : place + (Vector2.Normalize(rest) * step);
                input.Move(pointer, place);
                isCancelled = await Wait.NextFrame(token);
            }
        }
        return isCancelled | await LetGo(input, place, pointer);
    }

    private static Task<bool> LetGo(Input input, Vector2 point, int pointer)
    {
        input.Release(pointer, point);
        return Wait.NextFrame();
    }
}
