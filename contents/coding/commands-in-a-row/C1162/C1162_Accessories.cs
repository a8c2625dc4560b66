using Accessory = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_Accessory;

namespace Tovana.Contents.Coding.C1162;

/// <summary>What singers have on their heads, beside their hair.</summary>
internal static class C1162_Accessories
{
    private static Picture Beanie => field ??= Picture.Draw("beanie", 230, 170, static p =>
    {
        var wool = Color.Rgb(0xF2893D);
        p.Fill(Shape.Circle(new(0, 66), 18), wool.Lighter(0.5f));
        p.Fill(Shape.Draw(static o => o.Move(-98, -44).Curve(-96, 66, 0, 62).Curve(96, 66, 98, -44).Close()), wool);
        p.Solid(Craft.Box(0, -50, 214, 44, 18), wool.Lighter(0.25f), 6);
        for (var x = -88; x <= 88; x += 22)
            p.Fill(Craft.Box(x, -50, 5, 34, 2), wool);
    });

    private static Picture BucketHat => field ??= Picture.Draw("bucket hat", 280, 150, static p =>
    {
        var cloth = Color.Rgb(0x3FB0A5);
        p.Fill(Shape.Rounded(18, new(-84, -30), new(-68, 62), new(68, 62), new(84, -30)), cloth);
        p.Fill(Craft.Box(0, -18, 168, 20), cloth.Lighter(0.55f));
        p.Fill(Shape.Rounded(14, new(-88, -26), new(88, -26), new(132, -68), new(-132, -68)), cloth.Darker(0.15f));
    });

    /// <summary>With two ears on springs.</summary>
    private static Picture Hairband => field ??= Picture.Draw("hairband", 230, 150, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-98, -62).Curve(-80, 18, 0, 18).Curve(80, 18, 98, -62)), Colors.Purple, 16);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 44, 8).Line(side * 52, 34)), Colors.Purple, 7);
            p.Draw(Things.Piece(Form.Star, Colors.Yellow, 60), Rect.Around(new(side * 56, 46), new(56)));
        }
    });

    private static Picture Earrings => field ??= Rings(96);

    /// <summary>Close together, since there is no head between them.</summary>
    private static Picture EarringsAlone => field ??= Rings(32);

    /// <summary>As a picture on a block.</summary>
    public static Picture Icon(Accessory accessory) => accessory switch
    {
        Accessory.Beanie => Beanie,
        Accessory.BucketHat => BucketHat,
        Accessory.Hairband => Hairband,
        Accessory.Sunglasses => Pictures.Get("sunglasses"),
        Accessory.Goggles => Pictures.Get("goggles"),
        _ => EarringsAlone,
    };

    public static void PutOn(Skeleton singer, Accessory accessory)
    {
        switch (accessory)
        {
            case Accessory.Sunglasses or Accessory.Goggles:
                singer.Put(Fit.Eyes, Icon(accessory), 150);
                break;
            case Accessory.Earrings:
                singer.Put(Fit.Eyes, Earrings, 80, new(0, -36));
                break;
            case Accessory.Hairband:
                singer.Put(Fit.Eyes, Hairband, 150, new(0, 84));
                break;
            default:
                singer.Wear(Icon(accessory));
                break;
        }
    }

    private static Picture Rings(float side) => Picture.Draw($"golden rings {side}", (side + 26) * 2, 80, p =>
    {
        foreach (var x in new[] { -side, side })
            p.Stroke(Shape.Circle(new(x, 0), 20), Things.Gold, 9);
    });
}
