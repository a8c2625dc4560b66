namespace Tovana.Contents.Math.Comparing;

/// <summary>
/// Lies on the board until the child puts it somewhere. Whoever takes it out again brings it to the other place, or back to the board; let go
/// anywhere else, it returns to where it was.
/// </summary>
public class BoardPiece : LoosePiece
{
    private DropPlace? _place;
    private Vector3 _spot;

    /// <summary>Where it lies on the board; what was never there has no such place.</summary>
    public Vector2? onBoard;

    /// <summary>Where it lies from the beginning, if not on the board.</summary>
    public DropPlace? start;

    /// <summary>Whether it only came back to its place: nothing has changed.</summary>
    public bool IsBack { get; private set; }

    /// <summary>Told when the child has put it somewhere, or back onto the board.</summary>
    public event Action? Moved;

    /// <summary>Whether its place is on the board now, also while the child has it in hand.</summary>
    public bool IsOnBoard => _place is null && Place is null;

    /// <summary>Whether the child has taken it out of its place and holds it over the board: no place beside that is meant.</summary>
    public bool IsTakenBack => !IsOnBoard && Board.Holds(Node.Position);

    /// <summary>Belongs to this place, without having been brought there.</summary>
    public void Stand(DropPlace place)
    {
        IsBack = true;
        Settle(place);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        OnBeginDragEvent += (_, _) => IsBack = false;
        Dropped += drop =>
        {
            if (!drop.IsRight)
                TurnBack();
        };
        Slipped += _ => TurnBack();
        CameHome += () =>
        {
            if (_place is { } place)
                Stand(place);
        };
        Settled += () =>
        {
            (_place, _spot) = (Place, Node.LocalPosition);
            if (!IsBack)
                Moved?.Invoke();
        };
    }

    protected override float SecondsHome => 0.2f;

    /// <summary>Finds out where it goes now.</summary>
    private void TurnBack()
    {
        if (onBoard is { } home && (_place is null || Board.Holds(Node.Position)))
        {
            _place = null;
            KeepHome(new Vector3(home, 0));
            Moved?.Invoke();
        }
        else if (_place is { } place)
            KeepHome(place.ClosesUp ? place.Node.LocalPosition + new Vector3(place.Spot!(place.Pieces.Count), 0) : _spot);
    }
}
