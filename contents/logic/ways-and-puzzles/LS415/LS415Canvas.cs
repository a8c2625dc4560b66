namespace Tovana.Contents.Logic.LS415;

/// <summary>Zerodavi picks fruit for a cake.</summary>
public sealed class LS415Canvas : RoadTrip
{
    protected override bool CallsHoles => true;

    protected override RoadSounds Sounds { get; } = new(
        LS415_SoundKey.ls603_06_squeak_02, LS415_SoundKey.mo523_01_smalldrop, "", LS415_SoundKey.ld409_02_success,
        LS415_SoundKey.ls402_04_bubblesuccess, LS415_SoundKey.c0263_11_blockfail, LS415_SoundKey.mo523_03_dragtouch);

    protected override float BlocksAfter => 1.5f;

    public override void OnCompleteMoveEnded(bool all)
    {
        base.OnCompleteMoveEnded(all);
        UlviUtil.DelayCall(0.2f, static () => SoundLoader.PlayFromKey(LS415_SoundKey.ld409_03_success));
    }

    public override Task ArrivedStageEndPos() => Say(LS415_SoundKey.end);

    protected override bool CallsReward(bool isLast) => true;

    protected override string Joy(bool all) => all ? "jump" : "clear";

    /// <summary>Another gap is left to wonder at.</summary>
    protected override void Act(string animation)
    {
        if (animation is not ("clear" or "wrong"))
        {
            base.Act(animation);
            return;
        }
        mainCharacter.State.Set(0, animation);
        mainCharacter.State.Add(0, "surprise");
        mainCharacter.State.Add(0, "smile", loop: true);
    }

    protected override Task Find(Node reward, string found)
    {
        mainCharacter.State.Set(0, "smile", loop: true);
        Collect(reward, found, LS415_SoundKey.mn407_02_uptothewater);
        return Task.CompletedTask;
    }
}
