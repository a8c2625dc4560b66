namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Lets the child carry blocks from the palette, and back out of the script. Derived controllers know where a block may lie.</summary>
public abstract class BlockController : Component, ICodingController
{
    /// <summary>So near to the left edge of a block one means the place before it, and no longer the frame beside it.</summary>
    private const float Before = 32;

    private const float BringSeconds = 0.4f;

    public PlavoCommandBlockPanel blockPanel = null!;

    /// <summary>Holds the block in the hand.</summary>
    public Node dragParent = null!;

    /// <summary>Whether a block has to be carried: whoever only touches it, and then the script, has done nothing.</summary>
    public bool isOnlyCarried;

    /// <summary>Whether a frame that is taken out leaves its blocks where they lie.</summary>
    public bool leavesInside;

    /// <summary>What the lecture has laid, and what was chosen for it then.</summary>
    private readonly Dictionary<PlavoCommandBlock, int> _given = [];

    private bool _isOpen;

    /// <summary>What the child has touched in the palette last. Whoever then touches the script means the same as whoever carries it there.</summary>
    private Enum? _touched;
    private IReadOnlyList<TouchedLine> _lines = [];

    /// <summary>What the child had done when it put its finger on a free place of a script; null elsewhere.</summary>
    private int? _usesBefore;

    public event Action<PlavoCommandBlock>? OnBlockAddToScript;
    public event Action<PlavoCommandBlock>? OnBlockRemoveFromScript;
    public event Action<PlavoCommandBlock>? OnBlockCreate;
    public event Action<PlavoCommandBlock>? OnBlockDestroy;

    public abstract PlavoCommandBlockContainer RootBlock { get; }

    public PlavoCommandBlockPanel BlockPanel => blockPanel;

    public virtual bool IsReady => RootBlock.IsFilled;

    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            KeepInMind(null);
        }
    }

    /// <summary>All scripts that take blocks.</summary>
    protected virtual IEnumerable<PlavoCommandBlockContainer> Lines => [RootBlock];

    private Interact? Gate => Interact.Above(Node);

    public virtual Vector3 PlaceFor(PlavoCommandBlockContainer line, int index, PlavoCommandBlock block) => line.PlaceOf(index, index < line.Blocks.Count ? Before : block.Width);

    public void Give(params IReadOnlyList<ScriptStep> steps)
    {
        foreach (var step in steps)
        {
            var block = blockPanel.MakeGiven(step, RootBlock.Node);
            Append(block);
            Remember(block);
        }
    }

    public virtual void DestroyBlocks(params IReadOnlyList<PlavoCommandBlock> blocks)
    {
        PlavoCommandBlock[] gone = [.. blocks.Where(static block => !block.IsGiven)];
        foreach (var block in gone)
            OnBlockDestroy?.Invoke(block);
        foreach (var block in gone)
            Replace(block);
        foreach (var block in blocks.Except(gone))
            (block as ISelectableCommandBlock)?.SetNumber(_given[block]);
    }

    public void DestroyAllBlock() => DestroyBlocks([.. RootBlock.AllBlocks]);

    protected override void OnStart()
    {
        blockPanel.Created += Welcome;
        blockPanel.SetupSampleBlocks();
        _isOpen = true;
        foreach (var block in _given.Keys)
            Welcome(block);
        _lines = [.. Lines.Select(line =>
        {
            line.body.Node.Area(line.body.Size);
            return line.body.Node.Add<TouchedLine>(own => own.touched = SendTouched);
        })];
        KeepInMind(null);
    }

    /// <summary>Whoever touches only the script sees what can come there.</summary>
    protected override void OnUpdate()
    {
        if (Game.Input.WentDown())
        {
            var touched = Game.Input.Events?.NodeAt(Game.Input.Position);
            _usesBefore = Gate is { CanInteractAndNotInteracting: true } gate && _lines.Any(line => line.Node == touched) ? gate.Uses : null;
        }
        else if (_usesBefore is { } uses && !Game.Input.IsDown())
        {
            _usesBefore = null;
            if (Gate is not { CanInteractAndNotInteracting: true } gate || gate.Uses != uses)
                return;
            SoundLoader.PlaySfxFromKey(Coding_SoundKey.TilePlaced);
            foreach (var block in blockPanel.Samples)
                block.Node.Pulse();
        }
    }

    /// <summary>The block is about to leave its place, and to move with the finger.</summary>
    protected virtual void Take(PlavoCommandBlock block) { }

    protected virtual void Carry(PlavoCommandBlock block) { }

    /// <summary>Lets a block lie where it was let go. False when it can't lie there: then it goes away.</summary>
    protected abstract bool Lay(PlavoCommandBlock block);

    /// <summary>Lays a block behind all others.</summary>
    protected abstract void Append(PlavoCommandBlock block);

    /// <summary>A block goes away that nobody has thrown away: another one has taken its place.</summary>
    protected static void Replace(PlavoCommandBlock block)
    {
        block.ParentBlock?.Remove(block);
        block.Node.Destroy();
    }

    private void Remember(PlavoCommandBlock block)
    {
        _given.Add(block, (block as ISelectableCommandBlock)?.SelectedNumber ?? 0);
        // Before, nobody hears of it yet.
        if (_isOpen)
            Welcome(block);
        foreach (var inner in (block as PlavoCommandBlockContainer)?.Blocks ?? [])
            Remember(inner);
    }

    private void Welcome(PlavoCommandBlock block)
    {
        block.IsLocked = () => IsLocked;
        block.OnBeginDragEvent += (_, _) => Begin(block);
        block.OnDragEvent += (_, _) => Carry(block);
        block.OnEndDragEvent += (pointer, _) => End(block, pointer);
        block.Tapped += pointer => Touch(block, pointer);
        OnBlockCreate?.Invoke(block);
    }

    private void KeepInMind(Enum? touched)
    {
        _touched = isOnlyCarried ? null : touched;
        foreach (var line in _lines)
            line.Enabled = _touched is not null;
    }

    /// <summary>A frame is touched to lay something into it, and so is what lies in a frame or in one of a few places. A choice opens instead.</summary>
    private void Touch(PlavoCommandBlock block, PointerEvent pointer)
    {
        if (IsLocked)
            return;
        if (block.ParentBlock is null)
            KeepInMind(block.Command);
        else if (_touched is not null && (block is PlavoCommandBlockContainer || (block.ParentBlock is not PlavoCodingScriptArea { exchanges: false } && block is not ISelectableCommandBlock)))
            SendTouched(pointer);
    }

    /// <summary>The block that was touched goes to where the script is touched.</summary>
    private void SendTouched(PointerEvent pointer)
    {
        var block = blockPanel.SampleOf(_touched!);
        Gate?.ClickInteraction();
        Begin(block);
        blockPanel.CreateSampleBlock(block.Command);
        if (Send(block, pointer.WorldPosition))
            return;
        OnBlockDestroy?.Invoke(block);
        block.Node.Destroy();
    }

    private void Begin(PlavoCommandBlock block)
    {
        KeepInMind(null);
        var wasInScript = block.IsTakenOut = block.ParentBlock is not null;
        Take(block);
        if (leavesInside && block is PlavoCommandBlockContainer { ParentBlock: { } script } frame)
            Unwrap(frame, script);
        block.ParentBlock?.Remove(block);
        block.Node.SetParent(dragParent);
        Game.Tweens.Kill(block.Node);
        block.Node.LocalScale = Vector3.One;
        if (wasInScript)
            OnBlockRemoveFromScript?.Invoke(block);
    }

    private static void Unwrap(PlavoCommandBlockContainer frame, PlavoCommandBlockContainer script)
    {
        var place = script.IndexOf(frame);
        foreach (var inner in frame.Blocks.ToArray())
        {
            frame.Remove(inner);
            script.Insert(++place, inner);
        }
        script.Remove(frame);
        script.Arrange(null, null, PlavoCommandBlock.GlideSeconds);
        frame.Arrange(null, null, 0);
    }

    private void End(PlavoCommandBlock block, PointerEvent pointer)
    {
        // The stage may have gone away with all that it holds.
        if (!IsAlive || !block.IsAlive)
            return;
        if (Lay(block))
        {
            OnBlockAddToScript?.Invoke(block);
            return;
        }
        // The frame in the palette takes nothing: it has to lie in the script first.
        if (!block.IsTakenOut && blockPanel.IsOnFrame(block) && !RootBlock.AllBlocks.Any(static other => other is PlavoCommandBlockContainer))
            SoundLoader.PlayFromKeyIfNonePlaying(Coding_SoundKey.FrameFirst);
        // Whoever has only touched a block in the palette, with a finger that trembles, has thrown nothing away.
        if (block.IsTakenOut || !pointer.IsTap)
            OnBlockDestroy?.Invoke(block);
        else
            KeepInMind(block.Command);
        block.Node.Destroy();
        // What comes from the palette was meant for the script.
        if (!block.IsTakenOut)
            Gate?.Stray();
    }

    /// <summary>Lays a block at a place to which nobody carries it. False when it can't lie there.</summary>
    private bool Send(PlavoCommandBlock block, Vector3 place)
    {
        var from = block.Node.Position;
        block.Node.Position = place;
        if (!Lay(block))
            return false;
        block.Node.Position = from;
        (block.FindRoot() as PlavoCodingScriptArea)?.Arrange(null, null, BringSeconds);
        OnBlockAddToScript?.Invoke(block);
        return true;
    }
}
