namespace Tovana.Contents.Exp.E0261;

/// <summary>What a detective needs who has to sneeze.</summary>
internal static class E0261_Handkerchief
{
    public static Picture Picture { get; } = Picture.Draw("handkerchief", 300, 280, static p =>
    {
        var cloth = Shape.Draw(static o => o.Move(-130, 90).Curve(-70, 118, -30, 96, 0, 112).Curve(40, 126, 90, 96, 130, 104).Curve(120, 40, 128, -20, 116, -70).Line(10, -126).Curve(-50, -104, -90, -86, -122, -60).Curve(-112, 0, -132, 40, -130, 90).Close());
        p.Lift(cloth);
        p.Solid(cloth, Color.White, 8);
        p.Within(cloth, static p =>
        {
            for (var i = 0; i < 30; i++)
                p.Fill(Shape.Circle(new(-115 + (i % 6 * 48) + (i / 6 % 2 * 24), 100 - (i / 6 * 48)), 9), Colors.Blue);
        });
        p.Stroke(cloth, Colors.Blue, 9);
        p.Stroke(Shape.Draw(static o => o.Move(-40, 96).Curve(-30, 30, -10, -40, 10, -116)), Colors.Blue.WithAlpha(0.25f), 8);
    });
}
