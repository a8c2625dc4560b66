namespace Tovana.Modules.Speaking;

/// <summary>A few cards in a round button: here the answers can be touched.</summary>
internal static class CardsButton
{
    private const float CardHeight = 98;

    private static readonly (float X, float Lean, Color Color)[] s_cards = [(-30, 14, Colors.Orange), (0, 0, Colors.Green), (30, -14, Colors.Blue)];

    public static Node Add(Node parent, Vector2 at, int order)
    {
        var button = new Node("cards", parent) { LocalPosition = new(at, 0) };
        button.Picture(Things.Card("", Colors.Purple, 150, 150), Vector2.Zero, 182, order);
        foreach (var (i, (x, lean, color)) in s_cards.Index())
            button.Picture(Things.Card("", color, 60, 80), new(x, 4 - (MathF.Abs(x) / 5)), CardHeight, order + 1 + i).Node.LocalAngles = new(0, 0, lean);
        button.Area(new(170));
        return button;
    }
}
