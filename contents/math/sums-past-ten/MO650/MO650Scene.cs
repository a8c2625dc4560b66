using Tovana.Contents.Math.MO650.Scripts;

namespace Tovana.Contents.Math.MO650;

/// <summary>Ice floes from nought to fourteen, and five ways back over them, each with a fish at every hop.</summary>
public sealed class MO650Scene : HandWritingScene
{
    private const float LineY = -70, HeroHeight = 250, FishHeight = 105;

    private static readonly RowLook s_floes = new(static _ => Floe(), Apart: 275, Size: 0.68f);
    private static readonly Vector2 s_pad = new(335, -100);

    private static readonly (string Sum, string Question, string Fish, Backdrop Place)[] s_rounds =
    [
        ("5 - 2 = 3", MO650_SoundKey.kr_mo650_na3_03, "fish", Backdrops.IceFloes),
        ("8 - 4 = 4", MO650_SoundKey.kr_mo650_na3_09, "tropical fish", Backdrops.IceFloes.At(Daytime.Evening)),
        ("10 - 3 = 7", MO650_SoundKey.kr_mo650_na3_12, "blowfish", Backdrops.IceFloes),
        ("11 - 2 = 9", MO650_SoundKey.kr_mo650_na3_15, "shrimp", Backdrops.IceFloes.At(Daytime.Evening)),
        ("12 - 4 = 8", MO650_SoundKey.kr_mo650_na3_18, "fish", Backdrops.IceFloes.At(Daytime.Night)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(0, 13);

    public override IEnumerable<string> Sums => s_rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA8D8F0));
        foreach (var round in s_rounds)
            scene.Stage<MO650_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                var floes = s_floes with { Hops = round.Place.Daytime == Daytime.Night ? Colors.Orange : Colors.Purple };
                stage.AddSum(round.Sum, floes, LineY, IslandHero.Add(stage.Node, Animals.Get("penguin"), HeroHeight), stage.Node.ButtonBelow(Colors.Red), more: 4);
                stage.islands.ShowOnly(stage.From);
                stage.question = round.Question;
                stage.fishs = [.. Enumerable.Range(1, stage.From - stage.To).Select(hop => stage.islands.Put(Pictures.Get(round.Fish), stage.From - hop, FishHeight))];
                stage.handWrite = stage.Node.HandWrite(default);
                stage.handWrite.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), s_pad));
                // Before the numbers of the hops.
                stage.handWrite.Node.Add<SortingGroup>(static pad => (pad.SortingLayer, pad.SortingOrder) = (SortingLayers.Object, 60));
                stage.fx_firework = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }

    /// <summary>A thick floe with room for a number on its side.</summary>
    private static Picture Floe() => Picture.Draw("thick floe", 410, 260, static p =>
    {
        var side = Shape.Draw(static o => o.Move(-196, 26).Line(-176, -92).Curve(-90, -124, 0, -116).Curve(100, -126, 172, -90).Line(196, 26).Close());
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -98), new(400, 54))), Color.White.WithAlpha(0.4f));
        p.Fill(side, Color.Rgb(0x9FD6EF));
        p.Within(side, static p =>
        {
            p.Fill(Shape.Rounded(10, new(-150, 10), new(-112, 10), new(-126, -70), new(-150, -70)), Color.White.WithAlpha(0.45f));
            p.Fill(Shape.Rounded(10, new(120, 10), new(144, 10), new(138, -50), new(122, -50)), Color.White.WithAlpha(0.45f));
        });
        p.Draw(Things.IceFloe(400), Rect.Around(new(0, 22), new(400, 130)));
    });
}
