namespace Tovana.Contents.Math.MO671;

/// <summary>A red running track with hurdles in many colours.</summary>
internal static class RunningTrack
{
    private static readonly Color[] s_colors = [Colors.Blue, Colors.Green, Colors.Yellow, Colors.Purple];

    public static WalkPlace Way => field ??= new(Backdrops.Playground.In(Season.Spring), Color.Rgb(0xF1DFAF), Color.Rgb(0xE0805F))
    {
        Mark = Picture.Draw("line of a track", 120, 40, static p => p.Fill(Craft.Box(0, 0, 116, 26, 13), Color.White.WithAlpha(0.75f))),
        Beside = [(Pictures.Get("tulip"), 62), (Pictures.Get("deciduous tree"), 160), (Pictures.Get("triangular flag"), 90), (Pictures.Get("blossom"), 56)],
        Hurdles = [.. s_colors.Select(static color => Things.Hurdle(color)), .. s_colors.Select(static color => Things.Piece(Form.Pentagon, color)), .. s_colors.Select(static color => Things.Piece(Form.Rectangle, color))],
    };
}
