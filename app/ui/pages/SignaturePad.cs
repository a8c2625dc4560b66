using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>A sheet on which one writes with the finger.</summary>
internal sealed class SignaturePad : Graphic, IDragBegin, IDrag
{
    private const float Width = 9, Shortest = 2;

    private readonly List<List<Vector2>> _lines = [];

    /// <summary>Whether something is written.</summary>
    public bool IsSigned => _lines.Exists(static line => line.Count > 1);

    public void OnDragBegin(PointerEvent pointer) => _lines.Add([PointOf(pointer.PressWorldPosition)]);

    public void OnDrag(PointerEvent pointer)
    {
        var point = PointOf(pointer.WorldPosition);
        if (Vector2.Distance(_lines[^1][^1], point) > Shortest)
            _lines[^1].Add(point);
    }

    public void Clear() => _lines.Clear();

    /// <summary>What is written, as a picture file.</summary>
    public byte[] ToPng()
    {
        var lines = _lines.ToArray();
        using var picture = Picture.Draw("signature", Rect.Size.X, Rect.Size.Y, painter =>
        {
            painter.Fill(Shape.Box(Engine.Rect.Around(Vector2.Zero, Rect.Size)), Color.White);
            DrawLines(painter, lines);
        }).ToTexture();
        return picture.ToPng();
    }

    protected override void Draw(Painter painter, Rect area) => DrawLines(painter, _lines);

    private static void DrawLines(Painter painter, IEnumerable<List<Vector2>> lines)
    {
        foreach (var line in lines)
        {
            painter.Stroke(Shape.Draw(outline =>
            {
                outline.Move(line[0].X, line[0].Y);
                foreach (var point in line)
                    outline.Line(point.X, point.Y);
            }), Palette.Night, Width);
        }
    }

    private Vector2 PointOf(Vector3 world)
    {
        var point = Node.ToLocal(world);
        return Vector2.Clamp(new(point.X, point.Y), new(Rect.Rect.Left, Rect.Rect.Bottom), new(Rect.Rect.Right, Rect.Rect.Top));
    }
}
