namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>What magic mirrors are made of, and who looks out of them.</summary>
public static class MirrorLook
{
    private const float Edge = 46, LampEdge = 78, Corner = 90;
    private const int LampsAcross = 9, LampsUp = 6;

    /// <summary>So wide is a figure in a portrait, and so high its head reaches.</summary>
    private const float BustWidth = 520, BustTop = 290;

    /// <summary>That of the glass.</summary>
    public static Vector2 Size { get; } = new(1040, 700);

    public static Picture Glass { get; } = Picture.Draw("mirror glass", Size.X, Size.Y, static p => p.Fill(Craft.Box(0, 0, Size.X, Size.Y, Corner), Color.White));

    /// <summary>Where the face belongs.</summary>
    public static Picture Guide { get; } = Picture.Draw("place of the face", 480, 620, static p =>
    {
        for (var i = 0; i < 24; i++)
        {
            var angle = i * MathF.Tau / 24;
            p.Fill(Shape.Circle(new(MathF.Cos(angle) * 215, MathF.Sin(angle) * 285), 13), Color.White.WithAlpha(0.9f));
        }
    });

    /// <summary>Where the face of a portrait is, for a computer that can't look for it.</summary>
    public static PlavoImageAnalysisData DrawnFace { get; } = PlavoImageAnalysisData.Straight(new(0, -30), 362);

    /// <summary>A golden frame, or one full of lamps.</summary>
    public static Picture Frame(bool hasLamps)
    {
        var edge = hasLamps ? LampEdge : Edge;
        return Picture.Draw($"mirror frame {hasLamps}", Size.X + (2 * edge) + 40, Size.Y + (2 * edge) + 40, p =>
        {
            var frame = Craft.Box(0, 0, Size.X + (2 * edge), Size.Y + (2 * edge), Corner + edge - 6);
            p.Lift(frame);
            p.Solid(frame, hasLamps ? Color.Rgb(0xC4473F) : Things.Gold, 14);
            p.Fill(Craft.Box(0, 0, Size.X + 16, Size.Y + 16, Corner + 6), Things.Gold.Darker(0.2f));
            p.Fill(Craft.Box(0, 0, Size.X, Size.Y, Corner), Color.Rgb(0x4E4A68));
            if (hasLamps)
                Lamps(p);
        });
    }

    /// <summary>Head and shoulders of a friend, as a portrait needs them.</summary>
    public static Picture Bust(SkeletonData who, Mood mood = Mood.Calm)
    {
        var figure = who.ToPicture(dress: skeleton => skeleton.Feel(mood));
        var size = figure.Size * (BustWidth / figure.Size.X);
        return Picture.Draw($"bust of {who.Name} {mood}", 600, 600, p => p.Draw(figure, Rect.Around(new(0, BustTop - (size.Y / 2)), size)));
    }

    /// <summary>Somebody before a wall with rays.</summary>
    public static Picture Portrait(Picture who) => Picture.Draw($"portrait of {who}", Size.X, Size.Y, p =>
    {
        p.Fill(Craft.Box(0, 0, Size.X, Size.Y), Color.Rgb(0x8CC6DD));
        for (var i = 0; i < 12; i += 2)
            p.Fill(Shape.Pie(new(0, -60), 900, i * 30, 30), Color.White.WithAlpha(0.2f));
        p.Draw(who, Rect.Around(new(0, -30), new(600)));
    });

    private static void Lamps(Painter p)
    {
        var (x, y) = ((Size.X + LampEdge) / 2, (Size.Y + LampEdge) / 2);
        for (var i = 0; i < LampsAcross; i++)
            foreach (var side in new[] { -y, y })
                Lamp(new(float.Lerp(-x + Corner, x - Corner, i / (LampsAcross - 1f)), side));
        for (var i = 0; i < LampsUp; i++)
            foreach (var side in new[] { -x, x })
                Lamp(new(side, float.Lerp(-y + Corner, y - Corner, i / (LampsUp - 1f))));

        void Lamp(Vector2 at)
        {
            p.Fill(Shape.Circle(at, 30), Color.Rgb(0xFFE45C, 0.35f));
            p.Fill(Shape.Circle(at, 20), Color.Rgb(0xFFF3B0));
            p.Fill(Shape.Circle(at + new Vector2(-6, 6), 7), Color.White);
        }
    }
}
