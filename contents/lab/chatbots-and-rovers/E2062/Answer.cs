namespace Tovana.Contents.Exp.E2062;

/// <summary>Something that is said in a chat, and how it looks there.</summary>
/// <param name="Line">Its key.</param>
internal sealed record Answer(string Line, params IReadOnlyList<Picture> Looks)
{
    private const float Inner = 0.88f, Largest = 0.8f;

    /// <summary>All its pictures on a card.</summary>
    public Picture ToCard(Color color, float size) => Picture.Draw($"card for {Line} {color} {size}", size + 40, size + 40, p =>
    {
        var card = Things.Card("", color, size, size);
        p.Draw(card, Rect.Around(default, card.Size));
        var step = size * Inner / Looks.Count;
        foreach (var (look, at) in Looks.Zip(Arrange.Row(Looks.Count, step)))
            p.Draw(look, Rect.Around(at, look.Size * (MathF.Min(step, size * Largest) * 0.94f / MathF.Max(look.Size.X, look.Size.Y))));
    });
}
