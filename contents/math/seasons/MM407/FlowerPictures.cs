using static Tovana.Contents.Math.MM407.EMM407_ObjectType;

namespace Tovana.Contents.Math.MM407;

/// <summary>Five flowers that wait for petals, and eleven wreaths of petals: from three to twelve, in many colours.</summary>
internal static class FlowerPictures
{
    private const float Width = 200, Tallest = 290, Crown = 180;

    private static readonly Dictionary<EMM407_ObjectType, (float Height, uint Leaves, uint Heart)> s_flowers = new()
    {
        [Flower01] = (232, 0x3E9B3A, 0xFFB02E),
        [Flower02] = (236, 0x5DB548, 0x9A6238),
        [Flower03] = (126, 0x5DB548, 0xFFD53D),
        [Flower04] = (138, 0x3E9B3A, 0xFF9233),
        [Flower05] = (116, 0x74C465, 0xF58BB4),
    };

    private static readonly Dictionary<EMM407_ObjectType, (int Count, float Width, uint Color)> s_petals = new()
    {
        [Petal01] = (5, 62, 0xFF7FB0),
        [Petal02] = (8, 40, 0x9BD15A),
        [Petal03] = (6, 56, 0xF2524B),
        [Petal04] = (12, 28, 0xFFC02E),
        [Petal05] = (4, 78, 0x8F6BDB),
        [Petal06] = (7, 46, 0xFF9233),
        [Petal07] = (5, 62, 0x4DA3F5),
        [Petal08] = (10, 32, 0xF25C9A),
        [Petal09] = (3, 88, 0xFFD95A),
        [Petal10] = (9, 36, 0xB58BEF),
        [Petal11] = (6, 56, 0x5CCFC0),
    };

    /// <summary>How high a flower's heart is.</summary>
    public static float HeartOf(EMM407_ObjectType flower) => s_flowers[flower].Height;

    /// <summary>A flower in the garden, with or without petals.</summary>
    public static SkeletonData Figure(EMM407_ObjectType flower, EMM407_ObjectType? petals = null) => Rigs.Prop(Flower(flower, petals, HeartOf(flower) + (Crown / 2)), HeartOf(flower) + (Crown / 2));

    /// <summary>A flower by itself, as large as it can be.</summary>
    public static Picture Portrait(EMM407_ObjectType flower) => Flower(flower, null, HeartOf(flower) + 44);

    /// <summary>All flowers in the tray stand on the same ground, so that one sees which are the tall ones.</summary>
    public static Picture InTray(EMM407_ObjectType flower) => Flower(flower, null, Tallest);

    public static bool IsPetal(int objectType) => s_petals.ContainsKey((EMM407_ObjectType)objectType);

    public static Picture Wreath(EMM407_ObjectType petals) => Picture.Draw($"{petals}", Crown, Crown, p => Petals(p, petals));

    private static Picture Flower(EMM407_ObjectType flower, EMM407_ObjectType? petals, float height) => Picture.Draw($"{flower} {petals}", Width, height, p =>
    {
        var ((heart, leaves, color), ground) = (s_flowers[flower], -height / 2);
        var (green, top) = (Color.Rgb(leaves), ground + heart);
        p.Fill(Shape.Box(Rect.FromEdges(-11, ground, 11, top), 8), green);
        foreach (var side in new[] { -1, 1 })
            p.At(Matrix3x2.CreateRotation(side * -0.6f) * Matrix3x2.CreateTranslation(side * 42, ground + 40 + (heart * 0.1f)), p =>
                p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(46, 92))), side < 0 ? green : green.Darker(0.08f)));
        p.At(0, top, p =>
        {
            if (petals is { } wreath)
                Petals(p, wreath);
            p.Fill(Shape.Circle(40), Color.Rgb(color));
            p.Fill(Shape.Circle(new(-11, 12), 12), Color.White.WithAlpha(0.3f));
        });
    });

    private static void Petals(Painter painter, EMM407_ObjectType petals)
    {
        var (count, width, color) = s_petals[petals];
        painter.Petals(count, width, Color.Rgb(color));
    }
}
