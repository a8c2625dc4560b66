/*
 * Sets up five rounds side by side, each from one row of s_rounds: backdrop, corner, child, ball,
 * cards and spoken lines. The first place in a row is both where the ball comes to rest and what
 * the right card shows, so the scene and the answer can't drift apart. LD602_Stage then plays the
 * kick with the bounce and rest points set here.
 */
namespace Tovana.Contents.Logic.LD602;

/// <summary>A tree and a bench in five places. Only the ball lies somewhere else each time.</summary>
public sealed class LD602Scene : Lecture
{
    private const float Ground = -235, SlideSeconds = 1;

    /// <summary>
    /// Half the height above Ground puts the foot of the corner on the ground the child stands on.
    /// Its middle is (180, 0), so a ball between tree and bench at (-80, -187) lies at (100, -187)
    /// on the stage.
    /// </summary>
    private static readonly Vector2 s_corner = new(180, Ground + (Corner.Height / 2));

    /// <summary>Where the ball can lie, seen from the middle of <see cref="Corner"/>.</summary>
    private static readonly Vector2 s_before = new(-320, -187), s_between = new(-80, -187), s_on = new(140, -50), s_under = new(140, -187), s_behind = new(310, -187), s_inTree = new(-200, 120);

    /// <summary>The ball lies at the first place, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, uint Leaves, string Kicker, Vector2 Bounce, Vector2[] Places, string Hi, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.Meadow, 0x5DB356, "boy", s_between, [s_on, s_inTree, s_before],
            LD602_SoundKey.hi_0, LD602_SoundKey.look_0, [LD602_SoundKey.tree_0, LD602_SoundKey.ground_0], LD602_SoundKey.smile_0),
        (Backdrops.Playground, 0x79C24F, "girl", s_between, [s_under, s_on, s_between],
            LD602_SoundKey.hi_1, LD602_SoundKey.look_1, [LD602_SoundKey.bench_1, LD602_SoundKey.tree_1], LD602_SoundKey.smile_1),
        (Backdrops.Orchard.In(Season.Autumn), 0xE8973C, "boy", s_before, [s_inTree, s_before, s_between],
            LD602_SoundKey.hi_2, LD602_SoundKey.look_2, [LD602_SoundKey.fail_2, LD602_SoundKey.fail_2], LD602_SoundKey.smile_2),
        (Backdrops.Garden.In(Season.Spring), 0xF5A6C4, "girl", s_before with { X = -270 }, [s_between, s_before, s_under, s_behind],
            LD602_SoundKey.hi_3, LD602_SoundKey.look_3, [LD602_SoundKey.before_3, LD602_SoundKey.under_3, LD602_SoundKey.behind_3], LD602_SoundKey.smile_3),
        (Backdrops.Beach.At(Daytime.Evening), 0x4C9A66, "boy", s_on, [s_behind, s_under, s_on, s_between],
            LD602_SoundKey.hi_4, LD602_SoundKey.look_4, [LD602_SoundKey.under_4, LD602_SoundKey.on_4, LD602_SoundKey.between_4], LD602_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LD602_Stage>(stage =>
            {
                // Each stage is one backdrop further to the right, so the slide has a neighbour to
                // move to.
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                var leaves = Color.Rgb(round.Leaves);
                round.Where.AddTo(stage.Node);
                stage.Node.Picture(Corner.Draw(leaves), s_corner, Corner.Height, order: 10);
                stage.hero = stage.Node.Figure(Guests.Get(round.Kicker), new(-590, Ground), order: 30);
                stage.ball = new Node("ball", stage.Node) { LocalPosition = new(-490, Ground + (Corner.BallSize / 2), 0) };
                // The picture hangs below the ball's node: the stage hops and squashes the node
                // while it turns only the picture, so the squash stays upright however far the
                // ball has rolled.
                stage.rolling = stage.ball.Picture(Corner.Ball, Vector2.Zero, Corner.BallSize, order: 35).Node;
                (stage.bounce, stage.rest) = (s_corner + round.Bounce, s_corner + round.Places[0]);
                // Cards follow the order of Places, and WhyNot skips the first, right one: three
                // places need two reasons, four need three. The step of CardWidth + 16 is also the
                // one Corner.Panel reckons its width with.
                stage.LayOut([.. round.Places.Select(place => Corner.Card(leaves, place))], round.WhyNot, Corner.CardWidth + 16);
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Look, stage.Game.Random.Pick([round.Smile, LD602_SoundKey.found[i]]));
            });
    }
}
