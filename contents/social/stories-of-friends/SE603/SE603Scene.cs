using Tovana.Contents.Social.SE603.Scripts;

namespace Tovana.Contents.Social.SE603;

/// <summary>The first day of a girl who is new: she meets others, from the first hello to goodbye.</summary>
public sealed class SE603Scene : FriendQuizScene
{
    private const float Feet = -225, HeroAt = -330, HeroSize = 1.3f, OthersSize = 1.05f, PictureWidth = 310, PictureHeight = 270, Apart = 345;

    private static readonly Vector2 s_pictures = new(0, -390);

    private static readonly float[] s_others = [70, 315, 560];

    private static SkeletonData Hero => field ??= Cast.Of(Guests.LookOf("girl") with { Name = "girl", Hair = Color.Rgb(0xB5562A), Shirt = Colors.Green, Trousers = Colors.Purple });

    private sealed record Round(Backdrop Place, SkeletonData[] Others, string Story, string Question, string Thanks, params (Picture Picture, string Told, string Reply)[] Answers)
    {
        public Mood Mood { get; init; }
        public string Deed { get; init; } = "greeting";
        public string AnswerOfOthers { get; init; } = "greeting";
        public bool HasBall { get; init; }
    }

    private static Round[] Rounds =>
    [
        new(Backdrops.Playground, [Cast.Vezez, Cast.Dozo, Cast.Bimo], "", SE603_SoundKey.kr_se603_fch_05, SE603_SoundKey.kr_se603_fch_06,
            (Idea(Colors.Yellow, "greeting", Mood.Glad), SE603_SoundKey.hello_right, ""),
            (Idea(Colors.Blue, "idle", Mood.Shy, static picture => picture.Thing(Things.Bush(), 20, 160, -30)), SE603_SoundKey.hello_hide, SE603_SoundKey.reply_hide),
            (Idea(Colors.Pink, "shout"), SE603_SoundKey.hello_shout, SE603_SoundKey.reply_shout)) { Mood = Mood.Shy },
        new(Backdrops.Park, [Cast.Vezez, Cast.Dozo], SE603_SoundKey.ask_name, SE603_SoundKey.kr_se603_fch_11, SE603_SoundKey.kr_se603_ch_02,
            (Idea(Colors.Green, "smile", Mood.Glad), SE603_SoundKey.name_right, ""),
            (Idea(Colors.Purple, "talk", then: static picture => picture.Thing("shortcake", 95, 100)), SE603_SoundKey.name_cake, SE603_SoundKey.reply_cake)) { Deed = "smile", AnswerOfOthers = "clear" },
        new(Backdrops.Garden, [Cast.Rudov], SE603_SoundKey.ask_theirs, SE603_SoundKey.kr_se603_ch_01, SE603_SoundKey.kr_se603_ch_03,
            (Idea(Colors.Yellow, "talk", Mood.Calm, static picture => picture.Thing("red question mark", 95, 100)), SE603_SoundKey.theirs_right, ""),
            (Idea(Colors.Blue, "watch", then: static picture => picture.Thing("alarm clock", 95, 100)), SE603_SoundKey.theirs_late, SE603_SoundKey.reply_late)) { Deed = "talk" },
        new(Backdrops.Meadow, [Cast.Dodu, Cast.Vezo, Cast.Zerodavi], SE603_SoundKey.see_ball, SE603_SoundKey.kr_se603_fch_08, SE603_SoundKey.kr_se603_fch_09_2,
            (Idea(Colors.Green, "talk", Mood.Glad, static picture => picture.Thing("soccer ball", 95, 80)), SE603_SoundKey.join_right, ""),
            (Idea(Colors.Orange, "run", then: static picture => picture.Thing("soccer ball", 70, 80, 60)), SE603_SoundKey.join_take, SE603_SoundKey.reply_take),
            (Idea(Colors.Blue, "sit", Mood.Sad), SE603_SoundKey.join_watch, SE603_SoundKey.reply_watch)) { Deed = "talk", AnswerOfOthers = "clear", HasBall = true },
        new(Backdrops.Playground.At(Daytime.Evening), [Cast.Bimo, Cast.Vezez, Cast.Dodu], SE603_SoundKey.go_home, SE603_SoundKey.kr_se603_ch_04, SE603_SoundKey.kr_se603_ch_05,
            (Idea(Colors.Purple, "greeting", Mood.Glad), SE603_SoundKey.bye_right, ""),
            (Idea(Colors.Green, "run"), SE603_SoundKey.bye_run, SE603_SoundKey.reply_run),
            (Idea(Colors.Yellow, "talk", then: static picture => picture.Thing("sun", 95, 100, 110)), SE603_SoundKey.bye_morning, SE603_SoundKey.reply_morning)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDE8A6));
        scene.Stage<SE603_Intro>(static stage =>
        {
            Backdrops.Playground.AddTo(stage.Node);
            stage.intros = [.. Gather(stage.Node, [Cast.Vezez, Cast.Dozo, Cast.Bimo]), Girl(stage.Node)];
        });
        foreach (var round in Rounds)
            scene.Stage<SE603_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                (stage.friend, stage.others) = (Girl(stage.Node), Gather(stage.Node, round.Others));
                (stage.story, stage.question, stage.thanks) = (round.Story, round.Question, round.Thanks);
                (stage.mood, stage.deed, stage.answerOfOthers) = (round.Mood, round.Deed, round.AnswerOfOthers);
                stage.Offer(s_pictures, Apart, round.Answers);
                stage.shuffles = true;
                if (round.HasBall)
                    stage.ball = stage.Node.Picture(Pictures.Get("soccer ball"), new(s_others[0] + 60, Feet + 20), 90, order: 12).Node;
            });
    }

    private static SkeletonRenderer Girl(Node stage) => stage.Figure(Hero, new(HeroAt, Feet), HeroSize, order: 10);

    private static List<SkeletonRenderer> Gather(Node stage, SkeletonData[] others) => [.. others.Zip(s_others, (other, x) => stage.Figure(other, new(x, Feet + 20), OthersSize, order: 8))];

    /// <summary>What she could do, as she sees it.</summary>
    private static Picture Idea(Color ground, string doing, Mood mood = Mood.Calm, Func<StoryPicture, StoryPicture>? then = null)
    {
        var picture = new StoryPicture(ground, PictureWidth, PictureHeight).Friend(Hero, then is null ? 0 : -45, mood, doing, 0.3f, up: -50, size: 1.35f);
        return (then?.Invoke(picture) ?? picture).ToPicture();
    }
}
