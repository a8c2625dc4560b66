using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Contents.Social.SE401.Scripts;

namespace Tovana.Contents.Social.SE401;

/// <summary>Five moments with a girl and a boy: an apple, an ice cream, a tower, an alarm clock and a ghost.</summary>
public sealed class SE401Scene : FacesScene
{
    private const float FriendAt = -500, FriendSize = 1.6f, ThingAt = -215, Outside = 1250, CardWidth = 236, CardHeight = 250, CardsApart = 250, BlockSize = 96;
    private const int Order = 30;

    private static readonly Vector2 s_cards = new(335, 60);

    protected override void Build()
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Entry.permissions = [new CameraPermissionChecker()];
        scene.CoversChanges(Color.Rgb(0xD9CBF2));
        scene.Stage<AppleStage>(stage =>
        {
            Begin(stage, Backdrops.Orchard.In(Season.Autumn), girl, Mood.Glad);
            (stage.turnsAway, stage.sigh) = (false, SE401_SoundKey.laughs);
            stage.apple = stage.Node.Picture(Pictures.RedApple, new(FriendAt + 130, 330), 100, Order + 5).Node;
            (stage.question, stage.answer, stage.mimic, stage.both) = (SE401_SoundKey.kr_se401_na_01, SE401_SoundKey.kr_se401_fch_02, SE401_SoundKey.mimic_0, SE401_SoundKey.both_0);
            Offer(stage, girl, (Mood.Sad, SE401_SoundKey.noSad_0), (Mood.Glad, ""), (Mood.Angry, SE401_SoundKey.noAngry_0));
        });
        scene.Stage<IceStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.Street, boy, Mood.Sad);
            stage.sigh = SE401_SoundKey.kr_se401_ch_02;
            stage.ice = stage.Node.Picture(IceStage.Ice, default, IceStage.IceHeight, Order + 5).Node;
            stage.ground = new(ThingAt - 40, ground + 30);
            stage.other = stage.Node.Figure(Cast.Vezez, new(Outside, ground), FriendSize, Order);
            (stage.question, stage.answer, stage.mimic, stage.both, stage.thanks) = (SE401_SoundKey.kr_se401_na_05, SE401_SoundKey.kr_se401_na_06, SE401_SoundKey.mimic_1, SE401_SoundKey.both_1, SE401_SoundKey.kr_se401_ch_03);
            Offer(stage, boy, (Mood.Glad, SE401_SoundKey.noGlad_1), (Mood.Proud, SE401_SoundKey.noProud_1), (Mood.Sad, ""));
        });
        scene.Stage<TowerStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.ToyRoom, boy, Mood.Angry);
            stage.sigh = SE401_SoundKey.myTower;
            stage.blocks = [.. Enumerable.Range(0, 4).Select(i => stage.Node.Picture(Things.Piece(Form.Square, Colors.Eight[i * 2], BlockSize), new(ThingAt, ground + (BlockSize * (i + 0.5f))), BlockSize, Order + 5).Node)];
            stage.ruins = [new(ThingAt - 60, ground + 44), new(ThingAt + 60, ground + 30), new(ThingAt - 10, ground + 110), new(ThingAt + 170, ground + 40)];
            stage.other = stage.Node.Figure(girl, new(Outside, ground), FriendSize, Order);
            (stage.question, stage.answer, stage.mimic, stage.both, stage.thanks) = (SE401_SoundKey.kr_se401_na_07, SE401_SoundKey.kr_se401_ch_05, SE401_SoundKey.mimic_2, SE401_SoundKey.both_2, SE401_SoundKey.kr_se401_ch_04_2);
            Offer(stage, boy, (Mood.Angry, ""), (Mood.Glad, SE401_SoundKey.noGlad_2), (Mood.Afraid, SE401_SoundKey.noAfraid_2));
        });
        scene.Stage<ClockStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.Bedroom, girl, Mood.Surprised);
            stage.sigh = SE401_SoundKey.whatWasThat;
            Bench.Add(stage.Node, new(ThingAt, ground), new(210, 170), Colors.Orange);
            stage.clock = stage.Node.Picture(Things.AlarmClock(7), new(ThingAt, ground + 250), 170, Order + 5).Node;
            (stage.question, stage.answer, stage.mimic, stage.both, stage.thanks) = (SE401_SoundKey.kr_se401_na_09, SE401_SoundKey.kr_se401_na_10, SE401_SoundKey.mimic_3, SE401_SoundKey.both_3, SE401_SoundKey.kr_se401_fch_06_2);
            Offer(stage, girl, (Mood.Proud, SE401_SoundKey.noProud_3), (Mood.Surprised, ""), (Mood.Sad, SE401_SoundKey.noSad_3));
        });
        scene.Stage<GhostStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.Room.At(Daytime.Night), boy, Mood.Afraid);
            stage.other = stage.Node.Figure(Cast.Bimo, new(ThingAt + 30, ground), FriendSize * 0.85f, Order - 5);
            stage.sigh = SE401_SoundKey.kr_se401_ch_06_1;
            stage.sheet = stage.Node.Picture(Pictures.Get("ghost"), new(500, ground + 230), 400, Order - 2).Node;
            (stage.question, stage.answer, stage.mimic, stage.both, stage.thanks) = (SE401_SoundKey.kr_se401_na_12, SE401_SoundKey.kr_se401_na_13, SE401_SoundKey.mimic_4, SE401_SoundKey.both_4, SE401_SoundKey.kr_se401_ch_08);
            Offer(stage, boy, (Mood.Glad, SE401_SoundKey.noGlad_4), (Mood.Afraid, ""), (Mood.Angry, SE401_SoundKey.noAngry_4));
        });
    }

    /// <summary>Puts the friend into its place, and answers where the ground is.</summary>
    private static float Begin(SE401_Stage stage, Backdrop place, SkeletonData friend, Mood feeling)
    {
        place.AddTo(stage.Node);
        var ground = place.Where(Place.Ground).Bottom - 40;
        stage.friend = stage.Node.Figure(friend, new(FriendAt, ground), FriendSize, Order);
        (stage.feeling, stage.booth) = (feeling, MimicBooth.Add(stage.Node, friend));
        return ground;
    }

    /// <summary>Three cards with the friend's own face. The right one needs no reason against it.</summary>
    private static void Offer(SE401_Stage stage, SkeletonData friend, params IReadOnlyList<(Mood Look, string WhyNot)> faces)
    {
        stage.Offer(s_cards, CardsApart, [.. faces.Select((face, i) => (Portrait(friend, face.Look, Colors.Eight[(i * 2) + 1]), WordOf(face.Look), face.WhyNot))]);
        stage.quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
    }

    private static Picture Portrait(SkeletonData who, Mood mood, Color ground) =>
        new StoryPicture(ground, CardWidth, CardHeight).Friend(who, 0, mood, size: 1.6f, up: -114).ToPicture();

    private static string WordOf(Mood mood) => mood switch
    {
        Mood.Glad => SE401_SoundKey.glad,
        Mood.Sad => SE401_SoundKey.sad,
        Mood.Angry => SE401_SoundKey.angry,
        Mood.Surprised => SE401_SoundKey.surprised,
        Mood.Afraid => SE401_SoundKey.afraid,
        _ => SE401_SoundKey.proud,
    };
}
