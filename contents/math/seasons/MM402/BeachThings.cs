using static Tovana.Contents.Math.MM402.EMM402_ObjectType;

namespace Tovana.Contents.Math.MM402;

/// <summary>What friends can have at the sea. With all but the sunshade they can go into the water.</summary>
internal static class BeachThings
{
    private static readonly Color s_glass = Color.Rgb(0x9BE4FF), s_sand = Color.Rgb(0xE8C887);

    private static readonly Picture s_board = Picture.Draw("surfboard", 110, 330, static p =>
    {
        var board = Shape.Soft(new(0, 190), new(70, 90), new(56, -130), new(20, -180), new(-20, -180), new(-56, -130), new(-70, 90));
        p.Fill(board, Colors.Orange);
        p.Within(board, static p =>
        {
            p.Fill(Shape.Box(new(-60, 20, 120, 34)), Color.White);
            p.Fill(Shape.Box(new(-60, -30, 120, 34)), Colors.Blue);
        });
        p.Fill(Shape.Box(new(-3, -150, 6, 300), 3), Color.White.WithAlpha(0.6f));
    });

    /// <summary>The same board on the water, with somebody's feet on it.</summary>
    private static readonly Picture s_boardOnWater = Picture.Draw("surfboard on the water", 400, 70, static p =>
    {
        p.Fill(Shape.Ellipse(new(-190, -34, 380, 40)), Color.White.WithAlpha(0.55f));
        var board = Shape.Soft(new(-190, 10), new(-120, 30), new(130, 30), new(210, 24), new(130, -22), new(-120, -22));
        p.Fill(board, Colors.Orange);
        p.Within(board, static p => p.Fill(Shape.Box(new(-20, -40, 36, 80)), Colors.Blue));
    });

    private static readonly Picture s_goggles = Picture.Draw("goggles", 230, 90, static p =>
    {
        p.Fill(Shape.Box(new(-108, -10, 216, 20), 10), Colors.Blue.Darker(0.25f));
        p.Fill(Shape.Box(new(-16, -8, 32, 16), 6), Colors.Blue);
        foreach (var x in new[] { -45, 45 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 0), new(84, 72))), Colors.Blue);
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 0), new(62, 50))), s_glass.WithAlpha(0.72f));
            p.Fill(Shape.Ellipse(Rect.Around(new(x - 12, 10), new(18, 12))), Color.White.WithAlpha(0.9f));
        }
    });

    /// <summary>With room around them, so that a finger finds such a small thing on the sand.</summary>
    private static readonly Picture s_lyingGoggles = Picture.Draw("goggles on the sand", 230, 150, static p => p.Draw(s_goggles, Rect.Around(new(0, -30), new(230, 90))));

    private static readonly Picture s_parasol = Picture.Draw("sunshade", 420, 470, static p =>
    {
        p.Fill(Shape.Ellipse(new(-70, -232, 140, 34)), s_sand);
        p.Fill(Shape.Box(new(-7, -220, 14, 400), 6), Color.Rgb(0xF4EFE6));
        var roof = Shape.Draw(static o => o.Move(-200, 70).Curve(-170, 225, 0, 225).Curve(170, 225, 200, 70).Curve(150, 96, 100, 70).Curve(50, 96, 0, 70).Curve(-50, 96, -100, 70).Curve(-150, 96, -200, 70).Close());
        p.Fill(roof, Colors.Yellow);
        p.Within(roof, static p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(0, 228).Curve(-110, 180, -100, 40).Line(-210, 40).Curve(-150, 200, 0, 228).Close()), Colors.Red);
            p.Fill(Shape.Draw(static o => o.Move(0, 228).Curve(110, 180, 100, 40).Line(0, 40).Close()), Colors.Red);
        });
        p.Fill(Shape.Circle(new(0, 226), 8), Colors.Red);
    });

    public static IReadOnlyList<FriendItem> All { get; } =
    [
        Ring(LifeGuard, Colors.Red, Colors.Yellow),
        Ring(Tube, Colors.Yellow, Colors.Green),
        new((int)Goggles, s_lyingGoggles, 100, static (friend, _) => friend.Put(Fit.Eyes, s_goggles, 78)) { LetsSwim = true },
        new((int)Board, s_board, 290, static (friend, isInWater) =>
        {
            if (isInWater)
                friend.Put(Fit.Behind, s_boardOnWater, 70, new(10, 2));
            else
                friend.Put(Fit.Behind, s_board, 340, new(118, 172));
        }) { LetsSwim = true, IsBoard = true, IdleInWater = "stay" },
        new((int)Parasol, s_parasol, 260, static (friend, _) => friend.Put(Fit.Behind, s_parasol, 500, new(96, 232))) { Idle = "sit", Touch = "greeting" },
    ];

    public static FriendItem Get(EMM402_ObjectType type) => All.First(item => item.Type == (int)type);

    private static FriendItem Ring(EMM402_ObjectType type, Color color, Color stripes)
    {
        var (whole, front) = (Things.SwimRing(color, stripes), Things.SwimRing(color, stripes, isWorn: true));
        return new((int)type, whole, 130, (friend, isInWater) => friend.Put(Fit.Waist, front, 90, new(0, isInWater ? 56 : 24))) { LetsSwim = true };
    }
}
