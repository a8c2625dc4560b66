/*
 * Plays the opening talk as one fixed sequence. OnCreate keeps the place where the blueprint was
 * put and hides it and the bubble. Run then shows the blueprint small in the bubble and sends it
 * back to the kept place, each step waiting for the one before.
 */
namespace Tovana.Contents.Coding.C0762;

/// <summary>The owner of the printer shows what it can make, and pins a plan up.</summary>
public sealed class C0762LectureIntro : StageBase
{
    private const float BubbleSeconds = 1, InBubble = 0.8f, GrowSeconds = 0.5f, FlightSeconds = 2, FlightHeight = 90;

    public ProgrammingGuide guide = null!;
    public Node bubble = null!;

    /// <summary>The finished piece: first in the bubble, then on the plan.</summary>
    public Node blueprint = null!;

    private Vector3 _place;

    protected override async Task Run()
    {
        await guide.Rise(Visit);
        guide.figure.State.Set(0, "talk", loop: true);
        await Say(C0762_SoundKey.C0762IntroGuideExplain1St);
        guide.figure.State.Set(0, "idle", loop: true);
        await bubble.PopUp(BubbleSeconds).Finished(Visit);
        guide.figure.State.Set(0, "talk", loop: true);
        (blueprint.Position, blueprint.IsSwitchedOn) = (bubble.Position, true);
        // Stays at 0.8 through the line and the flight; only after the landing does ScaleTo bring
        // it back to 1.
        blueprint.LocalScale = new(InBubble);
        await Say(C0762_SoundKey.C0762IntroGuideExplain2Nd);
        guide.figure.State.Set(0, "idle", loop: true);
        await blueprint.JumpTo(_place, FlightHeight, FlightSeconds).Finished(Visit);
        await blueprint.ScaleTo(1, GrowSeconds).Finished(Visit);
        await bubble.ScaleTo(0, BubbleSeconds).Finished(Visit);
        bubble.IsSwitchedOn = false;
        guide.figure.State.Set(0, "talk", loop: true);
        await Say(C0762_SoundKey.C0762IntroGuideExplain3Rd);
        guide.figure.State.Set(0, "idle", loop: true);
        await guide.Sink(Visit);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        // Has to be read before Run sets the blueprint on the bubble, or the flight would end
        // where it began.
        _place = blueprint.Position;
        bubble.IsSwitchedOn = blueprint.IsSwitchedOn = false;
    }
}
