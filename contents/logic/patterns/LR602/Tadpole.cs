namespace Tovana.Contents.Logic.LR602;

/// <summary>What a frog looks like when it is very young: round and dark, with a long tail.</summary>
internal static class Tadpole
{
    public static Picture Picture { get; } = Engine.Picture.Draw("tadpole", 220, 110, static p =>
    {
        var skin = Color.Rgb(0x4F6B4A);
        p.Fill(Shape.Draw(static o => o.Move(-20, 26).Curve(40, 34, 60, -26, 106, 16).Curve(80, -44, 30, -34, -20, -24).Close()), skin.Lighter(0.18f));
        p.Solid(Shape.Ellipse(Rect.Around(new(-46, 0), new(116, 92))), skin, 9);
        p.Fill(Shape.Circle(new(-70, 14), 15), Color.White);
        p.Fill(Shape.Circle(new(-74, 14), 8), Colors.Ink);
        p.Stroke(Shape.Draw(static o => o.Move(-88, -12).Curve(-78, -24, -66, -22, -58, -14)), Colors.Ink, 5);
    });
}
