namespace Tovana.Contents.Exp;

/// <summary>A cushion of air, folded up until it is filled.</summary>
public sealed class Airbag : Component
{
    private const float Folded = 0.62f, FillSeconds = 0.5f, EmptySeconds = 1.4f;
    private const int Before = 20, Behind = -1;

    private static readonly Color s_cloth = Color.Rgb(0xFFF1D2), s_seam = Color.Rgb(0xE7B866);

    private SpriteRenderer _look = null!;
    private int _order;

    public bool IsFull { get; private set; }

    /// <summary>Puts a folded one here, which can be touched.</summary>
    /// <param name="order">Where it lies as soon as it is full. Until then it lies before everything.</param>
    internal static Airbag Add(Node parent, Vector2 at, float radius, int order)
    {
        var look = parent.Picture(s_folded, at, radius * 2, Before);
        look.Node.LocalScale *= Folded;
        look.Node.Area(look.Sprite!.Size);
        return look.Node.Add<Airbag>(bag => (bag._look, bag._order) = (look, order));
    }

    /// <summary>Air streams in.</summary>
    public void Fill()
    {
        IsFull = true;
        Show(Look);
        _look.SortingOrder = _order;
        Node.ScaleTo(Node.LocalScale / Folded, FillSeconds).Ease(Ease.OutBack);
    }

    /// <summary>The air goes out softly.</summary>
    public void Empty()
    {
        IsFull = false;
        Node.ScaleTo(0, EmptySeconds).Ease(Ease.InOutSine);
    }

    /// <summary>It bangs, and only a rag is left.</summary>
    public void Burst()
    {
        IsFull = false;
        Show(s_rag);
        _look.SortingOrder = Behind;
        Particles.Puff.PlayAt(Node.Position);
        Node.PunchScale(0.3f);
    }

    private void Show(Picture look) => _look.Sprite = new Sprite(look) { PixelsPerUnit = _look.Sprite!.PixelsPerUnit };

    /// <summary>A full one.</summary>
    internal static Picture Look { get; } = Picture.Draw("airbag", 220, 220, static p =>
    {
        var ball = Shape.Circle(104);
        p.Stroke(ball, s_seam.Darker(0.2f), 6);
        p.Fill(ball, s_cloth);
        p.Within(ball, static p =>
        {
            p.Fill(Shape.Circle(104).Cut(Shape.Circle(new(-14, 18), 106)), s_seam.WithAlpha(0.5f));
            foreach (var bend in new[] { -62, 62 })
                p.Stroke(Shape.Draw(o => o.Move(0, 110).Curve(bend * 1.3f, 50, bend * 1.3f, -50, 0, -110)), s_seam, 6);
            p.Fill(Shape.Ellipse(Rect.Around(new(-44, 58), new(46, 26))), Color.White.WithAlpha(0.8f));
        });
    });

    /// <summary>As large as a full one, so that it can be touched as well.</summary>
    private static readonly Picture s_folded = Picture.Draw("folded airbag", 220, 220, static p =>
    {
        p.Fill(Shape.Circle(106), Colors.Orange);
        p.Fill(Shape.Circle(92), Color.White);
        p.Solid(Craft.Box(0, 0, 124, 92, 26), s_cloth.Darker(0.06f), 9);
        p.Stroke(Craft.Box(0, 0, 124, 92, 26), s_seam, 6);
        foreach (var y in new[] { -18, 8 })
            p.Stroke(Shape.Draw(o => o.Move(-56, y).Curve(-20, y + 16, 20, y - 8, 56, y + 8)), s_seam, 6);
    });

    private static readonly Picture s_rag = Picture.Draw("burst airbag", 220, 220, static p =>
    {
        var rag = Shape.Rounded(9, new(-70, 30), new(-34, 2), new(-10, 44), new(16, 4), new(60, 34), new(48, -24), new(82, -60), new(20, -52), new(-16, -82), new(-34, -46), new(-84, -50), new(-52, -14));
        p.Solid(rag, Color.Rgb(0xE88E3C), 9);
        p.Fill(rag.Common(rag.Move(-8, 12)), s_cloth);
    });
}
