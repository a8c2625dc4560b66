namespace Tovana.Contents.Logic.LS413.Scripts;

/// <summary>Somebody comes driving, and has to stop: something is in the way. The child draws a way over it.</summary>
public sealed class LS413_Stage : DotsStage, IShowsOnCard
{
    private const float TravelSeconds = 2, WholeSeconds = 1.5f, VanishSeconds = 0.5f, StopSeconds = 0.5f, HeardSeconds = 1.5f, QuietSeconds = 1, AxleShare = 0.25f, Gap = 30;

    public SkeletonRenderer moveObj = null!;
    public Way way = null!;

    /// <summary>The effect of whoever comes, and what the driver says before the gap and behind it.</summary>
    public string sound = "", look = "", told = "";

    public LS413_Stage() => noReactionGuideInterval = Hesitation.Short;

    Node? IShowsOnCard.OnCard => dots.Node;

    private float Length => moveObj.Bounds.Width;

    protected override DotSounds Sounds { get; } = new("", LS413_SoundKey.dragGuideOn, LS413_SoundKey.dotConnect, LS413_SoundKey.fail, LS413_SoundKey.success, LS413_SoundKey.backLine);

    protected override void OnCreate()
    {
        base.OnCreate();
        clearImage.IsSwitchedOn = true;
        moveObj.Node.Area(moveObj.LocalBounds.Size, moveObj.LocalBounds.Center);
        dots.AlsoStartsAt(moveObj.Node, 0);
        Place(0);
    }

    protected override async Task Open()
    {
        await Drive(0, way.Start - (Length / 2) - Gap);
        await Pause(StopSeconds);
        Vanish();
        await Say(look);
    }

    /// <summary>The way over the gap was there, until somebody came.</summary>
    private void Vanish()
    {
        SoundLoader.PlaySfxFromKey(LS413_SoundKey.quizOn);
        foreach (var dot in way.Dots)
            Node.Effect(Particles.Puff).PlayOnce(Node.Position + new Vector3(dot, 0));
        clearImage.ExFadeActive(false, VanishSeconds);
    }

    protected override async Task Clear()
    {
        await Pause(WholeSeconds);
        var words = Say(told);
        await Drive(way.Start - (Length / 2) - Gap, way.Track.Length);
        await words;
    }

    private async Task Drive(float from, float to)
    {
        Sound().Forget();
        moveObj.State.Set(0, "move", loop: true);
        await Tween.Between(from, to, TravelSeconds, Place).On(moveObj).Ease(Ease.Linear).Finished(Visit);
        moveObj.State.Set(0, "idle", loop: true);
    }

    /// <summary>The last one comes close to somebody who sleeps, and is soon quiet.</summary>
    private async Task Sound()
    {
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(sound);
            return;
        }
        var engine = SoundLoader.PlaySfxLoopFromKey(sound);
        await Pause(HeardSeconds);
        engine?.FadeAway(QuietSeconds);
    }

    private void Place(float middle) => moveObj.Node.StandOn(way.Track, middle, Length * AxleShare);
}
