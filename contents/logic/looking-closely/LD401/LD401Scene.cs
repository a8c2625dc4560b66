using Tovana.Contents.Logic.LD401.Script;

namespace Tovana.Contents.Logic.LD401;

/// <summary>The baker's stall stands in five places, and at each a hungry friend comes by.</summary>
public sealed class LD401Scene : Lecture
{
    private const float StallAt = 230, BreadHeight = 200;

    private static readonly Vector2 s_bubble = new(-425, 300);

    /// <summary>The first bread is the right one; it lies at the place that is named.</summary>
    private static readonly (Backdrop Where, Color Stall, SkeletonData Friend, int AnswerIndex, string[] Breads, string Hello, string Wish, string Wrong, string Smile)[] s_rounds =
    [
        (Backdrops.Park, Colors.Red, Cast.Bimo, 1, ["croissant", "bread", "pretzel"],
            LD401_SoundKey.hello_0, LD401_SoundKey.wish_0, LD401_SoundKey.heroWrong_0, LD401_SoundKey.smile_0),
        (Backdrops.Beach, Colors.Blue, Cast.Vezo, 2, ["pretzel", "baguette bread", "bagel"],
            LD401_SoundKey.hello_1, LD401_SoundKey.wish_1, LD401_SoundKey.heroWrong_1, LD401_SoundKey.smile_1),
        (Backdrops.Street.In(Season.Autumn), Colors.Orange, Cast.Vezez, 0, ["baguette bread", "croissant", "bread"],
            LD401_SoundKey.hello_2, LD401_SoundKey.wish_2, LD401_SoundKey.heroWrong_2, LD401_SoundKey.smile_2),
        (Backdrops.SnowField, Colors.Green, Cast.Dozo, 1, ["waffle", "pancakes", "bread", "croissant"],
            LD401_SoundKey.hello_3, LD401_SoundKey.wish_3, LD401_SoundKey.heroWrong_3, LD401_SoundKey.smile_3),
        (Backdrops.AmusementPark.At(Daytime.Evening), Colors.Purple, Cast.Zerodavi, 3, ["bagel", "doughnut", "pretzel", "cookie"],
            LD401_SoundKey.hello_4, LD401_SoundKey.wish_4, LD401_SoundKey.heroWrong_4, LD401_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var round in s_rounds)
            scene.Stage<LD401_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom;
                stage.Node.Picture(BreadStall.Draw(round.Stall), new(StallAt, ground + (BreadStall.Height / 2)), BreadStall.Height, order: 10);
                Picture[] breads = [.. round.Breads.Select(Pictures.Get)];
                stage.Ask(round.Friend, new(-590, ground - 40), breads[0], s_bubble, BreadHeight);
                stage.LayOut(breads, round.AnswerIndex, new(StallAt, ground + BreadStall.CounterHeight), 820f / breads.Length, BreadHeight);
                (stage.hi, stage.look, stage.heroFail, stage.smile) = (round.Hello, round.Wish, round.Wrong, round.Smile);
                stage.isLastStage = round == s_rounds[^1];
                stage.sighs = [LD401_SoundKey.heroHungry];
            });
    }
}
