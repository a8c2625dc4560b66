namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Lets the road snap to its stops: after a drag, a short flick, or a notch of the wheel.</summary>
internal sealed class HomeMain_EnhancedScroller : Component, IDragBegin, IDrag, IDragEnd, IScroll
{
    private const int MostSamples = 10;
    private const float ThresholdInches = 0.2f;

    private readonly List<float> _samples = [];
    private float _start;
    private int _usualThreshold;

    public HomeMain_Scroller Scroller { get; set; } = null!;

    public void OnDragBegin(PointerEvent pointer)
    {
        _start = pointer.PressWorldPosition.X;
        _samples.Clear();
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_samples.Count == MostSamples)
            _samples.RemoveAt(MostSamples - 1);
        _samples.Insert(0, pointer.WorldPosition.X);
    }

    public void OnDragEnd(PointerEvent pointer) => Go(Stops(pointer.WorldPosition.X - _start, _samples));

    public void OnScroll(PointerEvent pointer)
    {
        var turn = pointer.Scroll.X != 0 ? -pointer.Scroll.X : -pointer.Scroll.Y;
        if (turn != 0)
            Go(MathF.Sign(turn));
    }

    /// <summary>How many stops a drag leads on. One that still moved the same way at its end counts as more, one that came back as less.</summary>
    /// <param name="way">How far the finger went.</param>
    /// <param name="samples">Where it was last, the newest first.</param>
    internal static int Stops(float way, IReadOnlyList<float> samples)
    {
        if (MathF.Abs(way) < 0.01f)
            return 0;
        var last = 0;
        for (var i = 0; i < samples.Count / 2 && last == 0; i++)
            last = MathF.Sign(samples[i] - samples[i + 1]);
        var stops = MathF.Abs(way) / HomeMain_Scroller.CellViewMaxWidth;
        return -MathF.Sign(way) * (int)(last == MathF.Sign(way) ? MathF.Ceiling(stops) : MathF.Floor(stops));
    }

    // A small finger that means a card slips a little: only a longer way moves the road.
    protected override void OnEnable()
    {
        if (Game.Input.Events is { } events)
            (_usualThreshold, events.DragThreshold) = (events.DragThreshold, (int)MathF.Round(Game.Screen.DotsPerInch * ThresholdInches));
    }

    protected override void OnDisable()
    {
        if (Game.Input.Events is { } events && _usualThreshold > 0)
            events.DragThreshold = _usualThreshold;
    }

    private void Go(int stops) => Scroller.JumpToDataIndex(Scroller.RecentJumpToDataIndex + stops, playSfx: true, HomeMain_Scroller.JumpToDataIndexTweenTime);
}
