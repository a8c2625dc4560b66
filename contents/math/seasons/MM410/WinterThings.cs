using static Tovana.Contents.Math.MM410.EMM410_ObjectType;

namespace Tovana.Contents.Math.MM410;

/// <summary>What friends slide and skate with. Each looks the same in the tray and on them.</summary>
internal static class WinterThings
{
    private static readonly Picture s_skis = Picture.Draw("skis", 330, 70, static p =>
    {
        foreach (var (y, color) in new[] { (12, Colors.Red.Darker(0.15f)), (-12, Colors.Red) })
        {
            p.Fill(Shape.Draw(o => o.Move(-150, y - 8).Line(118, y - 8).Curve(150, y - 6, 158, y + 20).Curve(140, y + 6, 116, y + 6).Line(-150, y + 6).Close()), color);
            p.Fill(Shape.Box(new(-90, y - 3, 150, 4), 2), Color.White.WithAlpha(0.8f));
        }
    });

    private static readonly Picture s_uprightSkis = Picture.Draw("pair of skis", 190, 300, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.At(Matrix3x2.CreateRotation(side * 0.2f) * Matrix3x2.CreateTranslation(side * 14, 0), p =>
            {
                p.Fill(Shape.Draw(static o => o.Move(-17, -140).Line(17, -140).Line(17, 96).Curve(14, 140, 0, 142).Curve(-14, 140, -17, 96).Close()), side < 0 ? Colors.Red.Darker(0.15f) : Colors.Red);
                p.Fill(Shape.Box(new(-4, -116, 8, 190), 4), Color.White.WithAlpha(0.8f));
                p.Fill(Shape.Box(new(-17, -22, 34, 26), 4), Colors.Ink);
            });
    });

    private static readonly Picture s_skates = Picture.Draw("skates", 170, 110, static p =>
    {
        foreach (var x in new[] { -40, 40 })
            p.At(x, 0, static p =>
            {
                p.Fill(Shape.Box(new(-34, -46, 74, 9), 4), Colors.Steel.Darker(0.1f));
                foreach (var post in new[] { -20, 16 })
                    p.Fill(Shape.Box(new(post, -40, 9, 18), 2), Colors.Steel.Darker(0.1f));
                p.Fill(Shape.Draw(static o => o.Move(-28, -24).Line(34, -24).Curve(38, 4, 10, 6).Line(8, 42).Line(-28, 42).Close()), Colors.Blue);
                p.Fill(Shape.Box(new(-31, 32, 42, 15), 7), Color.White);
                for (var y = 0; y < 3; y++)
                    p.Fill(Shape.Box(new(-6, 2 + (y * 10), 16, 4), 2), Color.White);
            });
    });

    private static readonly Picture s_snowball = Picture.Draw("snowball", 110, 110, static p =>
    {
        p.Fill(Shape.Circle(50), Color.Rgb(0xB9D3EA));
        p.Fill(Shape.Circle(new(-3, 5), 44), Color.Rgb(0xE9F3FC));
        p.Fill(Shape.Circle(new(-14, 16), 18), Color.White);
    });

    private static readonly Picture s_iceSleigh = Sleigh("ice sledge", Colors.Blue, Colors.Steel.Darker(0.35f), 8), s_snowSleigh = Sleigh("snow sledge", Colors.Wood, Colors.Red, 13);

    public static IReadOnlyList<FriendItem> All { get; } =
    [
        new((int)Ski, s_uprightSkis, 170, static (friend, _) => friend.Put(Fit.Behind, s_skis, 66, new(6, 4))) { Ride = "stay" },
        new((int)IceSleigh, s_iceSleigh, 110, static (friend, _) => friend.Put(Fit.Before, s_iceSleigh, 130, new(6, 34))) { Idle = "sit", Touch = "greeting", Ride = "sit" },
        new((int)Skate, s_skates, 100, static (friend, _) => friend.Put(Fit.Before, s_skates, 84, new(0, 18))) { Ride = "stay" },
        new((int)SnowSleigh, s_snowSleigh, 110, static (friend, _) => friend.Put(Fit.Before, s_snowSleigh, 130, new(6, 34))) { Idle = "sit", Touch = "greeting", Ride = "sit" },
        new((int)Snowball, s_snowball, 92, static (friend, _) => friend.Hold(s_snowball, 76)) { Touch = "throw" },
    ];

    public static FriendItem Get(EMM410_ObjectType type) => All.First(item => item.Type == (int)type);

    /// <summary>A sledge with sides, so that one sits in it. On the ice it has blades like skates.</summary>
    private static Picture Sleigh(string name, Color body, Color runners, float thickness) => Picture.Draw(name, 330, 150, p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-130, -58).Line(112, -58).Curve(156, -56, 150, -10)), runners, thickness);
        foreach (var x in new[] { -96, 70 })
            p.Fill(Shape.Box(new(x, -56, 14, 30), 3), runners.Darker(0.12f));
        var side = Shape.Draw(static o => o.Move(-140, 34).Curve(-138, -34, -96, -34).Line(80, -34).Curve(124, -30, 146, 54).Curve(110, 20, 60, 22).Line(-90, 22).Curve(-120, 22, -140, 34).Close());
        p.Fill(side, body);
        p.Within(side, p => p.Fill(Shape.Box(new(-160, -10, 320, 12)), Color.White.WithAlpha(0.55f)));
    });
}
