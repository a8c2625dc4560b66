using Tovana.Stock;

namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>Who waits with the child: somebody who stands out from the colour of the next scene.</summary>
internal static class CoverFriends
{
    /// <summary>How far apart two colours must be, in red, green and blue together.</summary>
    private const float LeastDifference = 0.5f;

    private static readonly (SkeletonData Friend, Color Color)[] s_all =
    [
        (Cast.Bimo, Color.Rgb(0x6EC1F2)), (Cast.Vezez, Color.Rgb(0xF58B45)), (Cast.Dozo, Color.Rgb(0x7CC96B)),
        (Cast.Zerodavi, Color.Rgb(0x9B86E0)), (Cast.Vezo, Color.Rgb(0xFFD75E)), (Cast.Vovev, Color.Rgb(0xE9E4F0)),
        (Cast.Rudov, Color.Rgb(0xA56B4E)), (Cast.Dodu, Color.Rgb(0xF2CF9B)), (Cast.Veziz, Color.Rgb(0xFBF7F2)),
    ];

    /// <summary>Not the same as last time.</summary>
    public static SkeletonData Pick(Game game, Color ground, SkeletonData? last) => game.Random.Pick(
        s_all.Where(one => one.Friend != last && Difference(one.Color, ground) >= LeastDifference).Select(static one => one.Friend).ToArray());

    private static float Difference(Color a, Color b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B);
}
