using Tovana.Contents.Social.SE421.Scripts;

namespace Tovana.Contents.Social.SE421;

/// <summary>A girl on her way home from the zoo: wherever she comes, she has something to tell, and the child finds out who listens.</summary>
public class SE421Scene : FriendQuizScene
{
    protected const float PictureWidth = 384, PictureHeight = 420;

    private const float HeroAt = -320, HeroSize = 1.5f, BubbleHeight = 200, Apart = 94;

    /// <summary>Looks at whoever stands before one.</summary>
    protected static readonly Vector2 Aside = new(1, 0.1f);

    private static readonly Vector2[] s_bubbles = [new(-620, 180), new(-330, 330), new(-30, 190), new(260, 330)];

    /// <summary>One thing that she tells or asks. Of the two pictures, the one without a reply is right.</summary>
    protected sealed record Round(Backdrop Place, Picture Topic, string Story, string Question, string Thanks, params (Picture Picture, string Told, string Reply)[] Answers)
    {
        /// <summary>How she feels about it.</summary>
        public Mood Mood { get; init; }

        /// <summary>What she says to everybody when the last answer was found. All of it stays to be seen.</summary>
        public string Goodbye { get; init; } = "";
    }

    /// <summary>Where she begins, what she says there, and what she thinks of from that line on.</summary>
    protected virtual (Backdrop Place, (string Line, string[]? Topics)[] Story) Intro => (Backdrops.BusStop,
    [
        (SE421_SoundKey.kr_se421_ch_fe_01, ["elephant"]),
        (SE421_SoundKey.kr_se421_ch_fe_02, null),
        (SE421_SoundKey.kr_se421_ch_fe_03, null),
        (SE421_SoundKey.kr_se421_ch_fe_04, ["lion"]),
        (SE421_SoundKey.kr_se421_ch_fe_05, null),
        ("", ["monkey", "balloon"]),
        (SE421_SoundKey.kr_se421_ch_fe_06, []),
    ]);

    /// <summary>Whether one still sees for a moment who doesn't listen.</summary>
    protected virtual bool LooksBack => true;

    protected virtual IEnumerable<Round> Rounds =>
    [
        new(Backdrops.Playground, Pictures.Get("elephant"), SE421_SoundKey.kr_se421_ch_fe_07, SE421_SoundKey.kr_se421_ch_fe_08, SE421_SoundKey.kr_se421_ch_fe_11,
            (With(Colors.Green, Cast.Vezez, "sit", looks: new(0.6f, -1)).Thing("car", 20, 70).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_09, SE421_SoundKey.reply_1),
            (With(Colors.Yellow, Cast.Bimo, "idle", looks: Aside).Thing("locomotive", 20, 60).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_10, "")),
        new(Backdrops.Street.In(Season.Autumn), Pictures.Get("lion"), SE421_SoundKey.kr_se421_ch_fe_12, SE421_SoundKey.kr_se421_ch_fe_08, SE421_SoundKey.kr_se421_ch_fe_15,
            (With(Colors.Blue, Cast.Dozo, "talk", looks: Aside).Thing(Pictures.Get("red question mark"), 10, 90, 280).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_13, ""),
            (With(Colors.Pink, Cast.Vezo, "talk", Mood.Proud).Thing("running shoe", 10, 80, 280).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_14, SE421_SoundKey.reply_2)),
        new(Backdrops.Garden, Pictures.Get("monkey"), SE421_SoundKey.kr_se421_ch_fe_16, SE421_SoundKey.kr_se421_ch_fe_08, SE421_SoundKey.kr_se421_ch_fe_17,
            (With(Colors.Purple, Cast.Vovev, "idle", looks: Aside).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_09_3, ""),
            (With(Colors.Orange, Cast.Komi, "shout").ToPicture(), SE421_SoundKey.kr_se421_ch_fe_10_3, SE421_SoundKey.reply_3)),
        new(Backdrops.Kitchen, Pictures.Get("balloon"), SE421_SoundKey.kr_se421_ch_fe_18, SE421_SoundKey.understands, SE421_SoundKey.kr_se421_ch_fe_20,
            (With(Colors.Yellow, Cast.Vezo, "clear", Mood.Glad, teller: Mood.Sad).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_19, SE421_SoundKey.reply_4),
            (With(Colors.Blue, Cast.Zerodavi, "talk", Mood.Sad, teller: Mood.Sad).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_10_4, "")) { Mood = Mood.Sad },
        new(Backdrops.Bedroom.At(Daytime.Evening), Pictures.Get("tiger"), SE421_SoundKey.kr_se421_ch_fe_21, SE421_SoundKey.kr_se421_ch_fe_08, SE421_SoundKey.kr_se421_ch_fe_23,
            (With(Colors.Pink, Cast.Dodu, "correct", Mood.Glad, teller: Mood.Glad).ToPicture(), SE421_SoundKey.kr_se421_ch_fe_22, ""),
            (With(Colors.Green, Cast.Vezez, "sleep").ToPicture(), SE421_SoundKey.kr_se421_ch_fe_10_5, SE421_SoundKey.reply_5)) { Mood = Mood.Glad },
    ];

    private static SkeletonData Hero => Guests.Get("girl");

    /// <summary>She talks, and somebody is beside her.</summary>
    private static StoryPicture With(Color ground, SkeletonData who, string doing, Mood mood = Mood.Calm, Mood teller = Mood.Calm, Vector2? looks = null) =>
        new StoryPicture(ground, PictureWidth, PictureHeight).Friend(Hero, -Apart, teller, "talk", 0.25f, looks: Aside).Friend(who, Apart, mood, doing, looksLeft: true, looks: looks);

    protected sealed override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9C2));
        scene.Stage<SE421_Intro>(stage =>
        {
            var (place, story) = Intro;
            place.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Hero, new(HeroAt, place.Where(Place.Ground).Bottom), HeroSize, order: 10);
            var places = new Queue<Vector2>(s_bubbles);
            stage.story = [.. story.Select(part => (part.Line, (IReadOnlyList<Node>?)part.Topics?.Select(topic => stage.Node.Picture(Pictures.Get(topic).InBubble(), places.Dequeue(), BubbleHeight, order: 20).Node).ToArray()))];
        });
        foreach (var round in Rounds)
            scene.Stage<SE421_Stage>(stage =>
            {
                stage.Meet(round.Place, round.Place is { Season: Season.Winter, IsInside: false } ? Guests.InWinter("girl") : Hero, round.Topic);
                (stage.mood, stage.story, stage.question, stage.thanks) = (round.Mood, round.Story, round.Question, round.Thanks);
                // Whoever listens comforts; that doesn't bring back what is lost.
                stage.moodAfter = round.Mood == Mood.Sad ? Mood.Calm : Mood.Glad;
                stage.Offer(round.Answers);
                (stage.looksBack, stage.goodbye) = (LooksBack, round.Goodbye);
            });
    }
}
