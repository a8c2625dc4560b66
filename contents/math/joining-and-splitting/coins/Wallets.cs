namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Wallets that show their coins while they are open.</summary>
public static class Wallets
{
    private const float Hinge = 84;

    /// <summary>A paper on which an amount is written.</summary>
    public static Picture Tag { get; } = Picture.Draw("tag of an amount", 210, 160, static p =>
    {
        var paper = Craft.Box(0, 4, 190, 136, 36);
        p.Lift(paper);
        p.Fill(paper, Colors.Yellow);
        p.Fill(Craft.Box(0, 4, 172, 118, 28), Color.White);
    });

    public static Vessel Make(Color leather) => new(
        Picture.Draw($"wallet back {leather}", 420, 420, p =>
        {
            p.Solid(Craft.Box(0, -52, 396, 284, 56), leather, 14);
            p.Fill(Craft.Box(0, -50, 344, 232, 38), leather.Lighter(0.78f));
            p.Fill(Craft.Box(0, 56, 320, 12, 6), leather.Lighter(0.5f));
        }),
        Picture.Draw($"wallet front {leather}", 420, 420, p =>
        {
            for (var i = 0; i < 12; i++)
                p.Fill(Craft.Box(-154 + (i * 28), -179, 15, 5, 2), leather.Lighter(0.5f));
        }),
        Picture.Draw($"wallet flap {leather}", 420, 420, p =>
        {
            p.Solid(Shape.Draw(static o => o.Move(-186, Hinge).Line(-186, -110).Curve(-186, -172, -120, -172).Line(120, -172).Curve(186, -172, 186, -110).Line(186, Hinge).Close()), leather.Lighter(0.16f), 10);
            p.Solid(Shape.Circle(new(0, -144), 19), Things.Gold, 6);
        }),
        new(-162, -160, 324, 216))
    {
        Hinge = Hinge,
        FoldedLid = Picture.Draw($"wallet inside {leather}", 420, 420, p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-186, Hinge - 8).Line(-186, 140).Curve(-186, 200, -120, 200).Line(120, 200).Curve(186, 200, 186, 140).Line(186, Hinge - 8).Close()), leather.Darker(0.2f));
            p.Fill(Craft.Box(0, 142, 320, 76, 26), leather.Lighter(0.3f));
        }),
    };
}
