using Tovana.Contents.Math.MO652.Scripts;

namespace Tovana.Contents.Math.MO652;

/// <summary>Five ways to a flag: two on foot, and three that begin with a flight over ten places.</summary>
public sealed class MO652Scene : SumHopsScene
{
    private const float LineY = -148, HeroHeight = 200, FlagHeight = 170, Larger = 1.45f;

    /// <summary>All is larger where the way is short.</summary>
    private static readonly (string Sum, int[] Answers, string Opening, string Task, float Size, Backdrop Place)[] s_rounds =
    [
        ("8 + 3 = 11", [10, 11, 12], MO652_SoundKey.kr_mo652_na3_01, MO652_SoundKey.kr_mo652_na3_02, Larger, Backdrops.Playground),
        ("9 + 4 = 13", [13, 12, 14], MO652_SoundKey.kr_mo652_na3_07, MO652_SoundKey.Four, Larger, Backdrops.AmusementPark),
        ("12 + 11 = 23", [22, 13, 23], MO652_SoundKey.kr_mo652_na3_11, MO652_SoundKey.One, 1, Backdrops.Playground.At(Daytime.Evening)),
        ("13 + 12 = 25", [15, 25, 24], MO652_SoundKey.kr_mo652_na3_16, MO652_SoundKey.Two, 1, Backdrops.Castle),
        ("14 + 13 = 27", [27, 28, 17], MO652_SoundKey.Last, MO652_SoundKey.Three, 1, Backdrops.AmusementPark.At(Daytime.Evening)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(0, 31);

    protected override IEnumerable<string> Solved => s_rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7A6A0));
        foreach (var round in s_rounds)
            scene.Stage<MO652_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                (stage.opening, stage.task) = (round.Opening, round.Task);
                stage.AddSum(round.Sum, Tiles(round.Size), LineY, IslandHero.Add(stage.Node, Cast.Vezo, HeroHeight * round.Size), stage.Node.ButtonBelow(Colors.Blue, "1"), more: 9);
                stage.button_10 = stage.Node.ButtonBelow(Colors.Red, "10");
                stage.ShowTens();
                stage.AddAnswers(Colors.Blue, round.Answers);
                stage.AddPrize(Pictures.Get("triangular flag"), FlagHeight);
                // Its pole, at the left of the picture, stands on the middle of the tile.
                stage.prize!.Node.LocalPosition += new Vector3(FlagHeight * 0.42f, 0, 0);
                stage.clearParticle = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }

    private static RowLook Tiles(float growth) => TensRow.Of(Tile, new(0, 44), Colors.Purple, growth);

    /// <summary>A rounded tile to hop on, with room for a number on its side.</summary>
    private static Picture Tile(Color color) => Picture.Draw($"tile {color}", 256, 230, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -28), new(246, 172)), 40), color.Darker(0.18f));
        p.Fill(Shape.Box(Rect.Around(new(0, -20), new(246, 164)), 40), color.Lighter(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 40), new(246, 74)), 36), color.Lighter(0.55f));
    });
}
