namespace Tovana.Stock;

/// <content>Where there is something to see and to play.</content>
public static partial class Backdrops
{
    public static Backdrop Stage { get; } = new("stage", -350, isInside: true)
    {
        Far = static s =>
        {
            s.Fill(Shape.Box(Skies.All), Color.Rgb(0x5B4FA6), Color.Rgb(0x8F7BD0));
            s.Pattern(Shape.Star(5, 16, 8), Palette.Lilac.WithAlpha(0.3f), 170);
        },
        Middle = static s =>
        {
            s.Boards(-225, Palette.Wood);
            s.Spotlight(-520, -420, -370, Palette.Butter);
            s.Spotlight(520, 420, -370, Palette.Butter);
            s.Spotlight(0, 0, -370, Palette.Cream);
        },
        Front = static s => s.StageCurtains(Palette.Brick),
    };
}
