using Tovana.Common.Extensions;

namespace Tovana.Lectures.Tests;

/// <summary>Brings things to places as a child does, also where the robot never would.</summary>
internal static class Carrying
{
    private const float SecondsOfAnAnswer = 2;

    /// <summary>Ends when the lecture has answered.</summary>
    public static void Carry(this Game game, Node thing, Vector3 to)
    {
        game.Input.Drag(OnScreen(thing.ExGetSeenMiddle()), OnScreen(to)).Forget();
        game.Pass(SecondsOfAnAnswer);

        Vector2 OnScreen(Vector3 place) => game.Screen.MainCamera!.WorldToScreen(place);
    }

    public static void Pass(this Game game, float seconds)
    {
        for (var time = 0f; time < seconds; time += 1 / 60f)
            game.Step();
    }
}
