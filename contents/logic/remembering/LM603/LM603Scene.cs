namespace Tovana.Contents.Logic.LM603;

/// <summary>Five hungry friends in five places, and sandwiches with two fillings, then with three.</summary>
public sealed class LM603Scene : Lecture
{
    private const float HeroHeight = 640, CardsAt = -405, TableEdge = -150;

    private static readonly Vector2 s_hero = new(-430, -340), s_sandwich = new(150, -205);

    /// <summary>What goes in, from below, and how many fillings there are to choose from.</summary>
    private static (Backdrop Where, Color Table, SkeletonData Hero, Filling[] Answer, int Choices, float Seconds, string Greet, string Told)[] Rounds =>
    [
        (Backdrops.Cafe, Colors.Wood, Cast.Rudov, [Filling.Ham, Filling.Cheese], 3, 1.5f, LM603_SoundKey.greet_1, LM603_SoundKey.told_1),
        (Backdrops.Beach, Colors.Blue, Cast.Komi, [Filling.Lettuce, Filling.Cheese], 3, 1.5f, LM603_SoundKey.greet_2, LM603_SoundKey.told_2),
        (Backdrops.Classroom, Colors.Green, Guests.Get("girl"), [Filling.Ham, Filling.Lettuce], 3, 1.5f, LM603_SoundKey.greet_3, LM603_SoundKey.told_3),
        (Backdrops.DinosaurLand, Colors.Orange, Cast.Dozo, [Filling.Ham, Filling.Cheese, Filling.Lettuce], 3, 2, LM603_SoundKey.greet_4, LM603_SoundKey.told_4),
        (Backdrops.Moon, Colors.Purple, Cast.Bimo, [Filling.Tomato, Filling.Lettuce, Filling.Ham], 4, 2, LM603_SoundKey.greet_5, LM603_SoundKey.told_5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE0A45C));
        foreach (var round in Rounds)
            scene.Stage<LM603_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(round.Hero, s_hero, height: HeroHeight, order: 5);
                stage.Node.AddTabletop(round.Table.Sunny(0.35f), order: 10, edge: TableEdge);
                stage.sandwich = Sandwich.Add(stage.Node, s_sandwich, round.Answer, order: 20);
                stage.OfferCards(new(0, CardsAt), [.. round.Answer.Select(static filling => (int)filling)],
                    [.. Enum.GetValues<Filling>().Take(round.Choices).Select(static filling => (SandwichPictures.Whole(filling), ""))]);
                (stage.memoDuration, stage.greet, stage.told) = (round.Seconds, round.Greet, round.Told);
            });
    }
}
