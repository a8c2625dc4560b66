namespace Tovana.Engine;

/// <summary>A picture drawn by code.</summary>
internal sealed class DrawnPicture(string name, Vector2 size, Action<Painter> draw) : Picture(name, size)
{
    public override void Draw(Painter painter) => draw(painter);
}
