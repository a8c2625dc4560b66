namespace Tovana.Engine;

/// <summary>A thing in a scene: it has a place, a parent, children, and components that give it its abilities.</summary>
public sealed partial class Node : ILiving
{
    private readonly List<Component> _components = [];
    private Lifetime? _lifetime;
    private RoutineList? _routines;
    private bool _isSwitchedOn = true;

    /// <summary>Makes a node below a parent, or at the root of the active scene.</summary>
    public Node(string name = "", Node? parent = null, bool active = true)
        : this(name, parent, parent?.Scene ?? Game.Current.Scenes.Active, active) { }

    internal Node(string name, Node? parent, Scene scene, bool active)
    {
        parent?.ThrowIfDestroyed();
        Game = scene.Game;
        Name = name;
        _isSwitchedOn = active;
        _scene = scene;
        _parent = parent;
        (parent?._children ?? scene.RootList).Add(this);
        Layer = parent?.Layer ?? Layers.Default;
        scene.Game.Scenes.StructureChanged();
        Activation.Refresh(this);
    }

    public Game Game { get; }
    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>The layer that cameras and rays choose by.</summary>
    public int Layer { get; set; }

    public bool IsAlive { get; private set; } = true;

    /// <summary>The node's own switch. Whether it is active also depends on its parents.</summary>
    public bool IsSwitchedOn
    {
        get => _isSwitchedOn;
        set
        {
            ThrowIfDestroyed();
            _isSwitchedOn = value;
            Activation.Refresh(this);
        }
    }

    /// <summary>Whether the node and all its parents are switched on, in a scene that is awake.</summary>
    public bool IsActive { get; internal set; }

    /// <summary>Ends with the node; also valid while it was never active.</summary>
    public Lifetime Lifetime => _lifetime ??= new Lifetime();

    public ListView<Component> Components => new(_components);

    internal RoutineList Routines => _routines ??= new RoutineList(this);

    /// <summary>Marked for destruction: still there for all who ask, but not drawn again.</summary>
    public bool IsDoomed { get; internal set; }

    /// <summary>Adds a component. Its settings are made before its creation hook runs.</summary>
    public T Add<T>(Action<T>? set = null) where T : Component, new()
    {
        var component = new T();
        set?.Invoke(component);
        Attach(component);
        return component;
    }

    /// <summary>The first component of this class or interface, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>The first component of this class, added when there is none.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Destroys the node with all below it at the end of the frame; until then it stays as it is.</summary>
    public void Destroy() => Game.Scenes.Doom(this);

    /// <summary>Destroys the node with all below it in this call; inside one of its own hooks, at the end of the frame.</summary>
    public void DestroyNow() => Game.Scenes.DestroyNow(this);

    /// <summary>Destroys all that is below it in this call, so that it can be filled anew.</summary>
    public void DestroyChildrenNow()
    {
        foreach (var child in _children.ToArray())
            child.DestroyNow();
    }

    public override string ToString() => Name;

    internal void Attach(Component component)
    {
        ThrowIfDestroyed();
        component.Attach(this);
        _components.Add(component);
        if (IsActive)
            Activation.Wake(component);
    }

    internal void Remove(Component component)
    {
        component.End();
        _routines?.Stop(routine => routine.Owner == component);
        _components.Remove(component);
    }

    internal void FallAsleep()
    {
        for (var i = 0; i < _components.Count; i++)
            _components[i].SetRunning(false);
        _routines?.Stop(static _ => true);
    }

    /// <summary>Parents first: hooks of disabling, hooks of destruction, then whatever was tied to the node.</summary>
    internal void End()
    {
        if (!IsAlive)
            return;
        IsDoomed = true;
        IsActive = false;
        FallAsleep();
        for (var i = 0; i < _components.Count; i++)
            _components[i].End();
        _lifetime?.End(Game.Log);
        for (var i = 0; i < _children.Count; i++)
            _children[i].End();
        IsAlive = false;
    }

    private void ThrowIfDestroyed()
    {
        if (!IsAlive)
            throw new DestroyedException(Name);
    }
}
