using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A thing that the child rubs to and fro, with its finger or with a tool. What counts is the way over the thing: a slow finger needs as many
/// strokes as a quick one.
/// </summary>
public sealed class Rubbing : Component, IKnowsNextMoves
{
    private const float Grain = 12, LeastStroke = 40;
    private const int StrokesToShow = 4;

    private DragObject? _tool;
    private Vector2 _tip;
    private Vector3 _last;
    private float _way, _stroke;

    /// <summary>Where the finger has come to on its way to one side, and which side that is.</summary>
    private float _edge;
    private int _side;

    /// <summary>Whether each stroke to a side counts, however short it is.</summary>
    public bool countsStrokes;

    /// <summary>Told whenever it has been rubbed a bit.</summary>
    public event Action? Rubbed;

    /// <summary>Told once, after the last stroke.</summary>
    public event Action? Finished;

    /// <summary>How many strokes it needs.</summary>
    public int Goal { get; private set; }

    public int Strokes => _way == 0 ? 0 : Math.Min(Goal, (int)(_way / _stroke));

    /// <summary>From 0 to 1.</summary>
    public float Progress => _way == 0 ? 0 : Math.Min(1, _way / (_stroke * Goal));

    public bool IsFinished { get; private set; }

    private Collider Area => Node.Get<Collider>()!;

    /// <param name="thing">What is rubbed; it has an area.</param>
    /// <param name="strokes">How many strokes it needs, each as long as the thing is wide.</param>
    /// <param name="tool">What rubs it; without a tool, the finger does.</param>
    /// <param name="tip">Where the tool rubs, seen from its place.</param>
    public static Rubbing Add(Node thing, int strokes, DragObject? tool = null, Vector2 tip = default)
    {
        var rubbing = thing.Add<Rubbing>(own => (own.Goal, own._tool, own._tip) = (strokes, tool, tip));
        var source = tool ?? thing.Add<PlavoDragEventObject>();
        source.OnBeginDragEvent += (pointer, _) =>
        {
            rubbing._last = rubbing.PlaceOf(pointer, isStart: true);
            (rubbing._edge, rubbing._side) = (rubbing._last.X, 0);
        };
        source.OnDragEvent += (pointer, _) => rubbing.Rub(rubbing.PlaceOf(pointer, isStart: false));
        return rubbing;
    }

    /// <summary>It has to be rubbed once more.</summary>
    public void StartOver() => (_way, IsFinished) = (0, false);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        IsFinished || !Enabled || Interact.Above(Node) is { CanInteractAndNotInteracting: false } ? []
        : _tool is null ? [new Move.Scrub(Node)]
        : [new Move.Trace([_tool.Node.ExGetSeenMiddle(), .. Enumerable.Range(0, Goal + StrokesToShow).Select(End)])];

    /// <summary>Where a stroke ends, so that the tip of the tool is over the thing.</summary>
    private Vector3 End(int stroke)
    {
        var (area, held) = (Area.Bounds, _tool!.Node.ExGetSeenMiddle() - _tool.Node.ToWorld(new Vector3(_tip, 0)));
        return new Vector3(stroke % 2 == 0 ? area.Left : area.Right, area.Center.Y, 0) + held;
    }

    private Vector3 PlaceOf(PointerEvent pointer, bool isStart) => _tool is not null ? _tool.Node.ToWorld(new Vector3(_tip, 0)) : isStart ? pointer.PressWorldPosition : pointer.WorldPosition;

    /// <summary>The first way to a side, and each way back. A finger that trembles doesn't rub.</summary>
    private bool IsNewStroke(float x)
    {
        var gone = x - _edge;
        var goesOn = gone * _side > 0;
        if (!goesOn && MathF.Abs(gone) < LeastStroke)
            return false;
        (_edge, _side) = (x, MathF.Sign(gone));
        return !goesOn;
    }

    private void Rub(Vector3 place)
    {
        var (from, way) = (_last, Vector3.Distance(_last, place));
        _last = place;
        if (IsFinished || way == 0)
            return;
        // A quick finger is beside the thing each time one hears of it, and has crossed it all the same.
        var grains = (int)(way / Grain) + 1;
        var inside = Enumerable.Range(1, grains).Select(grain => Vector3.Lerp(from, place, grain / (float)grains)).Count(at => Area.Contains(new(at.X, at.Y)));
        if (inside == 0)
            return;
        // Before that it may not have been as wide yet: things pop up out of nothing.
        if (_stroke == 0)
            _stroke = Area.Bounds.Width;
        if (!countsStrokes)
            _way += way * inside / grains;
        else if (IsNewStroke(place.X))
            _way += _stroke;
        else
            return;
        IsFinished = _way >= _stroke * Goal;
        Rubbed?.Invoke();
        if (IsFinished)
            Finished?.Invoke();
    }
}
