using Tovana.Contents.Social.SE420.Scripts;

namespace Tovana.Contents.Social.SE420;

/// <summary>A girl wonders five times whether to tell somebody, or to ask for help. The child says yes or no.</summary>
public class SE420Scene : FriendQuizScene
{
    protected const float IdeaWidth = 560, IdeaHeight = 380;

    private const float BubbleWidth = 690, BubbleHeight = 500, Middle = 265, AnswersApart = 390, AnswerSize = 210, BottleHeight = 130;

    private static readonly Vector2 s_bubble = new(Middle, 165), s_answers = new(Middle, -330), s_introAnswers = new(Middle, 0);

    /// <summary>One idea, in one picture or two.</summary>
    /// <param name="IsRight">Whether it is a good one.</param>
    /// <param name="Why">Why the wrong answer is wrong.</param>
    protected sealed record Idea(Backdrop Place, string Story, bool IsRight, string Why, string Thanks, params StoryPicture[] Pictures)
    {
        public Mood Mood { get; init; }

        /// <summary>What the hero has in its hands.</summary>
        public Picture? Holds { get; init; }

        /// <summary>The key of what is told before it.</summary>
        public string Opening { get; init; } = "";

        /// <summary>The key of one more line after the thanks.</summary>
        public string Closing { get; init; } = "";

        /// <summary>What throbs in the picture, and where.</summary>
        public (Picture Picture, Vector2 At)? Throbs { get; init; }
    }

    protected virtual SkeletonData Hero => Guests.Get("girl");

    protected virtual (Backdrop Place, string Hello, Picture? Bubble, Mood Mood) Intro => (Backdrops.Room, SE420_SoundKey.narr_0, null, Mood.Calm);

    /// <summary>How many seconds into the hello the answers are named.</summary>
    protected virtual float SecondsToAnswers => 2.7f;

    /// <summary>The keys of "yes" and "no", and of what is said about both to whoever waits.</summary>
    protected virtual (string Yes, string No, string Both) Answers => (SE420_SoundKey.yes, SE420_SoundKey.no, SE420_SoundKey.narr_9);

    /// <summary>How many times both are explained as soon as they are there.</summary>
    protected virtual int Explained => 1;

    /// <summary>How long the right answer slides to the middle.</summary>
    protected virtual float SlideSeconds => 0.25f;

    protected virtual IEnumerable<Idea> Ideas
    {
        get
        {
            var father = Guests.Get("father");
            return
            [
                new(Backdrops.Kitchen, SE420_SoundKey.narr_4, true, SE420_SoundKey.no_4, SE420_SoundKey.narr_11,
                    On(Colors.Yellow).Friend(Hero, -120, doing: "give", moment: 0.5f, dress: static girl => girl.Hold(Things.Bottle(), 110)).Friend(father, 120, Mood.Glad, looksLeft: true, size: 0.84f)) { Holds = Things.Bottle() },
                new(Backdrops.Room, SE420_SoundKey.narr_5, false, SE420_SoundKey.yes_5, SE420_SoundKey.narr_12,
                    On(Colors.Blue).Thing("couch and lamp", 110, 210).Thing(BrokenCup, -20, 80).Friend(Hero, -150, Mood.Shy, "push")) { Mood = Mood.Shy },
                new(Backdrops.Bedroom, SE420_SoundKey.narr_6, true, SE420_SoundKey.no_6, SE420_SoundKey.narr_13,
                    On(Colors.Pink).Friend(Hero, -110, Mood.Sad, "talk").Friend(father, 120, looksLeft: true, size: 0.84f)) { Mood = Mood.Sad, Throbs = (Pictures.Get("high voltage").Tint(Colors.Red), new(-108, -70)) },
                new(Backdrops.BusStop.In(Season.Autumn), SE420_SoundKey.narr_7, true, SE420_SoundKey.no_7, SE420_SoundKey.narr_14,
                    On(Colors.Green).Thing(Jacket, 120, 210).Friend(Hero, -90, doing: "tug")),
                new(Backdrops.Playground, SE420_SoundKey.narr_8, false, SE420_SoundKey.yes_8, SE420_SoundKey.narr_15,
                    On(Colors.Purple).Thing("shushing face", 130, 150, 60).Friend(Hero, -100, Mood.Afraid)) { Mood = Mood.Afraid, Opening = SE420_SoundKey.Secret, Closing = SE420_SoundKey.narr_16 },
            ];
        }
    }

    protected static StoryPicture On(Color ground) => new(ground, IdeaWidth, IdeaHeight);

    /// <summary>Its zip is half open.</summary>
    private static Picture Jacket { get; } = Picture.Draw("jacket with a zip", 230, 230, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Rounded(14, new(side * 40, 92), new(side * 72, 84), new(side * 108, -48), new(side * 72, -62), new(side * 48, 20)), Colors.Blue.Darker(0.12f), 7);
        p.Solid(Shape.Rounded(16, new(-62, 92), new(62, 92), new(72, -100), new(-72, -100)), Colors.Blue, 8);
        p.Fill(Shape.Polygon(new(-26, 94), new(26, 94), new(0, 4)), Colors.Cream);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 26, 94).Line(0, 4).Line(0, -100)), Color.Rgb(0xB9C6D6), 9);
        for (var y = -92; y < 0; y += 14)
            p.Fill(Craft.Box(0, y, 16, 5, 2), Colors.Ink);
        p.Solid(Craft.Box(0, 2, 20, 26, 7), Colors.Red, 4);
        p.Fill(Craft.Box(0, -102, 146, 16, 8), Colors.Blue.Darker(0.25f));
    });

    private static Picture BrokenCup { get; } = Picture.Draw("broken cup", 150, 80, static p =>
    {
        p.Fill(Shape.Rounded(6, new(-66, -34), new(-70, 22), new(-48, 2), new(-30, 26), new(-12, -34)), Colors.Red);
        p.Fill(Shape.Rounded(6, new(4, -34), new(18, 14), new(36, -8), new(58, -34)), Colors.Red);
        p.Stroke(Shape.Circle(new(62, -12), 16), Colors.Red, 9);
    });

    protected sealed override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9C6B5));
        scene.Stage<SE420_Intro>(stage =>
        {
            var (place, hello, bubble, mood) = Intro;
            place.AddTo(stage.Node);
            stage.chaSpine = stage.Node.Figure(Hero, new(-455, place.Where(Place.Ground).Bottom - 70), 1.7f, order: 30);
            (stage.hello, stage.mood, stage.secondsToAnswers) = (hello, mood, SecondsToAnswers);
            stage.quizItemList = [.. Show(stage.Node, bubble is null ? s_introAnswers : s_answers)];
            if (bubble is not null)
                stage.bubbleImage = InBubble(stage.Node, bubble);
        });
        foreach (var (i, idea) in Ideas.Index())
            scene.Stage<SE420_Stage>(stage =>
            {
                stage.Meet(idea.Place, Hero);
                stage.friend.Hold(idea.Holds, BottleHeight);
                (stage.mood, stage.opening, stage.story, stage.thanks, stage.closing, stage.middle) = (idea.Mood, idea.Opening, idea.Story, idea.Thanks, idea.Closing, Middle);
                (stage.explains, stage.explainsAtOnce, stage.slideSeconds) = (Answers.Both, i < Explained, SlideSeconds);
                stage.bubble = InBubble(stage.Node, null);
                stage.bubble.Area(new(IdeaWidth, IdeaHeight));
                stage.bubbleImageList = [.. idea.Pictures.Select(picture => stage.bubble.Picture(picture.ToPicture(), new(0, 14), IdeaHeight, order: 36).Node)];
                if (idea.Throbs is { } part)
                    stage.bubbleEffectObj = stage.bubble.Picture(part.Picture, part.At, 90, order: 37).Node;
                var (yes, no) = idea.IsRight ? ("", idea.Why) : (idea.Why, "");
                foreach (var (card, told, reply) in Show(stage.Node, s_answers).Zip([Answers.Yes, Answers.No], [yes, no]))
                    stage.Offer(card, told, reply);
            });
    }

    /// <summary>Thumbs up and thumbs down, side by side.</summary>
    private static Node[] Show(Node stage, Vector2 at) =>
        [.. new[] { true, false }.Zip(Arrange.Row(2, AnswersApart), (isYes, spot) => stage.Picture(Things.Thumb(isYes, AnswerSize), at + spot, order: 50).Node)];

    /// <summary>What the hero thinks of.</summary>
    private static Node InBubble(Node stage, Picture? idea)
    {
        var bubble = Things.ThoughtBubble(BubbleWidth, BubbleHeight, tail: -1);
        return stage.Picture(idea is null ? bubble : idea.On(bubble, new(IdeaWidth, IdeaHeight)), s_bubble, bubble.Size.Y, order: 35).Node;
    }
}
