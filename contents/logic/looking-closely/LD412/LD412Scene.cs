namespace Tovana.Contents.Logic.LD412;

/// <summary>A show in five scenes, each with another dancer and another set behind the curtain.</summary>
public sealed class LD412Scene : Lecture
{
    private const float Ground = -330, LittleSize = 0.66f;

    private static readonly Picture s_glow = Picture.Draw("glow of the little dancers", 1000, 340, static p =>
        p.Shadow(Shape.Ellipse(Rect.Around(default, new(760, 120))), Color.Rgb(0xFFF0A0), 50));

    private static readonly Color[] s_curtains = [Colors.Red, Colors.Blue, Colors.Purple, Colors.Green, Colors.Orange];

    private static readonly string[] s_songs =
        [LD412_SoundKey.heroGood_bi_pc, LD412_SoundKey.heroGood_mn_py, LD412_SoundKey.heroGood_bi_pc, LD412_SoundKey.heroGood_pp, LD412_SoundKey.heroGood_mn_py];

    /// <summary>The first costume is the dancer's own, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Set, SkeletonData Dancer, Func<Costume[]> Costumes, string Hi, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.Stage, Cast.Bimo, static () => [new(Pictures.Get("top hat")), new(Pictures.Get("crown")), new(Hats.Cook)],
            LD412_SoundKey.hi_0, LD412_SoundKey.look_0, [LD412_SoundKey.crown_0, LD412_SoundKey.cook_0], LD412_SoundKey.smile_0),
        (Backdrops.Beach, Cast.Vezo, static () => [new(Pictures.Get("womans hat")), new(Pictures.Get("billed cap")), new(Pictures.Get("top hat"))],
            LD412_SoundKey.hi_1, LD412_SoundKey.look_1, [LD412_SoundKey.cap_1, LD412_SoundKey.tall_1], LD412_SoundKey.smile_1),
        (Backdrops.Castle.At(Daytime.Night), Cast.Vezez, static () => [new(Hats.Pointed(Colors.Purple)), new(Hats.Pointed(Colors.Green)), new(Hats.Pointed(Colors.Red))],
            LD412_SoundKey.hi_2, LD412_SoundKey.look_2, [LD412_SoundKey.green_2, LD412_SoundKey.red_2], LD412_SoundKey.smile_2),
        (Backdrops.AmusementPark, Cast.Zerodavi, static () => [new(Hats.Pointed(Colors.Yellow)), new(Hats.Pointed(Colors.Blue)), new(Pictures.Get("crown"))],
            LD412_SoundKey.hi_3, LD412_SoundKey.look_3, [LD412_SoundKey.blue_3, LD412_SoundKey.crown_3], LD412_SoundKey.smile_3),
        (Backdrops.SnowField.At(Daytime.Evening), Cast.Dozo, static () => [new(Pictures.Get("top hat"), true), new(Pictures.Get("top hat")), new(Pictures.Get("crown"), true)],
            LD412_SoundKey.hi_4, LD412_SoundKey.look_4, [LD412_SoundKey.eyes_4, LD412_SoundKey.crown_4], LD412_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LD412_Stage>(stage =>
            {
                round.Set.AddTo(stage.Node);
                stage.curtain = stage.Node.StageCurtain(color: s_curtains[i]);
                var costumes = round.Costumes();
                stage.hero = stage.Node.Figure(round.Dancer, new(-430, Ground), 1.2f, order: 30);
                costumes[0].PutOn(stage.hero);
                var spots = Arrange.Row(costumes.Length, 260);
                stage.SetChoices([.. costumes.Zip(spots, (costume, spot) => AddLittle(stage, round.Dancer, costume, new(240 + spot.X, Ground - 50)))], round.WhyNot);
                stage.glow = stage.Node.Picture(s_glow, new(240, Ground - 40), order: 20).Node;
                (stage.hi, stage.look, stage.smile, stage.song) = (round.Hi, round.Look, round.Smile, s_songs[i]);
                // A wizard needs no longer.
                if (round.Dancer == Cast.Vezez)
                    stage.glowGoes = 0.3f;
            });
    }

    private static Node AddLittle(LD412_Stage stage, SkeletonData dancer, Costume costume, Vector2 feet)
    {
        var little = stage.Node.Figure(dancer, feet, LittleSize, order: 40);
        costume.PutOn(little);
        var area = little.LocalBounds;
        little.Node.Area(new(220, area.Height + 60), new(0, (area.Height + 60) / 2));
        return little.Node;
    }
}
