namespace Tovana.Contents.Math.MO687;

/// <summary>Zerodavi and a grown-up wade through shallow water, jump over what swims there, and add.</summary>
public sealed class MO687Scene : SumWalkScene
{
    protected override void Build()
    {
        var game = Begin(new()
        {
            Signs = "+",
            Color = Color.Rgb(0x2FAFC0),
            Place = Backdrops.Beach,
            Way = ShallowWater,
            Friends = [Cast.Zerodavi, Guests.Get("mother")],
            Hello = MO687_SoundKey.kr_mo687_na_01,
            Task = MO687_SoundKey.kr_mo687_na_02,
            MoveEnd = MO687_SoundKey.mm402_11_splash01,
        });
        game.stageGameController.AddEffect(Particles.Splash);
    }

    /// <summary>A tideway in the sand.</summary>
    private static WalkPlace ShallowWater => new(Backdrops.Beach, Color.Rgb(0xF4D9A0), Color.Rgb(0x6FCBF0))
    {
        Mark = Picture.Draw("ripple", 160, 60, static p =>
        {
            foreach (var (width, alpha) in new[] { (150f, 0.55f), (86, 0.9f) })
                p.Stroke(Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, width * 0.3f))), Color.White.WithAlpha(alpha), 6);
        }),
        Beside = [(Pictures.Get("palm tree"), 210), (Pictures.Get("spiral shell"), 60), (Things.SwimRing(Colors.Green, Colors.Yellow), 80), (Pictures.Get("beach with umbrella"), 150), (Pictures.Get("bucket"), 70), (Pictures.Get("palm tree"), 170)],
        Hurdles = [Pictures.Get("crab"), Pictures.Get("turtle"), Things.SwimRing(Colors.Green, Colors.Yellow), Pictures.Get("lobster"), Pictures.Get("octopus")],
        Goal = (Pictures.Get("sailboat"), 260),
    };
}
