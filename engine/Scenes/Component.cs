namespace Tovana.Engine;

/// <summary>
/// An ability of a node. Its hooks run in this order: fields set by the scene, <see cref="OnCreate"/>,
/// <see cref="OnEnable"/>, <see cref="OnStart"/>, the hooks of each frame, <see cref="OnDisable"/>, <see cref="OnDestroy"/>.
/// </summary>
public abstract class Component : ILiving
{
    private Node? _node;
    private Lifetime? _lifetime;
    private bool _enabled = true;
    private bool _isEnding;

    /// <summary>The node that this belongs to.</summary>
    public Node Node => _node is { } node && IsAlive ? node : throw new DestroyedException(GetType().Name);

    public Game Game => Node.Game;

    public bool IsAlive { get; private set; } = true;

    /// <summary>This component's own switch.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            if (_node is { IsActive: true } && IsAlive)
                Activation.Switch(this, value);
        }
    }

    /// <summary>Whether it runs: switched on, on a node that is active in the hierarchy.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Ends with the component; also valid while it was never active.</summary>
    public Lifetime Lifetime => _lifetime ??= new Lifetime();

    internal bool IsAttached => _node is not null;
    internal bool IsCreated { get; private set; }
    internal bool IsStarted { get; private set; }
    internal bool IsDoomed { get; set; }

    /// <summary>How many of its hooks run at this moment, one inside the other.</summary>
    internal int HookDepth { get; private set; }

    internal long Number { get; private set; }
    internal Hooks Hooks { get; private set; } = Hooks.None;

    /// <summary>Destroys the component at the end of the frame; its node stays.</summary>
    public void Destroy() => _node?.Game.Scenes.Doom(this);

    public override string ToString() => _node is { } node ? $"{node.Name} ({GetType().Name})" : GetType().Name;

    /// <summary>Once, inside the call that first makes the node active.</summary>
    protected virtual void OnCreate() { }

    /// <summary>At each activation, in the same call.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Once, before any hook of a frame, when the layout stands.</summary>
    protected virtual void OnStart() { }

    /// <summary>Every frame.</summary>
    protected virtual void OnUpdate() { }

    /// <summary>Every frame, after all that moves has moved.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>At each physics step.</summary>
    protected virtual void OnFixedUpdate() { }

    /// <summary>At each deactivation, in the same call.</summary>
    protected virtual void OnDisable() { }

    /// <summary>Once at the end, if it was ever created.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>The engine's own word of each activation and deactivation: classes of the app can't forget to pass it on.</summary>
    internal virtual void OnSwitched(bool isRunning) { }

    /// <summary>The engine's own word that the component has its node, before any hook runs.</summary>
    internal virtual void OnAttached() { }

    internal void Attach(Node node)
    {
        _node = node;
        Number = node.Game.Scenes.Components.NextNumber();
        Hooks = Hooks.Of(GetType());
        OnAttached();
    }

    internal void Create()
    {
        if (IsCreated || !IsAlive)
            return;
        IsCreated = true;
        Node.Game.Scenes.Components.Add(this);
        Guard(OnCreate);
    }

    internal void SetRunning(bool value)
    {
        if (IsRunning == value || !IsAlive)
            return;
        IsRunning = value;
        if (value && !IsStarted)
            Node.Game.Scenes.Components.AwaitStart(this);
        OnSwitched(value);
        Guard(value ? OnEnable : OnDisable);
    }

    internal void Start()
    {
        if (IsStarted || !IsRunning)
            return;
        IsStarted = true;
        Guard(OnStart);
    }

    internal void Update() => OnUpdate();
    internal void LateUpdate() => OnLateUpdate();
    internal void FixedUpdate() => OnFixedUpdate();

    internal void End()
    {
        // Its own last hook may end the whole scene.
        if (!IsAlive || _isEnding)
            return;
        _isEnding = true;
        SetRunning(false);
        if (IsCreated)
            Guard(OnDestroy);
        if (this is IDisposable disposable)
            Guard(disposable.Dispose);
        var log = Node.Game.Log;
        IsAlive = false;
        _lifetime?.End(log);
    }

    /// <summary>Runs one of its hooks. An error is logged; whoever destroys the component meanwhile has to wait.</summary>
    internal void Guard<T>(T subject, Action<T> hook)
    {
        try
        {
            HookDepth++;
            hook(subject);
        }
        catch (Exception error)
        {
            _node!.Game.Log.Exception(error, ToString());
        }
        finally
        {
            HookDepth--;
        }
    }

    private void Guard(Action hook) => Guard(hook, static hook => hook());
}
