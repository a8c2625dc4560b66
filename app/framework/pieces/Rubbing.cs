using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A thing that the child rubs to and fro, with its finger or with a tool. What counts is the way over the thing: a slow finger needs as many
/// strokes as a quick one. Fog may fill the picture, so the hand that holds the screen rests on it, too.
/// </summary>
public sealed class Rubbing : Component, IKnowsNextMoves, IMakesWay
{
    private const float Grain = 12, Quick = 5;
    private const int StrokesToShow = 4;

    private DragObject? _tool;
    private Vector2 _tip;
    private Vector3 _last;
    private float _way, _stroke;

    /// <summary>To which side this finger goes: 1 or -1, and 0 before it has set out.</summary>
    private int _side;

    /// <summary>Whether each quick stroke to a side counts, however short it is.</summary>
    public bool countsStrokes;

    /// <summary>Whether strokes go up and down, and are as long as the thing is high.</summary>
    public bool isUpright;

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
            // A slow finger has come a little way before one hears of it.
            rubbing._last = rubbing.PlaceOf(pointer, isStart: !rubbing.countsStrokes);
            rubbing._side = 0;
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
        var end = isUpright ? new Vector3(area.Center.X, stroke % 2 == 0 ? area.Top : area.Bottom, 0) : new Vector3(stroke % 2 == 0 ? area.Left : area.Right, area.Center.Y, 0);
        return end + held;
    }

    private Vector3 PlaceOf(PointerEvent pointer, bool isStart) => _tool is not null ? _tool.Node.ToWorld(new Vector3(_tip, 0)) : isStart ? pointer.PressWorldPosition : pointer.WorldPosition;

    /// <summary>The first quick move to a side is one, and each quick move back.</summary>
    private bool IsNewStroke(float way)
    {
        if (MathF.Abs(way) <= Quick || MathF.Sign(way) == _side)
            return false;
        _side = MathF.Sign(way);
        return true;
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
        if (countsStrokes ? !IsNewStroke(place.X - from.X) : inside == 0)
            return;
        // Before that it may not have been as wide yet: things pop up out of nothing.
        if (_stroke == 0)
            _stroke = isUpright ? Area.Bounds.Height : Area.Bounds.Width;
        _way += countsStrokes ? _stroke : way * inside / grains;
        IsFinished = _way >= _stroke * Goal;
        Rubbed?.Invoke();
        if (IsFinished)
            Finished?.Invoke();
    }
}
