namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>How high above the ground one stands on a trampoline.</summary>
    public const float TrampolineMat = 106;

    private const float TrampolineHeight = 160;

    /// <summary>A round trampoline on steel legs.</summary>
    /// <param name="color">Of the soft rim.</param>
    public static Picture Trampoline(Color? color = null, float width = 440) => Make(width, TrampolineHeight, p =>
    {
        const float Foot = -TrampolineHeight / 2, Mat = Foot + TrampolineMat;
        var (rim, reach) = (color ?? Colors.Blue, (width / 2) - 10);
        foreach (var leg in (ReadOnlySpan<float>)[-0.62f, 0.62f])
            p.Stroke(Shape.Draw(o => o.Move((leg - 0.2f) * reach, Mat - 20).Line((leg - 0.2f) * reach, Foot + 8).Line((leg + 0.2f) * reach, Foot + 8).Line((leg + 0.2f) * reach, Mat - 20)), Colors.Steel, 13);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Mat - 13), new(2 * reach, 88))), rim.Darker(0.2f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Mat), new(2 * reach, 88))), rim);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Mat + 1), new((2 * reach) - 64, 60))), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Mat + 1), new((2 * reach) - 84, 50))), Color.Rgb(0x4A4A66));
        p.Fill(Shape.Ellipse(Rect.Around(new(-reach * 0.2f, Mat + 9), new(reach * 0.8f, 14))), Color.White.WithAlpha(0.12f));
    }, $"{color}");
}
