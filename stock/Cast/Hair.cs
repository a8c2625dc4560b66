namespace Tovana.Stock;

/// <summary>Dyes the hair of people whose head is a picture.</summary>
public static class Hair
{
    private const float Width = 360, Height = 420, Neck = 0.15f;

    /// <summary>The head as it looks with this hair, from both sides: <c>outfit.Change("head", Hair.Dyed(look, Colors.Red))</c>.</summary>
    public static IEnumerable<Attachment> Dyed(Look look, Color color)
    {
        var head = new PictureHead(look.Head ?? throw new ArgumentException($"{look.Name} has no hair.", nameof(look)), look with { Hair = color });
        return [head.Skull with { Name = HeadJoint.Skull }, head.Back with { Name = HeadJoint.Back }];
    }

    /// <summary>The same with a second colour in some places, which are seen from the neck.</summary>
    public static IEnumerable<Attachment> Dyed(Look look, Color color, Color second, Shape places) =>
        Dyed(look, color).Zip(Dyed(look, second), (below, above) => BodyParts.Part(below.Name, Width, Height, new(0.5f, Neck), p =>
        {
            var area = Rect.Around(new(0, (0.5f - Neck) * Height), new(Width, Height));
            p.Draw(below.Sprite!.Picture!, area);
            p.Within(places, p => p.Draw(above.Sprite!.Picture!, area));
        }));
}
