namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>A joint in a picture.</summary>
public sealed class BodyPoint
{
    public float x { get; set; }
    public float y { get; set; }
}
