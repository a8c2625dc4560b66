namespace Tovana.Engine;

/// <summary>A tree of nodes that is loaded and unloaded as a whole. It is built asleep, linked, and then woken.</summary>
public sealed class Scene
{
    internal Scene(Game game, string name, bool isAwake) => (Game, LoadedName, IsAwake) = (game, name, isAwake);

    public Game Game { get; }

    /// <summary>The scene's name; empty once it was unloaded.</summary>
    public string Name => IsLoaded ? LoadedName : "";

    public bool IsLoaded { get; internal set; } = true;

    /// <summary>Whether the scene's nodes may be active.</summary>
    public bool IsAwake { get; private set; }

    /// <summary>The nodes without a parent, in order.</summary>
    public ListView<Node> Roots => new(RootList);

    internal List<Node> RootList { get; } = [];
    internal string LoadedName { get; }

    /// <summary>Runs the hooks of all that was built: creation first, then enabling.</summary>
    public void Wake()
    {
        IsAwake = true;
        foreach (var root in RootList.ToArray())
            Activation.Refresh(root);
    }

    public override string ToString() => LoadedName;
}
