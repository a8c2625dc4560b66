namespace Tovana.Engine;

/// <summary>
/// Tells the components of a scene what pointers do to them. Where there are several,
/// the one that was switched on first is at work until it is switched off.
/// </summary>
public sealed class EventSystem : Component
{
    private readonly List<PointerTrack> _tracks = [];

    /// <summary>How far a pressed pointer moves, in units of the screen, before it drags.</summary>
    public int DragThreshold { get; set; } = 10;

    /// <summary>
    /// How far a finger trembles, in units of the screen, that only taps. Where a tap means something a drag begins no sooner; whoever hears both judges by
    /// itself, and is told by <see cref="PointerEvent.IsTap"/>.
    /// </summary>
    public float TapReach { get; set; }

    /// <summary>How far beside a thing a finger may hit nothing, in units of the screen, and still mean it. On canvases fingers have to hit.</summary>
    public float Reach { get; set; }

    /// <summary>The element that was chosen last. A press on anything else clears it.</summary>
    public Node? Selected { get; private set; }

    /// <summary>Chooses an element, or none.</summary>
    public void Select(Node? node)
    {
        if (node == Selected)
            return;
        var before = Selected;
        Selected = node;
        Hearers.Tell<IDeselect, Node?>(before, null, static (hearer, _) => hearer.OnDeselect());
        Hearers.Tell<ISelect, Node?>(node, null, static (hearer, _) => hearer.OnSelect());
    }

    /// <summary>Everything that a pointer touches at a point of the screen, from the front.</summary>
    public IReadOnlyList<PointerHit> HitsAt(Vector2 point) => Game.Input.Hits.All(point);

    /// <summary>What a pointer touches first at a point of the screen, or null.</summary>
    public Node? NodeAt(Vector2 point) => HitsAt(point) is [var first, ..] ? first.Node : null;

    /// <summary>Tells the scene what a pointer did.</summary>
    internal void Hear(in InputRecord record)
    {
        switch (record.Kind)
        {
            case InputKind.Press:
                TrackOf(record.Pointer, record.Button).Press(record.Position);
                break;
            case InputKind.Release:
                TrackOf(record.Pointer, record.Button).Release(record.Position);
                break;
            case InputKind.Move:
                TrackOf(record.Pointer, PointerButton.Left);
                for (var i = 0; i < _tracks.Count; i++)
                    if (_tracks[i].Pointer == record.Pointer)
                        _tracks[i].Move(record.Position, record.Passed);
                break;
            case InputKind.Scroll:
                TrackOf(record.Pointer, PointerButton.Left).Scroll(record.Position, record.Amount);
                break;
        }
    }

    /// <summary>Whether a pointer that is down has pressed nothing that answers here: what it has pressed before this scene came is gone.</summary>
    internal bool IsResting(int pointer) => !_tracks.Exists(track => track.Pointer == pointer && track.IsDown && !track.IsResting);

    /// <summary>Whether a finger that comes down here joins this one on something that makes way, and has room for both.</summary>
    internal bool IsJoined(int pointer, Vector2 place) =>
        IMakesWay.WholeOf(Hearers.FindUpwards<IPointerDown>(Game.Input.Hits.First(place)?.Node)) is { } whole && _tracks.Exists(track => track.Pointer == pointer && track.Presses(whole));

    internal void BeginFrame()
    {
        foreach (var track in _tracks)
            track.BeginFrame();
    }

    internal void EndFrame()
    {
        for (var i = 0; i < _tracks.Count; i++)
            _tracks[i].Refresh();
    }

    internal override void OnSwitched(bool isRunning)
    {
        Game.Input.Set(this, isRunning);
        _tracks.Clear();
        Selected = null;
    }

    private PointerTrack TrackOf(int pointer, PointerButton button)
    {
        var track = _tracks.Find(track => track.Pointer == pointer && track.Button == button);
        if (track is null)
            _tracks.Add(track = new PointerTrack(this, pointer, button));
        return track;
    }
}
