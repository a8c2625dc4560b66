namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A mess in the house, and the friend beside it, who makes it again when the child touches it after the cleaning.</summary>
public abstract class MM413_Quiz : Component
{
    /// <summary>Who stands beside it.</summary>
    public SkeletonRenderer character = null!;

    /// <summary>The key of what is said to whoever doesn't know what to do.</summary>
    public string hint = "";

    private const string Messing = "jump";

    public event Action? OnClean;

    /// <summary>Whether the friend is just making it untidy.</summary>
    public bool IsMessingUp => character.State.Current()?.Is(Messing) == true;

    public bool IsCleaned { get; private set; }

    /// <summary>What the hand does here.</summary>
    public virtual Move? Next => Node.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).FirstOrDefault();

    /// <summary>What waits here to be taken in hand.</summary>
    public abstract IEnumerable<Node> Waiting { get; }

    /// <summary>All is untidy again.</summary>
    public void MessUp()
    {
        IsCleaned = false;
        character.State.PlayOnce(Messing);
        Scatter();
    }

    protected abstract void Scatter();

    /// <summary>It swells as long as the child has this in hand: that is where it belongs.</summary>
    protected void SwellFor(DragEventObject piece)
    {
        var swelling = new ScaleGuide([Node], 1.1f);
        piece.OnBeginDragEvent += (_, _) => Swell();
        piece.OnEndDragEvent += (_, _) => swelling.Stop();

        void Swell() => swelling.Start(Swell);
    }

    /// <summary>The friend is glad.</summary>
    protected void Cheer() => character.State.PlayOnce("correct");

    protected void Clean()
    {
        IsCleaned = true;
        OnClean?.Invoke();
    }
}
