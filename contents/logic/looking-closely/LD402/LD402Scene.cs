namespace Tovana.Contents.Logic.LD402;

/// <summary>Cakes at a birthday in the garden, doughnuts at home, and cupcakes in the shop.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LD402Scene : Lecture
{
    private const uint Pink = 0xF58CB4, Chocolate = 0x7A4A32, Green = 0x7CC66E, Lemon = 0xF9D54A;

    /// <summary>The first cake is the right one, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, Vector2 Line, float Apart, SkeletonData Friend, Cake[] Cakes, string Hello, string Wish, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.Garden, new(170, -130), 330, Cast.Bimo,
            [new(CakeKind.Cake, Pink, "strawberry"), new(CakeKind.Cake, Chocolate, "cherries")],
            LD402_SoundKey.hello_0, LD402_SoundKey.wish_0, [LD402_SoundKey.badVoice_0], LD402_SoundKey.smile_0),
        (Backdrops.Kitchen, new(70, -46), 255, Cast.Vezo,
            [new(CakeKind.Doughnut, Chocolate, "sprinkles"), new(CakeKind.Doughnut, Pink, "sprinkles"), new(CakeKind.Doughnut, Chocolate, "stripes")],
            LD402_SoundKey.hello_1, LD402_SoundKey.wish_1, [LD402_SoundKey.pink_1, LD402_SoundKey.stripes_1], LD402_SoundKey.smile_1),
        (Backdrops.Shop, new(-30, -100), 195, Cast.Vezez,
            [new(CakeKind.Cupcake, Green, "cherries"), new(CakeKind.Cupcake, Green, "star"), new(CakeKind.Cupcake, Lemon, "cherries"), new(CakeKind.Cupcake, Lemon, "star")],
            LD402_SoundKey.hello_2, LD402_SoundKey.wish_2, [LD402_SoundKey.star_2, LD402_SoundKey.yellow_2, LD402_SoundKey.yellowStar_2], LD402_SoundKey.smile_2),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD6E3));
        foreach (var round in s_rounds)
            scene.Stage<LD402_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                if (!round.Where.Has(Place.Table))
                    stage.Node.Picture(PartyTable.Draw(760), new(round.Line.X, round.Line.Y + 14 - (PartyTable.Height / 2)), PartyTable.Height, order: 10);
                Picture[] cakes = [.. round.Cakes.Select(static cake => cake.Draw())];
                stage.Ask(round.Friend, new(-560, round.Where.Where(Place.Ground).Bottom - 30), cakes[0], new(-390, 300), Cake.Height);
                stage.LayOut(cakes, round.WhyNot, round.Line, round.Apart, Cake.Height);
                (stage.hi, stage.look, stage.smile) = (round.Hello, round.Wish, round.Smile);
                stage.isEaten = stage.othersStay = true;
                stage.sighs = [LD402_SoundKey.heroHungry, LD402_SoundKey.heroWorry, LD402_SoundKey.heroSmile];
            });
    }
}
