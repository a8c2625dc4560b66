namespace Tovana.Engine;

/// <summary>The loaded scenes, in the order of loading, and the end of whatever is destroyed in them.</summary>
public sealed class SceneList : IDisposable
{
    private readonly Game _game;
    private readonly List<Scene> _scenes = [];
    private readonly List<ILiving> _doomed = [];
    private bool _isOrderStale = true;

    internal SceneList(Game game)
    {
        _game = game;
        Components = new ComponentList();
        Kept = new Scene(game, "Kept", isAwake: true);
        Templates = new Scene(game, "Templates", isAwake: false);
        Active = Create("Main");
    }

    public IReadOnlyList<Scene> All => _scenes;

    /// <summary>Where new nodes without a parent go.</summary>
    public Scene Active { get; set; }

    /// <summary>Holds what survives changes of scene.</summary>
    public Scene Kept { get; }

    /// <summary>Holds what is only copied: nothing here ever wakes.</summary>
    public Scene Templates { get; }

    internal ComponentList Components { get; }

    /// <summary>Makes an empty scene.</summary>
    public Scene Create(string name, bool isAwake = true)
    {
        var scene = new Scene(_game, name, isAwake);
        _scenes.Add(scene);
        return scene;
    }

    /// <summary>
    /// Builds the scene registered under a key and wakes it; the task ends before its start hooks. When the token is cancelled
    /// meanwhile, what was built goes again.
    /// </summary>
    public async Task<Scene> Load(string key, CancellationToken token = default)
    {
        var source = await _game.Assets.Load<SceneSource>(key) ?? throw new KeyNotFoundException($"There is no scene \"{key}\".");
        try
        {
            await Wait.NextFrame(token);
            var before = Active;
            var scene = Active = Create(source.Name, isAwake: false);
            try
            {
                source.Build(scene);
            }
            catch
            {
                Unload(scene);
                throw;
            }
            finally
            {
                if (before.IsLoaded)
                    Active = before;
            }
            foreach (var root in scene.Roots)
                foreach (var setting in root.EmptySettings())
                    _game.Log.Warning($"Scene \"{key}\" left empty: {setting}");
            scene.Wake();
            return scene;
        }
        finally
        {
            _game.Assets.Release(source);
        }
    }

    /// <summary>The first loaded scene of this name, or null.</summary>
    public Scene? Find(string name) => _scenes.Find(scene => scene.Name == name);

    /// <summary>Moves a root node, with all below it, to another scene.</summary>
    public void Move(Node root, Scene scene) => root.MoveToRootOf(scene);

    /// <summary>Makes a node survive changes of scene.</summary>
    public void Keep(Node node) => Move(node, Kept);

    /// <summary>Destroys all nodes of a scene in this call.</summary>
    public void Unload(Scene scene)
    {
        if (!_scenes.Remove(scene))
            return;
        _game.Physics.Forget(scene);
        foreach (var root in scene.RootList.ToArray())
            End(root);
        scene.IsLoaded = false;
        if (Active == scene)
            Active = _scenes.Count > 0 ? _scenes[^1] : Create("Main");
        Components.Sweep();
    }

    public void Dispose()
    {
        foreach (var scene in _scenes.Append(Kept).Append(Templates).ToArray())
        {
            _game.Physics.Forget(scene);
            foreach (var root in scene.RootList.ToArray())
                End(root);
            scene.IsLoaded = false;
        }
    }

    internal void StructureChanged() => _isOrderStale = true;

    /// <summary>Numbers all nodes in the order of the hierarchy, when it changed since the last time.</summary>
    internal void CountOrder()
    {
        if (!_isOrderStale)
            return;
        _isOrderStale = false;
        var index = 0;
        foreach (var scene in _scenes)
            Count(scene.Roots, null, ref index);
        Count(Kept.Roots, null, ref index);
    }

    internal void Doom(Node node)
    {
        if (node.IsDoomed || !node.IsAlive)
            return;
        node.IsDoomed = true;
        _doomed.Add(node);
    }

    internal void Doom(Component component)
    {
        if (component.IsDoomed || !component.IsAlive)
            return;
        component.IsDoomed = true;
        _doomed.Add(component);
    }

    internal void DestroyNow(Node node)
    {
        if (!node.IsAlive)
            return;
        if (IsInHook(node))
        {
            Doom(node);
            return;
        }
        End(node);
        Components.Sweep();
    }

    /// <summary>Destroys what is marked, and what is marked by that.</summary>
    internal void Clean()
    {
        if (_doomed.Count == 0)
            return;
        for (var i = 0; i < _doomed.Count; i++)
        {
            if (_doomed[i] is Node node)
                End(node);
            else if (_doomed[i] is Component { IsAlive: true } component)
                component.Node.Remove(component);
        }
        _doomed.Clear();
        Components.Sweep();
    }

    private static bool IsInHook(Node node)
    {
        foreach (var component in node.Components)
            if (component.HookDepth > 0)
                return true;
        foreach (var child in node.Children)
            if (IsInHook(child))
                return true;
        return false;
    }

    private static void Count(ListView<Node> nodes, SortingGroup? group, ref int index)
    {
        foreach (var node in nodes)
        {
            node.TreeIndex = index++;
            node.Group = node.OwnGroup ?? group;
            Count(node.Children, node.Group, ref index);
        }
    }

    private void End(Node node)
    {
        if (!node.IsAlive)
            return;
        node.End();
        node.Leave();
        StructureChanged();
    }
}
