namespace Tovana.Modules.RobotLessons;

/// <summary>A board with a slot for each card, so that one sees what a robot has learned, and what it still lacks.</summary>
public sealed class SlotBoard : Component
{
    private const float Gap = 12, OpenSeconds = 0.5f;

    private readonly List<SpriteRenderer> _slots = [];
    private int _columns, _rows, _side;
    private Vector2 _step;

    /// <summary>The slot that has opened last: where the next card goes.</summary>
    public Node Free { get; private set; } = null!;

    /// <param name="card">How large a card is.</param>
    /// <param name="first">At which side the first slot is: 1 at the right, -1 at the left.</param>
    public static SlotBoard Add(Node parent, Vector2 at, Vector2 card, int columns, int rows = 1, int order = 8, int first = -1)
    {
        var step = card + new Vector2(Gap);
        var look = parent.Picture(Things.Board((step.X * columns) + (2 * Gap), (step.Y * rows) + (2 * Gap)), at, order: order);
        var board = look.Node.Add<SlotBoard>(board => (board._columns, board._rows, board._side, board._step) = (columns, rows, first, step));
        board.Free = new("free slot", board.Node) { LocalPosition = new(board.Spot(0), 0) };
        board.Free.Area(card);
        for (var i = 0; i < columns * rows; i++)
            board._slots.Add(board.Node.Picture(Things.Slot(card.X, card.Y), board.Spot(i), order: order + 1));
        return board;
    }

    /// <summary>From now on only so many slots are seen: each further one opens when it is asked for.</summary>
    public void Open(int slots)
    {
        foreach (var (i, slot) in _slots.Index())
        {
            if (i < slots && !slot.Node.IsSwitchedOn)
                slot.FadeTo(1, OpenSeconds).From(0);
            slot.Node.IsSwitchedOn = i < slots;
        }
        Free.LocalPosition = new(Spot(Math.Clamp(slots, 1, _slots.Count) - 1), 0);
    }

    /// <summary>Where the first, the second, the third card lies, seen from the board.</summary>
    public Vector2 Spot(int i) => new(_side * (((_columns - 1) / 2f) - (i % _columns)) * _step.X, (((_rows - 1) / 2f) - (i / _columns)) * _step.Y);

    /// <summary>Lets the robot put cards here by itself; the child can't.</summary>
    public DropPlace ForRobot() => Node.Add<DropPlace>(place => (place.Room, place.Takes, place.Spot) = (_columns * _rows, static _ => false, Spot));
}
