using Tovana.Common.Extensions;

namespace Tovana.Lectures.Tests;

/// <summary>Touches things and brings them to places as a child does, also where the robot never would.</summary>
internal static class Carrying
{
    private const float SecondsOfATap = 0.3f, SecondsOfAnAnswer = 2;

    public static void Tap(this Game game, Node thing) => game.Tap(thing.Position);

    public static void Tap(this Game game, Vector3 place)
    {
        game.Input.Tap(game.OnScreen(place)).Forget();
        game.Pass(SecondsOfATap);
    }

    /// <summary>Ends when the lecture has answered.</summary>
    public static void Carry(this Game game, Node thing, Vector3 to) => game.Carry(thing.ExGetSeenMiddle(), to);

    public static void Carry(this Game game, Vector3 from, Vector3 to)
    {
        game.Input.Drag(game.OnScreen(from), game.OnScreen(to)).Forget();
        game.Pass(SecondsOfAnAnswer);
    }

    public static void Pass(this Game game, float seconds)
    {
        for (var time = 0f; time < seconds; time += 1f / game.Options.FramesPerSecond)
            game.Step();
    }

    private static Vector2 OnScreen(this Game game, Vector3 place) => game.Screen.MainCamera!.WorldToScreen(place);
}
