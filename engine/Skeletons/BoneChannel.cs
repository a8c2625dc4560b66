namespace Tovana.Engine;

/// <summary>What of a bone an animation moves.</summary>
public enum BoneChannel
{
    X,
    Y,
    Turn,
    ScaleX,
    ScaleY,
}
