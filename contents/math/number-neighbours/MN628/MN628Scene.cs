using Tovana.Contents.Math.MN628.Scripts;

namespace Tovana.Contents.Math.MN628;

/// <summary>Two islands eight times, with a number each: somebody lands on the one with the bigger number.</summary>
public sealed class MN628Scene : Lecture
{
    private const float IslandX = 400, IslandY = -190, IslandSize = 1.35f, StarY = 265, StarHeight = 330, HeroHeight = 280;

    private static readonly (Backdrop Place, bool IsSky, SkeletonData Hero, int One, int Other)[] s_rounds =
    [
        (Backdrops.Sky, true, Cast.Vovev, 23, 32),
        (Backdrops.Sea, false, Cast.Dodu, 34, 43),
        (Backdrops.Sky.At(Daytime.Evening), true, Cast.Komi, 65, 52),
        (Backdrops.Space, true, Guests.Get("alien"), 72, 91),
        (Backdrops.Sky.At(Daytime.Night), true, Cast.Ziri, 68, 63),
        (Backdrops.Sea.At(Daytime.Evening), false, Cast.Rudov, 74, 75),
        (Backdrops.Sky.In(Season.Winter), true, Cast.Bimo, 89, 81),
        (Backdrops.Sea.At(Daytime.Night), false, Cast.Vuda, 99, 97),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => new[] { round.One, round.Other });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE08A));
        foreach (var (index, round) in s_rounds.Index())
            scene.Stage<MN628_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var (numbers, most) = (Game.Current.Random.Shuffle([round.One, round.Other]), System.Math.Max(round.One, round.Other));
                stage.islands = [.. numbers.Select((number, side) => Item(stage.Node, number, number == most, side == 0 ? -IslandX : IslandX, (index * 2) + side, round.IsSky))];
                stage.player = IslandHero.Add(stage.Node, round.Hero, HeroHeight);
            });
    }

    private static MN628_Item Item(Node stage, int number, bool isCorrect, float x, int look, bool isSky)
    {
        var island = stage.Island(number, new(x, IslandY), look, IslandSize, order: 10, isSky);
        island.Number.Show("");
        // The star belongs to it.
        island.Node.Area(new(600, 860), new(0, 170));
        var star = stage.Picture(Things.Piece(Form.Star, Colors.Yellow, StarHeight), new(x, StarY), StarHeight, order: 30).Node;
        star.Name = $"star {number}";
        star.Numeral(number, new(0, -10), 130, Colors.Ink, order: 31);
        return island.Node.Add<MN628_Item>(item => (item.number, item.isCorrect, item.island, item.star) = (number, isCorrect, island, star));
    }
}
