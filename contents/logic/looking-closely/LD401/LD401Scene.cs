namespace Tovana.Contents.Logic.LD401;

/// <summary>The baker's stall stands in five places, and at each a hungry friend comes by.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LD401Scene : Lecture
{
    private const float StallAt = 230, BreadHeight = 200;

    private static readonly Vector2 s_bubble = new(-425, 300);

    /// <summary>The first bread is the right one, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, Color Stall, SkeletonData Friend, string[] Breads, string Hello, string Wish, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.Park, Colors.Red, Cast.Bimo, ["croissant", "bread", "pretzel"],
            LD401_SoundKey.hello_0, LD401_SoundKey.wish_0, [LD401_SoundKey.bread_0, LD401_SoundKey.pretzel_0], LD401_SoundKey.smile_0),
        (Backdrops.Beach, Colors.Blue, Cast.Vezo, ["pretzel", "baguette bread", "bagel"],
            LD401_SoundKey.hello_1, LD401_SoundKey.wish_1, [LD401_SoundKey.baguette_1, LD401_SoundKey.bagel_1], LD401_SoundKey.smile_1),
        (Backdrops.Street.In(Season.Autumn), Colors.Orange, Cast.Vezez, ["baguette bread", "croissant", "bread"],
            LD401_SoundKey.hello_2, LD401_SoundKey.wish_2, [LD401_SoundKey.croissant_2, LD401_SoundKey.bread_2], LD401_SoundKey.smile_2),
        (Backdrops.SnowField, Colors.Green, Cast.Dozo, ["waffle", "pancakes", "bread", "croissant"],
            LD401_SoundKey.hello_3, LD401_SoundKey.wish_3, [LD401_SoundKey.pancakes_3, LD401_SoundKey.bread_3, LD401_SoundKey.croissant_3], LD401_SoundKey.smile_3),
        (Backdrops.AmusementPark.At(Daytime.Evening), Colors.Purple, Cast.Zerodavi, ["bagel", "doughnut", "pretzel", "cookie"],
            LD401_SoundKey.hello_4, LD401_SoundKey.wish_4, [LD401_SoundKey.doughnut_4, LD401_SoundKey.pretzel_4, LD401_SoundKey.biscuit_4], LD401_SoundKey.smile_4),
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
                OnlyShown.Add(stage.Node.Picture(BreadStall.Sign, new(StallAt, ground + BreadStall.SignHeight), BreadStall.Sign.Size.Y, order: 11).Node, LD401_SoundKey.OnSign);
                Picture[] breads = [.. round.Breads.Select(static bread => bread == "bagel" ? Bagel.Whole : Pictures.Get(bread))];
                stage.Ask(round.Friend, new(-590, ground - 40), breads[0], s_bubble, BreadHeight);
                stage.LayOut(breads, round.WhyNot, new(StallAt, ground + BreadStall.CounterHeight), 820f / breads.Length, BreadHeight);
                (stage.hi, stage.look, stage.smile) = (round.Hello, round.Wish, round.Smile);
                (stage.showHandGuideAtAppear, stage.friendStays) = (round == s_rounds[0], round == s_rounds[^1]);
                stage.sighs = [LD401_SoundKey.heroHungry, LD401_SoundKey.heroWorry, LD401_SoundKey.heroSmile];
            });
    }
}
