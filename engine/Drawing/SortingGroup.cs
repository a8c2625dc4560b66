namespace Tovana.Engine;

/// <summary>
/// Draws its node and all below it as one thing: nothing else comes between them, and they fade and change their look together.
/// The orders of what is inside count only among themselves.
/// </summary>
public sealed class SortingGroup : Component
{
    public string SortingLayer { get; set; } = SortingLayers.Default;

    /// <summary>The place within the layer, from -32768 to 32767.</summary>
    public int SortingOrder { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>Changes how the whole group looks.</summary>
    public PictureFilter? Filter { get; set; }

    internal SortingGroup? Outer => Node.Parent?.Group;

    internal DrawRank Rank => DrawRank.Of(Node, SortingLayers.KeyOf(SortingLayers.IndexOf(SortingLayer), SortingOrder)) with { Group = Outer };

    /// <summary>How many groups lie around something, with its own.</summary>
    internal static int LevelOf(SortingGroup? group)
    {
        var level = 0;
        for (; group is not null; group = group.Outer)
            level++;
        return level;
    }

    /// <summary>Whether another group is this one or lies in it.</summary>
    internal bool Holds(SortingGroup? other)
    {
        while (other is not null && other != this)
            other = other.Outer;
        return other is not null;
    }

    internal override void OnSwitched(bool isRunning)
    {
        Node.OwnGroup = isRunning ? this : null;
        Game.Scenes.StructureChanged();
    }
}
