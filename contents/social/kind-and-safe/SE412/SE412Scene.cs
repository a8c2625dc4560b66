using Tovana.Contents.Social.SE412.Scripts;

namespace Tovana.Contents.Social.SE412;

/// <summary>Four boxes with a surprise in them, and four friends who only see them from outside.</summary>
public sealed class SE412Scene : FriendQuizScene
{
    private const float PictureWidth = 280, PictureHeight = 250, Apart = 300, ThingHeight = 170;

    private static readonly Vector2 s_pictures = new(240, -395), s_box = new(240, -225);

    private static Surprise[] Surprises =>
    [
        new(Backdrops.Kitchen, Cast.Vezo, Colors.Blue, ("crayon", "cookie", "soccer ball"), (SE412_SoundKey.crayons, SE412_SoundKey.biscuits, SE412_SoundKey.ball), (SE412_SoundKey.see_biscuits, SE412_SoundKey.see_ball), SE412_SoundKey.narr_5,
            (SE412_SoundKey.vezo_comes, SE412_SoundKey.narr_6), (SE412_SoundKey.think_cray, SE412_SoundKey.think_ball), SE412_SoundKey.narr_7, SE412_SoundKey.narr_8),
        new(Backdrops.Garden.In(Season.Spring), Cast.Dodu, Colors.Orange, ("cat", "running shoe", "top hat"), (SE412_SoundKey.kitten, SE412_SoundKey.shoe, SE412_SoundKey.hat), (SE412_SoundKey.see_shoe, SE412_SoundKey.see_hat), SE412_SoundKey.narr_11,
            (SE412_SoundKey.dodu_comes, SE412_SoundKey.narr_20), (SE412_SoundKey.think_kitten, SE412_SoundKey.think_hat), SE412_SoundKey.narr_12, SE412_SoundKey.narr_13),
        new(Backdrops.Meadow.In(Season.Autumn), Cast.Rudov, Colors.Green, ("orange book", "pizza", "drum"), (SE412_SoundKey.book, SE412_SoundKey.pizza, SE412_SoundKey.drum), (SE412_SoundKey.see_pizza, SE412_SoundKey.see_drum), SE412_SoundKey.narr_15,
            (SE412_SoundKey.rudov_comes, SE412_SoundKey.ask_3), (SE412_SoundKey.think_book, SE412_SoundKey.think_drum), SE412_SoundKey.narr_16, SE412_SoundKey.narr_9),
        new(Backdrops.Bedroom, Cast.Komi, Colors.Purple, ("socks", "teddy bear", "guitar"), (SE412_SoundKey.socks, SE412_SoundKey.teddy, SE412_SoundKey.guitar), (SE412_SoundKey.see_teddy, SE412_SoundKey.see_guitar), SE412_SoundKey.narr_18,
            (SE412_SoundKey.komi_comes, SE412_SoundKey.ask_4), (SE412_SoundKey.think_socks, SE412_SoundKey.think_guitar), SE412_SoundKey.narr_19, SE412_SoundKey.end),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE7D3F2));
        foreach (var (i, surprise) in Surprises.Index())
            scene.Stage<SE412_Stage>(stage =>
            {
                stage.Meet(surprise.Place, surprise.Friend);
                var (inside, painted, neither) = surprise.Things;
                stage.boxItem = SurpriseBox.Add(stage.Node, s_box, surprise.Color, Look(painted), Look(inside), order: 10);
                (stage.story, stage.touch, stage.question, stage.thanks) = (i < 2 ? SE412_SoundKey.narr_0 : "", SE412_SoundKey.narr_1, SE412_SoundKey.narr_4, surprise.Seen);
                stage.Offer(s_pictures, Apart,
                    (Card(inside), surprise.Told.Inside, ""),
                    (Card(painted), surprise.Told.Painted, surprise.WhyNot.Painted),
                    (Card(neither), surprise.Told.Neither, surprise.WhyNot.Neither));
                (stage.quiz_1_answerIndex, (stage.comes, stage.friendsQuestion), stage.friendsAnswer, stage.surprise) = (1, surprise.Friends, surprise.Thinks, surprise.LooksIn);
                stage.friendsReplies = new() { [0] = surprise.WhyNotHe.Inside, [2] = surprise.WhyNotHe.Neither };
            });
        scene.CountsOpening();
    }

    private static Picture Card(string thing) => new StoryPicture(Colors.Yellow, PictureWidth, PictureHeight).Thing(Look(thing), 0, ThingHeight).ToPicture();

    private static Picture Look(string thing) => thing switch
    {
        "crayon" => s_crayons,
        "cookie" => s_cookies,
        _ => Pictures.Get(thing),
    };

    /// <summary>Of small things there are some.</summary>
    private static readonly Picture
        s_crayons = Picture.Draw("some crayons", 200, 200, static p =>
        {
            foreach (var (i, color) in new[] { Colors.Red, Colors.Yellow, Colors.Blue }.Index())
            {
                var x = (i - 1) * 60;
                p.Fill(Shape.Rounded(5, new(x - 17, 40), new(x - 6, 88), new(x + 6, 88), new(x + 17, 40)), color.Lighter(0.14f));
                p.Solid(Craft.Box(x, -22, 50, 136, 8), color, 7);
                foreach (var y in new[] { 26, -66 })
                    p.Fill(Craft.Box(x, y, 50, 9), color.Darker(0.25f));
            }
        }),
        s_cookies = Picture.Draw("some cookies", 200, 200, static p =>
        {
            foreach (var at in new Vector2[] { new(0, 44), new(-46, -34), new(46, -34) })
                p.Draw(Pictures.Get("cookie"), Rect.Around(at, new(104)));
        });

    /// <param name="Things">What is in the box, what is painted on it, and something else.</param>
    /// <param name="Seen">Is said when the child knows what is in it.</param>
    /// <param name="Thinks">Is said when it knows what the friend thinks.</param>
    private sealed record Surprise(Backdrop Place, SkeletonData Friend, Color Color, (string Inside, string Painted, string Neither) Things,
        (string Inside, string Painted, string Neither) Told, (string Painted, string Neither) WhyNot, string Seen,
        (string Comes, string Question) Friends, (string Inside, string Neither) WhyNotHe, string Thinks, string LooksIn);
}
