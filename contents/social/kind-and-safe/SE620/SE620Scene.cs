using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Contents.Social.SE620.Scripts;

namespace Tovana.Contents.Social.SE620;

/// <summary>A bottle, a toilet, a sore knee and a broken bowl: four times somebody asks the teacher for help.</summary>
[SoundsOf(typeof(VoiceTurn))]
public sealed class SE620Scene : FriendQuizScene
{
    private const float TeacherAt = 540, Far = -265, TeacherSize = 1.1f, BottleHeight = 130, BowlHeight = 130, FallSeconds = 0.6f, SecondsToGround = 0.45f,
        BesideHurt = 190, PlasterHeight = 46, BroomHeight = 220, LookSeconds = 1.2f, Outside = 1200, Wobble = 14, WobbleSeconds = 1;

    private static readonly Vector2 s_bubble = new(150, 330), s_bubbleOfCaller = new(-170, 300), s_knee = new(50, 18);

    private static readonly SkeletonData s_teacher = Guests.Get("teacher");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Entry.permissions = [new AudioRecordPermissionChecker()];
        scene.CoversChanges(Color.Rgb(0xC9E6D2));
        scene.Stage<SE620_Stage>(static stage =>
        {
            Meet(stage, Backdrops.Classroom, Cast.Komi, (SE620_SoundKey.narr_1_0, SE620_SoundKey.narr_3, SE620_SoundKey.narr_7, SE620_SoundKey.thanks_1));
            stage.friend.Hold(Things.Bottle(), BottleHeight);
            stage.opening = static async stage =>
            {
                stage.friend.State.Set(0, "tug", loop: true);
                await Wait.Seconds(LookSeconds, stage.Now);
                // She still tries while she tells of it.
                SoundLoader.PlaySfxFromKey(SE620_SoundKey.tug);
                stage.friend.State.PlayOnce("tug", then: stage.rest);
            };
            stage.helps = static stage =>
            {
                SoundLoader.PlaySfxFromKey(SE620_SoundKey.gulp);
                stage.friend.State.PlayOnce("drink");
                return Wait.Seconds(LookSeconds, stage.Now);
            };
            stage.OfferBelow(
                (WithTeacher(Colors.Green, Cast.Komi, static komi => komi.Hold(Things.Bottle(), 100)), SE620_SoundKey.narr_4, ""),
                (StoryPicture.Card(Colors.Orange).Friend(Cast.Komi, 0, doing: "eat", size: 1.15f, dress: static komi => komi.Hold(Things.Bottle(), 100)).ToPicture(), SE620_SoundKey.narr_5, SE620_SoundKey.narr_6));
        });
        scene.Stage<SE620_Stage>(static stage =>
        {
            Meet(stage, Backdrops.Playground, Cast.Vezo, (SE620_SoundKey.narr_8, SE620_SoundKey.narr_9, SE620_SoundKey.narr_12, SE620_SoundKey.thanks_2));
            stage.opening = static stage =>
            {
                SoundLoader.PlaySfxFromKey(SE620_SoundKey.hop);
                stage.friend.State.PlayOnce("jump");
                return Wait.Seconds(FallSeconds, stage.Now);
            };
            stage.helps = static stage => Task.WhenAll(stage.SendTeacher(Outside), stage.friend.Go(stage.friend.Node.Position with { X = Outside }, Gait.Run, stage.Now));
            stage.OfferBelow(
                (WithTeacher(Colors.Yellow, Cast.Vezo), SE620_SoundKey.narr_10, ""),
                (StoryPicture.Card(Colors.Blue).Thing("soccer ball", 85, 90).Friend(Cast.Vezo, -50, doing: "kick").ToPicture(), SE620_SoundKey.narr_11, SE620_SoundKey.narr_13));
        });
        scene.Stage<SE620_Stage>(static stage =>
        {
            Meet(stage, Backdrops.Park.In(Season.Spring), Cast.Dodu, (SE620_SoundKey.narr_14, SE620_SoundKey.narr_15, SE620_SoundKey.narr_19, SE620_SoundKey.narr_22));
            var vovev = stage.Node.Figure(Cast.Vovev, new(-160, Far - 20), 1.2f, order: 20);
            // Whoever touches him wants to comfort him.
            stage.notYet = [.. stage.notYet, (vovev.Node, SE620_SoundKey.hurt)];
            stage.invitation = SE620_SoundKey.narr_21;
            stage.mic = VoiceTurn.Add(stage.Node, s_bubble, tail: 0, order: 60);
            stage.opening = async stage =>
            {
                vovev.State.PlayOnce("fall", then: "sit");
                await Wait.Seconds(SecondsToGround, stage.Now);
                SoundLoader.PlaySfxFromKey(SE620_SoundKey.explode);
                await Wait.Seconds(FallSeconds, stage.Now);
                vovev.Feel(Mood.Crying);
                stage.friend.State.PlayOnce("surprise");
                await stage.Tell(SE620_SoundKey.ouch);
            };
            stage.helps = async stage =>
            {
                await stage.SendTeacher(vovev.Node.Position.X - BesideHurt);
                vovev.Node.Picture(Pictures.Get("adhesive bandage"), s_knee, PlasterHeight, order: 21).Node.PopUp();
                vovev.Feel(Mood.Glad);
                await Wait.Seconds(LookSeconds, stage.Now);
            };
            stage.OfferBelow(
                (WithTeacher(Colors.Pink, Cast.Dodu), SE620_SoundKey.narr_17, ""),
                (StoryPicture.Card(Colors.Green).Friend(Cast.Dodu, -70, Mood.Angry, "tug").Friend(Cast.Vovev, 70, Mood.Sad, "sit").ToPicture(), SE620_SoundKey.narr_16, SE620_SoundKey.narr_18));
        });
        scene.Stage<SE620_Stage>(static stage =>
        {
            var girl = Guests.Get("girl");
            Meet(stage, Backdrops.Kitchen, girl, (SE620_SoundKey.narr_23, SE620_SoundKey.narr_24, SE620_SoundKey.narr_28, SE620_SoundKey.narr_31));
            var bowl = stage.Node.Picture(Things.Bowl(Colors.Blue), new(-215, 0), BowlHeight, order: 20);
            var pieces = stage.Node.Picture(s_pieces, new(-195, Far - 60), 130, order: 20).Node;
            pieces.IsSwitchedOn = false;
            stage.notYet = [.. stage.notYet, (pieces, SE620_SoundKey.sharp)];
            stage.calls = true;
            (stage.invitation, stage.closing) = (SE620_SoundKey.narr_30, SE620_SoundKey.narr_32);
            stage.mic = VoiceTurn.Add(stage.Node, s_bubbleOfCaller, tail: -1, order: 60);
            stage.opening = async stage =>
            {
                await bowl.Node.ShakePlace(new(Wobble), WobbleSeconds).Finished(stage.Now);
                await bowl.Node.MoveYTo(pieces.Position.Y, FallSeconds).Ease(Ease.InQuad).Finished(stage.Now);
                SoundLoader.PlaySfxFromKey(SE620_SoundKey.crash);
                (bowl.Node.IsSwitchedOn, pieces.IsSwitchedOn) = (false, true);
                stage.friend.State.PlayOnce("surprise");
                await Wait.Seconds(LookSeconds, stage.Now);
            };
            stage.helps = async stage =>
            {
                stage.teacher.Hold(Pictures.Get("broom"), BroomHeight);
                await stage.teacher.Go(stage.teacher.Node.Position with { X = pieces.Position.X + BesideHurt }, Gait.Run, stage.Now);
                pieces.ExFadeActive(false, FallSeconds);
            };
            stage.OfferBelow(
                (WithTeacher(Colors.Blue, girl), SE620_SoundKey.narr_25, ""),
                (StoryPicture.Card(Colors.Yellow).Thing(s_pieces, 60, 80).Friend(girl, -70, doing: "dig").ToPicture(), SE620_SoundKey.narr_26, SE620_SoundKey.narr_27));
        });
        scene.CountsOpening();
    }

    private static void Meet(SE620_Stage stage, Backdrop place, SkeletonData who, (string Story, string Question, string Request, string Thanks) lines)
    {
        stage.Meet(place, who);
        stage.StepBack();
        stage.teacher = stage.Node.Figure(s_teacher, new(TeacherAt, Far), TeacherSize, order: 10, looksLeft: true);
        stage.notYet = [(stage.teacher.Node, "")];
        (stage.mood, stage.rest) = (Mood.Sad, "idle2");
        (stage.story, stage.question, stage.request, stage.thanks) = lines;
    }

    private static Picture WithTeacher(Color ground, SkeletonData who, Action<Skeleton>? dress = null) =>
        StoryPicture.Card(ground).Friend(who, -80, doing: "talk", dress: dress).Friend(s_teacher, 80, Mood.Glad, looksLeft: true, size: 0.82f).ToPicture();

    private static readonly Picture s_pieces = Picture.Draw("broken bowl", 230, 100, static p =>
    {
        var bowl = Colors.Blue;
        p.Solid(Shape.Rounded(4, new(-104, -40), new(-96, 16), new(-58, -6), new(-40, -40)), bowl, 5);
        p.Solid(Shape.Rounded(4, new(-26, -42), new(-10, 34), new(22, 4), new(36, -42)), bowl, 5);
        p.Solid(Shape.Rounded(4, new(52, -40), new(70, 0), new(104, -40)), bowl.Lighter(0.2f), 5);
    });
}
