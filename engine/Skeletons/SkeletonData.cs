namespace Tovana.Engine;

/// <summary>What all figures of a kind share: bones, slots, skins, events, and the animations in their order.</summary>
public sealed class SkeletonData(string name)
{
    public string Name { get; } = name;
}
