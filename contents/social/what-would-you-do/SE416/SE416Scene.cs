using Tovana.Contents.Social.SE416.Scripts;

namespace Tovana.Contents.Social.SE416;

/// <summary>Dodu talks with the child that sits before him: he says hello, gives it a picture, steps on its foot, and asks for a dance and a hug.</summary>
public sealed class SE416Scene : TalkScene
{
    private const float Ground = -290, HeroAt = -490, Size = 1.6f, GiftSize = 150, GiftGrows = 1.5f, GiveSeconds = 0.6f, PictureHeight = 250, Apart = 330;

    private static readonly Vector2 s_bubble = new(150, -40), s_pictures = new(0, -370), s_child = new(150, -360);

    private static readonly SkeletonData s_childLooks = Guests.Get("child");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7D6C0));
        scene.Stage<SE416_Hello>(static stage =>
        {
            stage.hero = Stand(stage, Backdrops.Garden.In(Season.Spring));
            stage.lines = [SE416_SoundKey.kr_se416_ch_m_01];
        });
        Ask(scene, Backdrops.Garden.In(Season.Spring), SE416_SoundKey.kr_se416_ch_m_07, SE416_SoundKey.task_1, static _ => { },
            (new(SE416_SoundKey.fine, new(Colors.Green, Mood.Glad, "greeting", 0.3f, "thumbs up")), SE416_SoundKey.kr_se416_ch_m_08, "smile"),
            (new(SE416_SoundKey.night, Gesture.GoodNight, SE416_SoundKey.noNight), "", ""));
        Ask(scene, Backdrops.Lido, SE416_SoundKey.kr_se416_ch_m_12, SE416_SoundKey.task_2, BringPicture,
            (new(SE416_SoundKey.thanks, Gesture.Thanks), SE416_SoundKey.kr_se416_ch_m_13, "smile"),
            (new(SE416_SoundKey.bye, Gesture.Goodbye, SE416_SoundKey.noBye), "", ""));
        Ask(scene, Backdrops.Playground, SE416_SoundKey.kr_se416_ch_m_15, SE416_SoundKey.task_3, static stage =>
            {
                stage.opening = "jump";
                stage.begins = () =>
                {
                    SoundLoader.PlaySfxFromKey(SE416_SoundKey.step);
                    stage.hero.Feel(Mood.Shy);
                };
            },
            (new(SE416_SoundKey.allRight, new(Colors.Blue, Mood.Calm, "nod", 0.5f, "thumbs up")), SE416_SoundKey.kr_se416_ch_m_16, "smile"),
            (new(SE416_SoundKey.yummy, Gesture.Yummy, SE416_SoundKey.noYummy), "", ""));
        Ask(scene, Backdrops.Meadow.At(Daytime.Evening), SE416_SoundKey.kr_se416_ch_m_18, SE416_SoundKey.task_4, static stage =>
            {
                stage.opening = "dance";
                stage.begins = static () => SoundLoader.PlaySfxFromKey(SE416_SoundKey.melody);
            },
            (new(SE416_SoundKey.yesDance, new(Colors.Yellow, Mood.Glad, "dance", 0.3f, "musical notes")), SE416_SoundKey.kr_se416_ch_m_20, "dance"),
            (new(SE416_SoundKey.noDance, Gesture.NoThanks), SE416_SoundKey.kr_se416_ch_m_21, "dance"));
        Ask(scene, Backdrops.Room.At(Daytime.Evening), SE416_SoundKey.kr_se416_ch_m_23, SE416_SoundKey.task_5, static stage => stage.opening = "hug",
            (new(SE416_SoundKey.yesHug, new(Colors.Pink, Mood.Glad, "hug", 0.5f, "red heart")), SE416_SoundKey.kr_se416_ch_m_25, "hug"),
            (new(SE416_SoundKey.noHug, Gesture.NoThanks), SE416_SoundKey.kr_se416_ch_m_26, "greeting"));
        scene.Stage<SE416_Hello>(static stage =>
        {
            stage.hero = Stand(stage, Backdrops.Room.At(Daytime.Evening));
            Gesture[] said = [new(Colors.Green, Mood.Glad, "greeting", 0.3f, "waving hand"), Gesture.Thanks, new(Colors.Yellow, Mood.Calm, "talk", 0.3f, "hugging face")];
            stage.pictures = [.. said.Zip(Arrange.Row(said.Length, Apart), (gesture, spot) => stage.Node.Picture(gesture.Of(s_childLooks).InBubble(0), s_pictures + spot, PictureHeight, order: 60).Node)];
            stage.lines = [SE416_SoundKey.kr_se416_ch_m_04, SE416_SoundKey.kr_se416_ch_m_05];
        });
    }

    /// <param name="answers">What the child can say, with what Dodu says and does then. Those that fit another question have a reason against them instead.</param>
    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, string hi, string task, Action<SE416_Stage> setUp, params (Saying Saying, string Reply, string Doing)[] answers) =>
        scene.Stage<SE416_Stage>(stage =>
        {
            stage.hero = Stand(stage, place);
            (stage.hi, stage.task) = (hi, task);
            stage.words = WordCards.Add(stage.Node, s_childLooks, s_bubble, tail: 0, [.. answers.Select(static answer => answer.Saying)]);
            stage.replies = answers.ToDictionary(static answer => answer.Saying.Line, static answer => (answer.Reply, answer.Doing));
            setUp(stage);
        });

    /// <summary>He has painted something. Whoever says thank you gets it.</summary>
    private static void BringPicture(SE416_Stage stage)
    {
        var picture = Pictures.Get("framed picture");
        stage.hero.Hold(picture, GiftSize);
        (stage.opening, stage.doubts) = ("give", "refusal");
        stage.ends = () =>
        {
            var gift = stage.Node.Picture(picture, stage.hero.Bone("hand").Position.AsVector2(), GiftSize, order: 58).Node;
            stage.hero.Hold(null);
            gift.MoveTo(s_child, GiveSeconds);
            gift.ScaleTo(gift.LocalScale * GiftGrows, GiveSeconds);
        };
    }

    private static SkeletonRenderer Stand(StageBase stage, Backdrop place)
    {
        place.AddTo(stage.Node);
        return stage.Node.Figure(Cast.Dodu, new(HeroAt, Ground), Size, order: 30);
    }
}
