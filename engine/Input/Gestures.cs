namespace Tovana.Engine;

/// <summary>
/// What a hand does in several frames, put in where the window puts its pointers. Each gesture ends when the scene has heard
/// of its last part, and lets go in any case.
/// </summary>
public static class Gestures
{
    /// <summary>Touches a point and lets go.</summary>
    public static Task Tap(this Input input, Vector2 point, int pointer = Input.Mouse, CancellationToken token = default) =>
        input.Draw([point], pointer: pointer, token: token);

    /// <summary>Keeps touching a point for some seconds.</summary>
    public static async Task Hold(this Input input, Vector2 point, float seconds, int pointer = Input.Mouse, CancellationToken token = default)
    {
        input.Press(pointer, point);
        try
        {
            await Wait.RealSeconds(seconds, token);
        }
        finally
        {
            await LetGo(input, point, pointer);
        }
    }

    /// <summary>Takes what lies at one point to another one.</summary>
    /// <param name="step">How far the pointer moves in a frame.</param>
    public static Task Drag(this Input input, Vector2 from, Vector2 to, float step = 60, int pointer = Input.Mouse, CancellationToken token = default) =>
        input.Draw([from, to], step, pointer, token);

    /// <summary>Moves along a way from its first point to its last, touching all the time.</summary>
    public static async Task Draw(
        this Input input, IReadOnlyList<Vector2> way, float step = 60, int pointer = Input.Mouse, CancellationToken token = default)
    {
        var place = way[0];
        input.Press(pointer, place);
        try
        {
            await Wait.NextFrame(token);
            foreach (var corner in way)
            {
                while (place != corner)
                {
                    var rest = corner - place;
                    place = rest.Length() <= step ? corner : place + (Vector2.Normalize(rest) * step);
                    input.Move(pointer, place);
                    await Wait.NextFrame(token);
                }
            }
        }
        finally
        {
            await LetGo(input, place, pointer);
        }
    }

    private static Task LetGo(Input input, Vector2 point, int pointer)
    {
        input.Release(pointer, point);
        return Wait.NextFrame();
    }
}
