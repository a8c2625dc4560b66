using Tovana.Contents.Social.SE616.Scripts;

namespace Tovana.Contents.Social.SE616;

/// <summary>A kite, a party and a ball: each can make somebody glad, and sad.</summary>
public sealed class SE616Scene : FriendQuizScene
{
    private const float Width = 300, Height = 320, Apart = 322;

    private static readonly Vector2 s_middle = new(222, 0);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3C8));
        scene.Stage<SE616_Stage>(static stage =>
        {
            stage.Meet(Backdrops.Meadow.In(Season.Autumn), Cast.Vezo, Pictures.Get("kite"));
            Offer(stage,
                (Card(Colors.Blue).Thing("cloud", -80, 70, 170).Thing("kite", 30, 130, 110).ToPicture(), SE616_SoundKey.kite_flies, ""),
                (Card(Colors.Orange).Thing("tree", 0, 230).Thing("kite", 24, 90, 90).ToPicture(), SE616_SoundKey.kite_stuck, SE616_SoundKey.kr_se616_na_04),
                (Card(Colors.Yellow).Thing("toothbrush", 0, 150, 20).ToPicture(), SE616_SoundKey.teeth, SE616_SoundKey.teeth_reply));
            (stage.story, stage.question, stage.thanks) = (SE616_SoundKey.kr_se616_na_01, SE616_SoundKey.kr_se616_na_02, SE616_SoundKey.kr_se616_na_03);
            (stage.sadQuestion, stage.sadAnswer, stage.relief) = (SE616_SoundKey.kr_se616_na_05, SE616_SoundKey.kr_se616_na_06, SE616_SoundKey.kite_free);
            (stage.gladReply, stage.neitherReply) = (SE616_SoundKey.kr_se616_na_07, SE616_SoundKey.teeth_reply);
            (stage.joySound, stage.woeSound) = (SE616_SoundKey.whoosh01_01, SE616_SoundKey.whoosh01_02);
        });
        scene.Stage<SE616_Stage>(static stage =>
        {
            stage.Meet(Backdrops.Room, Cast.Vovev, Pictures.Get("birthday cake"));
            Offer(stage,
                (Card(Colors.Pink).Friend(Cast.Bimo, -66, size: 0.8f, dress: static bimo => bimo.Hold(Pictures.Get("wrapped gift"), 90)).Friend(Cast.Dodu, 70, size: 0.8f, looksLeft: true).ToPicture(), SE616_SoundKey.guests_come, ""),
                (Card(Colors.Purple).Thing("chair", -84, 130).Thing("birthday cake", 0, 90).Thing("chair", 84, 130).ToPicture(), SE616_SoundKey.nobody_comes, SE616_SoundKey.kr_se616_na_11),
                (Card(Colors.Green).Thing("socks", 0, 150, 10).ToPicture(), SE616_SoundKey.socks, SE616_SoundKey.socks_reply));
            (stage.story, stage.question, stage.thanks) = (SE616_SoundKey.kr_se616_na_08, SE616_SoundKey.kr_se616_na_09, SE616_SoundKey.kr_se616_na_10);
            (stage.sadQuestion, stage.sadAnswer, stage.relief) = (SE616_SoundKey.kr_se616_na_12, SE616_SoundKey.kr_se616_na_13, SE616_SoundKey.guests_late);
            (stage.gladReply, stage.neitherReply) = (SE616_SoundKey.kr_se616_na_14, SE616_SoundKey.socks_reply);
            (stage.joySound, stage.woeSound) = (SE616_SoundKey.kr_com_pk_16_02, SE616_SoundKey.kr_com_pk_29_01);
        });
        scene.Stage<SE616_Stage>(static stage =>
        {
            stage.Meet(Backdrops.Playground, Cast.Dozo, Pictures.Get("basketball"));
            Offer(stage,
                (Card(Colors.Yellow).Thing("basket", 0, 120).Thing("basketball", 0, 80, 140).ToPicture(), SE616_SoundKey.ball_in, ""),
                (Card(Colors.Green).Thing("hedgehog", -10, 110).Thing("basketball", 10, 80, 92).ToPicture(), SE616_SoundKey.ball_pops, SE616_SoundKey.kr_se616_na_18),
                (Card(Colors.Blue).Thing("teapot", 0, 130, 10).ToPicture(), SE616_SoundKey.tea, SE616_SoundKey.tea_reply));
            (stage.story, stage.question, stage.thanks) = (SE616_SoundKey.kr_se616_na_15, SE616_SoundKey.kr_se616_na_16, SE616_SoundKey.kr_se616_na_17);
            (stage.sadQuestion, stage.sadAnswer, stage.relief) = (SE616_SoundKey.kr_se616_na_19, SE616_SoundKey.kr_se616_na_20, SE616_SoundKey.ball_new);
            (stage.gladReply, stage.neitherReply) = (SE616_SoundKey.kr_se616_na_21, SE616_SoundKey.tea_reply);
            (stage.joySound, stage.woeSound) = (SE616_SoundKey.ls403_02_inthebasket_03, SE616_SoundKey.mn401_08_hedgehoghi);
        });
    }

    /// <summary>What makes the friend glad, what makes it sad, and what does neither.</summary>
    private static void Offer(SE616_Stage stage, params IReadOnlyList<(Picture Picture, string Told, string Reply)> answers)
    {
        stage.mood = Mood.Glad;
        stage.Offer(s_middle, Apart, answers);
        stage.quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
    }

    private static StoryPicture Card(Color ground) => new(ground, Width, Height);
}
