namespace Tovana.Modules.Common.Trovik;

/// <summary>Something that can be touched, right or wrong.</summary>
public sealed class Item : Component
{
    public ItemType type;

    /// <summary>How much larger the area is that can be touched; it needs a box for that.</summary>
    public float customColSizeRate = 1;

    /// <summary>Whether it hovers.</summary>
    public bool floating;

    public enum ItemType
    {
        Correct,
        Incorrect,
    }

    protected override void OnCreate()
    {
        if (Node.Get<BoxCollider>() is { } box)
            box.Size *= customColSizeRate;
        if (floating)
            Trovik_Util_Legacy.DoFloating(Node);
    }
}
