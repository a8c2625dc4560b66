namespace Tovana.Stock;

/// <summary>A fin, a wing or a feeler on its own joint, and how it beats.</summary>
internal sealed record FinPart(string Name, Vector2 Joint, Attachment Look)
{
    /// <summary>How far it turns to both sides, in degrees.</summary>
    public float Turn { get; init; }

    /// <summary>The share of its width and height that it seems to lose when it sweeps towards the child or away.</summary>
    public Vector2 Fold { get; init; }

    /// <summary>By which share of a beat it is late.</summary>
    public float Delay { get; init; }

    public bool IsBehind { get; init; }

    /// <summary>Whether it only shows in the air.</summary>
    public bool IsHidden { get; init; }

    /// <summary>How far it is lifted in the air, in degrees.</summary>
    public float Lifted { get; init; }

    public static FinPart Of(string name, float x, float y, Action<Painter> draw) => new(name, new(x, y), BodyParts.Part(name, 460, 460, new(0.5f, 0.5f), draw));
}
