namespace Tovana.Contents.Logic.LR602;

/// <summary>Three places where young animals find their mothers: one pair at the back, and one before it.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR602Scene : Lecture
{
    private const float Near = 330, FarAway = 1150, InSight = 730;

    /// <summary>Where the mothers stand: one at the back, and one before her.</summary>
    private static readonly Vector2 s_back = new(130, -115), s_front = new(-70, -465);

    private static readonly (Backdrop Where, Family Pair, Family Asks, int AnswerIndex, (SkeletonData Who, string Reply)[] Cards, string Told, string Question, string Taken)[] s_rounds =
    [
        (Backdrops.Orchard.In(Season.Spring), new(Animals.Get("horse"), 0.85f, Animals.Get("horse"), 0.45f), new(Animals.Get("chicken"), 1.3f, Animals.Get("chick"), 1.4f), 1,
            [(Animals.Get("cow"), LR602_SoundKey.cow0), (Animals.Get("chicken"), LR602_SoundKey.hen0)], LR602_SoundKey.pair0, LR602_SoundKey.question0, LR602_SoundKey.horse0),
        (Backdrops.SnowField, new(Animals.Get("reindeer"), 1, Animals.Get("reindeer"), 0.5f), new(Animals.Get("polar bear"), 1, Animals.Get("polar bear"), 0.5f), 0,
            [(Animals.Get("polar bear"), LR602_SoundKey.polar1), (Animals.Get("bear"), LR602_SoundKey.brown1), (Animals.Get("panda"), LR602_SoundKey.panda1)], LR602_SoundKey.pair1, LR602_SoundKey.question1, LR602_SoundKey.reindeer1),
        (Backdrops.Meadow.In(Season.Spring), new(Animals.Get("frog"), 1.4f, Rigs.Animal(Tadpole.Picture, 90), 1, LR602_SoundKey.swimming), new(Animals.Get("butterfly"), 1.35f, Rigs.Animal(Pictures.Get("bug"), 140), 1, LR602_SoundKey.crawling), 0,
            [(Animals.Get("butterfly"), LR602_SoundKey.butterfly2), (Animals.Get("bee"), LR602_SoundKey.bee2), (Animals.Get("bird"), LR602_SoundKey.bird2)], LR602_SoundKey.pair2, LR602_SoundKey.question2, LR602_SoundKey.frog2),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7C6D0));
        foreach (var round in s_rounds)
            scene.Stage<LR602_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                if (round.Pair.Young.Name == Tadpole.Picture.Name)
                    stage.Node.Picture(Pond.WithLeaf(900, 170, leafAt: -180), s_back + new Vector2(180, 0), 170, order: 10);
                if (round.Where == Backdrops.SnowField)
                    stage.Node.Picture(Pond.Frozen(1060, 250), s_front + new Vector2(190, 66), 250, order: 10);
                (stage.quiz, stage.supporter) = Stand(stage.Node, round.Pair, s_back, order: 20);
                (stage.partner, stage.hero) = Stand(stage.Node, round.Asks, s_front, order: 40);
                stage.hero.Node.LocalPosition = new(InSight, s_front.Y, 0);
                (stage.supporterSteps, stage.heroSteps, stage.near) = (round.Pair.Steps, round.Asks.Steps, Near);
                stage.questionMark = stage.Node.QuestionMark(s_front);
                stage.Offer(round.AnswerIndex, [.. round.Cards.Select(static card => (card.Who.ToPicture(), card.Reply))]);
                stage.Keep(round.Taken, stage.quiz.Node);
                (stage.pair, stage.question) = (round.Told, round.Question);
            });
    }

    private static (SkeletonRenderer Mother, SkeletonRenderer Young) Stand(Node stage, Family family, Vector2 at, int order) => (
        stage.Figure(family.Mother, at, family.MotherSize, order),
        stage.Figure(family.Young, at with { X = FarAway }, family.YoungSize, order + 1));

    /// <param name="Steps">What is heard of the young one on its way.</param>
    private sealed record Family(SkeletonData Mother, float MotherSize, SkeletonData Young, float YoungSize, string Steps = LR602_SoundKey.walking);
}
