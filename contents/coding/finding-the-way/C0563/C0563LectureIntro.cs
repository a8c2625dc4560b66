/*
 * Plays a fixed scene without input from the child: the fairy speaks, shrinks Vezo, gives him
 * wings and flies off with him. Run awaits one step after another and ends with CompleteStage.
 * Vezo is two figures, one without wings and one with them, and only one is switched on at a time;
 * GiveWings changes over. The figures and the magic effect have to be set from outside beforehand.
 */
namespace Tovana.Contents.Coding.C0563;

/// <summary>Vezo is too big for a fairies' party: a fairy makes him small, and gives him wings.</summary>
public sealed class C0563LectureIntro : StageBase
{
    private const float LookSeconds = 1, BeforeMagic = 0.3f, UntilItWorks = 0.5f, ComeSeconds = 1, ShrinkSeconds = 1, WingSeconds = 0.3f, FlightSeconds = 0.9f, BehindSeconds = 0.1f, TinySize = 0.42f;

    /// <summary>Vezo before and after.</summary>
    public SkeletonRenderer introMiniObject = null!, wingedMiniObject = null!;

    public SkeletonRenderer introFairyObject = null!;

    /// <summary>Glitters where magic is done.</summary>
    public ParticleSystem magic = null!;

    /// <summary>
    /// Needs wingedMiniObject already set. It stays hidden until GiveWings.
    /// </summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        wingedMiniObject.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        introFairyObject.State.Set(0, "talk", loop: true);
        await Say(C0563_SoundKey.C0563LectureIntro1St);
        introFairyObject.State.Set(0, "idle", loop: true);
        await Pause(BeforeMagic);
        introFairyObject.State.Set(0, "magic", loop: true);
        await Say(C0563_SoundKey.C0563LectureIntro2Nd);
        // PlayOnce only starts the movement, so its length is waited for here, and half a second
        // more.
        await Pause(introMiniObject.State.PlayOnce("curious").Duration + UntilItWorks);
        await Shrink();
        await Say(C0563_SoundKey.C0563LectureIntro3Rd);
        await GiveWings();
        introFairyObject.State.Set(0, "fly", loop: true);
        await introFairyObject.Node.MoveBy(new(130, 110), ComeSeconds).Finished(Visit);
        await Say(C0563_SoundKey.C0563LectureIntro4Th);
        // Started but not awaited, so that Vezo can follow 0.1 seconds later. WhenAll then waits
        // for both, about 0.1 + 0.9 = 1 second in all.
        var fairyLeaves = FlyAway(introFairyObject);
        await Pause(BehindSeconds);
        SoundLoader.PlaySfxFromKey(C0563_SoundKey.C0563IntroFlying);
        await Task.WhenAll(fairyLeaves, FlyAway(wingedMiniObject));
        CompleteStage();
    }

    private async Task Shrink()
    {
        SoundLoader.PlaySfxFromKey(C0563_SoundKey.C0563MiniScaleDown1St);
        SoundLoader.PlaySfxFromKey(C0563_SoundKey.C0563MiniScaleDown2Nd);
        magic.PlayOnce(introMiniObject.Node.Position + new Vector3(0, 120, 0));
        introFairyObject.State.Set(0, "idle", loop: true);
        introMiniObject.State.Set(0, "surprise", loop: true);
        await introMiniObject.Node.ScaleTo(TinySize, ShrinkSeconds).Ease(Ease.InOutSine).Finished(Visit);
    }

    private async Task GiveWings()
    {
        SoundLoader.PlaySfxFromKey(C0563_SoundKey.C0563MiniWingAppear);
        magic.PlayOnce(introMiniObject.Node.Position + new Vector3(0, 60, 0));
        (introMiniObject.Node.IsSwitchedOn, wingedMiniObject.Node.IsSwitchedOn) = (false, true);
        // Takes over the shrunken size, or he would grow again on getting wings. The position
        // isn't copied, so both figures must already stand in the same place.
        wingedMiniObject.Node.LocalScale = introMiniObject.Node.LocalScale;
        wingedMiniObject.State.Set(0, "fly", loop: true);
        await Pause(WingSeconds);
    }

    /// <summary>
    /// The curve is reckoned from each friend's own position, so the two fly side by side and don't
    /// merge. ScaleX turns only the skeleton, and the node keeps its small size.
    /// </summary>
    private Task FlyAway(SkeletonRenderer friend)
    {
        friend.State.Set(0, "fly", loop: true);
        friend.Skeleton.ScaleX = 1;
        var start = friend.Node.Position;
        return friend.Node.MoveAlong(Route.Smooth(start + new Vector3(350, 160, 0), start + new Vector3(1500, 330, 0)), FlightSeconds).Ease(Ease.InQuad).Finished(Visit);
    }
}
