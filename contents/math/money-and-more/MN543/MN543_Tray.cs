namespace Tovana.Contents.Math.MN543;

/// <summary>A tray of buns: a row of ten, and some more below it.</summary>
public sealed class MN543_Tray : LoosePiece
{
    public const float Width = 690;

    private const float Height = 176, Cell = 64, InHand = 0.5f, Seconds = 0.2f;
    private const int Ten = 10;

    private readonly List<Node> _row = [], _ones = [];

    public int count;

    /// <summary>Shines around it as long as it can be chosen.</summary>
    public SpriteRenderer spot = null!;

    /// <summary>The ten in their row, and the others.</summary>
    public IReadOnlyList<Node> Row => _row;
    public IReadOnlyList<Node> Ones => _ones;

    /// <param name="at">Where its middle is.</param>
    public static MN543_Tray Add(Node parent, int count, Vector2 at, int order)
    {
        var node = new Node($"tray {count}", parent) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var spot = node.Picture(Things.Halo(Width, Height, 30), Vector2.Zero, order: -1);
        spot.Color = Color.White.WithAlpha(0);
        node.Picture(s_tray, Vector2.Zero);
        node.Area(new(Width, Height + 20));
        var tray = node.Add<MN543_Tray>(own => (own.count, own.spot) = (count, spot));
        for (var i = 0; i < count; i++)
            (i < Ten ? tray._row : tray._ones).Add(node.Picture(s_bun, new(((i % Ten) - 4.5f) * Cell, i < Ten ? 38 : -36), Cell, order: 1).Node);
        return tray;
    }

    /// <summary>Is eaten, bun by bun.</summary>
    /// <param name="way">Where that begins: at the left of the row, at the ones, at the right, or in both rows at once.</param>
    public async Task Empty(int way)
    {
        const float Apart = 0.13f;
        IEnumerable<Node> buns = way switch
        {
            0 => [.. _row, .. _ones],
            1 => [.. _ones, .. _row],
            2 => _row.Concat(_ones).Reverse(),
            _ => _row.Concat(_ones).OrderBy(static bun => bun.LocalPosition.X),
        };
        foreach (var (i, bun) in buns.Index())
        {
            if (i % 3 == 0)
                SoundLoader.PlaySfxFromKey(MN543_SoundKey.munch);
            Staticfunction_Fennik.DisableTween(bun);
            await Wait.Seconds(Apart, Lifetime.Token);
        }
        Staticfunction_Fennik.DisableTween(Node);
    }

    /// <summary>Large enough to see all that lies on it.</summary>
    public void Grow(float size = 1) => Node.ScaleTo(size, Seconds);

    protected override void OnCreate()
    {
        base.OnCreate();
        CameHome += () => Grow();
    }

    /// <summary>In the hand it is smaller, so that one sees where it goes.</summary>
    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        SoundLoader.PlaySfxFromKey(MN543_SoundKey.mo523_03_dragtouch);
        Node.ScaleTo(InHand, Seconds);
    }

    private static readonly Picture s_bun = Picture.Draw("chocolate bun", 100, 100, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -4), new(92, 78))), Color.Rgb(0xE2A15C), 9);
        p.Fill(Shape.Soft(new(-36, 4), new(-22, 30), new(20, 31), new(37, 6), new(22, -6), new(8, 5), new(-8, -8), new(-22, 4)), Color.Rgb(0x6B3A22));
        p.Glint(new(-18, 14, 26, 8), 0.35f);
    });

    private static readonly Picture s_tray = Picture.Draw("tray for buns", Width + 20, Height + 20, static p =>
    {
        p.Solid(Craft.Box(0, 0, Width, Height, 30), Colors.Steel, 10);
        p.Fill(Craft.Box(0, 4, Width - 28, Height - 34, 20), Color.Rgb(0xF4F6FA));
        p.Fill(Craft.Box(0, 38, (Ten * Cell) + 8, Cell + 6, 16), Color.Rgb(0xFFE3B0));
    });
}
