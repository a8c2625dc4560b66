namespace Tovana.Contents.Math.MO689;

/// <summary>Four friends walk through the snow and add. Whatever happens, snow flies about.</summary>
public sealed class MO689Scene : SumWalkScene
{
    protected override void Build()
    {
        var game = Begin(new()
        {
            Signs = "+",
            VariesOnes = true,
            Color = Colors.Purple,
            Place = Backdrops.SnowField,
            Way = SnowyPath,
            Friends = [Cast.Bimo, Cast.Vezo, Cast.Dozo, Cast.Vezez],
            Hello = MO689_SoundKey.kr_mo689_na_01,
            Task = MO689_SoundKey.kr_mo689_na_02,
            GreetsTogether = true,
            MoveEnd = MO689_SoundKey.mm410_06_snowdrag,
        });
        game.stageGameController.AddEffect(Particles.Puff);
    }

    private static WalkPlace SnowyPath => new(Backdrops.SnowField, Color.Rgb(0xE3EEF8), Color.Rgb(0xC5DAEE))
    {
        Mark = Picture.Draw("footprints", 120, 60, static p =>
        {
            foreach (var x in new[] { -30, 30 })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, x / 3f), new(34, 30))), Color.Rgb(0x9DBBD8));
        }),
        Beside = [(Pictures.Get("evergreen tree"), 190), (Pictures.Get("snowman"), 100), (Pictures.Get("evergreen tree"), 150), (Snowball, 60), (Pictures.Get("snowflake"), 50), (Pictures.Get("evergreen tree"), 210)],
        Hurdles = [Snowball, Pictures.Get("sled"), Pictures.Get("ice"), Pictures.Get("penguin")],
        Goal = (Pictures.Get("hut"), 260),
    };

    private static Picture Snowball => field ??= Picture.Draw("snowball", 200, 200, static p =>
    {
        p.Solid(Shape.Circle(94), Color.White, 14);
        p.Fill(Shape.Circle(new(-20, 26), 46), Color.Rgb(0xF2F8FE));
    });
}
