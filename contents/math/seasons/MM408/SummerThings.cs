using static Tovana.Contents.Math.MM408.EMM408_ObjectType;

namespace Tovana.Contents.Math.MM408;

/// <summary>What cools friends on a hot day.</summary>
internal static class SummerThings
{
    /// <summary>In the pool nobody lets an ice cream get wet.</summary>
    private const string AboveWater = "hold_on";

    private static readonly Picture s_handFan = Picture.Draw("hand fan", 200, 230, static p =>
    {
        p.Fill(Shape.Box(new(-10, -112, 20, 100), 9), Colors.Wood);
        p.Fill(Shape.Circle(new(0, 20), 88), Colors.Blue);
        p.Fill(Shape.Circle(new(0, 20), 74), Colors.Blue.Lighter(0.55f));
        p.Draw(Pictures.Get("sunflower"), Rect.Around(new(0, 22), new(96)));
    });

    public static IReadOnlyList<FriendItem> All { get; } =
    [
        new((int)Pan, s_handFan, 130, static (friend, _) => friend.Hold(s_handFan, 130)) { Touch = "greeting", IdleInWater = AboveWater },
        new((int)WindFan, Pictures.Get("folding hand fan"), 130, static (friend, _) => friend.Hold(Pictures.Get("folding hand fan"), 130)) { Touch = "smile", IdleInWater = AboveWater },
        new((int)Sunglasses, Pictures.Get("sunglasses"), 96, static (friend, _) => friend.Put(Fit.Eyes, Pictures.Get("sunglasses"), 130)) { Touch = "smile" },
        new((int)IceCream, Pictures.Get("soft ice cream"), 130, static (friend, _) => friend.Hold(Pictures.Get("soft ice cream"), 120)) { Touch = "eat", IdleInWater = AboveWater },
        new((int)WaterGun, Things.WaterSquirter, 130, static (friend, _) => friend.Hold(Things.WaterSquirter, 110)) { Touch = "greeting", IdleInWater = AboveWater },
    ];

    public static FriendItem Get(EMM408_ObjectType type) => All.First(item => item.Type == (int)type);
}
