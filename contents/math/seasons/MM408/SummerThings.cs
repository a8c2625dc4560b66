using static Tovana.Contents.Math.MM408.EMM408_ObjectType;

namespace Tovana.Contents.Math.MM408;

/// <summary>What cools friends on a hot day.</summary>
internal static class SummerThings
{
    private static readonly Picture s_handFan = Picture.Draw("hand fan", 200, 230, static p =>
    {
        p.Fill(Shape.Box(new(-10, -112, 20, 100), 9), Colors.Wood);
        p.Fill(Shape.Circle(new(0, 20), 88), Colors.Blue);
        p.Fill(Shape.Circle(new(0, 20), 74), Colors.Blue.Lighter(0.55f));
        p.Draw(Pictures.Get("sunflower"), Rect.Around(new(0, 22), new(96)));
    });

    private static readonly Picture s_windFan = Picture.Draw("electric fan", 220, 380, static p =>
    {
        var (frame, blade) = (Colors.Red, Colors.Red.Lighter(0.5f));
        p.Fill(Shape.Ellipse(new(-74, -188, 148, 40)), frame.Darker(0.2f));
        p.Fill(Shape.Box(new(-10, -172, 20, 180), 8), frame.Darker(0.1f));
        p.Fill(Shape.Circle(new(0, 84), 98), Color.White.WithAlpha(0.75f));
        for (var i = 0; i < 3; i++)
            p.At(Matrix3x2.CreateRotation(i * MathF.Tau / 3) * Matrix3x2.CreateTranslation(0, 84), p => p.Fill(Shape.Soft(new(-8, 0), new(-46, 60), new(0, 98), new(44, 60)), blade));
        p.Stroke(Shape.Circle(new(0, 84), 98), frame, 12);
        for (var i = 0; i < 4; i++)
            p.At(Matrix3x2.CreateRotation(i * MathF.PI / 4) * Matrix3x2.CreateTranslation(0, 84), p => p.Fill(Shape.Box(new(-2, -96, 4, 192)), frame.WithAlpha(0.45f)));
        p.Fill(Shape.Circle(new(0, 84), 20), frame);
    });

    public static IReadOnlyList<FriendItem> All { get; } =
    [
        new((int)Pan, s_handFan, 130, static (friend, _) => friend.Hold(s_handFan, 130)) { Touch = "greeting" },
        new((int)WindFan, s_windFan, 210, static (friend, _) => friend.Put(Fit.Behind, s_windFan, 320, new(150, 152))) { Touch = "smile" },
        new((int)Sunglasses, Pictures.Get("sunglasses"), 96, static (friend, _) => friend.Put(Fit.Eyes, Pictures.Get("sunglasses"), 130)) { Touch = "smile" },
        new((int)IceCream, Pictures.Get("soft ice cream"), 130, static (friend, _) => friend.Hold(Pictures.Get("soft ice cream"), 120)) { Touch = "eat" },
        new((int)WaterGun, Things.WaterSquirter, 130, static (friend, _) => friend.Hold(Things.WaterSquirter, 110)) { Touch = "greeting" },
    ];

    public static FriendItem Get(EMM408_ObjectType type) => All.First(item => item.Type == (int)type);
}
