namespace Tovana.Contents.Math.MO688;

/// <summary>Vezez walks over a race track. Some sums add, others take away.</summary>
public sealed class MO688Scene : SumWalkScene
{
    protected override void Build() => Begin(new()
    {
        Signs = "+-",
        VariesOnes = true,
        Color = Colors.Red,
        Place = Backdrops.SportsGround,
        Way = Track,
        Friends = [Cast.Vezez],
        Hello = MO688_SoundKey.kr_mo688_na_01,
        Task = MO688_SoundKey.kr_mo688_na_02,
        MoveStart = MO688_SoundKey.lm405_04_startcount02_03,
    });

    private static WalkPlace Track => new(Backdrops.RaceTrack, Color.Rgb(0x82C65B), Color.Rgb(0xE0805F))
    {
        Mark = Picture.Draw("line of a race track", 60, 60, static p => p.Fill(Craft.Box(0, 0, 24, 56, 8), Color.White.WithAlpha(0.9f))),
        Beside = [(Pictures.Get("chequered flag"), 100), (Pictures.Get("tulip"), 62), (Pictures.Get("triangular flag"), 90), (Pictures.Get("blossom"), 56)],
        Hurdles = [Things.Hurdle(Colors.Red), Things.Hurdle(Colors.Blue), Things.Hurdle(Colors.Yellow), Things.Hurdle(Colors.Green)],
        Goal = (Pictures.Get("trophy"), 230),
    };
}
