namespace Tovana.Modules.DigitSums;

/// <summary>Soft paper in any colour, with pale signs: a quiet ground for sums.</summary>
internal static class SumPaper
{
    private static readonly (float X, float Y, float Size, float Turn, bool IsPlus)[] s_signs =
    [
        (-1050, 380, 1.3f, 12, true), (-780, -60, 1, -10, false), (-860, -420, 1.5f, 8, true), (-560, 330, 0.9f, 16, false), (-330, -300, 1.1f, -14, true), (-60, 400, 1.2f, -8, true),
        (90, -20, 1, 14, false), (290, 300, 0.9f, 10, true), (320, -380, 1.3f, -12, false), (820, 180, 1.4f, 12, true), (850, -270, 1.1f, -9, false), (1090, 420, 1, 15, false), (1110, -40, 1.2f, 6, true),
    ];

    public static Picture Draw(Color color) => Picture.Draw($"paper {color}", Backdrop.Width, Backdrop.Height, p =>
    {
        var (top, bottom) = (Backdrop.Height / 2, -Backdrop.Height / 2);
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Paint.Linear(new(0, top), new(0, bottom), color.Lighter(0.8f), color.Lighter(0.62f)));
        foreach (var (x, y, size, turn, isPlus) in s_signs)
            p.At(Craft.Turned(x, y, turn, size), p =>
            {
                p.Fill(Craft.Box(0, 0, 130, 38, 19), Color.White.WithAlpha(0.4f));
                foreach (var half in isPlus ? new[] { -42, 42 } : [])
                    p.Fill(Craft.Box(0, half, 38, 46, 12), Color.White.WithAlpha(0.4f));
            });
    });
}
