namespace Tovana.Stock;

public static partial class Things
{
    private const float PoolWidth = 330, PoolHeight = 196;

    /// <summary>A paddling pool on the ground, with room for friends between its back and its front.</summary>
    public static Picture PaddlingPool(Color? color = null, float width = PoolWidth, Depth depth = Depth.Whole) => Make(width, PoolHeight, p => p.At(Matrix3x2.CreateScale(width / PoolWidth, 1), p =>
    {
        const float Foot = -PoolHeight / 2, Rim = Foot + 150;
        var cloth = color ?? Colors.Blue;
        if (depth != Depth.Front)
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, Rim), new(PoolWidth, 88))), cloth.Darker(0.12f));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, Rim - 3), new(PoolWidth - 44, 62))), Color.Rgb(0x7FD3F7));
            p.Fill(Shape.Ellipse(Rect.Around(new(-50, Rim + 6), new(90, 12))), Color.White.WithAlpha(0.6f));
        }
        if (depth == Depth.Back)
            return;
        p.Fill(Shape.Draw(static o => o.Move(-165, Rim).Curve(-150, Rim - 58, 150, Rim - 58, 165, Rim).Line(158, Foot + 24).Curve(130, Foot - 8, -130, Foot - 8, -158, Foot + 24).Close()), cloth);
        p.Stroke(Shape.Draw(static o => o.Move(-160, Rim - 57).Curve(-140, Rim - 111, 140, Rim - 111, 160, Rim - 57)), Color.White.WithAlpha(0.85f), 16);
        p.Stroke(Shape.Draw(static o => o.Move(-157, Rim - 101).Curve(-136, Rim - 151, 136, Rim - 151, 157, Rim - 101)), cloth.Darker(0.14f), 8);
    }), $"{color} {depth}");
}
