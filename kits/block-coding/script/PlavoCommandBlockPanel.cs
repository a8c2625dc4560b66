using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>The palette: one block of each kind, and a new one whenever the child has taken it.</summary>
public sealed class PlavoCommandBlockPanel : Component
{
    private const float Apart = 26;

    private readonly Dictionary<Enum, (BlockKind Kind, Vector3 Place, PlavoCommandBlock Sample)> _samples = [];

    /// <summary>The kinds of blocks, from left to right, and those that are only given.</summary>
    public IReadOnlyList<BlockKind> kinds = [];

    /// <summary>Told of each new block.</summary>
    public event Action<PlavoCommandBlock>? Created;

    /// <summary>All blocks that the child can take from here.</summary>
    public IEnumerable<PlavoCommandBlock> Samples => _samples.Values.Select(static one => one.Sample);

    public bool Offers(Enum command) => _samples.ContainsKey(command);

    /// <summary>The block that lies here for a command.</summary>
    public PlavoCommandBlock SampleOf(Enum command) => _samples[command].Sample;

    /// <summary>Lays the first blocks side by side.</summary>
    public void SetupSampleBlocks()
    {
        BlockKind[] offered = [.. kinds.Where(static kind => kind.IsInPalette)];
        PlavoCommandBlock[] blocks = [.. offered.Select(kind => kind.Make(Node))];
        var x = -(blocks.Sum(static block => block.Width + Apart) - Apart) / 2;
        foreach (var (kind, block) in offered.Zip(blocks))
        {
            block.Node.LocalPosition = new(x + (block.Width / 2), 0, 0);
            x += block.Width + Apart;
            _samples.Add(kind.Command, (kind, block.Node.LocalPosition, block));
            Welcome(block, kind);
        }
    }

    /// <summary>Whether a block is held over a frame that lies here.</summary>
    internal bool IsOnFrame(PlavoCommandBlock block) => block is not PlavoCommandBlockContainer && Samples.OfType<PlavoCommandBlockContainer>().Any(frame => frame.Rect.Contains(block.Node.Position.AsVector2()));

    /// <summary>Puts a new block where the last one of its kind lay.</summary>
    public PlavoCommandBlock CreateSampleBlock(Enum command)
    {
        var (kind, place, _) = _samples[command];
        var block = kind.Make(Node);
        block.Node.LocalPosition = place;
        block.Node.BlockAppear();
        _samples[command] = (kind, place, block);
        Welcome(block, kind);
        return block;
    }

    /// <summary>A block that the child can't take, with its choice and all that lies in it.</summary>
    internal PlavoCommandBlock MakeGiven(ScriptStep step, Node parent)
    {
        var block = kinds.First(kind => kind.Command.Equals(step.Command)).Make(parent);
        block.IsGiven = true;
        (block as ISelectableCommandBlock)?.SetNumber(step.Choice);
        foreach (var inner in step.Inside)
            ((PlavoCommandBlockContainer)block).Add(MakeGiven(inner, block.Node));
        return block;
    }

    private void Welcome(PlavoCommandBlock block, BlockKind kind)
    {
        block.OnEndDragEvent += Refill;
        Created?.Invoke(block);

        void Refill(PointerEvent pointer, DragEventObject dragged)
        {
            block.OnEndDragEvent -= Refill;
            // It may have gone into a script by itself.
            if (IsAlive && SampleOf(kind.Command) == block)
                CreateSampleBlock(kind.Command);
        }
    }
}
