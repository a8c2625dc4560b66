namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>The brush takes the leaves out of the puppy's fur, one with each stroke.</summary>
public sealed class C0865_Stage02 : C0865_Stage
{
    private const float StrokeSeconds = 0.7f, FallSeconds = 0.8f, EnjoysAfter = 0.5f, ShineSeconds = 2.7f;

    public Node brush = null!;
    public Node[] leaves = [];

    protected override async Task Help()
    {
        Bring(brush);
        await Pause(1);
        DelayCallUtils.DelayCallCoroutine(this, EnjoysAfter, () => dog.State.Set(0, "smile", loop: true));
        foreach (var leaf in leaves)
        {
            SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0865_comb);
            await brush.MoveTo(leaf.Position + new Vector3(-70, 30, 0), StrokeSeconds / 2).Finished(UntilEnough);
            leaf.MoveBy(new(60, leaf.Position.Y * -1 - 450), FallSeconds).Ease(Ease.InQuad).OnComplete(leaf.Destroy);
            await brush.MoveBy(new(140, -30), StrokeSeconds / 2).Ease(Ease.OutQuad).Finished(UntilEnough);
        }
        brush.ExFadeActive(false, 0.4f);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.Shine);
        dog.Node.Effect(Particles.Twinkle, order: 60).PlayOnce(dog.Node.Position + new Vector3(0, 140, 0));
        dog.State.Set(0, "greeting", loop: true);
        await Pause(ShineSeconds);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        brush.IsSwitchedOn = false;
    }
}
