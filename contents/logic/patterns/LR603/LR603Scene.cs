namespace Tovana.Contents.Logic.LR603;

/// <summary>Three places with two hungry animals each: one at the back, and one before it.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR603Scene : Lecture
{
    private const float AnimalAt = 340;

    /// <summary>Where the food lies: that of the first animal at the back.</summary>
    private static readonly Vector2 s_back = new(330, -275), s_front = new(-70, -490);

    private static readonly (Backdrop Where, Guest First, Guest Second, int AnswerIndex, (string Food, string Reply)[] Cards, string Told, string Question, string Taken)[] s_rounds =
    [
        (Backdrops.Garden, new("rabbit", 1.3f, "carrot", 120, FoodJumps: true), new("dog", 0.9f, "bone", 120, FoodJumps: true), 2,
            [("banana", LR603_SoundKey.banana0), ("chestnut", LR603_SoundKey.chestnut0), ("bone", LR603_SoundKey.bone0)], LR603_SoundKey.pair0, LR603_SoundKey.question0, LR603_SoundKey.carrot0),
        (Backdrops.Mountainside.In(Season.Autumn), new("mouse", 1.6f, "cheese wedge", 110), new("bear", 0.85f, "honey pot", 150), 1,
            [("bone", LR603_SoundKey.bone1), ("honey pot", LR603_SoundKey.honey1), ("cheese wedge", LR603_SoundKey.cheese1)], LR603_SoundKey.pair1, LR603_SoundKey.question1, LR603_SoundKey.cheese1),
        (Backdrops.FarmYard, new("chick", 1.6f, "worm", 90), new("frog", 1.4f, "fly", 90, FoodJumps: true), 2,
            [("honey pot", LR603_SoundKey.honey2), ("carrot", LR603_SoundKey.carrot2), ("fly", LR603_SoundKey.fly2)], LR603_SoundKey.pair2, LR603_SoundKey.question2, LR603_SoundKey.worm2),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var round in s_rounds)
            scene.Stage<LR603_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.hero1, stage.goal1) = Stand(stage.Node, round.First, s_back, order: 20);
                var liked = stage.goal1.Sprite!.Picture!.InBubble(0);
                stage.thought = stage.Node.Picture(liked, s_back + new Vector2(150, 400), 200, order: 22).Node;
                stage.Keep(round.Taken, stage.thought);
                (stage.hero2, stage.partner) = Stand(stage.Node, round.Second, s_front, order: 40);
                stage.questionMark = stage.Node.QuestionMark(s_front);
                stage.Offer(round.AnswerIndex, [.. round.Cards.Select(static card => (Pictures.Get(card.Food), card.Reply))]);
                (stage.jumps1, stage.jumps2) = (round.First.FoodJumps, round.Second.FoodJumps);
                (stage.pair, stage.question) = (round.Told, round.Question);
            });
    }

    private static (SkeletonRenderer Animal, SpriteRenderer Food) Stand(Node stage, Guest guest, Vector2 at, int order)
    {
        var animal = stage.Figure(Animals.Get(guest.Animal), at + new Vector2(AnimalAt, 0), guest.Size, order, looksLeft: true);
        return (animal, stage.Picture(Pictures.Get(guest.Food), at + new Vector2(0, guest.Height / 2), guest.Height, order + 1));
    }

    /// <param name="Size">How large it is beside others of its kind.</param>
    /// <param name="Height">How high its food is.</param>
    /// <param name="FoodJumps">Whether that jumps to its mouth.</param>
    private sealed record Guest(string Animal, float Size, string Food, float Height, bool FoodJumps = false);
}
