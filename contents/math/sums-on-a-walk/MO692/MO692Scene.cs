namespace Tovana.Contents.Math.MO692;

/// <summary>Four friends walk on a sunbeam over the clouds, and grow when they jump. Some sums add, others take away.</summary>
public sealed class MO692Scene : SumWalkScene
{
    private const float Growing = 1.75f;

    private static readonly Backdrop s_sky = Backdrops.Sky.At(Daytime.Evening);

    protected override void Build()
    {
        var game = Begin(new()
        {
            Signs = "+-",
            VariesOnes = true,
            Color = Colors.Pink,
            Place = s_sky,
            Way = Clouds,
            Friends = [Cast.Rudov, Cast.Veziz, Cast.Komi, Cast.Ziri],
            Hello = MO692_SoundKey.kr_mo692_na_01,
            Task = MO692_SoundKey.kr_mo692_na_02,
            Greeting = MO692_SoundKey.kr_mo692_na_03,
            MoveStart = MO692_SoundKey.lm405_04_startcount02_03,
        });
        game.stageGameController.growing = Growing;
    }

    private static WalkPlace Clouds => new(s_sky, Color.Rgb(0xFBE6EF), Color.Rgb(0xFFDB8C))
    {
        Edge = CloudBank,
        Mark = Things.Piece(Form.Star, Color.Rgb(0xFFF3CF)),
        Beside = [(Pictures.Get("cloud"), 120), (Pictures.Get("balloon"), 100), (Pictures.Get("star"), 60), (Pictures.Get("cloud"), 150), (Pictures.Get("kite"), 100), (Pictures.Get("cloud"), 100)],
        Hurdles = [Pictures.Get("cloud with rain"), Pictures.Get("cloud with lightning"), Pictures.Get("sun behind cloud"), Pictures.Get("comet")],
        Goal = (Pictures.Get("rainbow"), 260),
    };

    private static Picture CloudBank => Picture.Draw("cloud bank", Backdrop.Width, 260, static p =>
    {
        foreach (var (lift, radius, color) in new[] { (28f, 92f, Color.Rgb(0xF6C9CF)), (0, 78, Color.Rgb(0xFDF2F7)) })
            for (var x = -1180; x <= 1180; x += 118)
                p.Fill(Shape.Circle(new(x + lift, lift - 24 - (x / 118 % 3 * 9)), radius), color);
    });
}
