namespace Tovana.Contents.Exp;

/// <summary>The stage on which the friends play and dance, before anybody has switched on its spotlights.</summary>
internal static class ConcertHall
{
    private const int Behind = -9;

    private static readonly Picture s_dark = Picture.Draw("stage without light", Backdrop.Width, Backdrop.Height, static p =>
    {
        const float Boards = -225;
        p.Fill(Shape.Box(Rect.FromEdges(-Backdrop.Width / 2, Boards, Backdrop.Width / 2, Backdrop.Height / 2)), Color.Rgb(0x7A69BC));
        p.Fill(Shape.Box(Rect.FromEdges(-Backdrop.Width / 2, -Backdrop.Height / 2, Backdrop.Width / 2, Boards)), Color.Rgb(0xB98150));
        for (var x = -1200; x <= 1200; x += 120)
            p.Stroke(Shape.Draw(o => o.Move(x * 0.8f, Boards).Line(x * 1.3f, -Backdrop.Height / 2)), Color.Rgb(0x9C6A3F), 6);
    });

    public static Backdrop Unlit { get; } = Backdrops.Stage.At(Daytime.Evening).With(static hall => hall.Picture(s_dark, default, Backdrop.Height, Behind));
}
