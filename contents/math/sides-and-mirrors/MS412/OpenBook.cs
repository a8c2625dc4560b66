namespace Tovana.Contents.Math.MS412;

/// <summary>A picture book that lies open on the table. One landscape fills both pages.</summary>
public sealed class OpenBook : Component
{
    private const float Width = 1360, Height = 800, Margin = 24, Scale = 0.8f, TurnSeconds = 0.3f;
    private const int Order = 4;

    /// <summary>The right page, and the left one of the next picture, which is on its back.</summary>
    private Node _leaf = null!;
    private Node? _back;

    /// <param name="next">The picture that follows, or null for the last one.</param>
    public static OpenBook Add(Node parent, Vector2 at, Backdrop here, Backdrop? next)
    {
        var node = new Node("book", parent) { LocalPosition = new(at, 0) };
        node.Picture(Cover, default, order: Order - 1);
        if (next is not null)
            AddPage(node, next, 1, Order);
        AddPage(node, here, -1, Order);
        var book = node.Add<OpenBook>();
        book._leaf = AddPage(node, here, 1, Order + 1);
        book._back = next is null ? null : AddPage(node, next, -1, Order + 1);
        return book;
    }

    public async Task TurnPage(CancellationToken token)
    {
        if (_back is null)
            return;
        await Turn(_leaf, 0, 90, Ease.InQuad).Finished(token);
        (_leaf.IsSwitchedOn, _back.IsSwitchedOn) = (false, true);
        await Turn(_back, -90, 0, Ease.OutQuad).Finished(token);
    }

    protected override void OnCreate()
    {
        if (_back is not null)
            _back.IsSwitchedOn = false;
    }

    private static Tween Turn(Node page, float from, float to, Ease ease) =>
        Tween.Between(from, to, TurnSeconds, degrees => page.LocalAngles = new(0, degrees, 0)).Ease(ease).On(page);

    /// <summary>A page hangs where the book is bound.</summary>
    private static Node AddPage(Node book, Backdrop place, int side, int order)
    {
        var page = new Node("page", book);
        page.Picture(Page(place, side), new(side * Width / 4, 0), Height, order);
        return page;
    }

    private static Picture Page(Backdrop place, int side) => Picture.Draw($"page {side} of {place} in {place.Season}", Width / 2, Height, p => p.At(-side * Width / 4, 0, p =>
    {
        var half = Shape.Box(new(side > 0 ? 0 : -Width / 2, -Height / 2, Width / 2, Height));
        p.Fill(half, Color.Rgb(0xFFF8E8));
        p.Within(half, p => p.Within(Craft.Box(0, 0, Width - (2 * Margin), Height - (2 * Margin), 30), p =>
            p.Draw(place.ToPicture(), Rect.Around(Vector2.Zero, new Vector2(Backdrop.Width, Backdrop.Height) * Scale))));
        // Towards the middle the paper bends down.
        for (var shade = 1; shade <= 4; shade++)
            p.Within(half, p => p.Fill(Craft.Box(0, 0, 18 * shade, Height), Colors.Ink.WithAlpha(0.05f)));
    }));

    private static Picture Cover { get; } = Picture.Draw("book cover", Width + 60, Height + 60, static p =>
    {
        var cover = Craft.Box(0, 0, Width + 44, Height + 40, 24);
        p.Lift(cover, 14);
        p.Fill(cover, Color.Rgb(0xB5483E));
        p.Fill(Craft.Box(0, -8, Width + 10, Height + 6, 10), Color.Rgb(0xE6D8BC));
    });
}
