namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>A joint in a picture.</summary>
public sealed class BodyPoint
{
    public float x { get; set; }
    public float y { get; set; }

    public Vector2 ToVector2() => new(x, y);

    /// <summary>The same place where up is up, as on the screen.</summary>
    public Vector2 ToVector2WithInvertedY() => new(x, -y);
}
