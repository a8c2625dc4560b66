namespace Tovana.Contents.Math.MN487;

/// <summary>In steps of eight, with a coin at each goal.</summary>
public sealed class MN487_Stage : TreasureStage
{
    protected override string Opening => MN487_SoundKey.mm609_transform_4;

    protected override void OnCreate() => character.State.Set(0, "scope", loop: true);

    protected override void Celebrate(PathDot goal) => SoundLoader.PlaySfxFromKey(MN487_SoundKey.mn614_04_getcoin);

    protected override void Disappoint() => character.State.PlayOnce("wrong");

    protected override async Task Finish()
    {
        await base.Finish();
        if (!IsLastStage)
            await RingOut(MN487_SoundKey.mo523_03_stageclear);
    }
}
