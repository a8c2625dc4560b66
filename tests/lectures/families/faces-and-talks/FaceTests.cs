/*
 * Tests face cards and the photo booth on stages built by hand instead of a played lecture. Start
 * makes the shared data and a stage, lets the caller fill it, and then goes through the steps that
 * bring it to life. Moment and Question replace the told parts of their stages with finished
 * tasks, so that only the child's part remains. Places in the scene are added to Middle before
 * they serve as input points.
 */
using Tovana.App.Tests;
using Tovana.Contents.Social.Faces;
using Tovana.Contents.Social.SE401.Scripts;
using Tovana.Modules.Booths;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A girl and a boy lack parts of their faces, and the child tries on what it finds.</summary>
public sealed class FaceTests : RunningApp
{
    private static readonly Vector2 s_outside = new(700, 300);

    /// <summary>
    /// A null mouth means that the girl's mouth slot has to be empty in the end. Each row counts
    /// exactly one answer, right or wrong.
    /// </summary>
    [Theory]
    [InlineData("the right mouth stays", Mood.Glad, "girl", Mood.Glad, 1, 0)]
    [InlineData("a wrong one leaves the face again", Mood.Angry, "girl", null, 0, 1)]
    [InlineData("beside all faces it goes home, and is a mistake", Mood.Glad, "", null, 0, 1)]
    [InlineData("another friend doesn't need it", Mood.Glad, "boy", null, 0, 1)]
    public void AFaceKeepsOnlyWhatFits(string _, Mood card, string friend, Mood? mouth, int right, int wrong)
    {
        var stage = StartMoment();
        var piece = stage.Node.FindAll<FaceCard>().Single(piece => piece.Mood == card);
        // An empty name stands for a drop beside everybody. Otherwise the goal is 100 above the
        // friend's head bone.
        var goal = friend.Length == 0 ? s_outside : stage.questions.Select(static question => question.Who).First(who => who.Data!.Name == friend).Bone("head").Position.AsVector2() + new Vector2(0, 100);
        Game.Input.Drag(Middle + piece.Node.Position.AsVector2(), Middle + goal).Forget();
        var wasTriedOn = false;
        // The card may be tried on for a moment only, so each step adds to the flag. Where it is
        // never tried on, the second simply runs out, and the result of StepUntil isn't needed.
        Game.StepUntil(() => wasTriedOn |= piece.IsTriedOn, 1);
        Step(1);
        Assert.Equal(friend == "girl", wasTriedOn);
        Assert.Equal((right, wrong), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
        // Soon after, the missing part may shine through for a moment, to show what is asked.
        Assert.True(Game.StepUntil(() => stage.questions[0].Who.Skeleton.FindSlot("mouth")!.Attachment!.Sprite is null == mouth is null, 2));
    }

    [Fact]
    public void WhoeverWaitsSeesWhatIsMissingShineThroughTwice()
    {
        var mouth = StartMoment().questions[0].Who.Skeleton.FindSlot("mouth")!;
        for (var i = 0; i < 2; i++)
        {
            // The first hint may take 20 seconds, as it comes only after some waiting; the second
            // has to follow within 3. Half visible means an alpha close to 0.5.
            Assert.True(Game.StepUntil(() => mouth is { Attachment.Sprite: not null, Color.A: > 0.45f and < 0.55f }, i == 0 ? 20 : 3));
            Assert.True(Game.StepUntil(() => mouth.Color.A < 0.05f, 2));
        }
        // After the second hint the borrowed sprite is gone and the slot is opaque again.
        Assert.True(Game.StepUntil(() => mouth is { Attachment.Sprite: null, Color.A: 1 }, 2));
    }

    [Fact]
    public void WhoeverWaitsInTheBoothIsShownItsButton()
    {
        Node answer = null!;
        // A blank picture is enough for the camera, since only the hand is looked at here.
        Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => new Texture(16, 9, new Pixel[16 * 9])));
        var share = Start<Question>(stage =>
        {
            stage.friend = stage.Node.Figure(Guests.Get("girl"), new(-500, -300));
            stage.booth = MimicBooth.Add(stage.Node, Guests.Get("girl"));
            stage.Offer(answer = stage.Node.Picture(Things.Card("glad"), new(300, 0), 200).Node, "");
        }).Node.Parent!.Get<ShareData>()!;
        Tap(Middle + answer.Position.AsVector2());
        Step(5);
        Assert.True(Game.StepUntil(() => share.HandGuide!.Node.IsSwitchedOn, 15));
        // The card lies at X 300, so a hand within 1 of X 0 can't be pointing at it.
        Assert.Equal(0, share.HandGuide!.Node.Position.X, 1f);
    }

    /// <summary>
    /// The girl lacks her mouth and the boy his eyes, which is why a mouth is no use to him. The
    /// girl has to stay first, because the tests read questions[0] as hers.
    /// </summary>
    private Moment StartMoment() => Start<Moment>(static stage =>
    {
        stage.topic = Pictures.Get("feather");
        stage.questions =
        [
            new(stage.Node.Figure(Guests.Get("girl"), new(-200, -300)), FacePart.Mouth, Mood.Glad, "", "", (Mood.Angry, "")),
            new(stage.Node.Figure(Guests.Get("boy"), new(200, -300)), FacePart.Eyes, Mood.Glad, "", "", (Mood.Sad, "")),
        ];
    });

    private T Start<T>(Action<T> set) where T : StageBase, new()
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        // The stage begins inactive, so that set can fill its fields before it is initialized and
        // activated.
        var stage = new Node("stage", share.Node, active: false).Add<T>();
        set(stage);
        stage.Initialize("", share);
        stage.SetUpIndex(0, isFirstStage: true, isLastStage: true);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(2);
        return stage;
    }

    private sealed class Moment : FaceStage
    {
        protected override Task Happen() => Task.CompletedTask;

        protected override Task GoOn() => Task.CompletedTask;
    }

    private sealed class Question : SE401_Stage
    {
        protected override Task Happen() => Task.CompletedTask;

        protected override Task Comfort() => Task.CompletedTask;
    }
}
