/*
 * Builds the counting lecture: one stage for each row of s_rounds, with two groups of one animal
 * and a row of numbered balls. The sea and Bimo are made once and handed to each stage, while
 * animals, question and balls belong to their own stage. Build fills the fields of MO415_Stage,
 * which then moves and judges what it was given.
 */
using Tovana.Contents.Math.MO415.Script;

namespace Tovana.Contents.Math.MO415;

/// <summary>Bimo swims through a sea without an end, and meets five kinds of animals. They are in two groups.</summary>
public sealed class MO415Scene : Lecture
{
    private const float BimoY = -345, BallY = -430, BallsApart = 250, GroupX = 500, GroupY = 55, AnimalHeight = 165;

    /// <summary>
    /// Left and Right pick a layout from s_groups, so each must be from 1 to 4. Their sum must be
    /// one of s_balls, or the search for the right ball gives -1 and the lookup throws.
    /// </summary>
    private static readonly (SkeletonData Animal, int Left, int Right, string Task, string Sum, string Farewell)[] s_rounds =
    [
        (Drawn("jellyfish"), 1, 3, MO415_SoundKey.kr_mo415_na_02, MO415_SoundKey.kr_mo415_na_04, MO415_SoundKey.kr_mo415_bi_01),
        (Animals.Get("sea horse"), 2, 3, MO415_SoundKey.HowManySeahorses, MO415_SoundKey.kr_mo415_na_06, MO415_SoundKey.kr_mo415_bi_02),
        (Drawn("blowfish"), 3, 2, MO415_SoundKey.HowManyBlowfish, MO415_SoundKey.kr_mo415_na_08, MO415_SoundKey.kr_mo415_bi_03),
        (Animals.Get("turtle"), 2, 2, MO415_SoundKey.HowManyTurtles, MO415_SoundKey.kr_mo415_na_10, MO415_SoundKey.kr_mo415_bi_04),
        (Animals.Get("squid"), 1, 4, MO415_SoundKey.HowManySquids, MO415_SoundKey.kr_mo415_na_12, MO415_SoundKey.kr_mo415_bi_05),
    ];

    /// <summary>
    /// Keep these rising: MO415_Stage tells too few from too many by the place in this order.
    /// </summary>
    private static readonly int[] s_balls = [2, 3, 4, 5];

    /// <summary>Where the animals of a group swim: one to four.</summary>
    private static readonly Vector2[][] s_groups =
    [
        [new(0, 0)],
        [new(-90, 60), new(90, -60)],
        [new(-100, 90), new(100, 60), new(0, -110)],
        [new(-105, 110), new(100, 85), new(-95, -95), new(110, -120)],
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4, 5];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        // The sea and the diver live through all stages.
        var world = new Node("world", scene.Entry.Node);
        var map = Backdrops.UnderWater.AddTo(world);
        var bimo = world.Figure(Cast.Bimo, new(0, BimoY), 0.92f, order: 30);
        foreach (var round in s_rounds)
            scene.Stage<MO415_Stage>(stage =>
            {
                (stage.map, stage.bimo) = (map, bimo);
                (stage.task, stage.sum, stage.farewell) = (round.Task, round.Sum, round.Farewell);
                stage.shoal = new("shoal", stage.Node);
                stage.groups = [Group(stage.shoal, round.Animal, round.Left, -GroupX), Group(stage.shoal, round.Animal, round.Right, GroupX)];
                (stage.quizBubble, stage.counted) = Question(stage.Node, round.Animal.ToPicture());
                stage.balls = new Node("balls", stage.Node) { LocalPosition = new(0, BallY, 0) };
                stage.buttons = stage.balls.NumberBalls(s_balls);
                // Only the positions are shuffled; buttons stays in the order of s_balls, which
                // the lookups below need.
                foreach (var (ball, at) in stage.buttons.Zip(Arrange.Row(s_balls.Length, BallsApart).ExShuffle()))
                    ball.LocalPosition = new(at, 0);
                stage.rightButton = stage.buttons[Array.IndexOf(s_balls, round.Left + round.Right)];
                // For 3 and 2 both balls are in it; for 1 and 3 just the 3, as there is no ball
                // for 1. The right ball can't be, since no group is empty.
                stage.oneSide = [.. stage.buttons.Where((_, index) => s_balls[index] == round.Left || s_balls[index] == round.Right)];
            });
    }

    private static SkeletonData Drawn(string animal) => Rigs.Animal(Pictures.Get(animal), AnimalHeight);

    private static Node Group(Node shoal, SkeletonData animal, int count, float x)
    {
        var group = new Node($"group of {count}", shoal) { LocalPosition = new(x, GroupY, 0) };
        // Narrow ones are higher and wide ones lower, so that all look equally large.
        var look = animal.ToPicture().Size;
        // Width times height comes out the same for all: a look of 200 by 100 becomes about 233 by
        // 117, a square one 165 by 165.
        var height = AnimalHeight * MathF.Sqrt(look.Y / look.X);
        foreach (var at in s_groups[count - 1])
            group.Figure(animal, at - new Vector2(0, height / 2), height: height, order: 20);
        return group;
    }

    private static (Node Bubble, Node Animal) Question(Node stage, Picture animal)
    {
        var bubble = new Node("question", stage) { LocalPosition = new(0, 245, 0) };
        var picture = Things.ThoughtBubble(330, 210, tail: 0);
        bubble.Picture(picture, default, order: 35);
        bubble.Words("?", new(75, 4), 130, Colors.Ink, order: 36);
        // Wide animals are limited to 130 in width: 200 by 100 is shown 65 high. The animal is
        // returned apart from its bubble because the stage shows it a moment later.
        return (bubble, bubble.Picture(animal, new(-66, 4), 130 * MathF.Min(1, animal.Size.Y / animal.Size.X), order: 36).Node);
    }
}
