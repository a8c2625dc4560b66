namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>A cat on the cat tree. Whoever lets go of it beside all boards finds it on its old one.</summary>
public sealed class MM504Cat : LoosePiece
{
    private DropPlace _board = null!;

    /// <summary>All boards, from below.</summary>
    public DropPlace[] boards = [];

    /// <summary>Told when the child has let go of it, also where it goes back to its old board.</summary>
    public event Action? Moved;

    public SkeletonRenderer Figure => field ??= Node.FindAll<SkeletonRenderer>().First();

    /// <summary>How high it sits: the lowest board is 0.</summary>
    public int Number => Array.IndexOf(boards, _board);

    /// <summary>It sits there from the beginning.</summary>
    public void Sit(int number)
    {
        _board = boards[number];
        Settle(_board);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        CameHome += () => Settle(_board);
        Settled += KeepHome;
        Dropped += drop =>
        {
            if (drop.IsRight)
                _board = Place!;
            Moved?.Invoke();
        };
    }
}
