namespace Tovana.Contents.Exp.E0162;

/// <summary>A small gate in a fence, painted in a colour that one finds again.</summary>
internal static class Gate
{
    public static Picture Draw(Color color, bool isOpen) => Picture.Draw($"gate {color} {isOpen}", 260, 300, p =>
    {
        const float Foot = -140;
        // It swings towards the one who looks.
        var wing = isOpen ? 0.3f : 1;
        foreach (var y in new[] { Foot + 50, Foot + 130 })
            p.Fill(Craft.Box(-88 + (88 * wing), y, 176 * wing, 20, 6), color.Darker(0.2f));
        for (var i = 0; i < 5; i++)
        {
            var x = -88 + ((16 + (i * 36)) * wing);
            p.Solid(Shape.Polygon(new(x - (14 * wing), Foot + 10), new(x - (14 * wing), Foot + 160), new(x, Foot + 182), new(x + (14 * wing), Foot + 160), new(x + (14 * wing), Foot + 10)), color, 5);
        }
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 104, Foot + 120, 28, 240, 8), Colors.Wood, 8);
        p.Solid(Shape.Draw(static o => o.Move(-126, 96).Curve(-60, 150, 60, 150, 126, 96).Line(126, 70).Curve(60, 116, -60, 116, -126, 70).Close()), color, 8);
    });
}
