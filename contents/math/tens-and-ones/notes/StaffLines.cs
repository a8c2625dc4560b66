namespace Tovana.Contents.Math.Notes;

/// <summary>The five lines on which notes stand. In the end they wave along with the melody.</summary>
public sealed class StaffLines : Component
{
    private const int Lines = 5, Points = 48;
    private const float Apart = 46, Thickness = 5, Height = 13, WaveLength = 460, WavesInSecond = 0.7f, SecondsToRise = 0.8f;

    private readonly LineRenderer[] _lines = new LineRenderer[Lines];
    private float _width, _time;
    private bool _waves;

    /// <param name="parent">The middle of the staff.</param>
    public static StaffLines Add(Node parent, float width, Color color, int order)
    {
        var node = new Node("staff lines", parent);
        return node.Add<StaffLines>(staff =>
        {
            staff._width = width;
            for (var i = 0; i < Lines; i++)
                staff._lines[i] = new Node("staff line", node) { LocalPosition = new(0, (i - (Lines / 2)) * Apart, 0) }.Add<LineRenderer>(line =>
                    (line.Count, line.FollowsNode, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (Points, true, Thickness, Thickness, color, SortingLayers.Object, order));
        });
    }

    public void Wave() => _waves = true;

    protected override void OnCreate() => Draw();

    protected override void OnUpdate()
    {
        if (!_waves)
            return;
        _time += Game.Clock.Step;
        Draw();
    }

    private void Draw()
    {
        var height = Height * MathF.Min(1, _time / SecondsToRise);
        for (var i = 0; i < Points; i++)
        {
            var x = _width * (((float)i / (Points - 1)) - 0.5f);
            // The ends stay where the board holds them.
            var free = MathF.Cos(MathF.PI * x / _width);
            var y = height * free * MathF.Sin(MathF.Tau * ((x / WaveLength) - (_time * WavesInSecond)));
            foreach (var line in _lines)
                line.SetPoint(i, new(x, y, 0));
        }
    }
}
