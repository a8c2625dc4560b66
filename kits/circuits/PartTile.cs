namespace Tovana.Modules.Circuits;

/// <summary>Cards with parts of a circuit that the child takes in hand, and the places where they are missing.</summary>
public static class PartTile
{
    /// <summary>How wide a card is.</summary>
    public const float Size = 150;

    private const float Inner = 108, Edge = 10;

    public static Picture Of(Picture part, Color color) => part.OnCard(color, Size, Size);

    /// <summary>One sees the shadow of the part that belongs there.</summary>
    public static Picture PlaceFor(Picture part, Color color)
    {
        var shadow = part.Silhouette(Color.Rgb(0x9FB4C8));
        return Picture.Draw($"place for {part.Name} {color}", Size + Edge, Size + Edge, p =>
        {
            p.Fill(Craft.Box(0, 0, Size + 4, Size + 4, 28), Color.Rgb(0xF4FAFF));
            p.Stroke(Craft.Box(0, 0, Size - 6, Size - 6, 22), color, 7);
            p.Draw(shadow, Rect.Around(default, shadow.Size * Inner / MathF.Max(shadow.Size.X, shadow.Size.Y)));
        });
    }
}
