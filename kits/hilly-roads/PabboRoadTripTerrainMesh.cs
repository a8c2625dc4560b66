namespace Tovana.Modules.RoadTrip.Terrain;

/// <summary>Draws a road and the ground below it.</summary>
public sealed class PabboRoadTripTerrainMesh : Renderer
{
    private const float Bottom = -Screen.Height, Width = 62, Edge = 8, Beyond = 4000;

    private static readonly Color s_ground = Color.Rgb(0x8CCB6B), s_edge = Color.Rgb(0x6BAA50), s_road = Color.Rgb(0x7D8296);

    private Shape _ground = Shape.Box(default), _road = Shape.Box(default);

    public override Rect LocalBounds => _ground.Bounds.Grow(Width);

    internal void Show(Vector2[] line)
    {
        // The level ground goes on to both sides.
        line = [line[0] - new Vector2(Beyond, 0), .. line, line[^1] + new Vector2(Beyond, 0)];
        _ground = Shape.Polygon([.. line, new(line[^1].X, Bottom), new(line[0].X, Bottom)]);
        // What rolls on it touches its upper edge.
        _road = Shape.Draw(outline =>
        {
            outline.Move(line[0].X, line[0].Y - (Width / 2));
            foreach (var place in line.Skip(1))
                outline.Line(place.X, place.Y - (Width / 2));
        });
    }

    protected override void Draw(Painter painter)
    {
        painter.Fill(_ground, s_ground);
        painter.Stroke(_road, s_edge, Width + Edge);
        painter.Stroke(_road, s_road, Width);
    }
}
