namespace Tovana.Contents.Math.MN648.Scripts;

/// <summary>A shelf with blocks of one kind, and the pile below from which they come.</summary>
public sealed class MN648_StackBlock : Component
{
    public const int Most = 9;

    private readonly List<LoosePiece> _blocks = [];

    /// <summary>What each block counts.</summary>
    public int number;

    public DropPlace blockArea = null!;

    /// <summary>The uppermost block of the pile: the child carries it to the shelf, and the next one lies there.</summary>
    public LoosePiece quizBlock = null!;

    /// <summary>All that is seen of the pile.</summary>
    public Node pile = null!;

    /// <summary>What lies below the uppermost block.</summary>
    public Node rest = null!;

    public Picture look = null!;
    public Numeral digit = null!;
    public float height;

    /// <summary>How large the shelf is.</summary>
    public Vector2 shelf;

    /// <summary>Whether blocks can be taken off again.</summary>
    public bool isFree;

    public string pickKey = "", dropKey = "";

    /// <summary>Told when the child takes a block, from the pile or from the shelf.</summary>
    public event Action? Taken;

    /// <summary>Told of a new block that has reached its place, and of one that was taken off.</summary>
    public event Action<bool>? Changed;

    /// <summary>How many belong here; on a free shelf as many as fit.</summary>
    public int Target { get; set; } = Most;

    /// <summary>How many there are, with the one that still glides into its place.</summary>
    public int Count { get; private set; }

    public int Value => Count * number;

    public bool IsFull => Count >= Target;

    /// <summary>Whether all lie in their places, too.</summary>
    public bool IsBuilt => _blocks.Count >= Target;

    public void Lock()
    {
        pile.IsSwitchedOn = false;
        foreach (var block in _blocks)
            block.Enabled = false;
    }

    protected override void OnCreate()
    {
        blockArea.Takes = piece => piece == quizBlock && !IsFull;
        blockArea.Spot = _ => SpotOf(Count);
        quizBlock.OnBeginDragEvent += (_, _) => Take();
        quizBlock.Dropped += drop =>
        {
            if (drop.IsRight)
                Count++;
        };
        quizBlock.Settled += Stack;
    }

    /// <summary>While the child carries a block, nothing else is offered.</summary>
    protected override void OnUpdate()
    {
        rest.IsSwitchedOn = Interact.Above(Node) is not { IsInteracting: true };
        // It may still glide home.
        quizBlock.Node.IsSwitchedOn = rest.IsSwitchedOn || quizBlock.IsDragging || quizBlock.Node.LocalPosition != quizBlock.Home;
    }

    /// <summary>Plates lie one on the other, rods stand side by side, and cubes in rows of three.</summary>
    private Vector2 SpotOf(int block) => number switch
    {
        100 => new Vector2(-50, -25) + (new Vector2(100, 50) * block / System.Math.Max(3, Target - 1)),
        10 => new((block - 4) * 43, 0),
        _ => new(((block % 3) - 1) * 62, ((block / 3) - 1) * 62),
    };

    /// <summary>A block stays on the shelf, and the one that the child carried is back on the pile.</summary>
    private void Stack()
    {
        SoundLoader.PlaySfxFromKey(dropKey);
        var block = new Node("block", Node) { LocalPosition = new(SpotOf(_blocks.Count), 0) };
        block.Picture(look, default, height, order: 10 + _blocks.Count);
        Node.Effect(Particles.Twinkle, order: 60).PlayOnce(block.Position);
        quizBlock.Leave();
        quizBlock.Node.LocalPosition = quizBlock.Home;
        quizBlock.Node.PopUp();
        if (_blocks.Count > 0)
            _blocks[^1].Enabled = false;
        // Whoever pulls at one of the others takes the last one.
        block.Area(shelf, -SpotOf(_blocks.Count));
        var piece = block.Add<LoosePiece>();
        piece.Enabled = isFree;
        piece.KeepHome();
        piece.OnBeginDragEvent += (_, _) => Take();
        piece.Dropped += drop =>
        {
            if (drop.Place is null)
                TakeOff(piece);
        };
        _blocks.Add(piece);
        pile.IsSwitchedOn = !IsFull;
        Changed?.Invoke(true);
    }

    private void Take()
    {
        SoundLoader.PlaySfxFromKey(pickKey);
        Taken?.Invoke();
    }

    private void TakeOff(LoosePiece block)
    {
        _blocks.Remove(block);
        block.Node.Destroy();
        if (_blocks.Count > 0)
            _blocks[^1].Enabled = true;
        Count--;
        Changed?.Invoke(false);
        pile.IsSwitchedOn = true;
    }
}
