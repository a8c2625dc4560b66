namespace Tovana.Contents.Coding.C1061;

/// <summary>The beards of the salon: white, so that they take every colour, with thin dark hairs that stay. The mouth is their middle.</summary>
internal static class C1061_Beards
{
    /// <summary>Where a figure wears it.</summary>
    public const string Slot = "beard";

    private const float Size = 330;

    private static readonly Color s_hair = Color.Rgb(0x6B5A66);
    private static readonly Shape s_mouth = Shape.Ellipse(new(-34, -20, 68, 38));

    /// <summary>The beard of a style, as a dwarf wears it.</summary>
    /// <param name="style">How it is cut.</param>
    /// <param name="print">What is painted on it.</param>
    public static Attachment Of(C1061_Define.EClothesType style, Picture? print = null) =>
        new($"{style}{print}", new Sprite(Draw(style, Color.White, print))) { Place = new(0, -52) };

    /// <summary>Puts a beard on a figure that keeps it.</summary>
    public static SkeletonRenderer Wear(this SkeletonRenderer figure, Attachment beard)
    {
        figure.Skeleton.SetSkin(new Skin(beard.Name).Set(Slot, beard));
        figure.Skeleton.SetAttachment(Slot, beard.Name);
        return figure;
    }

    /// <summary>The beard as a picture on a button.</summary>
    public static Picture Icon(C1061_Define.EClothesType style) => Draw(style, Color.Rgb(0xF0A45A));

    private static Picture Draw(C1061_Define.EClothesType style, Color color, Picture? print = null)
    {
        var shape = ShapeOf(style).Cut(s_mouth);
        return Picture.Draw($"{style} {color} {print}", Size, Size, p => p.At(0, 90, p =>
        {
            p.Fill(shape, color);
            p.Within(shape, p =>
            {
                if (print is not null)
                    p.Draw(print, Rect.Around(new(0, -60), print.Size * (Size / print.Size.X)));
                Comb(p, style);
            });
            p.Stroke(shape, s_hair, 4);
        }));
    }

    private static Shape ShapeOf(C1061_Define.EClothesType style) => style switch
    {
        // A round one from ear to ear.
        C1061_Define.EClothesType.Mustache01 => Shape.Soft(new(-112, 60), new(-92, 20), new(-40, 34), new(0, 26), new(40, 34), new(92, 20), new(112, 60), new(118, -60), new(60, -130), new(-60, -130), new(-118, -60)),
        // Long, with a point.
        C1061_Define.EClothesType.Mustache02 => Shape.Soft(new(-112, 60), new(-88, 20), new(-40, 36), new(0, 26), new(40, 36), new(88, 20), new(112, 60), new(112, -60), new(50, -170), new(0, -250), new(-50, -170), new(-112, -60)),
        // Two tails.
        C1061_Define.EClothesType.Mustache03 => Shape.Soft(new(-112, 60), new(-88, 20), new(0, 32), new(88, 20), new(112, 60), new(120, -60), new(110, -190), new(70, -240), new(40, -150), new(0, -90), new(-40, -150), new(-70, -240), new(-110, -190), new(-120, -60)),
        // Curls.
        C1061_Define.EClothesType.Mustache04 => new[] { (-98f, 8f), (-100, -46), (-70, -96), (-24, -124), (24, -124), (70, -96), (100, -46), (98, 8), (-46, -20), (46, -20), (0, -70), (-40, 26), (40, 26) }
            .Select(static curl => Shape.Circle(new(curl.Item1, curl.Item2), 38)).Aggregate(static (all, curl) => all.Add(curl)),
        // Cut straight, like a spade.
        C1061_Define.EClothesType.Mustache05 => Shape.Rounded(26, new(-108, 54), new(-84, 22), new(0, 34), new(84, 22), new(108, 54), new(132, -170), new(-132, -170)),
        // A wide moustache and a small tuft.
        _ => Shape.Soft(new(0, 34), new(50, 40), new(96, 10), new(140, 66), new(132, -20), new(60, -26), new(0, 8), new(-60, -26), new(-132, -20), new(-140, 66), new(-96, 10), new(-50, 40))
            .Add(Shape.Soft(new(-34, -26), new(0, -20), new(34, -26), new(26, -86), new(0, -126), new(-26, -86))),
    };

    private static void Comb(Painter p, C1061_Define.EClothesType style)
    {
        if (style == C1061_Define.EClothesType.Mustache04)
        {
            foreach (var (x, y) in new[] { (-98, 8), (-70, -96), (24, -124), (100, -46), (0, -70) })
                p.Stroke(Shape.Draw(o => o.Arc(new(x - 18, y - 18, 36, 36), 30, 250)), s_hair, 4);
            return;
        }
        foreach (var x in new[] { -84, -42, 0, 42, 84 })
            p.Stroke(Shape.Draw(o => o.Move(x, -46).Curve(x * 1.1f, -90, x * 0.8f, -140)), s_hair, 4);
    }
}
