namespace Tovana.Engine;

/// <content>Where the node stands in its scene's tree.</content>
public sealed partial class Node
{
    private readonly List<Node> _children = [];
    private Node? _parent;
    private Scene _scene;

    public Scene Scene => _scene;
    public ListView<Node> Children => new(_children);

    /// <summary>The parent, or null at the root. Setting it keeps the node's place in the world.</summary>
    public Node? Parent
    {
        get => _parent;
        set => SetParent(value);
    }

    /// <summary>The place among the siblings; set -1 for the last one.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            Siblings.Remove(this);
            Siblings.Insert(value < 0 || value > Siblings.Count ? Siblings.Count : value, this);
            Game.Scenes.StructureChanged();
            Rect?.MarkParent();
        }
    }

    internal bool IsInActivePlace => _parent?.IsActive ?? _scene.IsAwake;

    /// <summary>Where the node comes in the order of the hierarchy, as of the last count.</summary>
    internal int TreeIndex { get; set; }

    /// <summary>The group that is drawn as one thing with the node, as of the last count.</summary>
    internal SortingGroup? Group { get; set; }

    /// <summary>The group that begins here.</summary>
    internal SortingGroup? OwnGroup { get; set; }

    private List<Node> Siblings => _parent?._children ?? _scene.RootList;

    /// <summary>Moves the node below another parent, keeping its place in the world or its place below the parent.</summary>
    public void SetParent(Node? parent, bool keepWorldPlace = true)
    {
        ThrowIfDestroyed();
        parent?.ThrowIfDestroyed();
        for (var above = parent; above is not null; above = above._parent)
            if (above == this)
                throw new InvalidOperationException($"\"{Name}\" cannot go below itself.");
        var (position, rotation, scale) = (Position, Rotation, Scale);
        Rect?.MarkParent();
        Siblings.Remove(this);
        _parent = parent;
        if (parent is not null)
            MoveTo(parent._scene);
        Siblings.Add(this);
        Game.Scenes.StructureChanged();
        if (keepWorldPlace)
            SetWorldPlace(position, rotation, scale);
        else
            MarkMoved();
        Rect?.Arrange();
        Rect?.MarkParent();
        Activation.Refresh(this);
    }

    /// <summary>Whether the node is the other one or stands somewhere below it.</summary>
    public bool IsBelow(Node other)
    {
        for (var node = this; node is not null; node = node._parent)
            if (node == other)
                return true;
        return false;
    }

    internal void MoveToRootOf(Scene scene)
    {
        Siblings.Remove(this);
        _parent = null;
        MoveTo(scene);
        Siblings.Add(this);
        Game.Scenes.StructureChanged();
        MarkMoved();
        Activation.Refresh(this);
    }

    /// <summary>Takes the destroyed node out of the tree.</summary>
    internal void Leave() => Siblings.Remove(this);

    private void MoveTo(Scene scene)
    {
        if (_scene == scene)
            return;
        _scene = scene;
        foreach (var child in _children)
            child.MoveTo(scene);
    }
}
