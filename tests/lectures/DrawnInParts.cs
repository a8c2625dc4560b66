using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>A frame is drawn only where it differs from the last one. Nobody may see that: this looks on while a lecture is played.</summary>
internal static class DrawnInParts
{
    private const int Width = 480, Height = 270, FramesBetweenLooks = 300;

    /// <summary>Where a picture is cut, Skia rounds single points of soft corners in another way, and shifts the soft edge of a long, nearly level line by up to a fifth of a point.</summary>
    private const int MostDifference = 56, MostPoints = 12;

    /// <summary>What is wrong is one of the run's failures.</summary>
    public static void Watch(LectureRun run) => run.Begins += _ => Look(run).Forget();

    /// <summary>Draws two frames in a row now and then, each on what is left of the one before.</summary>
    private static async Task Look(LectureRun run)
    {
        var game = run.Game;
        using var surface = new BitmapSurface(Width, Height);
        for (var isRight = true; isRight;)
        {
            await Wait.Frames(FramesBetweenLooks);
            game.Screen.Surface = surface;
            // Others who waited for the end of the frame may have changed the scene since it was drawn. What is wrong stays so.
            isRight = await IsRight() || await IsRight();
            game.Screen.Surface = null;
            if (!isRight)
                run.Failures.Add($"{game.Clock.RealTime:0.00} s: what was drawn in parts differs from the whole.");
        }

        async Task<bool> IsRight()
        {
            await Wait.EndOfNextFrame();
            using var seen = surface.Capture();
            using var whole = game.Screen.DrawWhole();
            return IsSame(seen.GetPixels(), whole.GetPixels());
        }
    }

    private static bool IsSame(Pixel[] a, Pixel[] b)
    {
        var points = 0;
        for (var i = 0; i < a.Length; i++)
            if (Math.Abs(a[i].R - b[i].R) > MostDifference || Math.Abs(a[i].G - b[i].G) > MostDifference || Math.Abs(a[i].B - b[i].B) > MostDifference)
                points++;
        return points <= MostPoints;
    }
}
