namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>Lies over all digits of a number, and can't be seen: whoever touches one of them touches the whole number.</summary>
public static class NumberGlass
{
    private const int OverDigits = 900;

    private static readonly Picture s_glass = Picture.Draw("glass over a number", 1, 1, static _ => { });

    public static Node Over(NumberBox number)
    {
        var area = number.Node.ExGetSeenArea()!.Value;
        var glass = number.Node.Picture(s_glass, default, order: OverDigits).Node;
        glass.Position = new(area.Center, 0);
        glass.Area(area.Size / number.Node.Scale.X);
        return glass;
    }
}
