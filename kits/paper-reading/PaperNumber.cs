namespace Tovana.Modules.PaperReading;

/// <summary>A number that was found in a photo: a frame around it. It can be seen large, too.</summary>
internal sealed class PaperNumber : Component
{
    private const float Margin = 16, Smallest = 100, LargeHeight = 250;
    private const int Order = 60;

    public string Text { get; private set; } = "";

    public static PaperNumber Add(Node photo, string text, Vector2 at, Vector2 size)
    {
        size = Vector2.Max(size + new Vector2(2 * Margin), new(Smallest));
        var look = Picture.Draw($"frame of a number {size}", size.X + 20, size.Y + 20, p => p.Stroke(Craft.Box(0, 0, size.X, size.Y, 20), Colors.Green, 10));
        var node = photo.Picture(look, at, order: Order).Node;
        node.Area(size);
        node.PopUp();
        return node.Add<PaperNumber>(own => own.Text = text);
    }

    /// <summary>Shows it large, on a card over the photo.</summary>
    public Node ShowLarge()
    {
        var card = Node.Parent!.Picture(Things.Card(Text, Colors.Yellow), Vector2.Zero, LargeHeight, Order + 10).Node;
        card.PopUp();
        return card;
    }
}
