namespace Tovana.Contents.Math.FairShares;

/// <summary>Says how many there are: a small picture, and the number beside it.</summary>
public sealed class CountCard : Component
{
    private const float Width = 226, Height = 116, Swelling = 1.08f;

    private TextRenderer _number = null!;

    /// <param name="place">The first, second ... one in the upper left corner.</param>
    public static CountCard Add(Node parent, Picture what, int number, int place, Color color, int order = 60)
    {
        var corner = new Node($"place of {what.Name}", parent).Add<AtEdge>(edge => (edge.Side, edge.Distance) = (new(-1, 1), new(130 + (place * (Width + 16)), 85)));
        var card = new Node($"card of {what.Name}", corner.Node).Add<CountCard>();
        card.Node.Picture(Ground(color), default, Height + 24, order);
        card.Node.Picture(what, new(-56, 4), 78 * MathF.Min(1, what.Size.Y / what.Size.X), order + 1);
        card._number = card.Node.Words($"{number}", new(46, 4), 84, Colors.Ink, order + 1);
        return card;
    }

    public void Show(int number)
    {
        _number.Text = $"{number}";
        Node.Pulse(Swelling);
    }

    private static Picture Ground(Color color) => Picture.Draw($"ground of a count in {color}", Width + 24, Height + 24, p =>
    {
        var card = Craft.Box(0, 4, Width, Height, 34);
        p.Lift(card);
        p.Fill(card, color);
        p.Fill(Craft.Box(0, 4, Width - 16, Height - 16, 27), Color.White);
    });
}
