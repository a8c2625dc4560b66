namespace Tovana.Engine;

/// <summary>A picture that a bone carries, and where on it.</summary>
public sealed record Attachment(string Name, Sprite Sprite)
{
    /// <summary>From the bone to the sprite's pivot.</summary>
    public BonePose Place { get; init; } = new(0, 0);
}
